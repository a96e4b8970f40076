import { test as base, expect, type Page } from '@playwright/test'
import {
  faultsOfBroken,
  type Mode,
  modes,
  patternColours,
  patternIds,
  patternPixels,
  showPattern,
} from '../../test/show-pattern.ts'
import type { PatternParameters } from '../core/lmv.ts'
import { type Point, type Row, table } from './patterns.table.ts'

/** Patterns share a page: opening a page takes longer than watching a pattern. */
const test = base.extend<object, { sharedPage: Page }>({
  sharedPage: [
    async ({ browser }, use, { project }) => {
      const page = await browser.newPage({ baseURL: project.use.baseURL })
      // Figures that depend on chance look the same each time.
      await page.addInitScript(() => Object.assign(Math, { random: () => 0.5 }))
      await use(page)
      await page.close()
    },
    { scope: 'worker' },
  ],
})

test('every pattern has a row in the table', async ({ page }) => {
  expect(Object.keys(table).sort()).toEqual((await patternIds(page)).sort())
})

for (const [id, row] of Object.entries(table)) {
  test(id, async ({ sharedPage }) => {
    await watch(new Watched(sharedPage, id, row), row)
    expect(await faultsOfBroken(sharedPage, id)).toEqual([])
  })
}

async function watch(pattern: Watched, row: Row) {
  await pattern.show('fine', [
    { time: pattern.firstSection, ...colours('#000000', '#ffffff', '#808080') },
    { time: '9', ...colours('#ff0000', '#0000ff', '#00ff00') },
  ])
  expect(await pattern.seen()).toBe(row.fine ?? (row.c ? 'black white grey' : 'black white'))
  await pattern.expectRepeats()
  await pattern.expectMotion()
  await pattern.expectSectionEnd()

  for (const [mode, parts] of Object.entries(row.parts) as [Mode, string][]) {
    const [first, next = first] = parts.split(' > ')
    await pattern.show(mode)
    expect(await pattern.seen(), mode).toBe(first)
    if ('swap' in row.moves) {
      const period = row.moves.parted ?? row.moves.swap
      await pattern.runUntil(period - 20)
      expect(await pattern.seen(), `${mode}, before a swap`).toBe(first)
      await pattern.runUntil(period + 60)
      expect(await pattern.seen(), `${mode}, after a swap`).toBe(next)
    } else await pattern.runUntil(100 + (row.appears ?? 0))
    expect(await pattern.strangeColours(parts), mode).toEqual([])
  }
}

const colours = (color1: string, color2: string, color3: string) => {
  const section = [
    { color1, color2, color3 },
    { color1: color2, color2: color1, color3 },
  ]
  return { ...section[0], color: { section } }
}

const names: Record<string, number> = {
  black: 0x000000,
  white: 0xffffff,
  grey: 0x808080,
  red: 0xff0000,
  green: 0x00ff00,
  blue: 0x0000ff,
  '-': 0xff00ff,
}

const channels = (colour: number) => [colour >> 16, (colour >> 8) & 255, colour & 255]

const alike = (a: number, b: number, tolerance: number) =>
  channels(a).every((channel, i) => Math.abs(channel - channels(b)[i]) <= tolerance)

const turned = ([x, y]: Point, degrees: number): Point => {
  const angle = (degrees * Math.PI) / 180
  return [x * Math.cos(angle) - y * Math.sin(angle), x * Math.sin(angle) + y * Math.cos(angle)]
}

const moved = (points: Point[], [dx, dy]: Point) => points.map(([x, y]): Point => [x + dx, y + dy])

const modulo = (a: number, b: number) => ((a % b) + b) % b

const hex = (colour: number) => `#${colour.toString(16).padStart(6, '0')}`

/** Points strewn around the middle. */
const strewn = Array.from({ length: 400 }, (_, i): Point => [((i * 97) % 260) - 130, ((i * 61) % 253) - 126])

/** A pattern as its patient sees it: all that is known of it comes from the pixels of its layer. */
class Watched {
  /** Seconds that the first section lasts: enough to see its colours swap. */
  readonly firstSection: number
  private now = 0
  private parted = false
  private readonly tolerance: number

  constructor(
    private readonly page: Page,
    private readonly id: string,
    private readonly row: Row,
  ) {
    this.tolerance = row.soft ? 48 : 0
    this.firstSection = 'swap' in row.moves && row.moves.swap > 800 ? 2 : 1
  }

  async show(mode: Mode, sections: PatternParameters[] = [{}]) {
    const { parameters, section, parts } = this.row
    this.parted = mode !== 'fine' && parts[mode].includes('|')
    await showPattern(this.page, {
      id: this.id,
      // The example's magenta couldn't be told from the ground.
      parameters: { color1: '#000000', ...parameters },
      sections: sections.map(own => ({ ...section, ...own })),
      ...modes[mode],
    })
    this.now = 0
    if (this.row.appears) await this.run(this.row.appears)
  }

  /** Lets time pass and draws every frame, since some figures go on from what the last frame has shown. */
  private async run(time: number) {
    await this.page.clock.runFor(time - this.now)
    this.now = time
  }

  async runUntil(time: number) {
    const frames = 34
    // Draws one frame at the end, and one half way: two changes may be due, and a frame makes only one of them.
    for (const goal of [Math.min((this.now + time) / 2 + 40, time), time].map(Math.round)) {
      if (goal - this.now > frames) await this.page.clock.fastForward(goal - this.now - frames)
      await this.page.clock.runFor(Math.min(frames, goal - this.now))
      this.now = goal
    }
  }

  /** The names of the colours at the row's points: in each half, if each eye has a half of the layer. */
  async seen() {
    const { angle = 0, corner = [0, 0], repeats = [0, 0], a, b, c } = this.row
    const nearMiddle = (point: Point) =>
      turned(point.map((p, i) => (repeats[i] ? modulo(corner[i] + p, repeats[i]) : corner[i] + p)) as Point, angle)
    const points = [a, b, ...(c ? [c] : [])].map(nearMiddle)
    if (!this.parted) return this.nameAll(await this.pixels(points))

    const all = [...points, ...strewn]
    const halves = [-341.5, 341.5].flatMap(middle => all.map(([x, y]): Point => [middle + x / 2, y]))
    const colours = await this.pixels(halves)
    return [colours.slice(0, all.length), colours.slice(all.length)]
      .map(half => (half.every(colour => colour === names['-']) ? '-' : this.nameAll(half.slice(0, points.length))))
      .join(' | ')
  }

  async expectRepeats() {
    const { angle = 0, repeats = [0, 0] } = this.row
    for (const [axis, length] of repeats.entries()) {
      if (!length) continue
      const shifted = (distance: number) =>
        this.pixels(moved(strewn, turned(axis ? [0, distance] : [distance, 0], angle)))
      const here = await shifted(0)
      const far = length * Math.floor(250 / length)
      expect(this.share(here, await shifted(far)), `repeats after ${length}`).toBeGreaterThan(0.85)
      expect(this.share(here, await shifted(length / 2)), `repeats after ${length / 2}`).toBeLessThan(0.8)
    }
  }

  async expectMotion() {
    const { angle = 0, moves } = this.row
    if ('after' in moves) {
      await this.run(moves.after)
      expect(await this.seen()).toBe(moves.shows)
      return
    }
    const before = await this.pixels(strewn)
    if ('swap' in moves) {
      await this.runUntil(moves.swap - 20)
      expect(this.share(before, await this.pixels(strewn)), 'stays until it swaps').toBe(1)
      await this.runUntil(moves.swap + 60)
      expect(await this.seen()).toBe(this.row.c ? 'white black grey' : 'white black')
      return
    }
    const seconds = 0.24
    await this.runUntil(this.now + 1000 * seconds)
    const goal =
      'drift' in moves
        ? moved(strewn, turned(moves.drift.map(speed => speed * seconds) as Point, angle))
        : strewn.map(point => turned(point, moves.turn * seconds))
    expect(this.share(before, await this.pixels(strewn)), 'moves').toBeLessThan(0.8)
    expect(this.share(before, await this.pixels(goal)), 'moves as it should').toBeGreaterThan(0.85)
  }

  /** The first section is black, white and grey; the second isn't. */
  async expectSectionEnd() {
    const { moves, sectionEnds } = this.row
    if (!sectionEnds) return
    const end = 1000 * this.firstSection
    const inFirst = async () => (await this.pixels(strewn)).every(colour => new Set(channels(colour)).size === 1)
    await this.runUntil(end - 20)
    expect(await inFirst(), 'in the first section shortly before its end').toBe(true)
    await this.runUntil(end + 35)
    expect(await inFirst(), 'in the first section after its end').toBe(sectionEnds === 'with a change')
    if (!('swap' in moves)) return
    await this.runUntil(end + moves.swap + 60)
    expect(await inFirst(), 'in the first section after the next change').toBe(false)
  }

  /** Between the colours of a hard-edged figure there must be nothing that both eyes see. */
  async strangeColours(parts: string) {
    if (this.row.soft) return []
    const ground = this.row.parts.halves.includes('|') ? '-' : 'black'
    const allowed = [...parts.split(' '), ground].map(name => names[name])
    const found = await patternColours(this.page)
    return found.filter(colour => !allowed.includes(colour)).map(hex)
  }

  private pixels(points: Point[]) {
    return patternPixels(this.page, points)
  }

  private nameAll(colours: number[]) {
    const isNamed = (name: string, colour: number) => alike(names[name], colour, this.tolerance)
    return colours.map(colour => Object.keys(names).find(name => isNamed(name, colour)) ?? hex(colour)).join(' ')
  }

  private share(some: number[], others: number[]) {
    return some.filter((colour, i) => alike(colour, others[i], this.tolerance)).length / some.length
  }
}
