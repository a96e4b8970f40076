import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../test/player.ts'
import { prescription } from '../../../test/prescriptions.ts'
import { test } from '../../../test/without-browser/page.ts'

test.use({ ...smallScreen, hasTouch: true })

interface Game {
  dots: { sprite: { x: number; y: number } }[]
}

test('jx_jxwxmd: a finger right beside a dot has tapped it, one that is further away misses', async ({ page }) => {
  const player = await Player.start(page, { ...prescription('jx_jxwxmd'), game_precision: 5 })
  await player.run(2500)
  const { x, y } = await player.game(({ dots }: Game) => ({ x: dots[0].sprite.x, y: dots[0].sprite.y }))
  await player.press({ x: x + 20, y })
  expect(await player.state(({ game_data_details }) => game_data_details)).toMatchObject({ right: 1, wrong: 0 })
  await player.press({ x: 5, y: 5 })
  expect(await player.state(({ game_data_details }) => game_data_details)).toMatchObject({ right: 1, wrong: 1 })
})

interface FlashingGame extends Game {
  flashing: { dot: Game['dots'][number] }
}

test('jx_md: a finger right beside the flashing dot has tapped it, beside another one it does nothing', async ({
  page,
}) => {
  const player = await Player.start(page, { ...prescription('jx_md'), game_precision: 5 })
  await player.run(2500)
  const [flashing, other] = await player.game(({ dots, flashing }: FlashingGame) => {
    const far = (dot: Game['dots'][number]) => Math.abs(dot.sprite.x - flashing.dot.sprite.x)
    const farthest = [...dots].sort((a, b) => far(b) - far(a))[0]
    return [flashing.dot, farthest].map(({ sprite }) => ({ x: sprite.x, y: sprite.y }))
  })
  const counters = () => player.state(({ game_data_details }) => game_data_details)
  await player.press({ x: other.x + 20, y: other.y })
  expect(await counters()).toMatchObject({ right: 0, wrong: 0 })
  await player.press({ x: flashing.x + 20, y: flashing.y })
  expect(await counters()).toMatchObject({ right: 1, wrong: 0 })
})
