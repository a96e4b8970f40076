import { expect, type Page, test } from '@playwright/test'
import { finish, isTraining, openHome, report, say, sessions, start } from './home/testing.ts'
import { enrol, logIn } from './login/testing.ts'

test.use({ locale: 'zh-CN' })

const waiting = (page: Page) => page.evaluate(() => JSON.parse(localStorage.getItem('LMVInfo')!).last_score ?? [])

const isTaken = (page: Page, username: string, ...scores: number[]) =>
  expect
    .poll(async () => (await sessions(page, username)).map(({ score, report }) => ({ score, report })))
    .toEqual(scores.map(score => ({ score, report: report(score) })))

/** Closes the window as a browser does: only `localStorage` outlasts that. */
async function closeWindow(page: Page) {
  await page.evaluate(() => sessionStorage.clear())
  await page.goto('about:blank')
}

test('a score waits until the service is back, and arrives once', async ({ page }) => {
  const username = await openHome(page)
  await start(page)
  await enrol(page, { trouble: { 'mobilepatient/update_recipe': 'down' } }, username)
  await finish(page, 120)
  await expect(page.getByRole('dialog')).toContainText('120')
  expect(await waiting(page)).toMatchObject([{ username, score: 120, precision: 2, report_data: report(120) }])
  await page.getByRole('button', { name: '确定' }).click()
  await expect(page.locator('#start')).toBeVisible()

  await enrol(page, { trouble: {} }, username)
  await expect(page.getByText('还未到训练时间').first()).toBeVisible({ timeout: 15_000 })
  await isTaken(page, username, 120)
  await expect.poll(() => waiting(page)).toEqual([])
})

test('scores outlast the window, keep their order and stay with their owner', async ({ page }) => {
  const down = { trouble: { 'mobilepatient/update_recipe': 'down' } }
  const owner = await openHome(page, down)
  for (const score of [50, 60]) {
    await start(page)
    await finish(page, score)
    await page.getByRole('button', { name: '确定' }).click()
    await expect(page.locator('#start')).toBeVisible()
  }
  await closeWindow(page)
  await enrol(page, { trouble: {} }, owner)

  const other = await enrol(page)
  await logIn(page, other)
  await start(page)
  await finish(page, 70)
  await isTaken(page, other, 70)
  await expect.poll(() => waiting(page)).toMatchObject([{ username: owner }, { username: owner }])

  await closeWindow(page)
  await logIn(page, owner)
  await isTaken(page, owner, 50, 60)
})

test('a score that the service refuses is kept and holds up no other', async ({ page }) => {
  const username = await openHome(page)
  await page.route('**/update_recipe', (route, request) =>
    new URLSearchParams(request.postData()!).get('score') === '20'
      ? route.fulfill({ json: { ret: 1, msg: '不能保存', data: null } })
      : route.fallback(),
  )
  for (const score of [20, 25]) {
    await start(page)
    await finish(page, score)
    await page.getByRole('button', { name: '确定' }).click()
    await expect(page.locator('.home > .card')).toBeVisible()
  }
  await isTaken(page, username, 25)
  expect(await waiting(page)).toMatchObject([{ score: 20 }])
})

test('two windows of one patient send a waiting score once', async ({ page, context }) => {
  const username = await openHome(page)
  await start(page)
  await enrol(page, { trouble: { 'mobilepatient/update_recipe': 'down' } }, username)
  await finish(page, 80)
  const other = await context.newPage()
  await logIn(other, username)

  // The answer takes longer than a window waits until it tries again.
  await enrol(page, { trouble: { 'mobilepatient/update_recipe': 5000 } }, username)
  let taken = 0
  context.on('response', response => {
    if (response.url().endsWith('update_recipe') && response.ok()) taken++
  })
  await expect.poll(() => waiting(other)).toEqual([])
  await other.waitForTimeout(6000)
  expect(taken).toBe(1)
  await isTaken(page, username, 80)
})

test('a login that ends during a session lets the patient train to the end, and the score is kept', async ({
  page,
}) => {
  const username = await openHome(page)
  await start(page)
  await enrol(page, { trouble: { '*': 'ended' } }, username)
  const answer = page.waitForResponse('**/update_recipe')
  await say(page, 'uploadScore', { score: 10, precision: 1 })
  await (await answer).finished()
  const reason = page.getByText('登录已失效，请重新登录')
  expect(await reason.isVisible()).toBe(false)
  await expect(page).toHaveURL(/#\/index$/)

  await finish(page, 90)
  await expect(reason).toBeVisible()
  await expect(page).toHaveURL(/#\/login$/)
  expect(await waiting(page)).toMatchObject([{ username, score: 90 }])
  await logIn(page, username)
  await isTaken(page, username, 90)
})

test('a start sends waiting scores first; while a session runs, none are sent', async ({ page }) => {
  const username = await openHome(page)
  await start(page)
  const down = { 'mobilepatient/update_recipe': 'down' }
  await enrol(page, { trouble: down }, username)
  await finish(page, 30)
  await page.getByRole('button', { name: '确定' }).click()
  await expect(page.locator('#start')).toBeVisible()

  const sent: string[] = []
  page.on('request', request => request.url().endsWith('update_recipe') && sent.push(request.url()))
  let before = 0
  await page.route('**/assets/pcPlayer.html*', async route => {
    before = sent.length
    await page.waitForTimeout(4000) // longer than a score waits until it's sent again
    await route.fallback()
  })
  await start(page)
  expect(before).toBeGreaterThan(0)
  expect(sent).toHaveLength(before)

  await enrol(page, { trouble: {} }, username)
  await finish(page, 40)
  await isTaken(page, username, 30, 40)
})

test('no session starts if the patient has to rest once a waiting score has been sent', async ({ page }) => {
  await page.clock.install()
  let isBack = false
  await page.route('**/update_recipe', route => (isBack ? route.continue() : route.abort()))
  await openHome(page)
  await start(page)
  await finish(page, 30)
  await page.getByRole('button', { name: '确定' }).click()
  await expect(page.locator('#start')).toBeVisible()

  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000) // the score isn't sent before the click
  isBack = true
  await page.locator('#start').click()
  await expect(page.getByText('还未到训练时间').first()).toBeVisible()
  expect(await isTraining(page)).toBe(false)
  await page.clock.resume()
  await expect(page.getByRole('status')).toBeHidden()
})

test('a score is sent though the storage is full', async ({ page }) => {
  const username = await openHome(page)
  await start(page)
  await page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('full', 'QuotaExceededError')
    }
  })
  await finish(page, 90)
  await isTaken(page, username, 90)
})

test('the patient is warned before a score is lost that the storage has not taken', async ({ page }) => {
  await page.addInitScript(() => {
    window.shell = {
      platform: 'win32',
      locale: 'zh-CN',
      countryCode: 'CN',
      close: () => document.body.replaceChildren('closed'),
    }
  })
  const username = await openHome(page)
  await start(page)
  await page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('full', 'QuotaExceededError')
    }
  })
  await enrol(page, { trouble: { 'mobilepatient/update_recipe': 'down' } }, username)
  await finish(page, 90)
  const warning = page.getByText('这次的成绩还没有保存')
  await expect(warning).toBeVisible()
  await page.getByRole('button', { name: '确定' }).click()

  // As when the system closes the window.
  const closes = () => page.evaluate(() => dispatchEvent(new Event('beforeunload', { cancelable: true })))
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
  expect(await closes()).toBe(false)
  await press('再等一等')
  await page.getByTitle('退出').click()
  await page.getByRole('dialog').getByRole('button', { name: '退出', exact: true }).click()
  await press('再等一等')
  await page.getByRole('button', { name: '关闭' }).click()

  await enrol(page, { trouble: {} }, username)
  await isTaken(page, username, 90)
  await expect(warning).toBeHidden()
  expect(await closes()).toBe(true)
})

test('a late score from within a session never arrives after the final one', async ({ page }) => {
  await openHome(page)
  await start(page)
  await page.route('**/update_recipe', route => setTimeout(() => route.continue(), 1000), { times: 1 })
  const isFinal: boolean[] = []
  page.on('requestfinished', request => {
    if (request.url().endsWith('update_recipe')) isFinal.push(request.postData()!.includes('detail'))
  })
  await say(page, 'uploadScore', { score: 10, precision: 1 })
  await finish(page, 90)
  await expect.poll(() => isFinal).toEqual([false, true])
})
