import { expect, type Page, test } from '@playwright/test'
import { beenHere, enrol, logIn } from '../../session/login/testing.ts'

test.use({ locale: 'zh-CN' })
test.beforeEach(({ page }) => beenHere(page))

const own = (page: Page) => page.locator('section > .row:visible')
const others = (page: Page) => page.locator('.rank li:visible')
const choose = (page: Page, name: string) => page.getByRole('tab', { name }).click()

const one = { realname: '王*', avatar: '', score: 90, traintime: '07:30', sightup: 3 }
const standings = (hospital: object, all: object) => ({
  ret: 0,
  msg: '',
  data: { hospital: { list: [one], my: { ...one, ...hospital } }, all: { list: [one], my: { ...one, ...all } } },
})

test('in the row of the patient, dashes stand for unknown values', async ({ page }) => {
  await page.route('**/top/week_score', route =>
    route.fulfill({ json: standings({ rank: 1 }, { rank: 1000, score: 0 }) }),
  )
  await page.route('**/top/sight_up', route =>
    route.fulfill({ json: standings({ rank: '4', sightup: null }, { sightup: 0 }) }),
  )
  await logIn(page, await enrol(page))
  await page.locator('#rank').click()
  await expect(own(page)).toHaveText(['王*90', '999+王*--'])
  await expect(own(page).getByAltText('1')).toBeVisible()
  await choose(page, '优秀榜')
  await expect(own(page)).toHaveText(['4王*--', '--王*0'])
})

test('each choice asks anew, and only the newest answer is shown', async ({ page }) => {
  const username = await enrol(page)
  await logIn(page, username)
  const asked: string[] = []
  page.on('request', request => request.url().includes('/top/') && asked.push(request.url().split('/').at(-1)!))
  await page.locator('#rank').click()
  await expect(others(page)).toHaveCount(31)
  const known = await own(page).allInnerTexts()
  await choose(page, '勤奋榜')
  // Early in the morning this ranking is empty.
  await expect.poll(() => asked).toEqual(['week_score', 'diligent'])

  await enrol(page, { trouble: { 'top/week_score': 'down' } }, username)
  await choose(page, '达人榜')
  await expect(page.getByText('加载失败，请稍后重试')).toBeVisible()
  await expect(others(page)).toHaveCount(0)
  expect(await own(page).allInnerTexts()).toEqual(known)
  await choose(page, '勤奋榜')
  await expect.poll(() => asked).toEqual(['week_score', 'diligent', 'week_score', 'diligent'])

  await page.getByRole('button', { name: '排行榜规则' }).click()
  await expect(page.getByRole('dialog')).toContainText('勤奋榜规则')
})
