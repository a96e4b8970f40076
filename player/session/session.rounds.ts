import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../test/player.ts'
import { prescription } from '../../test/prescriptions.ts'
import { test } from '../../test/without-browser/page.ts'
import type { ReportRecord } from '../core/lmv.ts'

const MINUTE = 60_000

test.use(smallScreen)

/** Taps every dot of the round away, then lets a second pass. */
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

test('a session with one half runs from the start message to the report', async ({ page }) => {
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
  // Each upload goes out on the first frame after the interval, and arrives within a second of the test's time.
  for (const [i, at] of uploads.entries()) expect(Math.abs(at - (i + 1) * 30_010)).toBeLessThan(1500)
  const finish = messages.find(({ action }) => action === 'finish')!
  expect(Math.abs(finish.at - loaded - 15 * MINUTE)).toBeLessThan(1500)
  expect(finish.content).toMatchObject({ score: 220, precision: 1 })

  // The first round is won after 10 seconds and graded for 4. The others are lost after 120 and graded for 2, but for
  // the last, which the session's end cuts short.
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
  expect(await rest.textContent()).toContain('现在请遮盖好右眼，开始训练左眼。')
  await player.run(10_000)
  await player.frame.locator('#second').click()
  expect(await rest.isVisible()).toBe(false)
  expect([await pattern(player), await clock(player)]).toEqual([0, '15:00'])
  await player.run(9 * 1000)
  await clearDots(player)
  await player.run(15 * MINUTE)

  const [{ upgrade, details }] = await reportOf(player)
  // Rounds are timed from the start of the session, level changes from the start of the half.
  expect(upgrade).toEqual([[14, '1-2']])
  const second = details.filter(({ time }) => time! >= 900)
  expect(second.slice(0, 2)).toMatchObject([
    { time: 900, duration: 14, right: 20, score: 220 },
    { time: 914, duration: 122, precision: 2 },
  ])
  const last = second.at(-1)!
  expect(last.time! + last.duration!).toBe(1800)
})

test('in training of both eyes at once no eye is covered for the second half', async ({ page }) => {
  const session = { ...prescription('rh_cjdy'), train_count: 2, train_totaltime: 3000 }
  const player = await Player.start(page, session, { fps: 1 })
  await player.run(4000)
  expect(await player.frame.locator('#train-cover').textContent()).toBe('现在开始后半部分的训练。')
  expect(await player.frame.locator('#train-guide img').isVisible()).toBe(false)
})

for (const { train_remaining, half, shown } of [
  { train_remaining: 300_000, half: 1, shown: '05:00' },
  { train_remaining: 1_200_000, half: 0, shown: '05:00' },
  { train_remaining: 1_800_000, half: 0, shown: '15:00' },
]) {
  test(`a session that was interrupted ${train_remaining} ms before its end goes on with that time`, async ({
    page,
  }) => {
    const player = await Player.start(page, { ...prescription('jx_md'), train_count: 2, train_remaining })
    expect([await player.state(({ train_index }) => train_index), await clock(player)]).toEqual([half, shown])
  })
}

test('a session lasts as long as ever, though the computer’s clock is set meanwhile', async ({ page }) => {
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

test('a computer that sleeps does not train, but whoever looks away for minutes does', async ({ page }) => {
  const player = await Player.start(page, prescription('jx_md'), { fps: 1 })
  for (const minutes of [4, 9 * 60]) {
    await player.frame.evaluate(ms => {
      const before = performance.now
      performance.now = () => before() + ms
    }, minutes * MINUTE)
    await player.run(2000)
    expect(await clock(player)).toMatch(/^10:5/)
    expect(await player.state(({ training }) => training)).toBe(true)
  }
})

for (const game of ['jx_md', 'tsb_xzjyfp']) {
  test(`${game}: a computer that slept has lost no round`, async ({ page }) => {
    const player = await Player.start(page, prescription(game), { fps: 1 })
    await player.run(3000)
    await player.frame.evaluate(() => {
      const before = performance.now
      performance.now = () => before() + 3_600_000
    })
    await player.run(1000)
    expect(await player.state(({ game_paused }) => game_paused)).toBe(false)
  })
}

test('a phone app that starts the session twice hears once that it has loaded', async ({ page }) => {
  const player = await Player.start(page, prescription('jx_md'))
  const answer = await player.frame.evaluate(`String(window.LMVPlayerInit(${JSON.stringify(prescription('jx_lx'))}))`)
  await player.run(2000)
  expect(answer).toBe('undefined')
  expect((await player.messages()).filter(({ action }) => action === 'loaded')).toHaveLength(1)
  expect(await player.state(({ game_filename }) => game_filename[0])).toEqual(['jx_md'])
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

test('a half begins with the first of its games that is there', async ({ page }) => {
  const halves = { ...prescription('jx_none', 'jx_md'), train_count: 2, train_totaltime: 3000 }
  const player = await Player.start(page, halves)
  await player.run(4000)
  await player.frame.locator('#second').click()
  const [{ gid, details }] = await reportOf(player)
  expect([gid, details.map(({ time }) => time)]).toEqual(['1', [0, 3]])
})

test('a button that is released after the end of a half scores nothing', async ({ page }) => {
  const player = await Player.start(page, { ...prescription('jx_md'), train_count: 2, train_totaltime: 3000 })
  await player.frame.evaluate('LMV.game.visit.release(null, () => LMV.game.running.scoreUp(18))')
  await page.mouse.move(400, 400)
  await page.mouse.down()
  await player.run(4000)
  await page.mouse.up()
  expect(await player.state(({ game_score }) => game_score)).toBe(0)
})

test.describe('on a square screen', () => {
  test.use({ viewport: { width: 900, height: 720 } })

  test('nothing of the games for visual skills is cut off at the sides', async ({ page }) => {
    const player = await Player.start(page, prescription('jq_fkmc'), { fps: 1 })
    expect(await player.state(({ game }) => game!.height / game!.width)).toBe(3 / 4)
  })
})

for (const [how, screen] of Object.entries({
  'on its side': { width: 844, height: 390 },
  upright: { width: 390, height: 844 },
})) {
  test.describe(`on a phone that reports its screen ${how}`, () => {
    test.use({ viewport: { width: 844, height: 390 }, hasTouch: true, contextOptions: { screen } })

    test('the two images of a thing are as far apart on the glass as on any other phone', async ({ page }) => {
      const player = await Player.start(page, prescription('lt_tq'), { fps: 1 })
      const share = await player.state(({ game }) => {
        const { mScale } = game!.running as unknown as { mScale(value: number): number }
        return mScale.call(game!.running, 1000) / game!.width
      })
      expect(share).toBeCloseTo((1000 / 768) * (390 / 844), 2)
    })
  })
}
