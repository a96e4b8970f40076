import { expect, type Page, test } from '@playwright/test'
import { beenHere, enrol, logIn } from '../../session/login/testing.ts'

test.use({ locale: 'zh-CN' })
test.beforeEach(({ page }) => beenHere(page))

async function openBills(page: Page) {
  await page.locator('#more').click()
  await page.getByRole('button', { name: '消费记录' }).click()
}

test('bills are added up to the cent', async ({ page }) => {
  await page.route('**/mobilepatient/bill', route => {
    const data = [
      { period: 1, amount: 30, totalprice: '100.1', groupid: 0, addtime: 1704700800 },
      {
        period: '2',
        amount: '60',
        totalprice: 200.2,
        groupid: '1',
        addtime: new Date(2024, 0, 9, 14).valueOf() / 1000,
      },
    ]
    return route.fulfill({ json: { ret: 0, msg: '', data } })
  })
  await logIn(page, await enrol(page))
  await openBills(page)
  await expect(page.locator('.totals')).toHaveText('总疗程数 3 个总训练次数 90 次共计 300.30 元')
  await expect(page.locator('.bill li').first()).toContainText('2个疗程 60次训练￥200.2免费赠送2024-01-09')
  await page.getByRole('button', { name: '返回' }).click()
  await page.waitForURL(/#\/index$/)
})

test('a patient without bills is told so, but not if they only failed to load', async ({ page }) => {
  const username = await enrol(page, { isNew: true, trouble: { 'mobilepatient/bill': 'down' } })
  await logIn(page, username)
  await openBills(page)
  await expect(page.getByText('加载失败，请稍后重试')).toBeVisible()
  await enrol(page, { trouble: {} }, username)
  await openBills(page)
  await expect(page.getByText('你还没有任何消费记录')).toBeVisible()
})
