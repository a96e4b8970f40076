import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import type { Group, Point } from '../../../stage/actor.ts'

declare const LMV: { game: { step(): void; running: Game } }

interface Perch extends Point {
  name: string
  level: number
}

interface Game {
  display: Group
  state: string
  ownLevel: number
  dog: Point
  perch: Perch
  logs: Perch[]
  start(): void
  standOn(perch: Perch): void
  isOn(perch: Perch): boolean
}

/** Runs in the page. Puts the dog on a log of this column, and tells where it stands when it comes back into view. */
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

test.describe('with buttons on the glass', () => {
  test.use({ hasTouch: true })

  test('lt_xggh: the dog jumps while the other thumb holds an arrow, and walks on when it has landed', async ({
    page,
  }) => {
    const player = await Player.start(page, prescription('lt_xggh'), { fps: 1 })
    const [jump, arrow] = await player.state(({ game }) => {
      const { display } = game!.running as unknown as Game
      const { windowPixel } = game!
      const [jump, , pad] = display.actors.slice(-3)
      const inWindow = (right: number, down: number) => ({
        x: (display.x + right * display.scaleX) / windowPixel.x,
        y: (display.y + down * display.scaleY) / windowPixel.y,
      })
      return [inWindow(jump.centerX, jump.y), inWindow(pad.x + 20, pad.y)]
    })
    const look = () => player.game(({ state, dog: { x } }: Game) => ({ state, x }))
    await player.touch('down', arrow, { id: 1 })
    await player.run(200)
    await player.touch('down', jump, { id: 2 })
    await player.run(300)
    const { state, x } = await look()
    expect(state).toBe('crouches')
    await player.touch('up', jump, { id: 2 })
    await player.run(50)
    expect((await look()).state).toBe('jumps')
    await player.run(300)
    const landed = await look()
    await player.run(200)
    expect(landed.x).toBeGreaterThan(x)
    expect((await look()).x).toBeGreaterThan(landed.x)
  })
})
