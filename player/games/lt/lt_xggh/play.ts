import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'

interface Perch extends Point {
  name: string
  level: number
}

interface Game {
  layer: { across: number }
  round: { live: boolean }
  state: string
  ownLevel: number
  dog: Point
  perch: Perch
  logs: Perch[]
}

/** Runs in the page. */
const look = ({ layer, round, state, ownLevel, dog, perch, logs }: Game) => ({
  live: round.live,
  isFree: state === 'free',
  across: layer.across,
  dog: { x: dog.x, y: dog.y },
  on: perch.name,
  logs: logs.filter(log => log.level === ownLevel).map(({ name, x, y }) => ({ name, x, y })),
})

/** Where the dog stands, one place after the other, and its log's speed in pixels a millisecond, below 0 upwards. */
const stages = [
  { on: 'near bank', floats: 0 },
  { on: 'column 0', floats: 0.04 },
  { on: 'column 1', floats: -0.04 },
  { on: 'column 2', floats: 0.04 },
]
/** Where the dog lands on the far bank. */
const bank = { x: 319, y: 216 }
/** How far below the dog's middle the middle of a log should be when the dog lands on it. */
const UNDER = 17

/** For each log to jump to, or for the far bank: in how many milliseconds to crouch, and for how long. */
function plan({ dog, on, logs, across }: Awaited<ReturnType<typeof look>>) {
  const stage = stages.findIndex(stage => stage.on === on)
  const { floats } = stages[stage]
  const next = stages[stage + 1]
  const jump = (x: number) => {
    const far = Math.min(x - dog.x, 196)
    return { crouch: (far / 198) * 2000, fly: far / 0.24 / across }
  }
  if (!next) {
    const { crouch, fly } = jump(bank.x)
    return [{ wait: (bank.y - dog.y) / floats - crouch, crouch, fly }]
  }
  return logs.flatMap(({ name, x, y }) => {
    if (name !== next.on || x - dog.x > 212) return []
    const { crouch, fly } = jump(x)
    const wait = (dog.y + UNDER + floats * crouch - y - next.floats * (crouch + fly)) / (next.floats - floats)
    const takeOff = dog.y + floats * (wait + crouch)
    return takeOff > 40 && takeOff < 728 ? [{ wait, crouch, fly }] : []
  })
}

async function win(player: Player) {
  for (let now = await player.game(look); now.live; now = await player.game(look)) {
    const [jump] = plan(now)
      .filter(({ wait }) => wait > 0)
      .sort((a, b) => a.wait - b.wait)
    if (!now.isFree || !jump || jump.wait > 1000) {
      await player.run(500)
      continue
    }
    await player.run(jump.wait)
    await player.page.keyboard.down('Space')
    await player.run(jump.crouch)
    await player.page.keyboard.up('Space')
    await player.run(jump.fly + 50)
  }
}

export default {
  win,
  lose: player => player.run(240_000),
  won: { right: 4, wrong: 0, target: 6, c_right: 4, score: 360 },
  lost: { right: 0, wrong: 0, target: 6, c_right: 0, score: 0 },
  eyes: ({ dog, score }) => ({ left: [dog.leftEye], right: [dog.rightEye], both: [dog, score] }),
} satisfies Play
