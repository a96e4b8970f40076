import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'

interface Game {
  columns: { colour: number }[][]
  at(across: number, down: number): Point
  hScale(value: number): number
}

/** Where each column is, and the colours of its bricks from below. */
const look = (player: Player) =>
  player.game((game: Game) =>
    game.columns.map((bricks, k) => ({
      place: { x: game.at(-472, 0).x + (k + 0.5) * game.hScale(95), y: game.hScale(600) },
      colours: bricks.map(({ colour }) => colour).reverse(),
    })),
  )

type Column = Awaited<ReturnType<typeof look>>[number]

async function carry(player: Player, from: Column, to: Column) {
  await player.press(from.place)
  await player.press(to.place)
}

export default {
  /** Bricks are thrown to others of their colour; where there are none, to an empty column. */
  async win(player) {
    while (!(await player.state(({ game_paused }) => game_paused))) {
      const columns = await look(player)
      const partner = ({ colours }: Column, k: number) => columns.slice(k + 1).find(to => to.colours[0] === colours[0])
      const from = columns.find((column, k) => column.colours.length && partner(column, k))
      if (from) await carry(player, from, partner(from, columns.indexOf(from))!)
      else
        await carry(player, columns.find(({ colours }) => colours.length > 1)!, columns.find(c => !c.colours.length)!)
    }
  },
  /** Throws bricks into the first column, each time of another colour than the lowest one there. */
  async lose(player) {
    while (!(await player.state(({ game_paused }) => game_paused))) {
      const [pile, ...others] = await look(player)
      const other = others.find(({ colours }) => colours.length && colours[0] !== pile.colours[0])!
      await carry(player, other, pile)
      await player.run(50)
    }
  },
  won: { target: 422 },
  lost: { right: 0, target: 422, score: 0 },
} satisfies Play
