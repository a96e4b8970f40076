import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Thing {
  x: number
  y: number
  level: number
}

interface Game {
  crates: Thing[]
  fruits: Thing[]
}

const things = (player: Player) =>
  player.game(({ crates, fruits }: Game) => {
    const plain = ({ x, y, level }: Thing) => ({ x, y, level })
    return { crates: crates.map(plain), fruits: fruits.map(plain) }
  })

/** Drags the first fruit onto its crate, or onto another one. */
async function pack(player: Player, rightly: boolean) {
  const { crates, fruits } = await things(player)
  const crate = crates.find(({ level }) => (level === fruits[0].level) === rightly)!
  await player.drag(fruits[0], { x: crate.x, y: crate.y + 10 })
  await player.run(400)
}

export default {
  async win(player) {
    for (let fruit = 0; fruit < 10; fruit++) await pack(player, true)
  },
  async lose(player) {
    await pack(player, true)
    await pack(player, false)
    await pack(player, true)
    await player.run(240_000)
  },
  won: { right: 10, wrong: 0, target: 10, score: 250 },
  lost: { right: 2, wrong: 1, target: 10, score: 48 },
  eyes: game => ({
    left: [game.fruits[1].leftEye, game.crates[0].leftEye],
    right: [game.fruits[1].rightEye, game.crates[0].rightEye],
    both: [game.score],
  }),
} satisfies Play
