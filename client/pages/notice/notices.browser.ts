import { expect, test } from '@playwright/test'
import { beenHere, enrol, logIn } from '../../session/login/testing.ts'

test.use({ locale: 'zh-CN', timezoneId: 'Asia/Shanghai' })
test.beforeEach(({ page }) => beenHere(page))

test('a long list can be read to its end, even after a failure, and after a notice was opened', async ({ page }) => {
  const asked: string[] = []
  await logIn(page, await enrol(page))
  await page.route('**/notice/index', route => {
    const fields = new URLSearchParams(route.request().postData()!)
    const number = Number(fields.get('page') ?? 1)
    asked.push(fields.get('page') ?? 'bell')
    if (asked.filter(page => page === '2').length === 1 && number === 2) return route.abort()
    const content = Array.from({ length: number < 3 ? 20 : 5 }, (_, k) => {
      const nid = 20 * (number - 1) + k + 1
      return {
        nid,
        title: `No. ${nid}.`,
        addtime: 1704067205,
        content: `<a href="/elsewhere">link</a><p>${'long<br>'.repeat(99)}</p>`,
      }
    })
    return route.fulfill({ json: { ret: 0, msg: '', data: { total: 45, content } } })
  })
  await page.locator('#notice').click()
  await page.getByRole('button', { name: '查看全部' }).click()

  const main = page.locator('main')
  const entries = main.getByRole('listitem')
  const scroll = (top: number) => main.evaluate((main, top) => main.scrollTo(0, top), top)
  await expect(entries).toHaveCount(20)
  await expect(entries.first()).toContainText('2024-01-01 08:00:05')

  await scroll(1e6)
  await expect(page.getByText('网络连接错误')).toBeVisible()
  expect(asked).toEqual(['bell', '1', '2'])
  await scroll(0)
  await page.waitForTimeout(100) // the end must first have left the screen
  await scroll(1e6)
  await expect(entries).toHaveCount(40)

  const notice = main.getByRole('button', { name: 'No. 33.' })
  await notice.scrollIntoViewIfNeeded()
  const place = await main.evaluate(main => main.scrollTop)
  await notice.click()
  await expect(page.getByRole('heading', { name: 'No. 33.' })).toBeInViewport()
  await page.getByText('link').click()
  await page.getByRole('button', { name: '返回' }).click()
  await expect(notice).toBeFocused()
  expect(await main.evaluate(main => main.scrollTop)).toBe(place)
  await page.goForward()
  await expect(page.getByRole('heading', { name: 'No. 33.' })).toBeInViewport()
  await page.goBack()
  await expect(notice).toBeInViewport()

  await scroll(1e6)
  await expect(entries).toHaveCount(45)
  await expect(page.getByText('到底了~')).toBeVisible()
  await scroll(0)
  await scroll(1e6)
  expect(asked).toEqual(['bell', '1', '2', '2', '3'])
  await page.getByRole('button', { name: '返回' }).click()
  await page.waitForURL(/#\/index$/)
})

test('an empty list of notices shows neither a tab nor the line that ends a list', async ({ page }) => {
  await logIn(page, await enrol(page))
  await page.route('**/notice/index', route =>
    route.fulfill({ json: { ret: 0, msg: '', data: { total: 0, content: [] } } }),
  )
  await page.evaluate(() => location.assign('#/notice'))
  await expect(page.getByText('暂无消息')).toBeVisible()
  await expect(page.getByRole('tab')).toBeHidden()
  await expect(page.getByText('到底了~')).toBeHidden()
})
