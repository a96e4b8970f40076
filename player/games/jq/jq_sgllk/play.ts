import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Sprite } from '../../../stage/actor.ts'

interface Fruit {
  kind: number
  sprite: Sprite
}

interface Game {
  fruits: Fruit[]
  buttons: Record<'xipai' | 'jiashi' | 'start', Sprite>
  roadBetween(a: Fruit, b: Fruit): unknown
}

/** Two fruits that can be joined, if there are any. */
const pair = (player: Player) =>
  player.game((game: Game) => {
    const { fruits } = game
    for (const [k, a] of fruits.entries()) {
      const b = fruits.slice(k + 1).find(b => a.kind === b.kind && game.roadBetween(a, b))
      if (b) return [a, b].map(({ sprite: { x, y } }) => ({ x, y }))
    }
  })

const buttons = (player: Player) =>
  player.game(({ buttons: { xipai, jiashi, start } }: Game) => {
    const [shuffle, moreTime, pause] = [xipai, jiashi, start].map(({ x, y }) => ({ x, y }))
    return { shuffle, moreTime, pause }
  })

export default {
  async win(player) {
    while (!(await player.state(({ game_paused }) => game_paused))) {
      const places = (await pair(player)) ?? [(await buttons(player)).shuffle]
      for (const place of places) await player.press(place)
    }
  },
  /** Joins one pair, tries two fruits that differ, pauses, and asks for more time once too often. */
  async lose(player) {
    const { moreTime, pause } = await buttons(player)
    for (const place of (await pair(player))!) await player.press(place)
    const others = await player.game(({ fruits }: Game) => {
      const other = fruits.find(({ kind }) => kind !== fruits[0].kind)!
      return [fruits[0], other].map(({ sprite: { x, y } }) => ({ x, y }))
    })
    for (const place of [...others, pause, ...others]) await player.press(place)
    await player.run(60_000)
    await player.press(pause)
    await player.run(100_000)
    for (let k = 0; k < 4; k++) {
      await player.press(moreTime)
      await player.run(500)
    }
    await player.run(50_000)
  },
  won: { right: 23, wrong: 0, target: 23, score: 1449 },
  lost: { right: 1, wrong: 1, target: 23, score: 63 },
} satisfies Play
