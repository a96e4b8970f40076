import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

/** Waits until the dots are well behind the photo, or in front of it, and says that they are behind. */
async function press(player: Player, behind: boolean) {
  const depth = () => player.game(({ field }: { field: { spread: number } }) => field.spread)
  while (behind ? (await depth()) < 5 : (await depth()) > -5) await player.run(200)
  await player.page.keyboard.down('Space')
  await player.run(50)
  await player.page.keyboard.up('Space')
  await player.run(50)
}

export default {
  async win(player) {
    await press(player, false)
    for (let k = 0; k < 8; k++) await press(player, true)
  },
  async lose(player) {
    await press(player, true)
    for (let k = 0; k < 3; k++) await press(player, false)
  },
  won: { right: 8, wrong: 1, target: 8, score: 200 },
  lost: { right: 1, wrong: 3, target: 8, score: 10 },
  eyes: ({ field, layer }) => {
    const photo = layer.scene.actors[1]
    const nearestFirst = field.spread > 0 ? [photo, field] : [field, photo]
    return { left: [field.leftEye], right: [field.rightEye], both: [photo], nearestFirst }
  },
} satisfies Play
