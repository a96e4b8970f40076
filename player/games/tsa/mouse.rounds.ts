import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../test/player.ts'
import { prescription } from '../../../test/prescriptions.ts'
import { test } from '../../../test/without-browser/page.ts'

test.use({ ...smallScreen, hasTouch: true })

for (const id of ['tsa_gdzz', 'tsa_phd', 'tsa_ydsj']) {
  test(`${id}: a mouse wins on devices with a touch screen, too`, async ({ page }) => {
    const player = await Player.start(page, prescription(id), { fps: 1 })
    player.by = 'mouse'
    const { default: play } = await import(`./${id}/play.ts`)
    await play.win(player)
    const { score, ...counted } = play.won
    expect(await player.state(({ game_data_details }) => game_data_details)).toMatchObject(counted)
    expect(await player.state(({ game_score }) => game_score)).toBe(score)
  })
}

test('tsa_dq: the pointer, which both eyes see, is hidden while it drags a ball for one eye', async ({ page }) => {
  const player = await Player.start(page, prescription('tsa_dq'), { fps: 1 })
  player.by = 'mouse'
  const look = () => player.state(({ game }) => game!.canvas.style.cursor)
  const ball = () => player.game(({ mine }: { mine: { x: number; y: number } }) => ({ x: mine.x, y: mine.y }))
  const grab = async () => {
    const { x, y } = await ball()
    await player.hold({ x, y })
    await player.move({ x: x + 2, y })
    return look()
  }
  expect(await grab()).toBe('default')
  await player.letGo()
  await player.hidePattern()
  expect(await grab()).toBe('none')
  await player.move({ x: 5, y: 5 })
  expect(await look()).toBe('default')
  await player.letGo()
  expect(await grab()).toBe('none')
  await player.letGo()
  expect(await look()).toBe('default')
})
