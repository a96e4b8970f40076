import { expect, type Page, test } from '@playwright/test'
import { finish, openHome, start } from '../session/home/testing.ts'
import { beenHere, enrol, logIn } from '../session/login/testing.ts'

test.use({ locale: 'zh-CN' })
test.beforeEach(({ page }) => beenHere(page))

const menu = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name })

const answer = (page: Page, path: string, envelope: object) =>
  page.route(`**/${path}`, route => route.fulfill({ json: { ret: 0, msg: '', data: null, ...envelope } }))

test('settings show at once and outlast the login', async ({ page }) => {
  const username = await enrol(page)
  await logIn(page, username)
  await menu(page, '控制面板').click()
  const caring = page.getByRole('group', { name: '关怀模式' }).getByRole('switch')
  await page.getByRole('button', { name: '#E95672' }).click()
  await caring.click()
  await expect(page.getByRole('button', { name: '#EC6D71' })).toHaveAttribute('aria-pressed', 'true')
  await page.getByText('English').click()
  await expect(menu(page, 'Sign Out')).toBeVisible()

  await menu(page, 'Sign Out').click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(page.getByRole('button', { name: 'Sign In' })).toBeVisible()
  expect(await page.evaluate(() => JSON.parse(localStorage.getItem('LMVInfo')!))).toMatchObject({
    username,
    themecolor: '#EC6D71',
    caringModel: 'no',
    gameLang: 'en',
  })
})

test.describe('with motions, which the other tests do without', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } })

  test('a question opens, closes and comes again', async ({ page }) => {
    await logIn(page, await enrol(page))
    const dialog = page.getByRole('dialog')
    for (const answer of ['取消', '确定']) {
      await menu(page, '退出登录').click()
      await expect(dialog).toBeVisible()
      await expect(dialog).not.toHaveClass(/ant-zoom/) // its opening animation has ended
      await dialog.getByRole('button', { name: answer }).click()
      await expect(dialog).toBeHidden()
    }
    await expect(page.locator('#password')).toBeVisible()
  })
})

test('a patient who presses the open page again while another one loads stays there', async ({ page }) => {
  await logIn(page, await enrol(page))
  const address = '**/*.js'
  for (const [leave, open, hash] of [
    [() => menu(page, '训练记录').click(), '视觉训练', '#/index'],
    [() => page.evaluate(() => history.back()), '训练记录', '#/trainRec'],
  ] as const) {
    let arrive = () => {}
    const isWaited = new Promise<void>(done => (arrive = done))
    await page.route(address, route => isWaited.then(() => route.continue()))
    await leave()
    await menu(page, open).click()
    arrive()
    await page.waitForLoadState('networkidle')
    await expect(page).toHaveURL(new RegExp(hash))
    await page.unroute(address)

    // The next pass of the loop begins on this page, reloaded, so that it has to fetch the other pages' code anew.
    await menu(page, '训练记录').click()
    await expect(page).toHaveURL(/#\/trainRec$/)
    await page.reload()
    await expect(menu(page, '训练记录')).toHaveAttribute('aria-current', 'page')
  }
})

test('a page that could not be fetched does not block others, and comes with the next press', async ({ page }) => {
  await logIn(page, await enrol(page))
  await page.route('**/*.js', route => route.abort())
  await menu(page, '训练记录').click()
  await expect(page.getByRole('button', { name: '重新打开' })).toBeVisible()
  await menu(page, '视觉训练').click()
  await expect(page.locator('#start')).toBeVisible()
  await page.unroute('**/*.js')
  await menu(page, '训练记录').click()
  await expect(page.getByRole('heading', { name: '训练记录' })).toBeVisible()
})

test('a page comes with the next press, even if the browser remembers that code could not be fetched', async ({
  page,
}) => {
  await logIn(page, await enrol(page))
  let isRemembered = true
  page.on('request', request => request.isNavigationRequest() && (isRemembered = false))
  await page.route(/code\/(trainRec|improve)-/, route => (isRemembered ? route.abort() : route.continue()))
  await menu(page, '训练记录').click()
  await expect(page.getByRole('button', { name: '重新打开' })).toBeVisible()
  await menu(page, '进步曲线').click()
  await expect(page.getByRole('heading', { name: '进步曲线' })).toBeVisible()
})

test('a page that does not come reloads nothing once the patient has turned to another', async ({ page }) => {
  await logIn(page, await enrol(page))
  await page.route('**/code/trainRec-*', route => route.abort())
  await menu(page, '训练记录').click()
  await expect(page.getByRole('button', { name: '重新打开' })).toBeVisible()

  let answer = () => {}
  const isWaited = new Promise<void>(done => (answer = done))
  await page.route('/', route => isWaited.then(() => route.continue()))
  const question = page.waitForRequest('/')
  await menu(page, '训练记录').click()
  await question
  await menu(page, '控制面板').click()
  await expect(page.getByRole('group', { name: '关怀模式' })).toBeVisible()

  let isLoadedAnew = false
  page.on('domcontentloaded', () => (isLoadedAnew = true))
  answer()
  await (await question).response()
  await menu(page, '进步曲线').click()
  await expect(page.getByRole('heading', { name: '进步曲线' })).toBeVisible()
  expect(isLoadedAnew).toBe(false)
})

test('a program whose pages do not come is not loaded again and again', async ({ page }) => {
  await logIn(page, await enrol(page))
  await page.route(/code\/(layout|home)-.*js/, route => route.abort())
  let loads = 0
  page.on('request', request => request.isNavigationRequest() && loads++)
  for (const address of ['/#/index', '/']) {
    loads = 0
    await page.goto('about:blank')
    await page.goto(address, { waitUntil: 'commit' })
    await page.waitForTimeout(1500)
    expect(loads).toBe(1)
    await expect(page.getByRole('button', { name: '重新打开' })).toBeVisible()
  }
})

test('a desktop window whose login page does not come is not loaded again and again', async ({ page }) => {
  await page.addInitScript(() => {
    window.shell = { platform: 'win32', locale: 'zh-CN', countryCode: 'CN' }
  })
  await page.route(/code\/(layout|login)-.*js/, route => route.abort())
  let loads = 0
  page.on('request', request => request.isNavigationRequest() && loads++)
  await page.goto('/')
  await page.waitForURL(/#\/login$/)
  await page.waitForTimeout(1500)
  expect(loads).toBe(1)
  await expect(page.getByRole('button', { name: '重新打开' })).toBeVisible()
})

test('music is fetched only when it is wanted', async ({ page }) => {
  const tracks: string[] = []
  page.on('request', request => request.url().endsWith('.mp3') && tracks.push(request.url()))
  // The music plays in an element outside the page, which only a call of `play` reveals.
  await page.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype
    HTMLMediaElement.prototype.play = function () {
      Object.assign(window, { music: this })
      return play.call(this)
    }
  })
  await logIn(page, await enrol(page))
  await menu(page, '控制面板').click()
  const music = page.getByRole('group', { name: '背景音乐' }).getByRole('switch')
  const isPlaying = () => page.evaluate('window.music?.paused === false')
  expect(tracks).toEqual([])
  await music.click()
  await expect.poll(isPlaying).toBe(true)
  expect(tracks[0]).toMatch(/\/music\/music_[0-4]\.mp3$/)
  await music.click()
  expect(await isPlaying()).toBe(false)
})

test('the heartbeat goes on until the service ends the login', async ({ page }) => {
  await page.clock.install()
  let beats = 0
  await page.route('**/mobilepatient/hearttime', route => {
    beats++
    return route.fulfill({ json: beats < 3 ? { ret: beats - 1, msg: '稍等' } : { ret: 3, msg: '请重新登录' } })
  })
  await logIn(page, await enrol(page))
  for (const count of [1, 2, 3]) {
    await page.clock.runFor(60_000)
    await expect.poll(() => beats).toBe(count)
  }
  await expect(page.getByText('请重新登录')).toBeVisible()
  await expect(page).toHaveURL(/#\/login$/)
  await page.clock.runFor(120_000)
  expect(beats).toBe(3)
})

test('a patient who leaves by the address is logged out first, or stays if that fails', async ({ page }) => {
  await logIn(page, await enrol(page))
  const leave = () => page.evaluate(() => location.assign('#/login'))
  await page.route('**/mobilepatient/logout', route => route.fulfill({ json: { ret: 1, msg: '稍后再试' } }), {
    times: 1,
  })
  await leave()
  await expect(page.getByText('稍后再试')).toBeVisible()
  await expect(page).toHaveURL(/#\/index$/)

  const logout = page.waitForRequest('**/mobilepatient/logout')
  await leave()
  await logout
  await expect(page.locator('#password')).toBeVisible()
})

test('going back ends no session', async ({ page }) => {
  await openHome(page)
  await menu(page, '控制面板').click()
  await expect(page).toHaveURL(/#\/setting$/)
  await menu(page, '视觉训练').click()
  await start(page)
  const goesBack = () =>
    page.evaluate(() =>
      window.navigation.back().committed!.then(
        () => true,
        () => false,
      ),
    )
  expect(await goesBack()).toBe(false)

  await finish(page, 50)
  await expect(page.getByText('本次得分')).toBeVisible()
  expect(await goesBack()).toBe(true)
})

test('a page that could not be fetched can be opened again with the button in its place', async ({ page }) => {
  await page.route('**/code/settings-*', route => route.abort())
  await logIn(page, await enrol(page))
  await menu(page, '控制面板').click()
  await expect(page.getByRole('button', { name: '重新打开' })).toBeVisible()
  await page.unroute('**/code/settings-*')
  page.on('dialog', dialog => dialog.dismiss()) // the browser's question whether to leave the page
  await page.getByRole('button', { name: '重新打开' }).click()
  await expect(page.getByRole('group', { name: '关怀模式' })).toBeVisible()
})

test('the menu closes with Escape, and when the focus leaves it', async ({ page }) => {
  await logIn(page, await enrol(page))
  const more = page.getByRole('button', { name: '更多' })
  const about = page.getByRole('button', { name: '关于我们' })
  await more.press('Enter')
  await more.press('Tab')
  await expect(about).toBeFocused()
  await about.press('Escape')
  await expect(about).toBeHidden()
  await expect(more).toBeFocused()
  await more.press('Enter')
  await expect(about).toBeVisible()
  await more.press('Shift+Tab')
  await expect(about).toBeHidden()
})

test('a notice can show markup, and do nothing else', async ({ page }) => {
  const content = `<b>Hello</b><img src="x" onerror="document.title='hit'"><script>document.title='hit'</script>
    <a href="/elsewhere">a link</a><form action="/elsewhere"><button>Send</button></form>
    <style>* { display: none }</style><p style="position: fixed; inset: 0">all over</p>`
  await answer(page, 'notice/index', {
    data: { content: [{ nid: 1, title: 'News', addtime: new Date(2024, 0, 9, 14).valueOf() / 1000, content }] },
  })
  await logIn(page, await enrol(page))
  await page.locator('#notice').click()
  await page.getByRole('button', { name: 'News' }).click()
  const dialog = page.getByRole('dialog')
  await expect(dialog.getByText(/^2024-01-09 14:00:00\s+来源: Lumivo$/)).toBeVisible()
  await dialog.getByText('a link').click()
  await expect(page).toHaveURL(/#\/index$/)
  await expect(dialog.getByRole('button', { name: 'Send' })).toBeHidden()
  expect(await page.title()).not.toBe('hit')
  await dialog.getByRole('button', { name: '关闭' }).click()
  await expect(dialog).toBeHidden()
})

test('the check-in calendar opens from the bar and by a message, and shows only months of the treatment', async ({
  page,
}) => {
  await page.clock.install({ time: new Date(2024, 2, 15, 9) })
  const data = {
    score: 40,
    train_total_days: 3,
    train_flag_days: 2,
    train_no_days: 9,
    begin_month: '202402',
    end_month: '202403',
    today_score: 5,
    content: {
      20240313: { already: 1, remain: 1 },
      20240314: { already: 2, remain: 0 },
      20240315: { already: 1, remain: 0 },
    },
  }
  await answer(page, 'casehistory/train_calendar', { data })
  await logIn(page, await enrol(page))
  await expect(page.locator('#calendar')).toBeVisible()
  await page.evaluate(() => window.postMessage({ action: 'toCalendar' }, location.origin))
  const dialog = page.getByRole('dialog')
  await expect(dialog.getByText('今日打卡成功，奖励5金蛋')).toBeVisible()
  await expect(dialog.locator('td', { hasText: '13½' })).toBeVisible()
  await expect(dialog.locator('td', { hasText: '14✓✓' })).toBeVisible()
  await expect(dialog.getByRole('row').filter({ hasText: '金蛋翻倍' })).toContainText('17')

  await page.clock.pauseAt(new Date(2024, 2, 15, 10))
  await page.clock.runFor(1000) // the dialog shows nothing new before it has opened all the way
  await dialog.getByRole('button', { name: '下个月' }).click()
  const limit = dialog.getByText('已是疗程训练最后月份，不能再翻了哦')
  await expect(limit).toBeVisible()
  await page.clock.runFor(1000)
  await expect(limit).toBeHidden()
  await dialog.getByRole('button', { name: '上个月' }).click()
  await expect(dialog.getByText('2024年2月')).toBeVisible()
})

test('the calendar reads counts that come as text, and marks no day before the treatment as missed', async ({
  page,
}) => {
  await page.clock.install({ time: new Date(2024, 2, 22, 9) })
  const content = { 20240320: { already: '2', remain: '0' }, 20240322: { already: '1', remain: '0' } }
  await answer(page, 'casehistory/train_calendar', { data: { score: '40', end_month: 202403, content } })
  await logIn(page, await enrol(page))
  await page.locator('#calendar').click()
  const dialog = page.getByRole('dialog')
  await expect(dialog.getByText('今日打卡成功，奖励0金蛋')).toBeVisible()
  await expect(dialog.locator('td', { hasText: '20✓✓' })).toBeVisible()
  await expect(dialog.locator('.missed')).toHaveText('21')
  await dialog.getByRole('button', { name: '下个月' }).click()
  await expect(dialog.getByText('2024年3月')).toBeVisible()
})
