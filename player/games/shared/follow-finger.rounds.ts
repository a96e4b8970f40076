import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../test/player.ts'
import { prescription } from '../../../test/prescriptions.ts'
import { test } from '../../../test/without-browser/page.ts'
import type { Sprite } from '../../stage/actor.ts'

interface Place {
  x: number
  y: number
}

test.use({ ...smallScreen, hasTouch: true })

test('tsb_jmg: a finger leads the cat from afar, and the next press leaves it there', async ({ page }) => {
  const player = await Player.start(page, prescription('tsb_jmg'))
  const place = () => player.game(({ cat }: { cat: { x: number } }) => cat.x)
  const start = await place()
  await player.drag({ x: 100, y: 300 }, { x: 180, y: 300 })
  expect(await place()).toBeCloseTo(start + 80, 0)
  await player.press({ x: 400, y: 300 })
  await player.run(100)
  expect(await place()).toBeCloseTo(start + 80, 0)
})

test('tsb_jmg: a finger leads the cat though the other hand trembles on the glass, touches it, or comes to stay', async ({
  page,
}) => {
  const player = await Player.start(page, prescription('tsb_jmg'))
  const place = () => player.game(({ cat }: { cat: { x: number } }) => cat.x)
  await player.touch('down', { x: 5, y: 500 }, { id: 7 })
  for (const x of [6, 5, 13]) {
    await player.touch('move', { x, y: 500 }, { id: 7 })
    await player.run(400)
  }
  const start = await place()
  await player.drag({ x: 100, y: 300 }, { x: 180, y: 300 })
  expect(await place()).toBeCloseTo(start + 80, 0)

  for (const stays of [false, true]) {
    const before = await place()
    await player.hold({ x: 180, y: 300 })
    await player.run(1500)
    await player.touch('down', { x: 1000, y: 500 }, { id: 8 })
    await player.run(100)
    if (!stays) await player.touch('up', { x: 1000, y: 500 }, { id: 8 })
    for (let x = 190; x <= 300; x += 10) {
      await player.move({ x, y: 300 })
      await player.run(20)
    }
    await player.letGo()
    expect(await place()).toBeGreaterThan(before + 40)
  }
})

test('jx_xqqcg: a finger that only taps starts nothing, one that moves leads the ball up the channel', async ({
  page,
}) => {
  const player = await Player.start(page, prescription('jx_xqqcg'))
  const place = () => player.game(({ map }: { map: { y: number } }) => map.y)
  const start = await place()
  await player.press({ x: 300, y: 300 })
  await player.run(200)
  expect(await place()).toBe(start)
  await player.drag({ x: 300, y: 300 }, { x: 302, y: 300 })
  await player.run(200)
  expect(await place()).toBeGreaterThan(start)
})

test('jx_xqqcg: a finger that taps until the round begins, and comes down there once more, leads the ball', async ({
  page,
}) => {
  const player = await Player.start(page, prescription('jx_xqqcg'))
  await player.game(({ round }: { round: { lose(): void } }) => round.lose())
  while (await player.state(({ game_paused }) => game_paused)) {
    await player.press({ x: 300, y: 300 })
    await player.run(100)
  }
  const place = () => player.game(({ map }: { map: { y: number } }) => map.y)
  const start = await place()
  await player.drag({ x: 300, y: 300 }, { x: 302, y: 300 })
  await player.run(200)
  expect(await place()).toBeGreaterThan(start)
})

test('jx_xqqcg: a finger that only rests as the round begins starts nothing by trembling', async ({ page }) => {
  const player = await Player.start(page, prescription('jx_xqqcg'))
  await player.game(({ round }: { round: { lose(): void } }) => round.lose())
  await player.hold({ x: 300, y: 300 })
  while (await isPaused(player)) await player.run(100)
  const place = () => player.game(({ map }: { map: { y: number } }) => map.y)
  const start = await place()
  for (const x of [301, 300, 302]) {
    await player.move({ x, y: 300 })
    await player.run(100)
  }
  expect(await place()).toBe(start)
  await player.move({ x: 310, y: 300 })
  await player.run(100)
  expect(await place()).toBeGreaterThan(start)
})

test('tsa_sss: a finger that leads the shooter keeps hold when another finger touches it', async ({ page }) => {
  const player = await Player.start(page, prescription('tsa_sss'))
  const shooter = () => player.game(({ shooter: { x, centerY: y } }: { shooter: Sprite }) => ({ x, y }))
  const start = await shooter()
  await player.hold({ x: 300, y: 200 })
  await player.move({ x: 340, y: 200 })
  await player.run(1100)
  await player.touch('down', await shooter(), { id: 7 })
  await player.move({ x: 360, y: 200 })
  await player.run(100)
  expect((await shooter()).x).toBeCloseTo(start.x + 60, 0)
})

const isPaused = (player: Player) => player.state(({ game_paused }) => game_paused)

for (const [title, comeDown] of Object.entries({
  'taps until the round begins': async (player: Player) => {
    while (await isPaused(player)) {
      await player.press({ x: 300, y: 300 })
      await player.run(100)
    }
    await player.hold({ x: 300, y: 300 })
  },
  'is there before the round begins': async (player: Player) => {
    await player.hold({ x: 300, y: 300 })
    while (await isPaused(player)) await player.run(100)
  },
})) {
  test(`tsa_dq: a finger that ${title} leads the ball as any other does`, async ({ page }) => {
    const player = await Player.start(page, prescription('tsa_dq'))
    const ball = () => player.game(({ mine }: { mine: Place }) => ({ x: Math.round(mine.x), y: Math.round(mine.y) }))
    const start = await ball()
    await player.game(({ round }: { round: { lose(): void } }) => round.lose())
    await comeDown(player)
    await player.run(50)
    await player.move({ x: 310, y: 305 })
    await player.run(50)
    expect(await ball()).toEqual({ x: start.x + 10, y: start.y + 5 })
    // The finger keeps hold of the ball when the other hand comes down.
    await player.move({ x: 340, y: 305 })
    await player.touch('down', { x: 5, y: 570 }, { id: 7 })
    await player.move({ x: 350, y: 305 })
    await player.run(50)
    expect(await ball()).toEqual({ x: start.x + 50, y: start.y + 5 })
  })
}

test('jq_qyfk: a finger that is there before the round begins wins it, too', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_qyfk'))
  await player.game(({ round }: { round: { lose(): void } }) => round.lose())
  await player.hold({ x: 100, y: 100 })
  while (await isPaused(player)) await player.run(100)
  await player.run(50)
  const [start, end] = await player.game(({ rings }: { rings: Place[] }) => rings.map(({ x, y }) => ({ x, y })))
  await player.move({ x: 100 + end.x - start.x, y: 100 + end.y - start.y + 5 })
  await player.run(50)
  await player.letGo()
  await player.run(50)
  expect(await player.state(({ report_data: [{ upgrade }] }) => upgrade.length)).toBe(1)
})

test('jx_dhq: a finger that leads the ball across another loses, however quick it is', async ({ page }) => {
  const player = await Player.start(page, prescription('jx_dhq'))
  const way = await player.game(({ mine, others }: { mine: Place; others: Place[] }) => {
    const ways = others.map(({ x, y }) => ({ x: x - mine.x, y: y - mine.y }))
    return ways.sort((a, b) => Math.hypot(a.x, a.y) - Math.hypot(b.x, b.y))[0]
  })
  await player.drag({ x: 500, y: 300 }, { x: 500 + 1.7 * way.x, y: 300 + 1.7 * way.y })
  expect(await player.state(({ game_paused }) => game_paused)).toBe(true)
})

for (const game of ['jq_fkcfk', 'jq_hfk']) {
  test(`${game}: on a device with touch a mouse leads as well`, async ({ page }) => {
    const player = await Player.start(page, prescription(game), { fps: 1 })
    player.by = 'mouse'
    await player.press({ x: 384, y: 288 })
    await player.move({ x: 450, y: 330 })
    await player.run(500)
    const { x, y } = await player.game((game: { pointer?: Place; player: Place }) => {
      const { x, y } = game.pointer ?? game.player
      return { x, y }
    })
    expect(Math.hypot(x - 450, y - 330)).toBeLessThan(9)
  })
}

test('jq_hfk: a finger leads the pinwheel from beside, but never out of sight', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_hfk'), { fps: 1 })
  const place = () => player.game(({ pointer: { x, y } }: { pointer: Place }) => ({ x, y }))
  for (const _ of [1, 2]) {
    await player.drag({ x: 100, y: 500 }, { x: 700, y: 100 })
    await player.run(400)
  }
  const { x, y } = await place()
  expect(x).toBeGreaterThan(700)
  expect(x).toBeLessThan(768)
  expect(y).toBeGreaterThan(0)
})
