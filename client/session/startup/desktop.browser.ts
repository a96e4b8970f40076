import type { APIRequestContext, Locator, Page } from '@playwright/test'
import { after } from '../../../service/updates.ts'
import { expect, filesWith, test } from '../../../shell/chromium/testing.ts'
import type { UpdateOffer } from '../../core/loginRecord.ts'
import { VersionConfig } from '../../core/version.ts'
import { isTraining, sessions, trainToTheEnd } from '../home/testing.ts'
import { enrol } from '../login/testing.ts'

/** Lets `enrol` and `sessions` reach the clinic from the test itself, past the window. */
const clinic = (request: APIRequestContext) => ({ request }) as Page

/** Logs in a patient who has been here before, and wants to be logged in automatically from then on. */
async function logIn(page: Page, username: string, password = 'demo') {
  await page.waitForURL(/#\/login$/)
  await page.evaluate(() => localStorage.setItem('LMVInfo', '{"gameLang":"cn"}'))
  await page.reload()
  await page.locator('#username').fill(username)
  await page.locator('#password').fill(password)
  await page.getByText('自动登录').click()
  await page.getByRole('checkbox').last().check()
  await page.getByRole('button', { name: '登录', exact: true }).click()
  await page.waitForURL(/#\/index$/)
}

const close = async (page: Page) => {
  await page.getByTitle('退出').click()
  await page.getByRole('dialog').getByRole('button', { name: '退出', exact: true }).click()
}

async function breakEgg(result: Locator) {
  await result.getByRole('button', { name: '点击砸金蛋' }).click()
  await result.getByRole('button', { name: '选我' }).first().click()
  await result.getByRole('button', { name: '确定' }).click()
}

test('from the start-up screen to the stars; the next start logs in by itself', async ({ desktop, request }) => {
  const username = await enrol(clinic(request), { password: 'Kirschbaum7', update: { type: 0 } })
  const first = await desktop.open()
  const login = first.page.waitForRequest(/verify_credentials/)
  await logIn(first.page, username, 'Kirschbaum7')
  expect((await login).postData()).toContain('source=lmv_pc')

  await trainToTheEnd(first.page)
  const result = first.page.getByRole('dialog')
  await expect(result).toContainText('训练完成')
  await expect.poll(() => sessions(clinic(request), username)).toHaveLength(1)
  await first.page.clock.resume()
  await breakEgg(result)
  await close(first.page)
  expect(await first.left).toBe(false)

  const { page, left } = await desktop.open()
  await expect(page.getByText('还未到训练时间').first()).toBeVisible()
  const { verifyKey } = await page.evaluate(() => JSON.parse(sessionStorage.getItem('userInfo')!))
  // The system closes the window: nobody logs out.
  await page.close()
  await left
  for (const secret of ['Kirschbaum7', verifyKey]) expect(await filesWith(secret, desktop.data)).toEqual([])
  // The browser itself remembers nothing of what was typed.
  for (const file of await filesWith(username, desktop.data)) expect(file).not.toMatch(/Web Data|Sessions/)
})

test('reports open at the service’s own address', async ({ baseURL, desktop, request }) => {
  const { page } = await desktop.open()
  await logIn(page, await enrol(clinic(request)))
  await page.getByRole('button', { name: '训练记录' }).click()
  await page.getByRole('button', { name: '训练报告' }).click()
  await expect(page.frameLocator('.train-report iframe').getByRole('heading', { level: 1 })).toContainText('精细刺激')
  expect(new URL(page.frames().at(-1)!.url()).origin).toBe(baseURL)
})

const picture = (page: Page) =>
  page.evaluate(async () => (await (await fetch('/assets/pcAssets/jx_md/dot.png')).blob()).size)

test('new pictures are there after a restart', async ({ desktop, request }) => {
  const username = await enrol(clinic(request), { update: 'art' })
  const first = await desktop.open()
  const old = await picture(first.page)
  await logIn(first.page, username)
  expect(await first.left).toBe(true)

  const { page } = await desktop.open()
  await expect(page.locator('#start')).toBeEnabled()
  expect(await picture(page)).not.toBe(old)
  await expect(page.getByText('新图片来啦')).toBeHidden()
})

test('a session fills the screen, even if the window was made smaller', async ({ desktop, request }) => {
  const { page } = await desktop.open()
  await logIn(page, await enrol(clinic(request)))
  const browser = await page.context().newCDPSession(page)
  const { windowId } = await browser.send('Browser.getWindowForTarget')
  const state = async () => (await browser.send('Browser.getWindowBounds', { windowId })).bounds.windowState
  async function leave() {
    expect(await state()).toBe('fullscreen')
    await browser.send('Browser.setWindowBounds', { windowId, bounds: { windowState: 'normal' } })
  }

  await leave()
  // The size that the window has when it leaves the full screen again.
  await browser.send('Browser.setWindowBounds', { windowId, bounds: { width: 900, height: 500 } })
  await page.locator('#start').click()
  await expect.poll(() => isTraining(page)).toBe(true)
  await leave()
  await expect.poll(state).toBe('fullscreen')
})

const offer: UpdateOffer = {
  type: 2,
  current_version: after(VersionConfig.version),
  current_assets_version: after(VersionConfig.current_assets_version),
  url: '/netserver/updates/art.zip',
  assets_md5: '0'.repeat(32),
  title: '新版本',
  message: '更快；更好',
  status: 0,
}

test('a broken package keeps nobody from training', async ({ desktop, request }) => {
  const username = await enrol(clinic(request), { update: offer })
  const { page } = await desktop.open()
  const old = await picture(page)
  await logIn(page, username)
  await expect(page.getByText('下载文件错误，请重试')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
  await page.locator('#start').click()
  await expect.poll(() => isTraining(page)).toBe(true)
  expect(await picture(page)).toBe(old)
})

for (const version of ['3.0.3', '3.0.9'])
  test(`program ${version} learns of 3.0.10 and installs it when the patient agrees`, async ({ desktop, request }) => {
    const url = 'https://clinic.example/feed'
    const username = await enrol(clinic(request), { update: { ...offer, type: 1, current_version: '3.0.10', url } })
    const { page } = await desktop.open()
    await page.route('**/code/*.js', async route => {
      const response = await request.get(new URL(route.request().url()).pathname)
      await route.fulfill({ response, body: (await response.text()).replaceAll(VersionConfig.version, version) })
    })
    await logIn(page, username)
    await page.unrouteAll({ behavior: 'wait' })
    await expect.poll(() => desktop.updater.done).toEqual([`feed ${url}`, 'check'])

    // A newer program that arrives during a session isn't offered until the patient has seen the result.
    desktop.updater.emit('update-available')
    await page.locator('#start').click()
    await expect.poll(() => isTraining(page)).toBe(true)
    desktop.updater.emit('update-downloaded')
    const end = { action: 'finish', content: { score: 9, precision: 1, report_data: [] } }
    await page.frame('player')!.evaluate(end => parent.postMessage(end, origin), end)
    const dialog = page.getByRole('dialog')
    await expect(dialog).toContainText('训练完成')
    await breakEgg(dialog)

    await expect(dialog.getByRole('listitem')).toHaveText(['更快', '更好'])
    await expect(dialog.getByRole('button')).toHaveText(['以后再说', '更新并重启'])
    await dialog.getByRole('button').last().click()
    await expect.poll(() => desktop.updater.done.slice(2)).toEqual(['download', 'install'])

    // Until the program restarts, or fails to, nothing can begin.
    await expect(dialog.getByRole('button').first()).toBeDisabled()
    desktop.updater.emit('error')
    await expect(dialog).toBeHidden()
  })

test('a newer program that came for one patient is neither offered to the next, nor in their way', async ({
  desktop,
  request,
}) => {
  const { page } = await desktop.open()
  await logIn(page, await enrol(clinic(request), { update: { ...offer, type: 1, url: 'https://clinic.example/feed' } }))
  await expect.poll(() => desktop.updater.done).toHaveLength(2)
  desktop.updater.emit('update-downloaded')
  await expect(page.getByRole('dialog')).toContainText('更快')

  await page.evaluate(() => location.assign('#/login'))
  const next = await enrol(clinic(request), { today: 'halfway', popups: ['welcome'] })
  await page.locator('#username').fill(next)
  await page.locator('#password').fill('demo')
  await page.getByRole('checkbox').last().check()
  await page.getByRole('button', { name: '登录', exact: true }).click()
  await page.getByRole('button', { name: '我知道了' }).click()
  await page.getByRole('button', { name: '关闭' }).click()
  desktop.updater.emit('update-downloaded')
  await page.locator('#start').click()
  await page.getByRole('button', { name: '继续训练' }).click()
  await expect.poll(() => isTraining(page)).toBe(true)
})
