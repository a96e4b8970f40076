import { expect, test } from '@playwright/test'
import { openHome } from '../session/home/testing.ts'

test.use({ locale: 'zh-CN' })

/** Does what Chrome does to a page that it translates, until the event `original`. */
function translate() {
  const translations = new Map<Element, Text>()
  const observer = new MutationObserver(translateNew)
  function translateNew() {
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    const texts: Text[] = []
    while (walker.nextNode()) texts.push(walker.currentNode as Text)
    for (const text of texts) {
      if (!text.data.trim() || text.parentElement!.closest('font, style, script')) continue
      const translation = document.createElement('font')
      translation.textContent = `(${text.data})`
      translations.set(translation, text)
      text.replaceWith(translation)
    }
  }
  translateNew()
  observer.observe(document.body, { childList: true, characterData: true, subtree: true })
  addEventListener('original', () => {
    observer.disconnect()
    for (const [translation, text] of translations) if (translation.isConnected) translation.replaceWith(text)
  })
}

test('a page that the browser translates still works, and can be shown in its own language again', async ({ page }) => {
  await openHome(page)
  await page.evaluate(translate)
  await page.getByRole('button', { name: '帮助中心' }).click()
  const found = page.getByRole('search')
  await found.getByRole('searchbox').fill('红色')
  await expect(found.locator('li')).toHaveText('(红蓝眼镜哪只眼睛戴)(红色)(？)')
  await found.getByRole('searchbox').fill('多久')
  await expect(found.locator('li').first()).toHaveText('(每天要训练)(多久)(？)')

  await page.locator('#calendar').click()
  const months = page.locator('.months')
  const month = await months.textContent()
  await months.getByRole('button').first().click()
  await expect(months).not.toHaveText(month!)
  await expect(months).toHaveText(/^\(\d+年\d+月\)$/)
  await page.evaluate(() => dispatchEvent(new Event('original')))
  await expect(months).toHaveText(/^\d+年\d+月$/)
})
