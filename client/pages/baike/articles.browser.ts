import { expect, type Page, test } from '@playwright/test'
import { beenHere, enrol, logIn } from '../../session/login/testing.ts'

test.use({ locale: 'zh-CN' })
test.beforeEach(({ page }) => beenHere(page))

async function openArticles(page: Page, changes?: object) {
  await logIn(page, await enrol(page, changes))
  await page.getByRole('navigation').getByRole('button', { name: '健康导航' }).click()
}

for (const [service, list, count] of [
  ['counts its articles', {}, 8],
  ['does not count them', { total: null }, 8],
  ['neither counts them nor knows pages', { total: null, content: [{ title: '弱视' }] }, 1],
] as const) {
  test(`a list that does not fill the screen goes on by itself, if the service ${service}`, async ({ page }) => {
    await page.setViewportSize({ width: 1280, height: 1200 })
    await openArticles(page, { trouble: { 'baike/index': list } })
    await expect(page.getByText('到底了~')).toBeInViewport()
    await expect(page.getByRole('listitem')).toHaveCount(count)
  })
}

test('the last press decides what is shown, however late the answers to earlier ones come', async ({ page }) => {
  await openArticles(page)
  const theme = (name: string) => page.getByRole('button', { name })
  const article = page.getByRole('button', { name: '什么是弱视？' })
  await expect(article).toBeVisible()

  const late: (() => void)[] = []
  const holdBack = (path: string, field: string) =>
    page.route(`**/${path}`, async route => {
      if (route.request().postData()!.includes(field)) await new Promise<void>(go => late.push(go))
      await route.continue()
    })
  await holdBack('baike/index', 'category=7&')
  await holdBack('baike/content', 'aid=108&')
  await article.click()
  await theme('弱视治疗').click()
  await expect(page.getByRole('listitem')).toHaveCount(0)
  await expect(page.getByText('暂无记录')).toBeHidden()
  await theme('典型病历').click()
  await expect(page.getByRole('listitem')).toHaveCount(2)

  const answers = Promise.all(['content', 'index'].map(name => page.waitForResponse(`**/baike/${name}`)))
  for (const go of late) go()
  await answers
  await page.getByRole('button', { name: '乐乐终于接住了球' }).click()
  await expect(page.getByRole('heading', { name: '乐乐终于接住了球' })).toBeVisible()
  await page.getByRole('button', { name: '返回' }).click()
  await expect(page.getByRole('listitem')).toHaveCount(2)
})
