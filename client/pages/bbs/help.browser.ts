import { expect, type Page, test } from '@playwright/test'
import { beenHere, enrol, logIn } from '../../session/login/testing.ts'

test.use({ locale: 'zh-CN' })
test.beforeEach(({ page }) => beenHere(page))

async function openHelp(page: Page, username?: string) {
  await logIn(page, username ?? (await enrol(page)))
  await page.getByRole('navigation').getByRole('button', { name: '帮助中心' }).click()
  await expect(page.getByRole('button', { name: '每天要训练多久？' })).toBeVisible()
}

const box = (page: Page) => page.getByPlaceholder('请输入您要咨询的问题')

async function startQuestion(page: Page) {
  await box(page).click()
  await page.getByRole('button', { name: '去提问' }).click()
}

const choose = (page: Page, name: string, mimeType: string, buffer: Buffer) =>
  page.locator('input[type=file]').setInputFiles({ name, mimeType, buffer })

test('a word written with an input method finds an answer', async ({ page }) => {
  await openHelp(page)
  const words: (string | null)[] = []
  await page.route('**/bbs/hot', route => {
    words.push(new URLSearchParams(route.request().postData()!).get('q'))
    return route.continue()
  })
  await box(page).click()
  const keyboard = await page.context().newCDPSession(page)
  await keyboard.send('Input.imeSetComposition', { text: 'hong', selectionStart: 4, selectionEnd: 4 })
  await keyboard.send('Input.insertText', { text: '红色' })
  const found = page.getByRole('search').getByRole('button', { name: '红蓝眼镜哪只眼睛戴红色？' })
  await expect(found.locator('mark')).toHaveText('红色')
  expect(new Set(words)).toEqual(new Set(['红色']))

  await found.click()
  await expect(page.getByRole('dialog')).toContainText('右眼戴红色，左眼戴蓝色')
  await page.getByRole('button', { name: '关闭' }).click()
  await expect(box(page)).toBeFocused()
  await expect(found).toBeVisible()
  await page.getByRole('heading', { name: '帮助中心' }).click()
  await expect(found).toBeHidden()
})

test('a question with photos arrives, and shows up in the list of own questions', async ({ page }) => {
  await openHelp(page, await enrol(page, { isNew: true }))
  await page.getByRole('tab', { name: '我的问题' }).click()
  await expect(page.getByText('暂无记录')).toBeVisible()

  await startQuestion(page)
  const submit = page.getByRole('button', { name: '提交' })
  const text = page.getByLabel('问题描述')
  await text.fill('  ')
  await submit.click()
  await expect(text).toHaveClass(/error/)
  await text.fill('眼镜<b>松</b>了，还能戴着它训练吗？\n谢谢！')
  const photo = await page.screenshot({ clip: { x: 0, y: 0, width: 60, height: 40 } })
  await choose(page, 'first.png', 'image/png', photo)
  await choose(page, 'broken.png', 'image/png', Buffer.from('no picture'))
  await expect(page.getByText('图片上传失败')).toBeVisible()
  await submit.click()
  await expect(page.getByText('图片正在上传，请稍后提交')).toBeVisible()
  await expect(text).toHaveValue(/松/)

  await page.locator('.photo.failed').getByRole('button', { name: '删除' }).click()
  await choose(page, 'second.png', 'image/png', photo)
  await expect(page.locator('.photo')).toHaveCount(2)
  await expect(page.locator('.photo .ant-progress')).toHaveCount(0)
  await submit.dblclick()
  await expect(page.getByText('提交成功')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()

  const question = page.getByRole('button', { name: '眼镜<b>松</b>了，还能' })
  await expect(question).toHaveCount(1)
  await question.click()
  await expect(page.getByText('眼镜<b>松</b>了，还能戴着它训练吗？')).toBeVisible()
  await expect(page.getByText('暂无回复，客服小姐姐正在快马加鞭赶来！')).toBeVisible()
  await expect
    .poll(() =>
      page
        .locator('.own-words img')
        .evaluateAll(images => images.map(image => (image as HTMLImageElement).naturalWidth)),
    )
    .toEqual([60, 60])
})

test('only photos below 2 MB are taken, four at most', async ({ page }) => {
  await openHelp(page)
  await startQuestion(page)
  const [notAPhoto, tooLarge] = [page.getByText('只支持上传图片'), page.getByText('图片大小不得超过2M')]
  await choose(page, 'moving.gif', 'image/gif', Buffer.alloc(9))
  await expect(notAPhoto).toBeVisible()
  await expect(tooLarge).toBeHidden()
  await choose(page, 'large.png', 'image/png', Buffer.alloc(2 * 1024 * 1024))
  await expect(tooLarge).toBeVisible()
  await expect(page.locator('.photo')).toHaveCount(0)

  const photo = await page.screenshot({ clip: { x: 0, y: 0, width: 60, height: 40 } })
  for (const name of ['1.png', '2.png', '3.png', '4.png']) await choose(page, name, 'image/png', photo)
  await expect(page.locator('.photo')).toHaveCount(4)
  await expect(page.getByRole('button', { name: '图片' })).toBeHidden()
  await page.locator('.photo').first().getByRole('button', { name: '删除' }).click()
  await expect(page.getByRole('button', { name: '图片' })).toBeVisible()
})

test('all questions can be paged through by group, and the last press decides what is shown', async ({ page }) => {
  await openHelp(page)
  let answerLate = () => {}
  await page.route('**/bbs/hot', async route => {
    const fields = Object.fromEntries(new URLSearchParams(route.request().postData()!))
    if (fields.page === '2') await new Promise<void>(go => (answerLate = go))
    const content = [
      { question: `group ${fields.groupid}, page ${fields.page}`, answer: '<a href="/elsewhere">see here</a>' },
    ]
    await route.fulfill({ json: { ret: 0, msg: '', data: { total: 25, content } } })
  })
  await page.getByRole('button', { name: '更多问题' }).click()
  await expect(page.getByRole('button', { name: 'group 0, page 1' })).toBeVisible()
  await page.getByRole('tab', { name: '斜视' }).click()
  await expect(page.getByRole('button', { name: 'group 3, page 1' })).toBeVisible()
  await page.getByTitle('2', { exact: true }).click()
  await page.getByTitle('3', { exact: true }).click()
  await expect(page.getByRole('button', { name: 'group 3, page 3' })).toBeVisible()
  const late = page.waitForResponse('**/bbs/hot')
  answerLate()
  await late
  await page.getByText('see here').click()
  await expect(page.getByRole('button', { name: 'group 3, page 3' })).toBeVisible()

  await page.getByRole('button', { name: '返回' }).click()
  await page.getByRole('button', { name: '更多问题' }).click()
  await expect(page.getByRole('button', { name: 'group 0, page 1' })).toBeVisible()
})

test('questions that fail to load are not shown as an empty list', async ({ page }) => {
  const username = await enrol(page, { trouble: { 'bbs/hot': 'down', 'bbs/my': 'refused' } })
  await logIn(page, username)
  const menu = page.getByRole('navigation').getByRole('button', { name: '帮助中心' })
  await menu.click()
  await expect(page.getByText('加载失败，请稍后重试')).toBeVisible()
  await page.getByRole('tab', { name: '我的问题' }).click()
  await expect(page.getByText('加载失败，请稍后重试')).toBeVisible()
  await enrol(page, { trouble: {} }, username)
  await menu.click()
  await expect(page.getByRole('button', { name: '每天要训练多久？' })).toBeVisible()
})
