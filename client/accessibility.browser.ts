import AxeBuilder from '@axe-core/playwright'
import { expect, type Page, test } from '@playwright/test'
import { palette } from './core/themes.ts'
import { finish, openHome, start } from './session/home/testing.ts'

test.use({ locale: 'zh-CN' })
test.setTimeout(300_000)

/** What would keep out people who see little, or listen: WCAG 2, A and AA. */
async function check(page: Page, place: string) {
  await page.waitForLoadState('networkidle')
  // No contrast can be told over a gradient: the colour beneath it stands for it.
  await page.addStyleTag({ content: '* { background-image: none !important; transition: none !important }' })
  const { violations } = await new AxeBuilder({ page }).withTags(['wcag2a', 'wcag2aa']).analyze()
  const faults = violations.map(({ id, nodes }) => `${id}: ${nodes[0].any[0]?.message} ${nodes[0].html}`)
  expect.soft(faults, place).toEqual([])
  // An icon that nobody has named is read out by what the component kit calls it, in English.
  await expect.soft(page.getByRole('button', { name: /[a-z]{3}/ }), place).toHaveCount(0)
}

const press = (page: Page, name: string) => page.getByRole('button', { name }).click()

/** The pages inside the frame, also those that are yet to come. */
const pages = (page: Page): Promise<string[]> =>
  page.evaluate(async () => {
    const { router } = await import('/client/core/router.tsx' as string)
    const [frame] = router.routes[0].children
    return frame.children[0].children.flatMap(({ path }: { path?: string }) => path ?? [])
  })

/** Changes the store as a press somewhere in the client would. */
const change = (page: Page, mutation: string, value: unknown) =>
  page.evaluate(
    async ([mutation, value]) => {
      const { useStore } = await import('/client/core/store.ts' as string)
      useStore.getState()[mutation as string](value)
    },
    [mutation, value],
  )

test('the way in can be read with weak eyes, and read out', async ({ page }) => {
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

test('so can every page', async ({ page }) => {
  await openHome(page)
  for (const name of await pages(page)) {
    await page.evaluate(name => location.assign(`#/${name}`), name)
    await check(page, name)
  }
  await page.locator('#calendar').click()
  await expect(page.getByRole('dialog').locator('td').first()).toBeVisible()
  await check(page, 'calendar')
})

test('so can the guide, every theme, and the result of a session', async ({ page }) => {
  await openHome(page)
  await change(page, 'setFirstLogin', true)
  await check(page, 'guide')
  await change(page, 'setFirstLogin', false)
  for (const color of palette(false)) {
    await change(page, 'setThemeColor', color)
    await check(page, color)
  }
  await start(page)
  await finish(page, 50)
  await expect(page.getByRole('dialog')).toContainText('50')
  await check(page, 'result')
})
