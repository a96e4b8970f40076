import { expect, type Page, test } from '@playwright/test'
import { beenHere, enrol, logIn } from '../../session/login/testing.ts'

test.use({ locale: 'zh-CN' })
test.beforeEach(({ page }) => beenHere(page))

async function openMall(page: Page, changes: object = {}) {
  const username = await enrol(page, changes)
  await logIn(page, username)
  await page.locator('#more').click()
  await page.getByRole('button', { name: '金蛋兑换' }).click()
  return username
}

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const eggs = async (page: Page) => Number(await page.locator('.mall header strong').innerText())

test('a first order needs an address, is placed once, and can be followed', async ({ page }) => {
  await openMall(page)
  const crayons = page.getByRole('button', { name: '24色蜡笔' })
  await expect(crayons).toContainText('已兑换213')
  const before = await eggs(page)
  await crayons.click()
  await press(page, '立即兑换')
  await press(page, '确认兑换')
  await expect(page.getByText('请完善收货信息')).toBeVisible()

  await page.getByRole('button', { name: '请新建收货地址' }).click()
  await page.getByLabel('收货人').fill('  ')
  await page.getByLabel('手机号码').fill('12800138000')
  await press(page, '保存')
  for (const fault of ['请输入姓名', '请输入正确的手机号', '请选择地址', '请输入详细地址']) {
    await expect(page.locator('.ant-form-item-explain').getByText(fault)).toBeVisible()
  }
  await page.getByLabel('收货人').fill('林小满')
  await page.getByLabel('手机号码').fill('13800138000')
  await page.getByLabel('所在地址').click()
  for (const seen of [0, 5]) await expect(page.getByRole('menuitemcheckbox').nth(seen)).toBeInViewport({ ratio: 1 })
  for (const place of ['浙江省', '杭州市', '西湖区']) await page.getByRole('menuitemcheckbox', { name: place }).click()
  await page.getByLabel('详细地址').fill('向阳路18号')
  await press(page, '保存')
  await expect(page.locator('.recipient')).toContainText('浙江省杭州市西湖区向阳路18号')

  await page.locator('.recipient').click()
  await page.getByLabel('收货人').fill('别人')
  await page.getByRole('button', { name: '关闭' }).last().click()
  await expect(page.locator('.recipient')).toContainText('林小满')

  let orders = 0
  await page.route('**/mall/order_add', route => {
    orders++
    return route.continue()
  })
  await page.getByRole('button', { name: '确认兑换' }).dblclick()
  await expect(page.getByText('兑换成功')).toBeVisible()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(crayons).toContainText('已兑换214')
  expect(await eggs(page)).toBe(before - 60)
  expect(orders).toBe(1)

  await press(page, '兑换记录')
  await page.locator('.records button').click()
  await expect(page.getByText('订单状态：待发货')).toBeVisible()
  await expect(page.getByText('物流信息：')).toBeHidden()
  await press(page, '返回')
  await press(page, '返回')
  await press(page, '金蛋明细')
  await expect(page.getByText(`当前${before - 60}金蛋`)).toBeVisible()
  await page.getByRole('tab', { name: '支出' }).click()
  await expect(page.getByRole('listitem').filter({ hasText: '兑换' })).toHaveText(/兑换24色蜡笔.*-60/)
})

test('goods that are too dear or sold out can be looked at, and a failed order can be tried again', async ({
  page,
}) => {
  const username = await openMall(page, {
    ordered: [{ gid: 'kite', daysAgo: 1 }],
    trouble: { 'mall/order_add': 'refused' },
  })
  for (const [item, obstacle] of [
    ['天文望远镜', '金蛋不足'],
    ['暂时缺货', '库存为0'],
  ]) {
    await page.getByRole('button', { name: item }).click()
    await expect(page.getByRole('button', { name: obstacle })).toBeDisabled()
    await press(page, '关闭')
    await expect(page.getByRole('dialog')).toHaveCount(0)
  }
  await page.getByRole('button', { name: '木制悠悠球' }).click()
  await press(page, '立即兑换')
  await press(page, '确认兑换')
  await expect(page.getByText('服务繁忙，请稍后再试')).toBeVisible()
  await enrol(page, { trouble: {} }, username)
  await press(page, '确认兑换')
  await expect(page.getByText('兑换成功')).toBeVisible()
})

test('an order whose answer got lost is not placed again', async ({ page }) => {
  const username = await openMall(page, { ordered: [{ gid: 'crayons', daysAgo: 1 }] })
  const orders = async () =>
    (await (await page.request.get(`/netserver/demo/patients/${username}`)).json()).orders.length
  const yoyo = page.getByRole('button', { name: '木制悠悠球' })
  await expect(yoyo).toBeVisible()
  const before = await eggs(page)
  async function fail(trouble: object) {
    await exchange(trouble)
    const reason = page.getByText('网络连接错误')
    await expect(reason).toBeVisible()
    await expect(reason).toBeHidden()
  }
  async function exchange(trouble: object) {
    await enrol(page, { trouble }, username)
    await press(page, '确认兑换')
  }
  await yoyo.click()
  await press(page, '立即兑换')
  await fail({ 'mall/order_add': 'lost' })
  await fail({ 'mall/order_list': 'down' })
  await exchange({})
  await expect(page.getByText('兑换成功')).toBeVisible()
  await expect.poll(() => eggs(page)).toBe(before - 40)
  expect(await orders()).toBe(2)

  await yoyo.click()
  await press(page, '立即兑换')
  await exchange({})
  await expect.poll(() => eggs(page)).toBe(before - 80)
  expect(await orders()).toBe(3)
})

const order = (place: number) => ({
  goods_name: `礼物${place}`,
  addtime: 1704700800,
  status: '已发货',
  status_id: '2',
  payment: 10,
  delivery_detail: place === 7 ? '<a href="/elsewhere">快递网站</a><img src="x" onerror="document.title=\'hit\'">' : '',
})

test('an order on the second page leads back there, and its tracking can neither link nor run anything', async ({
  page,
}) => {
  await page.route('**/mall/order_list', async route => {
    const [first, count] = ['page', 'count'].map(name =>
      Number(new URLSearchParams(route.request().postData()!).get(name)),
    )
    const content = [1, 2, 3, 4, 5, 6, 7].map(order).slice((first - 1) * count, first * count)
    await route.fulfill({ json: { ret: 0, msg: '', data: { total: '7', content } } })
  })
  await openMall(page)
  await press(page, '兑换记录')
  await expect(page.locator('.records li')).toHaveCount(6)
  await page.getByRole('listitem', { name: '2', exact: true }).click()
  await page.getByRole('button', { name: '礼物7' }).click()
  await page.getByText('快递网站').click()
  await expect(page).toHaveURL(/#\/orderDetail$/)
  expect(await page.title()).not.toBe('hit')

  await press(page, '返回')
  await expect(page.getByRole('button', { name: '礼物7' })).toBeVisible()
  await press(page, '返回')
  await expect(page).toHaveURL(/#\/mall$/)
  await page.evaluate(() => location.assign('#/orderDetail'))
  await expect(page).toHaveURL(/#\/exchange$/)
})

test('only patients who open the article on golden eggs learn that there is no such article', async ({ page }) => {
  await openMall(page, { trouble: { 'baike/content': 'refused' } })
  await press(page, '金蛋说明')
  await expect(page.getByRole('dialog')).toContainText('加载失败')
  await expect(page.getByText('服务繁忙')).toHaveCount(0)
})

test('a new patient has no eggs and no orders, and is told so only when the service has answered', async ({ page }) => {
  await openMall(page, { isNew: true })
  await expect(page.getByRole('button', { name: '24色蜡笔' })).toBeVisible()
  expect(await eggs(page)).toBe(0)
  let answer = () => {}
  const wait = new Promise<void>(resolve => {
    answer = resolve
  })
  await page.route('**/mall/order_list', route => wait.then(() => route.continue()))
  await press(page, '兑换记录')
  await expect(page.getByText('加载中...')).toBeVisible()
  await expect(page.getByText('暂无记录')).toBeHidden()
  answer()
  await expect(page.getByText('暂无记录')).toBeVisible()
})

test('if a tab fails to load, the open one stays with its records, and the other can be tried again', async ({
  page,
}) => {
  const username = await openMall(page)
  await press(page, '金蛋明细')
  const tab = (name: string) => page.getByRole('tab', { name, exact: true })
  const earned = page.getByRole('listitem').filter({ hasText: '完成当日训练' })
  await expect(earned.first()).toBeVisible()

  await enrol(page, { trouble: { 'mall/patient_scores': 'refused' } }, username)
  await tab('支出').click()
  await expect(page.getByText('服务繁忙，请稍后再试')).toBeVisible()
  await expect(tab('全部')).toHaveAttribute('aria-selected', 'true')
  await expect(earned.first()).toBeVisible()

  await enrol(page, { trouble: {} }, username)
  await tab('支出').click()
  await expect(page.getByText('暂无记录')).toBeVisible()
  await expect(tab('支出')).toHaveAttribute('aria-selected', 'true')
})
