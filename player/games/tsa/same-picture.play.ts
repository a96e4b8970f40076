import type { Rounds } from '../../../test/play.ts'
import type { Player } from '../../../test/player.ts'
import type { Actor, Eye } from '../../stage/actor.ts'

interface Game {
  layer: { scene: { actors: (Actor & { isSame?: boolean })[] } }
}

/** Clicks the picture that is the same as the one in the middle, or another. */
async function click(player: Player, same: boolean) {
  const choices = await player.game(({ layer }: Game) =>
    layer.scene.actors.map(({ isSame, centerX, centerY, eye }) => ({ isSame, x: centerX, y: centerY, eye })),
  )
  const { x, y, eye } = choices.find(({ isSame }) => isSame === same)!
  await player.press({ x, y }, { eye })
  await player.run(400)
}

/** Wins with `wanted` right clicks. Loses by clicking wrong once and letting the time pass. */
export const playSamePicture = ({ wanted, seconds, points }: Record<'wanted' | 'seconds' | 'points', number>) =>
  ({
    async win(player) {
      for (let k = 0; k < wanted; k++) await click(player, true)
    },
    async lose(player) {
      await click(player, false)
      await player.run(1000 * (seconds - 1))
    },
    won: { right: wanted, wrong: 0, target: wanted, score: wanted * points },
    lost: { right: 0, wrong: 1, target: wanted, score: 0 },
    eyes: ({ layer }: Game) => {
      const seenBy = (eye: Eye) => layer.scene.actors.filter(actor => actor.eye === eye)
      return { left: seenBy('left'), right: seenBy('right'), both: [] }
    },
  }) satisfies Rounds
