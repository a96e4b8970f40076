import { expect, type Page, test } from '@playwright/test'
import { beenHere, enrol, logIn } from '../../session/login/testing.ts'

test.use({ locale: 'zh-CN' })
test.beforeEach(({ page }) => beenHere(page))

const openRecord = (page: Page) => page.getByRole('navigation').getByRole('button', { name: '训练记录' }).click()

async function choose(page: Page, course: string) {
  await page.locator('.page-title .ant-select').click()
  await page.getByTitle(course, { exact: true }).last().click()
}

test('a patient finds the last session, reads its report, and comes back to the list', async ({ page }) => {
  await logIn(page, await enrol(page, { period: 2 }))
  await openRecord(page)
  await expect(page.getByText('上次练到这里')).toBeInViewport()
  await expect(page.getByRole('heading', { name: '训练记录' })).toBeInViewport()

  const last = page
    .getByRole('listitem')
    .filter({ has: page.locator('time') })
    .last()
  const time = await last.locator('time').innerText()
  await last.getByRole('button').click()
  const report = page.frameLocator('.train-report iframe')
  await expect(report.getByRole('heading', { level: 1 })).toContainText(time.slice(0, 16))
  await page.getByRole('tab', { name: '阶段报告' }).click()
  await expect(page.frameLocator('.train-report iframe').last().getByText('疗程 2')).toBeVisible()

  await page.getByRole('button', { name: '返回' }).click()
  await expect(page.getByText('上次练到这里')).toBeInViewport()
  await page.getByRole('combobox').focus()
  await expect(page.getByText('上次练到这里')).toBeInViewport()
  await choose(page, '第1个疗程')
  await expect(page.getByText('上次练到这里')).toBeHidden()
  await expect(page.getByText('未训练')).toHaveCount(0)
})

test('only the course chosen last is shown, and none is called empty before its answer has come', async ({ page }) => {
  const username = await enrol(page, { period: 3 })
  await logIn(page, username)
  await openRecord(page)
  await expect(page.getByText('上次练到这里')).toBeVisible()

  let answerFirst = () => {}
  await page.route('**/casehistory/train_record', async route => {
    if (!route.request().postData()?.includes('period=1')) return route.continue()
    await new Promise<void>(go => (answerFirst = go))
    await route.fulfill({ json: { ret: 0, msg: '', data: { content: [] } } })
  })
  await choose(page, '第1个疗程')
  await expect(page.getByRole('listitem')).toHaveCount(0)
  await expect(page.getByText('暂无记录')).toBeHidden()
  await choose(page, '第3个疗程')
  await expect(page.getByText('上次练到这里')).toBeVisible()
  const late = page.waitForResponse('**/casehistory/train_record')
  answerFirst()
  await late
  await expect(page.getByText('上次练到这里')).toBeVisible()
})

test('after a failure another press on the menu brings the list', async ({ page }) => {
  const username = await enrol(page, { trouble: { 'casehistory/train_record': 'down' } })
  await logIn(page, username)
  await openRecord(page)
  await expect(page.getByText('加载失败，请稍后重试')).toBeVisible()
  await enrol(page, { trouble: {} }, username)
  await openRecord(page)
  await expect(page.getByText('上次练到这里')).toBeVisible()
})

test('a report that could not be fetched says so, and is there when it is opened again', async ({ page }) => {
  const username = await enrol(page, { trouble: { 'casehistory/daily_report': 'down' } })
  await logIn(page, username)
  await openRecord(page)
  const openReport = () => page.getByRole('button', { name: '训练报告' }).click()
  const report = page.frameLocator('.train-report iframe')
  await openReport()
  await expect(report.getByText('加载失败，请稍后重试')).toBeVisible()
  await enrol(page, { trouble: {} }, username)
  await openRecord(page)
  await openReport()
  await expect(report.getByRole('heading', { level: 1 })).toContainText('精细刺激')
})

test('the record names the games of each eye', async ({ page }) => {
  const username = await enrol(page, { train_type: 8, train_eye: 'RIGHT_THEN_LEFT' })
  await logIn(page, username)
  await openRecord(page)
  const session = page.getByRole('listitem').last()
  await expect(session).toContainText('训练项目右眼：')
  await expect(session).toContainText('左眼：')
})

test('a new patient reads that there are no sessions yet', async ({ page }) => {
  await logIn(page, await enrol(page, { isNew: true }))
  await openRecord(page)
  await expect(page.getByText('你还没有任何训练记录')).toBeVisible()
})
