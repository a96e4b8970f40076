import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Thing {
  x: number
  y: number
  level: number
}

interface Game {
  blocks: Thing[]
  empty: Thing[]
}

const things = (player: Player) =>
  player.game(({ blocks, empty }: Game) => {
    const plain = ({ x, y, level }: Thing) => ({ x, y, level })
    return { blocks: blocks.map(plain), empty: empty.map(plain) }
  })

export default {
  async win(player) {
    for (let block = 0; block < 4; block++) {
      const { blocks, empty } = await things(player)
      await player.drag(blocks[0], empty.find(({ level }) => level === blocks[0].level)!)
      await player.run(900)
    }
  },
  async lose(player) {
    const { blocks, empty } = await things(player)
    const [block] = blocks
    await player.drag(block, empty.find(({ level }) => level !== block.level)!)
    await player.run(500)
    // Dropped beside its frame, and pressed without a drag: both are wrong.
    const frame = empty.find(({ level }) => level === block.level)!
    await player.drag(block, { x: frame.x, y: frame.y + 12 })
    await player.press(block)
  },
  won: { right: 4, wrong: 0, target: 4, score: 40 },
  lost: { right: 0, wrong: 3, target: 4, score: 0 },
  eyes: game => ({
    left: [game.blocks[0].leftEye, game.empty[0].leftEye],
    right: [game.blocks[0].rightEye, game.empty[0].rightEye],
    both: [],
  }),
} satisfies Play
