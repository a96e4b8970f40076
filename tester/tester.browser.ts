import { expect, type Page, test } from '@playwright/test'
import { loginPassword } from '../client/core/loginPassword.ts'
import type { LMVGame } from '../player/core/game.ts'
import type { LMV } from '../player/core/lmv.ts'
import { trainingType } from '../player/core/training-types.ts'
import { table } from '../player/patterns/patterns.table.ts'
import { errorsOf, games } from '../test/play-game.ts'
import { smallScreen } from '../test/player.ts'
import { fields } from './choices.ts'

test.use(smallScreen)

const salt = 'lumivo-demonstration.'

const button = (page: Page, name: string) => page.getByRole('button', { name })
const choose = (page: Page, label: string) => page.locator('label', { hasText: label }).click()

async function openForm(page: Page) {
  await page.goto('/assets/tester.html')
  await page.getByPlaceholder('用户名').fill('Staff')
  await page.getByPlaceholder('密码').fill('demo')
  await page.keyboard.press('Enter')
}

async function logIn(page: Page) {
  await openForm(page)
  await expect(button(page, '开始测试')).toBeEnabled()
}

/** An earlier message may still be fading when the next one comes, so there can be two. */
const failure = (page: Page) => page.getByText('网络错误，请重试').first()

/** Opens a list and takes the first entry that has `text`. */
async function select(page: Page, list: string, text: string) {
  await page.getByLabel(list, { exact: true }).click()
  await page.locator('.ant-select-dropdown:visible').getByText(text).first().click()
}

/** Takes an entry of a long list by its id. */
async function find(page: Page, list: string, id: string) {
  await page.getByLabel(list, { exact: true }).fill(id)
  await page.keyboard.press('Enter')
}

/** Looks into the running player's state. */
const state = <T>(page: Page, read: (state: typeof LMV) => T) =>
  page.frame('player')!.evaluate(`(${read})(LMV)`) as Promise<T>

async function untilPlaying(page: Page) {
  await expect.poll(() => page.frame('player')?.url(), { intervals: [50] }).toContain('Player.html')
  const player = page.frame('player')!
  // On a fresh clone the pictures are only now being drawn: no limit but the test's own.
  await player.locator('#game canvas').waitFor()
  await player.locator('#loading').waitFor({ state: 'hidden' })
}

/** A click on the player's bottom edge ends the run. */
const endEarly = (page: Page) => page.frame('player')!.locator('#debug').click({ force: true })

test('staff choose eyes, glasses and precision, and see what the player does in debug mode', async ({ page }) => {
  await logIn(page)
  await select(page, '模块：', '同时视A')
  for (const choice of ['右眼', '英文', '偏振光', '4']) await choose(page, choice)
  await button(page, '调试模式').click()
  await untilPlaying(page)
  expect(
    await state(page, ({ train_type, bad_eye, game_lang, game_3d, game_precision }) => ({
      ...{ train_type, bad_eye, game_lang, game_3d, game_precision },
    })),
  ).toEqual({ train_type: 3, bad_eye: 2, game_lang: 'en', game_3d: 1, game_precision: 4 })
  await expect(page.frameLocator('#player').locator('#log')).toContainText('->create->0->')

  await endEarly(page)
  await expect(page.locator('.result')).toContainText('4 / 0')
})

test('staff train a whole session, and read its report in the player and afterwards', async ({ page }) => {
  await logIn(page)
  await find(page, '训练项目1', 'jx_jxwxmd')
  await page.clock.install()
  await button(page, '开始测试').click()
  await untilPlaying(page)
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000)
  await page.clock.runFor(9000)
  const dot = await state(page, ({ game }) => {
    const [{ sprite }] = (game!.running as unknown as { dots: { sprite: { x: number; y: number } }[] }).dots
    return { x: sprite.x / game!.width, y: sprite.y / game!.height }
  })
  await page.mouse.click(1024 * dot.x, 576 * dot.y)
  await page.clock.runFor(1000)
  const score = await state(page, ({ game_score }) => game_score)
  expect(score).toBeGreaterThan(0)
  // The player would take a longer gap for a computer that has slept.
  for (let k = 0; k < 4; k++) await page.clock.fastForward('03:45')
  await page.clock.resume()

  const player = page.frameLocator('#player')
  await player.locator('#showReport').click()
  await expect(player.locator('#report-content')).toContainText(`jx_jxwxmd\n训练得分：${score}；\n训练时长：900；`)
  await player.locator('#report-close').click()
  await player.locator('#over').click()

  await expect(page.locator('.result')).toContainText(`1 / ${score}`)
  await button(page, '训练结果').click()
  const report = page.frameLocator('[title=训练报告]')
  await expect(report.getByRole('heading')).toContainText(['训练报告', 'jx_jxwxmd（92）'])
  await expect(report.getByRole('row')).toContainText(['得分', String(score)])
  await button(page, '关闭').click()
  await expect(button(page, '开始测试')).toBeVisible()
})

test('a choice fills in others, and nothing starts without an eyesight', async ({ page }) => {
  await logIn(page)
  const patterns = async () =>
    (await page.locator('.ant-select').filter({ hasText: '_' }).allInnerTexts()).map(text => text.split(' ')[1])
  const rates = () =>
    page.locator('input.ant-input').evaluateAll(fields => fields.map(field => (field as HTMLInputElement).value))

  await find(page, '模式一', 'fbts_qh')
  await expect.poll(patterns).toEqual(['fbts_qh', 'fbts_sh', 'fbts_xz'])
  await find(page, '模式二', 'fbqpg_py')
  await expect.poll(patterns).toEqual(['fbts_qh', 'fbqpg_py', 'fbts_xz'])
  await expect.poll(rates).toEqual(['4', '48', '60', '48*48', '30', '48'])

  await select(page, '模式三的视力', '选择视力')
  await button(page, '开始测试').click()
  await expect(page.getByText('请选择视力')).toBeVisible()
  await select(page, '模式二的视力', '0.15')
  await expect.poll(rates).toEqual(['4', '48', '60', '96*96', '30', '96'])

  await select(page, '模块：', '视觉技巧训练')
  await expect(page.getByLabel('模式一', { exact: true })).toBeDisabled()
  await expect(button(page, '开始测试')).toBeEnabled()
})

test('lists that have not come are asked for again when the same option is chosen once more', async ({ page }) => {
  let away = ['game', 'pattern', 'parameter']
  await page.route('**/gamecontent/*', route =>
    away.some(call => route.request().url().includes(`/${call}?`)) ? route.abort() : route.continue(),
  )
  await openForm(page)
  await expect(failure(page)).toBeVisible()
  away = ['pattern', 'parameter']
  await select(page, '模块：', '精细刺激训练')
  await expect(page.getByLabel('训练项目1')).toBeEnabled()
  away = ['parameter']
  await page.getByText('中心注视刺激模式', { exact: true }).click()
  await expect(page.getByLabel('模式一', { exact: true })).toBeEnabled()
  await expect(button(page, '开始测试')).toBeDisabled()
  away = []
  await select(page, '模式二', 'dqjccj_sh')
  await expect(button(page, '开始测试')).toBeEnabled()
})

test('lists are read in all forms that services use, and any other is a failure', async ({ page }) => {
  let form = (list: unknown): unknown => ({ entries: list })
  await page.route(/gamecontent\/(game|pattern|parameter)\?/, async route => {
    const answer = await (await route.fetch()).json()
    await route.fulfill({ json: { ...answer, data: form(answer.data) } })
  })
  await openForm(page)
  await expect(failure(page)).toBeVisible()
  form = content => ({ total: '99', content })
  await select(page, '模块：', '精细刺激训练')
  await expect(button(page, '开始测试')).toBeEnabled()
  form = () => ''
  await choose(page, '旁中心注视刺激模式')
  await expect(page.getByLabel('模式一', { exact: true })).toBeDisabled()
})

test('a name that is composed like Chinese has its letters once, and the key that ends it does not log in', async ({
  page,
}) => {
  await page.goto('/assets/tester.html')
  const username = page.getByPlaceholder('用户名')
  await username.fill('S')
  const keyboard = await page.context().newCDPSession(page)
  for (const text of ['T', 'TA']) {
    await keyboard.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length })
  }
  await keyboard.send('Input.insertText', { text: 'TAFF' })
  await username.dispatchEvent('keydown', { key: 'Enter', keyCode: 229 })
  await expect(username).toHaveValue('staff')
  await expect(username).toBeFocused()
})

test('a service that fails without a word lets nobody in', async ({ page }) => {
  await page.route('**/verify_credentials*', route => route.fulfill({ status: 500 }))
  await openForm(page)
  await expect(failure(page)).toBeVisible()
})

test('the form comes back when the player can not be reached', async ({ page }) => {
  await logIn(page)
  await page.route('**/pcPlayer.html*', route => route.abort())
  await button(page, '开始测试').click()
  await expect(failure(page)).toBeVisible()
  await page.unroute('**/pcPlayer.html*')
  await button(page, '开始测试').click()
  await untilPlaying(page)
})

/** The eyes that see more than a plain field in the middle of the pattern. The blue lens is for the left one. */
const seeing = (page: Page) =>
  state(page, ({ pattern }) => {
    const { canvas, width, height } = pattern!
    const { data } = canvas.getContext('2d')!.getImageData(width / 2 - 60, height / 2 - 60, 120, 120)
    const sees = (lens: number) => {
      const light = data.filter((_, i) => i % 4 === lens)
      return Math.max(...light) - Math.min(...light) > 100
    }
    return [sees(2) && 'left', sees(0) && 'right'].filter(Boolean)
  })

test('simultaneous vision A has patterns that only the left or only the right eye sees', async ({ page }) => {
  await logIn(page)
  await select(page, '模块：', '同时视A')
  for (const [name, eye] of [
    ['左眼', 'left'],
    ['右眼', 'right'],
  ]) {
    for (const pattern of ['Gabor 光栅 gabor1_py', '圆环与辐条 hx1']) {
      await find(page, '模式一', `${name} ${pattern}`)
      await button(page, '开始测试').click()
      await untilPlaying(page)
      await expect.poll(() => seeing(page)).toEqual([eye])
      await endEarly(page)
    }
  }
})

test('answers of the service are read, never run as scripts', async ({ page }) => {
  let answer = 'window.harmed = true'
  await page.route('**/verify_credentials*', route => route.fulfill({ contentType: 'text/javascript', body: answer }))
  await page.goto('/assets/tester.html')
  await button(page, '登录').click()
  await expect(page.getByText('请输入用户名')).toBeVisible()
  await page.getByPlaceholder('用户名').fill('staff')
  await page.getByPlaceholder('密码').fill('demo')
  await button(page, '登录').click()
  await expect(failure(page)).toBeVisible()
  answer = 'harm({"ret":1,"msg":"账号已停用"});'
  await button(page, '登录').click()
  await expect(page.getByText('账号已停用')).toBeVisible()
  expect(await page.evaluate(() => 'harmed' in window)).toBe(false)
  answer = 'harm({"ret":0,"data":null});'
  await button(page, '登录').click()
  await expect(button(page, '开始测试')).toBeEnabled()
})

/** Stands in for the client: opens the page with this login, and keeps the names of all messages. */
const host = (auth: string) => `<body style="margin: 0">
  <iframe name="tester" allow="fullscreen" style="border: 0; width: 100vw; height: 100vh"></iframe>
  <iframe name="stranger" hidden></iframe>
  <script>
    heard = []
    addEventListener('message', ({ data }) => heard.push(data.action))
    say = (action, config) => frames.tester.postMessage({ action, config }, location.origin)
    document.querySelector('iframe').onload = () =>
      say('test_start', { auth: '${auth}', test_mode: '1', product_id: '3', test_source: 5 })
    document.querySelector('iframe').src = '/assets/tester.html'
  </script>`

test('a patient who may test comes from the client, and goes back to it', async ({ page }) => {
  await page.request.put('/netserver/demo/patients/demo2', { data: { mayTest: true } })
  const pair = (password: string) => Buffer.from(`demo2:${password}`).toString('base64')
  const login = await page.request.post('/netserver/patient/index.php/mobilepatient/verify_credentials', {
    form: { login: 1 },
    headers: { authorization: `Basic ${pair(loginPassword('demo2', 'demo', salt))}` },
  })
  const auth = pair((await login.json()).data.verifyKey)
  await page.route('**/host', route => route.fulfill({ contentType: 'text/html', body: host(auth) }))
  await page.goto('/host')
  const platform = page.frameLocator('[name=tester]')
  const heard = () => page.evaluate('heard')

  await expect(platform.getByRole('button', { name: '开始测试' })).toBeEnabled()
  await expect(platform.getByText('调试模式')).toBeHidden()
  await page.frame('stranger')!.evaluate(() => {
    parent.frames[0].postMessage({ action: 'test_start', config: {} }, '*')
  })
  await platform.getByRole('button', { name: '开始测试' }).click()
  await untilPlaying(page)

  const mask = platform.frameLocator('#player').locator('#mask-box')
  await page.setViewportSize({ width: 1024, height: 500 })
  await expect(mask).toBeVisible()
  await expect.poll(heard).toEqual(['needToFullscreen', 'fullscreen'])
  await page.evaluate("say('fullscreen')")
  await expect(mask).toBeHidden()

  await endEarly(page)
  await platform.getByRole('button', { name: '退出' }).click()
  await expect.poll(heard).toEqual(['needToFullscreen', 'fullscreen', 'finish', 'exitTest'])
})

/** The ids of the games or patterns that the catalogue lists under `groupid`. */
async function catalogue(page: Page, call: 'game' | 'pattern', groupid: number) {
  const login = { auth_user: 'staff', auth_pw: loginPassword('staff', 'demo', salt) }
  const address = `/netserver/hospital/gametest.php/gamecontent/${call}`
  const answer = await page.request.get(address, { params: { groupid, ...login } })
  return ((await answer.json()).data as { sname: string }[]).map(({ sname }) => sname)
}

/** One test starts at most this many games, and as many patterns, so that none takes much longer than another. */
const LOT = 18

const lots = fields.train_type.choices.flatMap(({ value: type, label }) => {
  const count = games.filter(game => game.startsWith(`${trainingType(type).family}_`)).length
  const lots = Math.ceil((type === 1 ? Math.max(count, Object.keys(table).length) : count) / LOT)
  return Array.from({ length: lots }, (_, lot) => ({ type, label, lot }))
})

for (const { type, label, lot } of lots) {
  test(`all games and patterns start: ${label}, lot ${lot + 1}`, async ({ page }) => {
    test.slow()
    const faults = errorsOf(page)
    const ofLot = (ids: string[]) => ids.slice(lot * LOT, (lot + 1) * LOT)
    const games = ofLot(await catalogue(page, 'game', type))
    const patterns = type === 1 ? ofLot(await catalogue(page, 'pattern', 1)) : []
    expect([...games, ...patterns]).not.toEqual([])

    await page.clock.install()
    await logIn(page)
    await select(page, '模块：', label)
    // A small window saves time: most of the work is to scale pictures to its size.
    await page.setViewportSize({ width: 480, height: 270 })

    // Three games and three patterns a run: the player's menu changes the game, time the pattern.
    for (let k = 0; k < Math.max(games.length, patterns.length); k += 3) {
      if (k < games.length) await find(page, '训练项目1', games[k])
      if (k < patterns.length) await find(page, '模式一', patterns[k])
      await button(page, '开始测试').click()
      await untilPlaying(page)
      const player = page.frame('player')!
      for (const place of [0, 1, 2]) {
        for (let k = 0; place > 0 && k < 2; k++) await page.clock.fastForward('02:30')
        if (place > 0 && k + place < games.length) {
          await player.locator('#game').click({ button: 'right' })
          await player.locator(`#game_index${place}`).click()
          await player.locator('#start').click()
        }
        const running = async () => ({
          ...(await state(page, ({ game, pattern_filename, pattern_index }) => ({
            game: (game!.running as LMVGame).id,
            pattern: pattern_filename[0][pattern_index],
          }))),
          faults,
        })
        const [game, pattern] = [games[k + place], patterns[k + place]]
        await expect
          .poll(running, { intervals: [50] })
          .toMatchObject({ ...(game && { game }), ...(pattern && { pattern }), faults: [] })
      }
      await endEarly(page)
    }
    expect(faults).toEqual([])
  })
}
