import { expect, type Page, test } from '@playwright/test'
import { beenHere, enrol, logIn } from '../../session/login/testing.ts'

test.use({ locale: 'zh-CN' })
test.beforeEach(({ page }) => beenHere(page))

const openRecords = (page: Page) => page.getByRole('navigation').getByRole('button', { name: '查看病历' }).click()
const sheet = (page: Page) => page.locator('#caseContent')

test('the newest record is there at once, and older ones can be chosen', async ({ page }) => {
  await logIn(page, await enrol(page, { period: 3, eyesight: [10, 5] }))
  const asked = page.waitForRequest(/casehistory\/content/)
  await openRecords(page)
  expect((await asked).postData()).toContain('groupid=1&')
  await expect(page.getByText('您当前共有4份病历')).toBeVisible()
  await expect(sheet(page)).toContainText('矫正视力：0.25(4.4)')
  await expect(sheet(page).getByRole('img', { name: '对比敏感度' })).toBeVisible()

  await page.locator('.page-title .ant-select').click()
  expect(await page.locator('.ant-select-item').allInnerTexts()).toEqual(['病历1-1', '病历2-1', '病历3-1', '病历3-2'])
  await page.getByTitle('病历1-1').click()
  await expect(sheet(page)).toContainText('左眼抑制')
  await expect(sheet(page).getByRole('img')).toBeHidden()
})

test('fields that the clinic has left empty show neither a value nor a unit', async ({ page }) => {
  const content = [{ r_lysl: null, r_qm: null, tskjc1: null, tskjc2: null, rxtfk: null, ljtstt: null, yw: null }]
  await logIn(page, await enrol(page, { trouble: { 'casehistory/content': { total: 1, content } } }))
  await openRecords(page)
  await expect(sheet(page)).toBeVisible()
  const cells = await sheet(page).locator('.examination td:not(:has(table))').allInnerTexts()
  expect(cells.filter(Boolean)).toEqual([
    ...['裸眼视力：', '裸眼视力：', '矫正视力：', '矫正视力：', '未散瞳', '无屈光度数', '无屈光度数'],
    ...['无', '主导眼：', '无'],
  ])
})

test('the browser prints the record without the page around it', async ({ page }) => {
  await logIn(page, await enrol(page))
  await openRecords(page)
  await page.getByRole('button', { name: '打印' }).click()
  const paper = page.frameLocator('#printView')
  await expect(paper.getByRole('heading')).toHaveText('Lumivo示范诊所病历')
  expect(await paper.locator('body > *').count()).toBe(2)
  await expect(page.getByRole('button', { name: '打印' })).toBeEnabled()
})

test('the desktop program saves the record where the patient wants it, and says if there is no printer', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const isChosen = [false, true, true]
    const isFull = [true, false]
    window.shell = {
      platform: 'win32',
      locale: 'zh-CN',
      countryCode: 'CN',
      printers: async () => [],
      choosePdf: async () => isChosen.shift()!,
      writePdf: async () => {
        if (isFull.shift()) throw new Error('The disk is full')
      },
    }
  })
  await logIn(page, await enrol(page))
  await openRecords(page)
  await page.getByRole('button', { name: '打印' }).click()
  await expect(page.getByText('未检测到打印机，请确认已添加设备')).toHaveCount(1)

  const save = page.getByRole('button', { name: '存档' })
  await save.click()
  await save.click()
  await expect(page.getByText('保存失败，请重试')).toHaveCount(1)
  await expect(page.getByText('保存成功')).toBeHidden()
  await save.click()
  await expect(page.getByText('保存成功')).toHaveCount(1)
})

test('a new patient reads that there is no record yet', async ({ page }) => {
  await logIn(page, await enrol(page, { isNew: true }))
  await openRecords(page)
  await expect(page.getByText('你还没有病历')).toBeVisible()
  await expect(page.getByRole('button', { name: '打印' })).toBeHidden()
})

test('records that cannot be fetched are not said to be missing', async ({ page }) => {
  await logIn(page, await enrol(page, { trouble: { 'casehistory/content': 'refused' } }))
  await openRecords(page)
  await expect(page.getByText('加载失败，请稍后重试')).toBeVisible()
  await expect(page.getByText('你还没有病历')).toBeHidden()
})
