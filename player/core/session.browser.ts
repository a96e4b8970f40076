import { expect, test } from '@playwright/test'
import { Player, smallScreen } from '../../test/player.ts'
import { prescription } from '../../test/prescriptions.ts'
import type { ReportRecord } from './lmv.ts'

const MINUTE = 60_000

test.use(smallScreen)

/** Taps every dot of the round away, within a second. */
async function clearDots(player: Player) {
  const dots = await player.game((game: { dots: { sprite: { x: number; y: number } }[] }) =>
    game.dots.map(({ sprite }) => ({ x: sprite.x, y: sprite.y })),
  )
  for (const dot of dots) await player.press(dot)
  await player.run(1000)
}

const clock = (player: Player) => player.frame.locator('#time-right').textContent()
const pattern = (player: Player) => player.state(({ pattern_index }) => pattern_index)
const reportOf = async (player: Player) =>
  ((await player.until('finish')).content as { report_data: ReportRecord[] }).report_data

test.describe('whole sessions', () => {
  test.setTimeout(300_000)

  test('one half runs from the start message to the report', async ({ page }) => {
    const session = { ...prescription('jx_jxwxmd', 'jx_md'), train_uploadtime: 30 }
    const player = await Player.start(page, session, { fps: 1 })
    const loaded = (await player.until('loaded')).at
    expect(await clock(player)).toBe('15:00')

    await player.run(9 * 1000)
    await clearDots(player)
    await player.run(4 * MINUTE + 49_500)
    expect([await pattern(player), await clock(player)]).toEqual([0, '10:01'])
    await player.run(1000)
    expect([await pattern(player), await clock(player)]).toEqual([1, '10:00'])
    await player.run(5 * MINUTE)
    expect(await pattern(player)).toBe(2)
    await player.run(5 * MINUTE)

    const messages = await player.messages()
    const uploads = messages.filter(({ action }) => action === 'uploadScore').map(({ at }) => at - loaded)
    expect(uploads).toHaveLength(29)
    // Each goes out on the first frame after the interval, a message arrives within a second of the test's time.
    for (const [i, at] of uploads.entries()) expect(Math.abs(at - (i + 1) * 30_010)).toBeLessThan(1500)
    const finish = messages.find(({ action }) => action === 'finish')!
    expect(Math.abs(finish.at - loaded - 15 * MINUTE)).toBeLessThan(1500)
    expect(finish.content).toMatchObject({ score: 220, precision: 1 })

    // Won after ten seconds; then a round is lost after two minutes, and the next one begins two seconds later.
    expect(await reportOf(player)).toEqual([
      {
        gid: '92',
        upgrade: [[14, '1-2']],
        downgrade: [136, 258, 380, 502, 624, 746, 868].map((at, i) => [at, i ? '1-1' : '2-1']),
        details: [
          { precision: 1, time: 0, duration: 14, right: 20, wrong: 0, remain: 0, score: 220 },
          { precision: 2, time: 14, duration: 122, right: 0, wrong: 0, remain: 28, score: 0 },
          ...[136, 258, 380, 502, 624, 746].map(time => ({
            ...{ precision: 1, time, duration: 122, right: 0, wrong: 0, remain: 20, score: 0 },
          })),
          { precision: 1, time: 868, duration: 32, right: 0, wrong: 0, remain: 20, score: 0 },
        ],
      },
    ])
  })

  test('two halves train one eye after the other', async ({ page }) => {
    const player = await Player.start(page, { ...prescription('jx_jxwxmd', 'jx_md'), train_count: 2 }, { fps: 1 })
    await player.run(15 * MINUTE + 500)
    const rest = player.frame.locator('#train-guide')
    await expect(rest).toContainText('现在请遮盖好右眼，开始训练左眼。')
    await player.run(10_000)
    await player.frame.locator('#second').click()
    await expect(rest).toBeHidden()
    expect([await pattern(player), await clock(player)]).toEqual([0, '15:00'])
    await player.run(9 * 1000)
    await clearDots(player)
    await player.run(15 * MINUTE)

    const [{ upgrade, details }] = await reportOf(player)
    // Rounds count from the session's beginning, level changes from that of the half.
    expect(upgrade).toEqual([[14, '1-2']])
    const second = details.filter(({ time }) => time! >= 900)
    expect(second.slice(0, 2)).toMatchObject([
      { time: 900, duration: 14, right: 20, score: 220 },
      { time: 914, duration: 122, precision: 2 },
    ])
    const last = second.at(-1)!
    expect(last.time! + last.duration!).toBe(1800)
  })
})

test('an interrupted session goes on with the time that was left', async ({ page }) => {
  const halves = { ...prescription('jx_md'), train_count: 2 }
  for (const [train_remaining, index, shown] of [
    [300_000, 1, '05:00'],
    [1_200_000, 0, '05:00'],
    [1_800_000, 0, '15:00'],
  ] as const) {
    const player = await Player.start(page, { ...halves, train_remaining })
    expect([await player.state(({ train_index }) => train_index), await clock(player)]).toEqual([index, shown])
  }
})

test('a session takes its time, though the computer puts its clock right meanwhile', async ({ page }) => {
  const player = await Player.start(page, prescription('jx_md'), { fps: 1 })
  for (const hours of [8, -8]) {
    await player.frame.evaluate(
      ms => {
        const before = Date.now
        Date.now = () => before() + ms
      },
      hours * 60 * MINUTE,
    )
    await player.run(2000)
    expect(await clock(player)).toMatch(/^14:5/)
  }
})

for (const [source, ending] of [
  [0, 'end screen'],
  [1, 'handler'],
  [2, 'bridge'],
  [3, 'end screen'],
  [4, 'message'],
  [5, 'message'],
] as const) {
  test(`host ${source} learns of the end by its ${ending}`, async ({ page }) => {
    const session = { ...prescription('jx_md'), train_totaltime: 3000, source }
    const player = await Player.start(page, session, { loaded: source >= 4 })
    await player.untilPlaying()
    await player.run(4000)
    const ends = {
      'end screen': await player.frame.locator('#train-over').isVisible(),
      message: (await player.messages()).some(({ action }) => action === 'finish'),
      ...(await player.phoneMessages()),
    }
    expect(Object.keys(ends).filter(key => ends[key as keyof typeof ends])).toEqual([ending])
    expect(await player.state(({ game }) => game !== undefined)).toBe(source < 4)
  })
}

test('a game that fails at the end does not take the score with it', async ({ page }) => {
  const player = await Player.start(page, { ...prescription('jx_md'), train_totaltime: 3000 })
  await player.frame.evaluate(`
    LMV.game.running.scoreUp(18)
    LMV.game.running.paused = LMV.game.running.shutdown = () => { throw new Error('broken') }
  `)
  expect((await player.until('finish')).content).toMatchObject({ score: 18 })
})

test('a connection that breaks off while the games load costs neither games nor pictures', async ({ page }) => {
  let isConnected = false
  await page.route(/pcPlayer|jx_md/, route => {
    const isPage = route.request().isNavigationRequest()
    return isConnected || isPage ? route.continue() : route.abort()
  })
  const player = await Player.start(page, prescription('jx_md'), { loaded: false })
  const text = player.frame.locator('.loading-text').first()
  const later = async () => {
    await player.run(1000)
    return text.textContent()
  }
  await expect.poll(later).toBe('网络已断开，恢复后会自动继续加载。')
  isConnected = true
  await player.until('loaded')
  expect(await player.state(({ game }) => game!.files.frames('jx_md_dot').length)).toBe(4)
})

test('code that a browser asks for only once comes with the page opened anew', async ({ page }) => {
  let opened = 0
  await page.route(/pcPlayer.*lang/, route => {
    if (route.request().isNavigationRequest()) opened++
    return route.continue()
  })
  await page.route('**/jx_md/game.ts', route => (opened > 1 ? route.continue() : route.abort()))
  const player = await Player.start(page, { ...prescription('jx_md'), game_precision: 3 })
  expect(await player.state(({ game_precision, game_filename }) => [game_precision, game_filename[0]])).toEqual([
    3,
    ['jx_md'],
  ])
})

test('a half begins with the first of its games that is there', async ({ page }) => {
  const halves = { ...prescription('jx_none', 'jx_md'), train_count: 2, train_totaltime: 3000 }
  const player = await Player.start(page, halves)
  await player.run(4000)
  await player.frame.locator('#second').click()
  const [{ gid, details }] = await reportOf(player)
  expect([gid, details.map(({ time }) => time)]).toEqual(['1', [0, 3]])
})

test('a game that lacks a picture gives way to the next', async ({ page }) => {
  await page.route('**/jx_zxt.png', route => route.fulfill({ status: 404 }))
  const player = await Player.start(page, { ...prescription('jx_zxt', 'jx_md'), train_totaltime: 3000 })
  await expect(player.frame.locator('.tile:not([hidden])').first()).toHaveText('jx_md')
  const report = await reportOf(player)
  expect(report.at(-1)).toMatchObject({ gid: '1', details: [{ time: 0, duration: 3 }] })
})

test('what is let go after the end of a half scores nothing', async ({ page }) => {
  const player = await Player.start(page, { ...prescription('jx_md'), train_count: 2, train_totaltime: 3000 })
  await player.frame.evaluate('LMV.game.visit.release(null, () => LMV.game.running.scoreUp(18))')
  await page.mouse.move(400, 400)
  await page.mouse.down()
  await player.run(4000)
  await page.mouse.up()
  expect(await player.state(({ game_score }) => game_score)).toBe(0)
})

test('leaving full screen holds the game, also while the menu is open', async ({ page }) => {
  const player = await Player.start(page, { ...prescription('jx_md'), source: 5 })
  const time = () => player.state(({ game }) => Math.round(game!.visit.now))
  const resize = (height: number) => page.setViewportSize({ width: 1024, height })
  const mask = player.frame.locator('#mask-box')

  await player.press({ x: 400, y: 400 }, { button: 'right' })
  await resize(500)
  await expect(mask).toBeVisible()
  await expect(player.frame.locator('#mask-btn1')).toBeHidden()
  expect((await player.messages()).map(({ action }) => action)).toContain('fullscreen')

  const held = await time()
  await resize(576)
  await player.send('fullscreen')
  await expect(mask).toBeHidden()
  await player.run(1000)
  expect(await time()).toBe(held)
  await player.frame.locator('#start').click()
  await player.run(1000)
  expect(await time()).toBeGreaterThan(held + 900)
})

test('when the host has restored the full screen, it stays so and keys steer the game', async ({ page }) => {
  const player = await Player.start(page, { ...prescription('jq_dfk'), source: 5 })
  const mask = player.frame.locator('#mask-box')
  // The browser enlarges pages: even the whole screen has fewer pixels than it says.
  await page.setViewportSize({ width: 1024, height: 500 })
  await expect(mask).toBeVisible()
  await page.evaluate(async () => {
    const button = document.createElement('button')
    document.body.append(button)
    button.focus()
    await document.documentElement.requestFullscreen()
  })
  await player.send('fullscreen')
  await expect(mask).toBeHidden()
  await player.frame.evaluate(() => dispatchEvent(new Event('resize')))
  await expect(mask).toBeHidden()
  await page.keyboard.press('ArrowRight')
  await player.run(600)
  expect(await player.game(({ column }: { column: number }) => column)).toBe(1)
})

test('while nobody sees the page the game and its lasting sounds stand still', async ({ page }) => {
  const player = await Player.start(page, prescription('jx_md'))
  const be = (hidden: boolean) =>
    player.frame.evaluate(hidden => {
      Object.defineProperty(document, 'hidden', { value: hidden, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, hidden)
  const loop = () => player.frame.evaluate('[...LMV.game.sounds.loops][0].playbackRate.value')
  await player.frame.evaluate('LMV.game.sounds.play([...LMV.game.sounds.buffers.keys()][0], { loop: true })')
  await be(true)
  expect([await player.state(({ game }) => game!.paused), await loop()]).toEqual([true, 0])
  await be(false)
  expect([await player.state(({ game }) => game!.paused), await loop()]).toEqual([false, 1])
})

test('what is for one eye ends where the half of the other begins', async ({ page }) => {
  const session = { ...prescription('tsa_ftq'), game_3d: 1, eyesight_l: 3, eyesight_r: 5 }
  const player = await Player.start(page, session)
  const colours = await player.state(({ pattern }) => {
    const { canvas, width, height } = pattern!
    const half = canvas.getContext('2d')!.getImageData(Math.floor(width / 2), 0, Math.ceil(width / 2), height)
    return [...new Set(new Uint32Array(half.data.buffer))]
  })
  expect(colours).toEqual([0xffff00ff])
})

test('beneath a pattern that fails, the ground still parts the eyes', async ({ page }) => {
  const failing = { ...prescription('tsa_ftq'), pattern_para0: ['{}', '{}', '{}'] }
  const player = await Player.start(page, failing)
  await player.run(100)
  const ground = await player.state(({ pattern }) => [
    ...pattern!.canvas.getContext('2d')!.getImageData(9, 9, 1, 1).data,
  ])
  expect(ground).toEqual([255, 0, 255, 255])
})

test('the menu changes the game and shows only what is harmless of its help', async ({ page }) => {
  const games = prescription('jx_md', 'jx_jxwxmd')
  const help = '<b>Tap</b><img src=x onerror="window.harmed = true"><script>window.harmed = true</script>'
  const player = await Player.start(page, { ...games, game_help0: ['', help], game_lang: 'en' })
  const { frame } = player
  await player.press({ x: 400, y: 400 }, { button: 'right' })
  await expect(frame.locator('.tile:visible')).toHaveText(['jx_md', 'jx_jxwxmd'])
  await frame.locator('#game_index1').click()
  await frame.locator('#select-nav-help').click()
  await expect(frame.locator('#select-help b')).toHaveText('Tap')
  expect(await frame.evaluate(() => 'harmed' in window)).toBe(false)
  await frame.getByRole('button', { name: 'Confirm' }).click()
  await player.run(500)
  expect(await player.state(({ game_data_details }) => game_data_details.gid)).toBe('92')
})

test('both eyes read the same lines of a long help', async ({ page }) => {
  const session = { ...prescription('lt_csd'), game_3d: 1, game_help0: ['Catch what lies nearest.<br>'.repeat(30)] }
  const player = await Player.start(page, session)
  const { frame } = player
  await player.press({ x: 10, y: 10 }, { button: 'right' })
  await frame.locator('#select-nav-help').click()
  await frame.locator('#select-help2').hover()
  await page.mouse.wheel(0, 100)
  await expect.poll(() => frame.locator('#select-help').evaluate(help => help.scrollTop)).toBe(100)
})

test.describe('with fingers', () => {
  test.use({ hasTouch: true })

  test('a button opens the menu, since there is no right mouse button', async ({ page }) => {
    const { frame } = await Player.start(page, prescription('jx_md'))
    await frame.locator('#game-change').tap()
    await expect(frame.locator('#select-game')).toBeVisible()
    await frame.locator('#start').tap()
    await expect(frame.locator('#select-game')).toBeHidden()
    await expect(frame.locator('#game-change')).toBeVisible()
  })

  test('neither a finger that rests nor a key leads out of the session', async ({ page }) => {
    const { frame } = await Player.start(page, prescription('jx_md'))
    const isKept = await frame.evaluate(() =>
      [
        new MouseEvent('contextmenu', { cancelable: true }),
        new KeyboardEvent('keydown', { code: 'F5', cancelable: true }),
      ].map(event => !dispatchEvent(event)),
    )
    expect(isKept).toEqual([true, true])
  })
})
