import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Group, Point } from '../../../stage/actor.ts'
import type { Place } from './figures.ts'
import { pieces } from './pieces.ts'

interface Game {
  parts: { whole: Group; places: Place[] }[]
  at(across: number, down: number): Point
}

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length

/** Where to take a piece that hasn't been turned yet: its middle, counted from its pivot. */
function gripOf({ corners, pivot, width, height, angle }: (typeof pieces)[number]) {
  const [across, down] = [
    mean(corners.map(([x]) => x)) - pivot[0] * width,
    mean(corners.map(([, y]) => y)) - pivot[1] * height,
  ]
  const turn = (angle * Math.PI) / 180
  return { x: across * Math.cos(turn) - down * Math.sin(turn), y: across * Math.sin(turn) + down * Math.cos(turn) }
}

/** Drags the last pieces, which lie on top, nearly onto their places, and turns them there. */
async function lay(player: Player, count: number) {
  const unit = await player.state(({ game }) => game!.height / 768)
  const parts = await player.game((game: Game) =>
    game.parts.map(({ whole: { x, y }, places: [place] }) => ({
      from: { x, y },
      to: game.at(place.x - 507, place.y - 5),
      turns: place.turns,
    })),
  )
  for (let i = parts.length - 1; i >= parts.length - count; i--) {
    const { from, to, turns } = parts[i]
    const grip = gripOf(pieces[i])
    const held = (pivot: Point) => ({ x: pivot.x + grip.x * unit, y: pivot.y + grip.y * unit })
    await player.drag(held(from), held(to))
    for (let turn = 0; turn < turns; turn++) await player.press(to)
  }
}

export default {
  win: player => lay(player, 7),
  async lose(player) {
    await lay(player, 2)
    await player.run(200_000)
  },
  won: { right: 7, remain: 0, score: 700 },
  lost: { right: 2, remain: 5, score: 200 },
} satisfies Play
