import { expect, type Page, test } from '@playwright/test'
import { beenHere, enrol, logIn } from '../../session/login/testing.ts'

test.use({ locale: 'zh-CN' })
test.beforeEach(({ page }) => beenHere(page))

async function openAbout(page: Page, changes: object = {}) {
  const username = await enrol(page, changes)
  await logIn(page, username)
  await page.locator('#more').click()
  await page.getByRole('button', { name: '关于我们' }).click()
  return username
}

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

test('the manual opens in the page, and an opinion reaches the clinic', async ({ page }) => {
  const username = await openAbout(page, { trouble: { 'mobilepatient/feedback': 'refused' } })
  await press(page, '点击查看')
  await expect(page.frameLocator('.sys-info iframe').getByText('产品使用说明书')).toBeVisible()
  await press(page, '返回')

  await press(page, '意见反馈')
  const opinion = page.getByLabel('反馈意见')
  await opinion.fill('  ')
  await press(page, '提交')
  await expect(page.locator('.ant-input-status-error')).toHaveValue('')
  await opinion.fill(' 很好玩 ')
  await press(page, '提交')
  await expect(page.getByText('服务繁忙，请稍后再试')).toBeVisible()
  await enrol(page, { trouble: {} }, username)
  await press(page, '提交')
  await expect(page.getByText('感谢您的反馈，您的支持是我们最大的动力！')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
  const chart = await page.request.get(`/netserver/demo/patients/${username}`)
  expect((await chart.json()).opinions).toEqual(['很好玩'])
})

test('a patient who may test opens the test platform, comes back, and opens it again', async ({ page }) => {
  await openAbout(page, { mayTest: true })
  const platform = page.frameLocator('#tester')
  for (const _ of ['first', 'again']) {
    await press(page, '检验模式')
    await expect(platform.getByRole('button', { name: '开始测试' })).toBeEnabled({ timeout: 60_000 })
    await platform.getByRole('button', { name: '退出' }).click()
    await expect(page.locator('#test')).toBeHidden()
  }

  await press(page, '检验模式')
  await expect(platform.getByRole('button', { name: '开始测试' })).toBeEnabled()
  const restore = page.getByRole('button', { name: '恢复到全屏状态' })
  await page.frame('tester')!.evaluate(() => parent.postMessage({ action: 'fullscreen', content: {} }, '*'))
  await restore.click()
  await expect(restore).toBeHidden()
  await page.evaluate(() => window.postMessage({ action: 'exitTest' }, '*'))
  await expect(platform.getByRole('button', { name: '开始测试' })).toBeVisible()
  await page.evaluate(() => location.assign('#/bill'))
  await expect(page.getByText('总疗程数')).toBeVisible()
  await expect(page.locator('#tester')).toHaveCount(0)
})

test.describe('in a browser that enlarges pages by a tenth', () => {
  test.use({ screen: { width: 1408, height: 792 } })

  test('the button for the full screen works with one press, and disappears with the test', async ({ page }) => {
    await openAbout(page, { mayTest: true })
    await press(page, '检验模式')
    const platform = page.frameLocator('#tester')
    const player = platform.frameLocator('#player')
    const mask = player.locator('#mask-box')
    const restore = page.getByRole('button', { name: '恢复到全屏状态' })
    const isFull = () => page.evaluate(() => !!document.fullscreenElement)
    const resize = () => player.locator('body').evaluate(() => dispatchEvent(new Event('resize')))
    const leaveFullScreen = async () => {
      await page.evaluate(() => document.exitFullscreen())
      await resize()
      await expect(mask).toBeVisible()
    }

    await platform.getByRole('button', { name: '开始测试' }).click()
    await player.locator('#game canvas').waitFor()
    await player.locator('#loading').waitFor({ state: 'hidden' })
    await leaveFullScreen()
    await restore.click()
    await expect.poll(isFull).toBe(true)
    await resize()
    await expect(mask).toBeHidden()

    await leaveFullScreen()
    await expect(restore).toBeVisible()
    await player.locator('#debug').click({ force: true })
    await expect(platform.getByRole('button', { name: '开始测试' })).toBeVisible()
    await expect(restore).toBeHidden()
  })
})

test('a patient who may not test is told so', async ({ page }) => {
  await openAbout(page)
  await press(page, '检验模式')
  await expect(page.getByText('您的帐号没有检验权限')).toBeVisible()
  await expect(page.locator('#tester')).toHaveCount(0)
})
