import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../test/player.ts'
import { prescription } from '../../../test/prescriptions.ts'
import { test } from '../../../test/without-browser/page.ts'
import type { Sprite } from '../../stage/actor.ts'
import type { Layer } from '../../stage/layer.ts'
import { clickOddLine } from './vernier/vernier.play.ts'

test.use(smallScreen)

const look = (player: Player) =>
  player.state(({ game }) => {
    const frames = game!.files.frames('jq_fgpt_clear')
    const { x, y, frame } = (game!.scene.actors as Sprite[]).find(({ frame }) => frames.includes(frame))!
    return { x, y, frame: frames.indexOf(frame) }
  })

test('jq_fgpt: a button shows when it is pointed at, pressed and let go, but no press that began elsewhere', async ({
  page,
}) => {
  const player = await Player.start(page, prescription('jq_fgpt'), { fps: 1 })
  const button = await look(player)
  const elsewhere = { x: 10, y: 10 }
  const shown: number[] = []
  for (const act of [
    () => player.move(button),
    () => player.hold(button),
    () => player.letGo(),
    () => player.move(elsewhere),
    () => player.press(button),
    () => player.hold(elsewhere),
    () => player.move(button),
    () => player.letGo(),
  ]) {
    await act()
    await player.run(500)
    shown.push((await look(player)).frame)
  }
  expect(shown).toEqual([1, 2, 3, 0, 3, 0, 1, 1])
})

test('gabor_czdbbbcs: the answer that loses the round stays pressed', async ({ page }) => {
  const player = await Player.start(page, prescription('gabor_czdbbbcs'), { fps: 1 })
  await clickOddLine(100).lose(player)
  await player.run(1000)
  const pressed = await player.game(({ numbers, layer }: { numbers: Sprite[]; layer: Layer }) => {
    const faces = layer.files.frames('gabor_czdbbbcs_number')
    return numbers.filter(({ frame }) => faces.indexOf(frame) % 3 === 2).length
  })
  expect(pressed).toBe(1)
})

test.describe('on a touch screen', () => {
  test.use({ hasTouch: true })

  test('jq_fgpt: a button shows that a finger beside it presses it', async ({ page }) => {
    const player = await Player.start(page, prescription('jq_fgpt'), { fps: 1 })
    const { x, y } = await look(player)
    await player.hold({ x, y: y + 20 })
    await player.run(50)
    expect((await look(player)).frame).toBe(2)
  })
})
