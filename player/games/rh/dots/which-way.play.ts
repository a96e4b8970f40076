import type { Rounds } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Direction } from '../../shared/directions.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

interface Game {
  ways: Direction[]
  shape: number
}

const isOver = (player: Player) => player.state(({ game_paused }) => game_paused)

/** Wins after one wrong answer. Loses after a single right one, when `seconds` have passed. */
export const playWhichWay = (seconds: number): Pick<Rounds, 'win' | 'lose' | 'eyes'> => ({
  async win(player) {
    await answer(player, false)
    while (!(await isOver(player))) await answer(player, true)
  },
  async lose(player) {
    // One right answer is too few to win. The space key then makes the images meet again, and time runs out.
    await answer(player, true)
    await player.page.keyboard.press('Space')
    await player.run(seconds * 1000)
  },
  eyes: ({ field }) => ({ left: [field.leftEye], right: [field.rightEye], both: [] }),
})

async function answer(player: Player, right: boolean) {
  const way = await player.game(({ ways, shape }: Game) => ways[shape - 1])
  await pressArrow(player, right ? way : way === 'left' ? 'right' : 'left')
}
