import { expect, type Page, test } from '@playwright/test'
import { finish, openHome, report, sessions, start } from './home/testing.ts'
import { enrol, fillIn } from './login/testing.ts'

test.use({ locale: 'zh-CN' })

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

async function logOut(page: Page) {
  await page.getByRole('button', { name: '退出登录' }).click()
  await press(page, '确定')
  await expect(page.locator('#password')).toBeVisible()
}

test('a login that is answered late neither replaces the next patient’s, nor gets their score', async ({ page }) => {
  const late = await openHome(page, { realname: '先来的' })
  await logOut(page)
  await enrol(page, { trouble: { 'mobilepatient/verify_credentials': 6000 } }, late)
  await page.locator('#username').fill(late)
  await page.locator('#password').fill('demo')
  await page.getByRole('checkbox').last().check()
  const late_answer = page.waitForEvent('requestfailed', request => request.url().endsWith('verify_credentials'))
  await press(page, '登录')

  const next = await enrol(page, { realname: '后到的' })
  await page.route('**/demo/scan/*', route => route.continue({ url: `${route.request().url()}?username=${next}` }))
  await page.getByTitle('请用微信扫码').click()
  await late_answer
  await page.getByRole('button', { name: '登录: demo' }).click()
  await expect(page.getByText('后到的').first()).toBeVisible()
  await start(page)
  await finish(page, 4711)
  await expect.poll(() => sessions(page, next)).toMatchObject([{ score: 4711, report: report(4711) }])
  expect(await sessions(page, late)).toEqual([])
})

test('a patient who goes back in the browser’s history finds no orders of the patient before', async ({ page }) => {
  const ordered = ['kite', 'crayons', 'yo-yo', 'ball', 'bear', 'backpack', 'kite'].map(gid => ({ gid, daysAgo: 1 }))
  await openHome(page, { realname: '先来的', ordered })
  await page.locator('#more').click()
  await press(page, '金蛋兑换')
  await press(page, '兑换记录')
  await page.getByRole('listitem', { name: '2', exact: true }).click()
  await expect(page.locator('.records button')).toHaveCount(1)
  await page.locator('.records button').click()
  await expect(page.getByText('收货姓名：先来的')).toBeVisible()
  expect(await page.evaluate(() => JSON.stringify(history.state))).not.toContain('先来的')
  await page.getByRole('button', { name: '控制面板' }).click()
  await logOut(page)

  await fillIn(page, await enrol(page, { realname: '后到的', ordered: ordered.slice(0, 1) }))
  await page.goBack()
  await page.locator('.records button').click()
  await expect(page.getByText('收货姓名：后到的')).toBeVisible()
})
