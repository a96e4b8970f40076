import { expect, type Page, test } from '@playwright/test'
import { beenHere, enrol, logIn } from '../../session/login/testing.ts'

test.use({ locale: 'zh-CN' })
test.beforeEach(({ page }) => beenHere(page))

async function openCurves(page: Page, changes: object) {
  const username = await enrol(page, changes)
  await logIn(page, username)
  await page.getByRole('navigation').getByRole('button', { name: '进步曲线' }).click()
  await expect(page.getByRole('tab', { name: '视力曲线图' })).toBeVisible()
  return username
}

const bubble = (page: Page) => page.locator('.bubble')

/** Points at the curve, at this share of its width, until its bubble says `text`. */
const pointAt = (page: Page, share: number, text: RegExp) =>
  expect(async () => {
    const { x, y, width, height } = (await page.locator('.curve').boundingBox())!
    for (const above of [1, 0]) await page.mouse.move(x + 70 + (width - 110) * share, y + height / 2 - above)
    await expect(bubble(page)).toHaveText(text, { timeout: 500 })
  }).toPass()

test('the curves show the eyesight of each course, and the score of each session', async ({ page }) => {
  // The clinic's numbers may come as texts.
  await page.route('**/verify_credentials', async route => {
    const response = await route.fetch()
    const json = await response.json()
    json.data.period = String(json.data.period)
    await route.fulfill({ response, json })
  })
  await openCurves(page, { period: 2, eyesight: [10, 5] })
  await pointAt(page, 0.75, /疗程2\s*● 左眼矫正视力：0.25\s*● 右眼矫正视力：0.7/)

  await page.getByRole('tab', { name: '分数曲线图' }).click()
  await pointAt(page, 0.99, /● 第\d+次训练：\d+积分/)
})

test('a single course has its bubble at once', async ({ page }) => {
  await openCurves(page, {})
  await expect(bubble(page)).toContainText('疗程1')
})

test('a single course has its bubble even if only the right eye was measured', async ({ page }) => {
  const data = [{ period: 1, l_jzsl: '', r_jzsl: 7 }]
  await page.route('**/sight_up_stat', route => route.fulfill({ json: { ret: 0, data } }))
  await openCurves(page, {})
  await expect(bubble(page)).toContainText('右眼矫正视力：0.4')
})

test('the first score of a course has its bubble at once, though more sessions are planned', async ({ page }) => {
  const data = [{ period: 1, score: '85', total: 20 }]
  await page.route('**/score_stat', route => route.fulfill({ json: { ret: 0, data } }))
  await openCurves(page, {})
  await page.getByRole('tab', { name: '分数曲线图' }).click()
  await expect(bubble(page)).toHaveText('● 第1次训练：85积分')
  await page.locator('.curve').hover()
  await expect(bubble(page)).toBeVisible()
})

test('a new patient finds a chart without points, and no scores', async ({ page }) => {
  await openCurves(page, { isNew: true })
  await expect(page.locator('.curve svg')).toBeVisible()
  await expect(bubble(page)).toBeHidden()
  await page.getByRole('tab', { name: '分数曲线图' }).click()
  await expect(page.getByText('暂无记录')).toBeVisible()
})

test('a tab that failed asks again when it is opened again', async ({ page }) => {
  const username = await openCurves(page, { trouble: { 'casehistory/sight_up_stat': 'refused' } })
  await expect(page.getByText('加载失败，请稍后重试')).toBeVisible()
  await enrol(page, { trouble: {} }, username)
  await page.getByRole('tab', { name: '分数曲线图' }).click()
  await page.getByRole('tab', { name: '视力曲线图' }).click()
  await expect(page.locator('.curve svg')).toBeVisible()
})
