import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import type { Point } from '../../../stage/actor.ts'

declare const LMV: { game: { step(): void; running: Game } }

interface Perch extends Point {
  name: string
  level: number
}

interface Game {
  ownLevel: number
  dog: Point
  perch: Perch
  logs: Perch[]
  start(): void
  standOn(perch: Perch): void
  isOn(perch: Perch): boolean
}

/** Runs in the page: puts the dog on a log of this column, and tells where it stands each time when it has left the screen and come back. */
function ride(column: string) {
  const { game } = LMV
  const river = game.running
  river.start()
  const findLog = () =>
    river.logs.find(({ name, level, y }) => name === column && level === river.ownLevel && y > 300 && y < 400)
  while (!findLog()) game.step()
  const log = findLog()!
  Object.assign(river.dog, { x: log.x, y: log.y })
  river.standOn(log)
  const rides: string[] = []
  while (rides.length < 12) {
    const before = river.dog.y
    game.step()
    if (Math.abs(river.dog.y - before) < 500) continue
    const { perch, ownLevel } = river
    rides.push(perch.name === column && perch.level === ownLevel && river.isOn(perch) ? 'on its own depth' : 'astray')
  }
  return rides
}

test.use(smallScreen)

for (const [edge, column] of [
  ['lower', 'column 0'],
  ['upper', 'column 1'],
]) {
  test(`lt_xggh: the dog rides over the ${edge} edge and comes back on a log of its own depth`, async ({ page }) => {
    const player = await Player.start(page, { ...prescription('lt_xggh'), game_precision: 5 }, { fps: 1 })
    const rides = await player.frame.evaluate(`(${ride})('${column}')`)
    expect(rides).toEqual(Array(12).fill('on its own depth'))
  })
}
