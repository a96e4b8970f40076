import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Direction } from '../../shared/directions.ts'

interface Block {
  x: number
  y: number
  column: number
  row: number
  level: number
}

interface Game {
  blocks: Block[]
}

interface Push {
  line: number
  direction: Direction
}

const SIZE = 3
const all = [0, 1, 2]
const rows = all.map(row => all.map(column => row * SIZE + column))
const columns = all.map(column => all.map(row => row * SIZE + column))
const pushes = all.flatMap(line =>
  (['left', 'right', 'up', 'down'] as const).map((direction): Push => ({ line, direction })),
)

/** The levels after a push, row by row; -1 where the ice has gone. */
function after(levels: number[], { line, direction }: Push) {
  const isRow = direction === 'left' || direction === 'right'
  const places = (isRow ? rows : columns)[line]
  const step = direction === 'right' || direction === 'down' ? 1 : SIZE - 1
  const next = [...levels]
  for (const [k, place] of places.entries()) next[places[(k + step) % SIZE]] = levels[place]
  const finished = (isRow ? columns : rows).filter(crossing =>
    crossing.every(place => next[place] === next[crossing[0]]),
  )
  for (const place of finished.flat()) next[place] = -1
  return next
}

/** The fewest pushes that melt all blocks. */
function solve(levels: number[]) {
  const seen = new Set([String(levels)])
  let ways = [{ levels, way: [] as Push[] }]
  while (ways.length) {
    const further: typeof ways = []
    for (const { levels, way } of ways) {
      if (levels.every(level => level < 0)) return way
      for (const push of pushes) {
        const next = after(levels, push)
        if (seen.has(String(next))) continue
        seen.add(String(next))
        further.push({ levels: next, way: [...way, push] })
      }
    }
    ways = further
  }
  throw new Error('this board cannot be melted')
}

const blocks = (player: Player) =>
  player.game((game: Game) => game.blocks.map(({ x, y, column, row, level }) => ({ x, y, column, row, level })))

const far: Record<Direction, [number, number]> = { left: [-90, 0], right: [90, 0], up: [0, -90], down: [0, 90] }

async function push(player: Player, { line, direction }: Push) {
  const [x, y] = far[direction]
  const block = (await blocks(player)).find(block => block[x ? 'row' : 'column'] === line)!
  await player.drag(block, { x: block.x + x, y: block.y + y })
}

export default {
  async win(player) {
    const levels = (await blocks(player)).map(({ level }) => level)
    for (const step of solve(levels)) {
      await push(player, step)
      await player.run(1500)
    }
  },
  async lose(player) {
    for (let move = 0; move < 8; move++) {
      await push(player, { line: 0, direction: move % 2 ? 'left' : 'right' })
      await player.run(700)
    }
  },
  won: { right: 3, target: 3, score: 360 },
  lost: { right: 0, target: 3, step: 8, score: 0 },
  eyes: game => ({
    left: [game.blocks[0].leftEye],
    right: [game.blocks[0].rightEye],
    both: [game.panel],
  }),
} satisfies Play
