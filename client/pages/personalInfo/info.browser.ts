import { expect, type Page, test } from '@playwright/test'
import { beenHere, enrol, logIn } from '../../session/login/testing.ts'

test.use({ locale: 'zh-CN' })
test.beforeEach(({ page }) => beenHere(page))

async function openInfo(page: Page) {
  const username = await enrol(page)
  await logIn(page, username)
  await page.locator('#user').click()
  await expect(page.getByText(username, { exact: true })).toBeVisible()
  return username
}

const confirm = (page: Page) => page.getByRole('button', { name: '确定' }).last().click()

test('a new phone number is kept, and stands in the medical record', async ({ page }) => {
  await openInfo(page)
  const mobile = page.getByLabel('手机号码')
  await mobile.fill('')
  await confirm(page)
  await expect(page.getByText('请输入正确的手机号')).toBeVisible()
  await mobile.fill('13900139000')
  await confirm(page)
  await expect(page.getByText('修改成功')).toBeVisible()
  await page.getByRole('navigation').getByRole('button', { name: '查看病历' }).click()
  await expect(page.locator('#caseContent')).toContainText('13900139000')
})

test('a patient without a prescription is told so, and can change the personal data', async ({ page }) => {
  const username = await enrol(page, { trouble: { 'mobilepatient/verify_credentials': { recipe: null } } })
  await logIn(page, username)
  await expect(page.getByText('还未到训练时间').first()).toBeVisible()
  await expect(page.locator('#start')).toHaveCount(0)
  await page.locator('#user').click()
  await page.getByLabel('家庭住址').fill('向阳路18号')
  await confirm(page)
  await expect(page.getByText('修改成功')).toBeVisible()
})

test('data that patients cannot change go back to the clinic as they came, or empty if none came', async ({ page }) => {
  const record = (changes: object) => ({ trouble: { 'mobilepatient/verify_credentials': changes } })
  const username = await enrol(page, { email: 'mei@example.com', ...record({ gender: null, birthday: [] }) })
  await logIn(page, username)
  await page.locator('#user').click()
  await page.getByLabel('Email').fill('')
  const save = async () => {
    const request = page.waitForRequest('**/update_info')
    await confirm(page)
    await expect(page.getByText('修改成功')).toBeVisible()
    return Object.fromEntries(new URLSearchParams((await request).postData()!))
  }
  await enrol(page, record({ gender: 'FEMALE', birthday: 1526774400000 }), username)
  expect(await save()).toMatchObject({ username, realname: '小星星', gender: '0', birthday: '', email: '', qq: '' })
  expect(await save()).toMatchObject({ gender: 'FEMALE', birthday: '1526774400000' })
})

test('saved data stay, even if the record cannot be fetched afterwards', async ({ page }) => {
  const username = await openInfo(page)
  const address = page.getByLabel('家庭住址')
  await address.fill('向阳路18号')
  await enrol(page, { trouble: { 'mobilepatient/verify_credentials': 'down' } }, username)
  await confirm(page)
  await expect(page.getByText('网络连接错误')).toBeVisible()
  await page.locator('#rank').click()
  await page.locator('#user').click()
  await expect(address).toHaveValue('向阳路18号')
})

test('after a change of password the patient has to log in with the new one', async ({ page }) => {
  const username = await openInfo(page)
  await page.getByRole('button', { name: '修改密码' }).click()
  const change = async (old: string, fresh: string, again = fresh) => {
    await page.getByLabel('原密码').fill(old)
    await page.getByLabel('新密码', { exact: true }).fill(fresh)
    await page.getByLabel('确认新密码').fill(again)
    await confirm(page)
  }
  await change('demo', 'demo')
  await expect(page.getByText('新密码不能与原密码一致，请重新输入')).toBeVisible()
  await change('demo', 'x'.repeat(33), 'other')
  await expect(page.getByText('密码长度不超过32位')).toBeVisible()
  await expect(page.getByText('两次输入的新密码不一致')).toBeVisible()
  await change('wrong', 'fresh')
  await expect(page.getByText('原密码错误')).toHaveCount(1)
  await expect(page.getByLabel('确认新密码')).toHaveValue('fresh')

  await change('demo', 'fresh')
  await expect(page.getByText('修改密码成功，请重新登录')).toBeVisible()
  await page.waitForURL(/#\/login$/)
  await expect(page.locator('#username')).toHaveValue(username)
  await page.locator('#password').fill('fresh')
  await page.getByRole('checkbox').last().check()
  await page.locator('#password').press('Enter')
  await page.waitForURL(/#\/index$/)
})
