import type { Player } from '../../../../test/player.ts'
import type { Actor, Point } from '../../../stage/actor.ts'

interface Game {
  board: Point & { angle: number }
  cards: { back: Point; face?: unknown }[]
}

/** Where each card is seen, also on a turned board. */
const cards = (player: Player) =>
  player.game(({ board, cards }: Game) => {
    const turn = (board.angle * Math.PI) / 180
    return cards.map(({ back: { x, y }, face }) => ({
      isMarked: !!face,
      x: board.x + x * Math.cos(turn) - y * Math.sin(turn),
      y: board.y + x * Math.sin(turn) + y * Math.cos(turn),
    }))
  })

/** Milliseconds after which the cards surely take presses, at precision 1. */
const SHOWN = 3300

/** Presses two marked cards, then the third or a wrong one. Each half takes presses for both eyes. */
async function find(player: Player, last: 'marked' | 'other') {
  await player.run(SHOWN)
  const all = await cards(player)
  const [first, second, third] = all.filter(({ isMarked }) => isMarked)
  await player.press(first, { eye: 'right' })
  await player.press(second)
  await player.press(last === 'marked' ? third : all.find(({ isMarked }) => !isMarked)!, { eye: 'right' })
}

export const findCards = ([first, second, third]: number[], pointsLost: number) => ({
  win: (player: Player) => find(player, 'marked'),
  lose: (player: Player) => find(player, 'other'),
  won: { right: 3, wrong: 0, target: 3, score: first + second + third },
  lost: { right: 2, wrong: 1, target: 3, score: first + second - pointsLost },
})

interface EyeGame {
  /** The box first, then the cards. */
  board: { actors: Actor[] }
  cards: { back: Actor; face?: Actor }[]
}

/** Shows the box, all faces and a plain back at once, and tells which eye sees which. */
export function eyesOfCards({ board, cards }: EyeGame) {
  const faces = cards.flatMap(({ face }) => face ?? [])
  const plain = cards.find(({ face }) => !face)!.back
  for (const picture of [board.actors[0], ...faces, plain]) picture.width = picture.height
  const seenBy = (eye: string) => faces.filter(face => face.eye === eye)
  return { left: seenBy('left'), right: seenBy('right'), both: [plain] }
}
