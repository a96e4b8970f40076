import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Actor } from '../../../stage/actor.ts'

interface Game {
  state: string
  inTheAir: boolean
  stretch: number
  along: number
  stretches: { apples: Actor[]; bomb?: Actor }[]
  round: { live: boolean }
}

/** How far in front of a thing it's best to jump, in pixels of the art. */
const TAKE_OFF = 330
/** How far the runner comes in a millisecond, in pixels of the art. */
const SPEED = 0.343

/** Runs in the page: how far the runner still is from the next apple and the next bomb. */
function look({ state, inTheAir, stretch, along, stretches, round }: Game) {
  const ahead = (thingsOf: (stretch: Game['stretches'][number]) => (Actor | undefined)[]) =>
    stretches.flatMap((one, n) => {
      const things = thingsOf(one).flatMap(thing => (thing?.onStage ? [thing] : []))
      return things.map(({ x }) => (n - stretch) * 1840 + 920 + (n % 2 ? -x : x) - along).filter(way => way > 0)
    })
  return { live: round.live, state, inTheAir, apple: ahead(one => one.apples)[0], bomb: ahead(one => [one.bomb])[0] }
}

/** Jumps over what is `avoided` and runs into the rest, until the round is over. */
async function run(player: Player, avoided: 'apple' | 'bomb') {
  for (;;) {
    const { live, state, inTheAir, apple, bomb } = await player.game(look)
    if (!live) return
    const wouldMissBomb = avoided === 'apple' && bomb < apple + 450
    const obstacle = avoided === 'apple' ? apple : bomb
    const wait = state === 'stands' ? 0 : (obstacle - TAKE_OFF) / SPEED
    if (state === 'lies' || inTheAir || !(wait < 1000) || (state === 'runs' && wouldMissBomb)) await player.run(300)
    else {
      if (wait > 0) await player.run(wait)
      await player.press({ x: 500, y: 300 })
    }
  }
}

export default {
  win: player => run(player, 'bomb'),
  lose: player => run(player, 'apple'),
  won: { right: 10, wrong: 0, target: 10, score: 500 },
  lost: { wrong: 3, target: 10 },
  eyes: game => {
    const things = game.stretches
      .slice(0, 3)
      .flatMap(({ apples, bomb }: Game['stretches'][number]) => [...apples, bomb])
    const seenBy = (eye: string) => things.filter((thing?: Actor) => thing?.eye === eye)
    return { left: seenBy('left'), right: seenBy('right'), both: [game.runner, game.panel] }
  },
} satisfies Play
