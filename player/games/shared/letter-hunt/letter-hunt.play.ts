import type { Rounds } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Actor, Group } from '../../../stage/actor.ts'
import { clickRest } from '../click-rest.play.ts'

interface Game {
  rest: Actor[]
  layer: { scene: Group }
}

/** A disc with a wrong letter: the first such disc was added right after the last one with the wanted letter. */
const otherLetter = (player: Player) =>
  player.game(({ rest, layer: { scene } }: Game) => {
    const { centerX: x, centerY: y } = scene.actors[scene.actors.indexOf(rest[rest.length - 1]) + 1]
    return { x, y }
  })

/** `won` is the score of a won round, `lost` that of a round lost after five right discs. */
export const clickLetters = (won: number, lost: number): Rounds => ({
  win: player => clickRest(player, { times: 12 }),
  async lose(player) {
    await clickRest(player, { times: 5 })
    await player.press(await otherLetter(player))
  },
  won: { right: 12, wrong: 0, remain: 0, score: won },
  lost: { right: 5, wrong: 1, remain: 6, score: lost },
})
