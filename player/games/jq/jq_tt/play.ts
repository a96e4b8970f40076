import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { palette } from './measures.ts'

interface Game {
  picture: { regions: { colour: string; middle: { x: number; y: number } }[] }
  width: number
  height: number
}

const look = (player: Player) =>
  player.game(({ picture, width, height }: Game) => ({ regions: picture.regions, width, height }))

async function colour(player: Player, regions: number) {
  const { regions: all, width, height } = await look(player)
  const at = (across: number, down: number) => ({ x: width / 2 + (across * height) / 768, y: (down * height) / 768 })
  for (const { colour, middle } of all.slice(0, regions)) {
    const [x, y] = palette.find(one => one.colour === colour)!.at
    await player.press(at(x - 512, y))
    await player.press(at(middle.x - 251, middle.y + 83))
  }
}

export default {
  win: player => colour(player, 99),
  async lose(player) {
    await colour(player, 1)
    await player.run(299_000)
  },
  won: { rate: 1 },
  lost: { score: 10 },
} satisfies Play
