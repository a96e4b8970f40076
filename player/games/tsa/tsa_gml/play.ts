import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Actor } from '../../../stage/actor.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

interface Game {
  width: number
  gap: number
  strip: number
  walker: Actor
  lanes: { strip: number; speed: number; cars: Actor[] }[]
  round: { live: boolean }
}

/** Runs in the page: counts the lanes up to the next verge, and the wait until steps of 400 ms cross them safely. */
function lookAhead({ strip, lanes, walker, gap, round }: Game) {
  const road: Game['lanes'] = []
  for (const lane of lanes) if (lane.strip === strip + road.length + 1) road.push(lane)
  const isFree = (lane: Game['lanes'][number], ms: number) => {
    const [car] = lane.cars
    const room = 10 + Math.abs(lane.speed) / 10
    const ahead = car.left + (lane.speed * ms) / 1000 - (walker.left - car.width - room)
    // Cars follow each other at equal distances for ever, so what holds for the first car holds for all.
    return ((ahead % gap) + gap) % gap > car.width + walker.width + 2 * room
  }
  const moments = [0, 100, 200, 300, 400, 500, 600, 700, 800, 900]
  let wait = 0
  while (road.some((lane, i) => moments.some(ms => !isFree(lane, wait + i * 400 + ms))) && wait < 60_000) wait += 50
  return { live: round.live, lanes: road.length, wait }
}

async function win(player: Player) {
  for (;;) {
    const { live, lanes, wait } = await player.game(lookAhead)
    if (!live) return
    if (wait) await player.run(wait)
    for (let step = 0; step <= lanes; step++) {
      await pressArrow(player, 'up')
      await player.run(300)
    }
  }
}

/** Stands on the first lane until a car comes. */
async function lose(player: Player) {
  for (;;) {
    const { live, strip } = await player.game(({ round, strip }: Game) => ({ live: round.live, strip }))
    if (!live) return
    if (!strip) await pressArrow(player, 'up')
    await player.run(1000)
  }
}

export default {
  win,
  lose,
  won: { right: 15, wrong: 0, target: 15, score: 75 },
  lost: { wrong: 3 },
  eyes: game => {
    const cars = game.lanes.slice(0, 5).flatMap((lane: Game['lanes'][number]) => lane.cars)
    const seenBy = (eye: string) =>
      cars.filter((car: Actor) => car.eye === eye && car.left > 0 && car.right < game.width).slice(0, 2)
    return { left: seenBy('left'), right: seenBy('right'), both: [game.walker, game.panel] }
  },
} satisfies Play
