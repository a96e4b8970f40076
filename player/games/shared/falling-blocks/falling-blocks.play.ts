import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Direction } from '../directions.ts'
import { pressArrow } from '../press-arrow.play.ts'
import { COLUMNS, ROWS, type Square, shapes, Well } from './well.ts'

interface Game {
  well: { landed: Square[]; shape: number }
  round: { live: boolean }
}

const look = (player: Player) =>
  player.game(({ well, round }: Game) => ({
    live: round.live,
    shape: well.shape,
    landed: well.landed.map(({ column, row }) => ({ column, row })),
  }))

/** Each piece goes where it leaves the fewest holes and the lowest heap. */
async function fillRows(player: Player) {
  for (let now = await look(player); now.live; now = await look(player)) {
    for (const direction of bestWay(now)) await pressArrow(player, direction)
    // The piece sinks by the last row, and comes to rest.
    await player.run(2000)
  }
}

async function pileUp(player: Player) {
  while ((await look(player)).live) await player.run(1000)
}

function bestWay({ shape, landed }: { shape: number; landed: Square[] }) {
  const ways = shapes[shape].flatMap((_, turns) =>
    Array.from({ length: COLUMNS }, (_, k) => tryWay(shape, landed, turns, k - COLUMNS / 2)),
  )
  return ways.filter(way => way !== undefined).sort((a, b) => a.cost - b.cost)[0].way
}

function tryWay(shape: number, landed: Square[], turns: number, across: number) {
  const well = new Well<Square>()
  well.landed = landed.map(square => ({ ...square }))
  well.enter(
    shape,
    shapes[shape][0].map(square => ({ ...square })),
  )
  for (let k = 0; k < turns; k++) well.turn()
  if (!well.shift(across, 0)) return
  let down = 0
  while (well.shift(0, 1)) down++
  const cleared = well.land().length
  const isFree = (column: number, row: number) => !well.landed.some(one => one.column === column && one.row === row)
  const holes = well.landed.filter(({ column, row }) => row < ROWS - 1 && isFree(column, row + 1)).length
  const height = well.landed.reduce((sum, { row }) => sum + ROWS - row, 0)
  const way: Direction[] = [
    ...Array(turns).fill('up'),
    ...Array(Math.abs(across)).fill(across < 0 ? 'left' : 'right'),
    ...Array(Math.floor(down / 2)).fill('down'),
  ]
  return { way, cost: height + 20 * holes - 50 * cleared }
}

export default {
  win: fillRows,
  lose: pileUp,
  won: { target: 3 },
  lost: { right: 0, target: 3, score: 0 },
  /** A block for each eye, side by side. */
  eyes: game => {
    const block = (eye: string, across: number) => {
      const look = game.looks.find((one: { eye: string }) => one.eye === eye)
      const [one] = game.addPiece({ shape: 0, look }, game.blocks)
      one.x += across * game.square
      return one
    }
    return { left: [block('left', 0)], right: [block('right', 3)], both: [] }
  },
} satisfies Play
