import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Frame } from '../../../stage/frame.ts'
import type { Layer } from '../../../stage/layer.ts'

interface Game {
  layer: Layer
}

const plates = (player: Player) =>
  player.game(({ layer }: Game) => {
    const isPlate = (actor: object) => (actor as { frame?: Frame }).frame === layer.files.frame('jq_fdsj_plate')
    return layer.scene.actors.filter(isPlate).map(({ centerX: x, centerY: y }) => ({ x, y }))
  })

async function shoot(player: Player) {
  while (!(await plates(player)).length) await player.run(100)
  const [plate] = await plates(player)
  await player.press(plate)
}

export default {
  /** Hits nine plates, which is enough, and lets the others go. */
  async win(player) {
    for (let k = 0; k < 9; k++) {
      await shoot(player)
      await player.run(1700)
    }
    await player.run(21 * 3800)
  },
  async lose(player) {
    await shoot(player)
    await player.run(1700 + 29 * 3800)
  },
  won: { right: 9, wrong: 21, target: 9, score: 171 },
  lost: { right: 1, wrong: 29, target: 9, score: 19 },
} satisfies Play
