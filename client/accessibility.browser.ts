import AxeBuilder from '@axe-core/playwright'
import { expect, type Page, test } from '@playwright/test'
import { palette } from './core/themes.ts'
import { pages } from './pages.ts'
import { finish, meetGuide, openHome, start } from './session/home/testing.ts'
import { enrol } from './session/login/testing.ts'

test.use({ locale: 'zh-CN' })

/** Finds what would shut out people who see little or use a screen reader, by the rules of WCAG 2, levels A and AA. */
async function check(page: Page, place: string) {
  await page.waitForLoadState('networkidle')
  // Contrast can't be measured over a gradient, so only the colour beneath it stays.
  await page.addStyleTag({ content: '* { background-image: none !important; transition: none !important }' })
  const { violations } = await new AxeBuilder({ page }).withTags(['wcag2a', 'wcag2aa']).analyze()
  const faults = violations.map(({ id, nodes }) => `${id}: ${nodes[0].any[0]?.message} ${nodes[0].html}`)
  expect.soft(faults, place).toEqual([])
  // An icon without a name of ours is read out by its English name from Ant Design.
  await expect.soft(page.getByRole('button', { name: /[a-z]{3}/ }), place).toHaveCount(0)
}

const press = (page: Page, name: string) => page.getByRole('button', { name }).click()

test('terms, login and password reset are accessible', async ({ page }) => {
  await page.goto('/')
  await expect(page.getByRole('dialog')).toBeVisible()
  await check(page, 'terms')
  await press(page, '同意并继续')
  await check(page, 'product information')
  await press(page, '我知道了')
  await check(page, 'login')
  await press(page, '忘记密码?')
  await check(page, 'password reset')
})

test('every page is accessible', async ({ page }) => {
  await openHome(page)
  for (const name of Object.keys(pages)) {
    await page.evaluate(name => location.assign(`#/${name}`), name)
    await check(page, name)
  }
  await page.locator('#calendar').click()
  await expect(page.getByRole('dialog').locator('td').first()).toBeVisible()
  await check(page, 'calendar')
})

test('in a dark contrast theme of the system, what is chosen or marked isn’t as black as the page', async ({
  page,
}) => {
  await page.emulateMedia({ forcedColors: 'active', colorScheme: 'dark' })
  await openHome(page)
  const standsOut = (mark: string) =>
    expect.soft(page.locator(mark).first(), mark).not.toHaveCSS('background-color', 'rgb(0, 0, 0)')
  for (const [name, ...marks] of [
    ['setting', '.side-menu [aria-current]', '.ant-switch-checked', '.ant-radio-checked', '.swatch'],
    ['baike', '.themes [aria-pressed="true"]'],
    ['rank', 'header + .row'],
    ['mall', '.affordable .price'],
  ]) {
    await page.evaluate(name => location.assign(`#/${name}`), name)
    for (const mark of marks) await standsOut(mark)
  }
  await page.locator('#calendar').click()
  await standsOut('.trained > span')
})

test('the guide is accessible', async ({ page }) => {
  await meetGuide(page, await enrol(page))
  await check(page, 'guide')
})

test('every theme and the result of a session are accessible', async ({ page }) => {
  await openHome(page, {}, { caringModel: 'no' })
  for (const color of palette(false)) {
    await press(page, '控制面板')
    await press(page, color)
    await press(page, '视觉训练')
    await check(page, color)
  }
  await start(page)
  await finish(page, 50)
  await expect(page.getByRole('dialog')).toContainText('50')
  await check(page, 'result')
})
