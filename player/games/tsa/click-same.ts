import type { Player } from '../../../test/player.ts'
import type { Actor, Eye } from '../../stage/actor.ts'

interface Game {
  layer: { scene: { actors: (Actor & { isSame?: boolean })[] } }
}

/** Clicks the picture that is the same as the one in the middle, or another. */
export async function clickPicture(player: Player, same: boolean) {
  const choices = await player.game(({ layer }: Game) =>
    layer.scene.actors.map(({ isSame, centerX, centerY, eye }) => ({ isSame, x: centerX, y: centerY, eye })),
  )
  const { x, y, eye } = choices.find(({ isSame }) => isSame === same)!
  await player.press({ x, y }, { eye })
}

/** Runs in the page: what each eye sees. */
export function picturesByEye({ layer }: Game) {
  const seenBy = (eye: Eye) => layer.scene.actors.filter(actor => actor.eye === eye)
  return { left: seenBy('left'), right: seenBy('right'), both: [] }
}
