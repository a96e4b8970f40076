import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  boxes: { box: { x: number; y: number }; isPiled: boolean }[]
}

const boxes = (player: Player) =>
  player.game((game: Game) => game.boxes.map(({ box, isPiled }) => ({ x: box.x, y: box.y, isPiled })))

export default {
  async win(player) {
    for (const box of await boxes(player)) if (box.isPiled) await player.press(box)
  },
  async lose(player) {
    const all = await boxes(player)
    await player.press(all.find(({ isPiled }) => isPiled)!)
    await player.press(all.find(({ isPiled }) => !isPiled)!)
  },
  won: { right: 2, wrong: 0, target: 2, score: 75 },
  lost: { right: 1, wrong: 1, target: 2, score: 25 },
} satisfies Play
