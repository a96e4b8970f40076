import { expect, type Page, type Route, test } from '@playwright/test'
import { beenHere, enrol, fillIn } from './testing.ts'

test.use({ locale: 'zh-CN' })

const settings = (page: Page) => page.evaluate(() => JSON.parse(localStorage.getItem('LMVInfo')!))

test('a first start leads through terms and product information to the login', async ({ page }) => {
  await page.goto('/#/setting')
  await page.waitForURL(/#\/login$/)

  await page.getByRole('button', { name: '不同意' }).click()
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByRole('button', { name: '同意并继续' }).click()
  await expect(page.getByText('VX-300')).toBeVisible()
  await page.getByRole('button', { name: '我知道了' }).click()

  const submit = page.getByRole('button', { name: '登录', exact: true })
  await expect(submit).toBeDisabled()
  await page.getByPlaceholder('用户名').fill('demo, twelve')
  await page.getByPlaceholder('密码').fill('wrong')
  await submit.click()
  await expect(page.getByText('用户名长度不超过11位')).toBeVisible()

  await page.getByPlaceholder('用户名').fill('demo')
  // Enter, as Safari reports it when it ends a word of Chinese.
  await page.getByPlaceholder('用户名').dispatchEvent('keydown', { key: 'Enter', keyCode: 229 })
  await expect(page.getByRole('dialog')).toBeHidden()
  await submit.click()
  await page.getByRole('button', { name: '同意并继续' }).click()
  await expect(page.getByText('用户名或密码错误')).toBeVisible()
  expect(await settings(page)).toBeNull()

  await page.getByPlaceholder('密码').fill('demo')
  await submit.click()
  await page.waitForURL(/#\/index$/)
  expect(await settings(page)).toMatchObject({ username: 'demo' })
})

/** Opens pages as in the desktop window. Passwords are kept in `localStorage`, so that they outlast a restart. */
const openInWindow = (page: Page) =>
  page.addInitScript(() => {
    window.shell = {
      platform: 'win32',
      locale: 'zh-CN',
      countryCode: 'CN',
      close: () => document.body.replaceChildren('closed'),
      minimise() {},
      passwords: {
        get: async username => localStorage.getItem(`protected ${username}`) ?? undefined,
        set: async (username, password) => localStorage.setItem(`protected ${username}`, password),
        // As slow as a keychain can be: the login page is there before the password is gone.
        delete: async username => {
          await new Promise(done => setTimeout(done, 500))
          localStorage.removeItem(`protected ${username}`)
        },
      },
    }
  })

const remembered = (page: Page) =>
  page.evaluate(() => Object.keys(localStorage).filter(key => key.startsWith('protected')))

const restart = async (page: Page) => {
  await page.evaluate(() => sessionStorage.clear())
  await page.goto('/?')
}

test('a remembered password logs in by itself until the patient logs out', async ({ page }) => {
  await openInWindow(page)
  await beenHere(page)
  await page.goto('/')
  await page.getByText('自动登录').click()
  const username = await enrol(page)
  await fillIn(page, username)
  expect(JSON.stringify(await settings(page))).not.toContain('"password"')

  await restart(page)
  await page.waitForURL(/#\/index$/)

  await page.getByTitle('退出').click()
  await page.getByRole('button', { name: '重新登录' }).click()
  await page.waitForURL(/#\/login$/)
  await expect.poll(() => remembered(page)).toEqual([])
  await expect(page.getByPlaceholder('密码')).toHaveValue('')
  await restart(page)
  await expect(page.getByPlaceholder('用户名')).toHaveValue(username)
  await expect(page.getByPlaceholder('密码')).toHaveValue('')
})

for (const { service, answer } of [
  { service: 'can not be reached', answer: (route: Route) => route.abort() },
  { service: 'never answers', answer: () => {} },
])
  test(`closing the program is soon done and keeps the password if the service ${service}`, async ({ page }) => {
    await openInWindow(page)
    const username = await enrol(page)
    await beenHere(page, { username, password: 'demo' })
    await page.goto('/')
    await page.waitForURL(/#\/index$/)
    expect(await settings(page)).toMatchObject({ password: '' })

    await page.route('**/mobilepatient/logout', answer)
    await page.getByTitle('退出').click()
    await page.getByRole('dialog').getByRole('button', { name: '退出', exact: true }).click()
    await expect(page.getByText('closed')).toBeVisible({ timeout: 20_000 })
    expect(await remembered(page)).toEqual([`protected ${username}`])
  })

test('a patient who declines the terms can close the program', async ({ page }) => {
  await openInWindow(page)
  await page.goto('/')
  await page.getByRole('button', { name: '不同意' }).click()
  await page.getByTitle('退出').click()
  await page.getByRole('dialog', { name: '是否退出登录' }).getByRole('button', { name: '确定' }).click()
  await expect(page.getByText('closed')).toBeVisible()
})

test('another patient does not inherit the remembered password', async ({ page }) => {
  await openInWindow(page)
  await beenHere(page, { username: 'demo3', password: 'outdated' })
  await page.goto('/')
  await expect(page.getByText('用户名或密码错误')).toBeVisible()
  await expect(page.getByPlaceholder('密码')).toHaveValue('outdated')

  const username = await enrol(page)
  await fillIn(page, username)
  await expect.poll(() => remembered(page)).toEqual([`protected ${username}`])
})

test('a patient who unticks the automatic login is not logged in by the next start', async ({ page }) => {
  await openInWindow(page)
  const username = await enrol(page)
  await beenHere(page, { username, password: 'outdated' })
  await page.goto('/')
  await expect(page.getByText('用户名或密码错误')).toBeVisible()

  await page.getByText('自动登录').click()
  await fillIn(page, username)
  await expect.poll(() => remembered(page)).toEqual([])
})

test('a forgotten password is replaced with a code from the phone', async ({ page }) => {
  await beenHere(page)
  const username = await enrol(page, { mobi: '13900139000' })
  await page.goto('/')
  await page.getByRole('button', { name: '忘记密码?' }).click()
  const dialog = page.getByRole('dialog')
  const getCode = dialog.getByRole('button', { name: '获取验证码' })
  await dialog.getByLabel('用户名').fill('小 ')
  // Composes a Chinese word. On a Mac its unfinished text has blanks, which the field mustn't remove yet.
  const keyboard = await page.context().newCDPSession(page)
  await keyboard.send('Input.imeSetComposition', { text: 'xiao ming', selectionStart: 9, selectionEnd: 9 })
  await keyboard.send('Input.insertText', { text: `${username}小` })
  await expect(dialog.getByLabel('用户名')).toHaveValue(username)
  await dialog.getByLabel('新密码').fill('fresh')
  await dialog.getByLabel('密码确认').fill('fresh')
  await expect(getCode).toBeDisabled()
  await dialog.getByLabel('手机号码').fill('13900139001')
  await getCode.click()
  await expect(page.getByText('手机号与用户名不符')).toBeVisible()
  await dialog.getByLabel('手机号码').fill('13900139000')
  await getCode.click()
  await expect(dialog.getByRole('button', { name: /重新发送\d+s/ })).toBeDisabled()

  await dialog.getByLabel('验证码').fill('1111')
  await dialog.getByRole('button', { name: '提交' }).click()
  await expect(page.getByText('验证码错误')).toHaveCount(1)
  await dialog.getByLabel('验证码').fill('2580')
  await dialog.getByRole('button', { name: '提交' }).click()
  await expect(page.getByText('重置密码成功，请用新密码登录。')).toBeVisible()

  await page.locator('#username').fill(username)
  await page.locator('#password').fill('fresh')
  await page.getByRole('checkbox').last().check()
  await page.locator('#password').press('Enter')
  await page.waitForURL(/#\/index$/)
})

test('a QR code that has run out gives way to another, which logs in and keeps no password', async ({ page }) => {
  await openInWindow(page)
  await beenHere(page, { username: 'demo' })
  await page.route(
    '**/verify_qrcode',
    route => route.fulfill({ json: { ret: '311', msg: '二维码已过期', data: null } }),
    { times: 1 },
  )
  await page.goto('/')
  await page.getByText('自动登录').click()
  await page.getByTitle('请用微信扫码').click()
  await page.getByRole('button', { name: '同意并继续' }).click()
  const code = page.getByRole('img', { name: '请用微信扫码' })
  const first = await code.getAttribute('src')
  await expect(page.getByText('二维码已过期')).toBeVisible()
  await expect(code).not.toHaveAttribute('src', first!)

  await page.getByRole('button', { name: '登录: demo' }).click()
  await page.waitForURL(/#\/index$/)
  await expect(page.locator('.home > .card').first()).toBeVisible()
  expect(await remembered(page)).toEqual([])
})
