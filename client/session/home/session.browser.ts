import { expect, type Route, test } from '@playwright/test'
import { VersionConfig } from '../../core/version.ts'
import { beenHere, enrol, logIn } from '../login/testing.ts'
import { alter, finish, heard, isTraining, openHome, say, start } from './testing.ts'

test.use({ locale: 'zh-CN' })

test("the player is told the prescription and the patient's settings", async ({ page }) => {
  await openHome(
    page,
    { train_type: 5, train_eye: 'BOTH', precision: 4, eyesight: [12, 8] },
    { game3d: 1, gameIcon: 2, gameMusic: 0, downMusic: 'no', caringModel: 'no', gameLang: 'tw' },
  )
  await expect(page.getByText('戴上偏振光眼鏡')).toBeVisible()
  expect(await start(page)).toMatchObject({
    source: 5,
    train_type: 5,
    train_count: 1,
    train_remaining: 0,
    train_uploadtime: 10,
    game_precision: 4,
    eyesight_r: 12,
    eyesight_l: 8,
    game_3d: 1,
    game_lang: 'tw',
    game_grade_icon: 2,
    music_switch: 0,
    down_music_switch: 'no',
    caringModel: 'no',
  })
  expect(page.frame('player')!.url()).toMatch(
    new RegExp(`pcPlayer\\.html\\?lang=tw&version=${VersionConfig.version_code}&user=t\\d+$`),
  )
})

test('a start that fails can be tried again', async ({ page }) => {
  const username = await openHome(page)
  const player = '**/assets/pcPlayer.html*'
  // In Safari and Firefox a frame that can't reach its page says nothing.
  const unreachable = (route: Route) => (route.request().isNavigationRequest() ? undefined : route.abort())
  const withoutCode = (route: Route) => route.fulfill({ contentType: 'text/html', body: '' })
  for (const fail of [unreachable, withoutCode]) {
    await page.route(player, fail)
    await page.locator('#start').click()
    await page.getByText('网络连接错误，请稍后再试').waitFor() // `expect` looks too seldom to see so short a message
    await page.getByText('网络连接错误，请稍后再试').waitFor({ state: 'hidden' })
    await page.unroute(player, fail)
  }

  await enrol(page, { trouble: { 'mobilepatient/start': 'refused' } }, username)
  await page.locator('#start').click()
  await expect(page.getByText('服务繁忙，请稍后再试')).toBeVisible()
  expect(await heard(page)).toEqual([])
  expect(await isTraining(page)).toBe(false)

  await enrol(page, { trouble: { 'mobilepatient/start': 500 } }, username)
  let starts = 0
  page.on('request', request => request.url().endsWith('mobilepatient/start') && starts++)
  await start(page, () => page.locator('#start').dblclick())
  expect(starts).toBe(1)
})

for (const [half, changes, text] of [
  ['unknown games', { game_filename1: ['jx_new'] }, '处方里没有可以训练的项目'],
  ['unreadable patterns', { pattern_filename1: ['new_py', 'hx1', null] }, '处方里没有可以显示的刺激模式'],
] as const) {
  test(`no session starts if one half has only ${half}, and the patient is told so`, async ({ page }) => {
    await alter(page, ({ recipe: { content } }) => {
      const { game_filename0, pattern_filename0, pattern_para0 } = content
      const second = { game_filename1: game_filename0, pattern_filename1: pattern_filename0 }
      Object.assign(content, { train_type: 1, train_count: 2, ...second, pattern_para1: pattern_para0, ...changes })
    })
    await beenHere(page)
    const username = await enrol(page)
    await logIn(page, username)
    const asked: string[] = []
    page.on('request', request => asked.push(request.url()))
    await page.locator('#start').click()
    await expect(page.getByText(text)).toBeVisible()
    await expect(page.locator('#start')).toHaveAttribute('aria-busy', 'false')
    expect(await isTraining(page)).toBe(false)
    expect(asked.filter(url => /start$|update_recipe$/.test(url))).toEqual([])
  })
}

test('a session starts in whatever form the service writes its prescription', async ({ page }) => {
  await alter(page, ({ recipe: { content } }) => {
    const [first, ...others] = content.pattern_para0 as string[]
    Object.assign(content, {
      train_count: null,
      game_filename0: { 0: 'jx_md', 1: null },
      game_name0: '描点',
      pattern_para0: { 0: JSON.parse(first), 1: JSON.stringify(others[0]), 2: '' },
    })
  })
  await beenHere(page)
  await logIn(page, await enrol(page))
  await expect(page.locator('#videos li')).toHaveText([/^描点/])
  await page.locator('#start').click()
  await expect.poll(() => isTraining(page)).toBe(true)
  const patterns = () => page.frame('player')!.evaluate('LMV.training && LMV.pattern_filename[0].length')
  await expect.poll(patterns).toBe(2)
})

test('a patient who comes back after a while finds the current prescription, and trains by it', async ({ page }) => {
  const username = await openHome(page, { today: 'done' })
  const wait = () =>
    page.evaluate(() => {
      const before = Date.now
      Date.now = () => before() + 3_600_000
    })
  await wait()
  await enrol(page, { today: 'ready' }, username)
  await page.getByText('训练完成').click()
  await expect(page.getByText('遮盖好右眼')).toBeVisible()

  await wait()
  await enrol(page, { train_eye: 'RIGHT' }, username)
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect(page.getByText('遮盖好左眼')).toBeVisible()

  await wait()
  await enrol(page, { train_eye: 'LEFT' }, username)
  await page.locator('#start').click()
  await expect(page.getByText('遮盖好右眼')).toBeVisible()
  await expect(page.locator('#start')).toHaveAttribute('aria-busy', 'false')
  expect(await isTraining(page)).toBe(false)

  await wait()
  await enrol(page, { precision: 4 }, username)
  expect(await start(page)).toMatchObject({ game_precision: 4 })
})

test('a new reminder is read before the patient trains, even if an earlier one was acknowledged', async ({ page }) => {
  const remind = (cn: string) => ({ reminder: { cn, tw: '', en: '' } })
  const username = await openHome(page, remind('请先戴好眼镜'))
  const acknowledge = async (text: string) => {
    await expect(page.getByRole('dialog')).toContainText(text)
    await page.getByRole('button', { name: '确定' }).click()
    await expect(page.getByRole('dialog')).toBeHidden()
  }
  await acknowledge('请先戴好眼镜')
  await page.getByRole('navigation').getByRole('button', { name: '视觉训练' }).click()
  await expect(page.locator('#start')).toBeVisible()

  await enrol(page, remind('从今天起改为遮盖左眼！'), username)
  await page.evaluate(() => {
    const before = Date.now
    Date.now = () => before() + 3_600_000
  })
  await page.locator('#start').click()
  await acknowledge('从今天起改为遮盖左眼！')
  expect(await isTraining(page)).toBe(false)
  await start(page)
})

test('a patient who goes on with a session finds how far it has come on another device', async ({ page }) => {
  const username = await openHome(page, { today: 'halfway' })
  const goOn = () => page.getByRole('button', { name: '继续训练' }).click()
  const trainedOn = { recipe: { content: { last_train: { remaining: 60 } } } }
  await enrol(page, { trouble: { 'mobilepatient/verify_credentials': trainedOn } }, username)
  expect(await start(page, goOn)).toMatchObject({ train_remaining: 60_000 })

  const begin = () => page.locator('#start').click()
  for (const [today, press] of [['halfway', goOn] as const, ['begun', begin] as const]) {
    await enrol(page, { today, trouble: {} }, username)
    await page.reload()
    await expect(page.locator('#start')).toBeVisible()
    await enrol(page, { today: 'done' }, username)
    await press()
    await expect(page.getByText('训练完成')).toBeVisible()
    expect(await isTraining(page)).toBe(false)
  }
})

test('keys reach neither the client behind a session, nor the player behind the client', async ({ page }) => {
  await openHome(page)
  const focused = (ground: string) => page.locator(`${ground} :focus`).count()
  await start(page)
  for (const key of ['Enter', 'Tab', 'Enter', 'Tab', 'Enter']) {
    await page.keyboard.press(key)
    expect(await focused('#root')).toBe(0)
  }
  await finish(page, 77)
  await expect(page.getByRole('button', { name: '确定' })).toBeFocused()
  for (let presses = 0; presses < 3; presses++) {
    await page.keyboard.press('Tab')
    expect(await focused('#play')).toBe(0)
  }
})

test('a patient who leaves the page before the session begins is not called back', async ({ page }) => {
  await openHome(page)
  const asked = new Promise<Route>(resolve => page.route('**/mobilepatient/start', resolve))
  await page.locator('#start').click()
  const start = await asked
  await expect(page.locator('#start')).toHaveAttribute('aria-busy', 'true')
  await page.getByRole('button', { name: '控制面板' }).click()
  await expect(page.getByText('奖励图案')).toBeVisible()
  const answer = page.waitForResponse('**/mobilepatient/start')
  await start.continue()
  await (await answer).finished()
  expect(await isTraining(page)).toBe(false)
})

test('the full screen that the patient left can be restored', async ({ page }) => {
  await openHome(page)
  await start(page)
  await page.evaluate(() => document.exitFullscreen().catch(() => {}))
  await say(page, 'fullscreen')
  const restore = page.getByRole('button', { name: '恢复到全屏状态' })
  await restore.click()
  await expect(restore).toBeHidden()
  await expect.poll(() => page.evaluate(() => !!document.fullscreenElement)).toBe(true)
  await expect.poll(async () => (await heard(page))[1]).toEqual({ action: 'fullscreen', config: {} })
})

test('a session runs even in a browser that has no full screen', async ({ page }) => {
  await page.addInitScript(() => {
    Object.defineProperty(document, 'fullscreenEnabled', { value: undefined })
    Object.defineProperty(Element.prototype, 'requestFullscreen', { value: undefined })
  })
  await openHome(page)
  await start(page)
  await say(page, 'fullscreen')
  await expect.poll(async () => (await heard(page))[1]).toEqual({ action: 'fullscreen', config: {} })
  await finish(page, 77)
  await expect(page.getByRole('dialog')).toContainText('77')
})

test('only the player can end a session', async ({ page }) => {
  await openHome(page)
  await start(page)
  await page.evaluate(() =>
    window.postMessage({ action: 'finish', content: { score: 999, precision: 5, report_data: [] } }),
  )
  await finish(page, 77)
  await expect(page.getByRole('dialog').getByText('77', { exact: true })).toBeVisible()
  expect(await isTraining(page)).toBe(false)
})

test('a high rank from the service brings all stars, and an egg can be broken', async ({ page }) => {
  const username = await openHome(page, { egg: 20 }, { gameIcon: 1 })
  await start(page)
  await page.route('**/update_recipe', async route => {
    const response = await route.fetch()
    await route.fulfill({ json: { ret: 0, msg: '', data: { is_hit_egg: 1, win: '83' } }, response })
  })
  await finish(page, 77)
  const dialog = page.getByRole('dialog')
  await expect(dialog).toContainText('您已击败全国83%用户')
  await expect(dialog.getByRole('img', { name: '5 / 5' })).toBeVisible()

  await dialog.getByRole('button', { name: '点击砸金蛋' }).click()
  await enrol(page, { trouble: { 'mobilepatient/hit_egg': 'refused' } }, username)
  await dialog.getByRole('button', { name: '选我' }).first().click()
  await expect(dialog.getByRole('button', { name: '确定' })).toBeVisible()
  await enrol(page, { trouble: {} }, username)
  await dialog.getByRole('button', { name: '选我' }).last().click()
  await expect(dialog).toContainText('恭喜你砸中 +20')
  await dialog.getByRole('button', { name: '确定' }).click()
  await expect(page.getByText('还未到训练时间').first()).toBeVisible()
})
