import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  found: number
  tiles: { row: number; isRight: boolean; letter: { x: number; y: number } }[]
}

/** The right letter of the next row, and a wrong one. */
const nextRow = (player: Player) =>
  player.game(({ found, tiles }: Game) => {
    const place = (wanted: boolean) => {
      const { x, y } = tiles.find(({ row, isRight }) => row === found && isRight === wanted)!.letter
      return { x, y }
    }
    return { right: place(true), wrong: place(false) }
  })

export default {
  async win(player) {
    for (let k = 0; k < 3; k++) await player.press((await nextRow(player)).right)
  },
  async lose(player) {
    await player.press((await nextRow(player)).right)
    await player.press((await nextRow(player)).wrong)
  },
  won: { right: 3, wrong: 0, target: 3, score: 99 },
  lost: { right: 1, wrong: 1, target: 3, score: 31 },
  eyes: game => {
    const seenBy = (eye: string) =>
      game.tiles.find(({ letter }: { letter: { eye: string } }) => letter.eye === eye).letter
    return { left: [seenBy('left')], right: [seenBy('right')], both: [] }
  },
} satisfies Play
