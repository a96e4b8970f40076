import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../test/player.ts'
import { prescription } from '../../test/prescriptions.ts'
import { test } from '../../test/without-browser/page.ts'
import type { Point } from './actor.ts'

test.use({ ...smallScreen, hasTouch: true })

const counters = (player: Player) => player.state(({ game_data_details }) => game_data_details)

interface Dots {
  dots: { sprite: Point }[]
}

test('jx_jxwxmd: a finger right beside a dot has tapped it; a mouse there misses, and so does a finger further away', async ({
  page,
}) => {
  const player = await Player.start(page, { ...prescription('jx_jxwxmd'), game_precision: 5 })
  await player.run(2500)
  const { x, y } = await player.game(({ dots }: Dots) => ({ x: dots[0].sprite.x, y: dots[0].sprite.y }))
  player.by = 'mouse'
  await player.press({ x, y: y + 20 })
  expect(await counters(player)).toMatchObject({ right: 0, wrong: 1 })
  player.by = 'finger'
  await player.press({ x, y: y + 20 })
  expect(await counters(player)).toMatchObject({ right: 1, wrong: 1 })
  await player.press({ x: 5, y: 5 })
  expect(await counters(player)).toMatchObject({ right: 1, wrong: 2 })
})

interface FlashingDot extends Dots {
  flashing: { dot: Dots['dots'][number] }
}

test('jx_md: a finger right beside the flashing dot has tapped it, beside another one it does nothing', async ({
  page,
}) => {
  const player = await Player.start(page, { ...prescription('jx_md'), game_precision: 5 })
  await player.run(2500)
  const [flashing, other] = await player.game(({ dots, flashing }: FlashingDot) => {
    const far = (dot: Dots['dots'][number]) => Math.abs(dot.sprite.x - flashing.dot.sprite.x)
    const farthest = [...dots].sort((a, b) => far(b) - far(a))[0]
    return [flashing.dot, farthest].map(({ sprite }) => ({ x: sprite.x, y: sprite.y }))
  })
  await player.press({ x: other.x, y: other.y + 20 })
  expect(await counters(player)).toMatchObject({ right: 0, wrong: 0 })
  await player.press({ x: flashing.x, y: flashing.y + 20 })
  expect(await counters(player)).toMatchObject({ right: 1, wrong: 0 })
})

interface Wheel {
  wheel: { x: number; y: number; angle: number; actors: { x: number; y: number; actors: { frame: unknown }[] }[] }
  wanted: number
  frames(key: string): unknown[]
}

test('jx_xzdb: on a wheel that turns a finger has room beside fruits that are wanted, and only there', async ({
  page,
}) => {
  const player = await Player.start(page, { ...prescription('jx_xzdb'), game_precision: 5 })
  await player.run(3000)
  for (const [isWanted, right] of [
    [false, 0],
    [true, 1],
  ]) {
    // The places lie just outside the outermost ring of fruits.
    const places = await player.game((game: Wheel) =>
      game.wheel.actors.slice(16).map(({ x, y, actors }) => {
        const angle = (game.wheel.angle * Math.PI) / 180 + Math.atan2(y, x)
        const far = Math.hypot(x, y) + 15
        return {
          x: game.wheel.x + far * Math.cos(angle),
          y: game.wheel.y + far * Math.sin(angle),
          isWanted: actors[0].frame === game.frames('jx_xzdb_fruit_5')[game.wanted],
        }
      }),
    )
    await player.press(places.find(place => place.isWanted === isWanted)!)
    expect(await counters(player)).toMatchObject({ right, wrong: 0 })
  }
})
