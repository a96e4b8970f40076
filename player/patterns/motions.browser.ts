import { expect, type Page, test } from '@playwright/test'
import { patternColours, patternIds, patternPixels, type Showing, showPattern } from '../../test/show-pattern.ts'
import type { PatternLayer } from '../stage/pattern-layer.ts'
import type { Context } from './framework/paint.ts'

const GROUND = 0xff00ff

/** The layer's colours from the middle straight up, pixel by pixel. */
const upwards = (page: Page) =>
  patternPixels(
    page,
    [...Array(380).keys()].map(y => [0, -y - 1]),
  )

/** Where the colour changes between 60 and 320 pixels from the middle. */
async function edges(page: Page) {
  const colours = await upwards(page)
  return [...colours.keys()].filter(at => at > 60 && at < 320 && colours[at] !== colours[at - 1])
}

/** Zooming figures, and how fast their edges move at a distance from the middle, in pixels a second. */
const zooms: [Showing, speed: (distance: number) => number][] = [
  [{ id: 'fbtxy_wft', parameters: { frequency1: '200', frequency2: '40' } }, () => 187.5],
  [{ id: 'fbtxy_yft', parameters: { beltsize: '40', linecount: '0' }, sections: [{ rate: '300' }] }, () => 150],
  [{ id: 'lpgcj_lxxx', parameters: { frequency1: '300', widthratio: '1.5' } }, () => 150],
  [{ id: 'lpgcj_lxxx', parameters: { frequency1: '300', widthratio: '0.5' } }, () => 150],
  [{ id: 'txwjcj_lxxx', parameters: { frequency1: '0' } }, distance => 0.28 * distance + 92.6],
  [{ id: 'hx1', parameters: { frequency1: '300', spokeamountrate: '0' } }, () => 300],
  [{ id: 'hx2', parameters: { frequency1: '300', spokewidthrate: '3' } }, () => 300],
]

test('Figures that zoom go on without end, at their speed', async ({ page }) => {
  for (const [showing, speed] of zooms) {
    for (const direction of showing.id.startsWith('hx') ? ['a'] : ['a', 'c']) {
      const what = `${showing.id}, ${direction}, ${JSON.stringify(showing.parameters)}`
      const parameters = { color1: '#000000', ...showing.parameters }
      const sections = [{ ...showing.sections?.[0], direction }]
      await showPattern(page, { id: showing.id, parameters, sections, train_type: 3 })
      await page.clock.runFor(3000)
      expect(await upwards(page), what).not.toContain(GROUND)

      const before = await edges(page)
      expect(before.length, what).toBeGreaterThan(1)
      await page.clock.runFor(100)
      const after = await edges(page)
      for (const edge of before) {
        const goal = edge + (direction === 'a' ? 0.1 : -0.1) * speed(edge)
        if (goal < 65 || goal > 315) continue
        expect(Math.min(...after.map(at => Math.abs(at - goal))), `${what}: ${edge} in ${after}`).toBeLessThan(6)
      }
    }
  }
})

test('Fast rings are as wide as slow ones', async ({ page }) => {
  const parameters = { frequency1: '300', frequency2: '10', spokeamountrate: '0' }
  await showPattern(page, { id: 'hx1', parameters })
  await page.clock.runFor(3000)
  const rims = await edges(page)
  const widths = rims.slice(1).map((rim, i) => rim - rims[i])
  expect([Math.min(...widths), Math.max(...widths)]).toEqual([10, 10])
})

test('Bars turn over the rings, and start upright with each section', async ({ page }) => {
  const sections = [{ time: '1', rate: '0' }]
  await showPattern(page, { id: 'fbtxy_yft', parameters: { linecount: '4', linerate: '45' }, sections })
  const blueAt = async (degrees: number) => {
    const angle = (degrees * Math.PI) / 180
    return (await patternPixels(page, [[200 * Math.sin(angle), -200 * Math.cos(angle)]]))[0] === 0x0000ff
  }
  expect([await blueAt(0), await blueAt(22)]).toEqual([true, false])
  await page.clock.runFor(470)
  expect([await blueAt(0), await blueAt(22)]).toEqual([false, true])
  await page.clock.runFor(540)
  expect([await blueAt(0), await blueAt(22)]).toEqual([true, false])
})

test.describe('Wheels', () => {
  test.beforeEach(({ page }) => page.addInitScript(() => Object.assign(Math, { random: () => 0.5 })))

  const spokes = { frequency2: '40', spokewidthrate: '1', spokeamountrate: '160', flashtime: '0' }
  const section = { color1: '#ffffff', color2: '#000000' }

  /** Whether the wheel's middle is at (x, y): two of its spokes tell. */
  async function isAt(page: Page, x: number, y: number) {
    const [dx, dy] = [x - 683, y - 384]
    const colours = await patternPixels(page, [
      [dx + 120, dy],
      [dx, dy - 120],
    ])
    return colours.every(colour => colour === 0xffffff)
  }

  test('a wheel jumps, and is back in the middle with the next section', async ({ page }) => {
    await showPattern(page, {
      id: 'hx6',
      parameters: { ...spokes, movetime: '2' },
      sections: [{ ...section, time: '3' }],
    })
    expect(await isAt(page, 683, 384)).toBe(true)
    await page.clock.runFor(2050)
    expect([await isAt(page, 683, 384), await isAt(page, 512, 369)]).toEqual([false, true])
    await page.clock.runFor(1000)
    expect(await isAt(page, 683, 384)).toBe(true)
  })

  test('a wheel drifts and turns away from the sides of its box', async ({ page }) => {
    await showPattern(page, { id: 'hx9', parameters: { ...spokes, movespeed: '10' }, sections: [section] })
    expect(await isAt(page, 640, 480)).toBe(true)
    await page.clock.runFor(333)
    expect(await isAt(page, 704, 528)).toBe(true)
    // The wheel reaches two sides of its box at once, in the lower right corner.
    await page.clock.runFor(834)
    expect(await isAt(page, 696, 480)).toBe(true)
  })

  test('a wheel flashes by the clock on the wall', async ({ page }) => {
    await showPattern(page, { id: 'hx3', parameters: { ...spokes, flashtime: '1' }, sections: [section] })
    const shown: boolean[] = []
    for (const time of [500, 1000, 1000]) {
      await page.clock.runFor(time)
      shown.push(await isAt(page, 683, 384))
    }
    expect(shown).toEqual([false, true, false])
  })
})

test('The large patch leaves no gap, whichever way it goes', async ({ page }) => {
  const sections = ['0', '45', '90', '225'].map(direction => ({ time: '1', direction }))
  const parameters = { color1: '#ffffff', color2: '#808080', frequency1: '110' }
  await showPattern(page, { id: 'gabor1_py', parameters, sections })
  // Any gap would run on to the layer's rim, so checking the rim's pixels is enough.
  const rim = Array.from({ length: 1366 }, (_, i): [number, number][] => [
    [i - 683, -384],
    [i - 683, 383],
    [-683, (i % 768) - 384],
    [682, (i % 768) - 384],
  ]).flat()
  for (let k = 0; k < 8; k++) {
    await page.clock.runFor(500)
    expect((await patternPixels(page, rim)).filter(colour => colour < 0x7f7f7f)).toEqual([])
  }
})

test('Impossible sizes are errors of the prescription, not endless work', async ({ page }) => {
  const wrong = [
    ['lmvgs_xz', { frequency2: '0' }],
    ['fbtxy_wft', { frequency2: '0' }],
    ['fbtxy_yft', { beltsize: '0' }],
    ['lpgcj_qh', { frequency2: '0*15' }],
    ['lpgcj_sh', { frequency2: '48*0' }],
    ['fbqpg_qh', { frequency2: '4848' }],
    ['lpgcj_lxxx', { widthratio: '0' }],
    ['lpgcj_xz', { frequency2: '0*15' }],
    ['zxtxy', { frequency2: '0' }],
    ['zxbcj_qh', { frequency2: '0' }],
    ['zxbcj_xz', { frequency2: '90' }],
    ['hx2', { frequency2: '0' }],
    ['gabor2_py', { baborH: '0' }],
  ] as const
  for (const [id, parameters] of wrong) {
    await expect(showPattern(page, { id, parameters }), id).rejects.toThrow(`${id}模式参数不正确`)
  }
  await showPattern(page, { id: 'fbtxy_yft', parameters: { frequency2: '0' } })
})

test('Figures change from dark colours to light ones; a field without a figure does not, since it would only flash', async ({
  page,
}) => {
  const pair = (color1: string, color2: string) => ({ color1, color2 })
  const dark = pair('#000000', '#0000ff')
  const light = pair('#ffffff', '#ffff00')
  const [black, white] = ['#000000', '#ffffff'].map(colour => pair(colour, colour))
  const changes = async (id: string, frequency2: string, pairs: object[]) => {
    const sections = [{ ...pairs[0], color: { section: pairs } }]
    await showPattern(page, { id, parameters: { frequency1: '4', frequency2 }, sections })
    const [before] = await upwards(page)
    await page.clock.runFor(300)
    return (await upwards(page))[0] !== before
  }
  expect(await changes('fbts_qh', '400', [dark])).toBe(true)
  expect(await changes('fbts_qh', '2000', [dark])).toBe(false)
  expect(await changes('fbqpg_sh', '48*48', [dark, light])).toBe(true)
  for (const id of ['fbts_sh', 'zxts_sh']) {
    expect(await changes(id, '48', [dark, light]), id).toBe(true)
    expect(await changes(id, '48', [light, black]), `${id} with a blank pair`).toBe(true)
    expect(await changes(id, '48', [white, black]), `${id} with nothing else`).toBe(false)
    expect(await changes(id, '3000', [dark, light]), `${id} with parts as large as the screen`).toBe(false)
  }
})

test('A pattern that fails while it draws leaves the next one alone', async ({ page }) => {
  const showsCheckers = async () => {
    await showPattern(page, { id: 'fbqpg_py' })
    return new Set(await upwards(page))
  }
  const usual = await showsCheckers()
  const failure = page.evaluate(() => {
    const layer = (window as unknown as { LMV: { pattern: PatternLayer } }).LMV.pattern
    const draw = (g: Context) => {
      g.save()
      g.scale(0, 0)
      throw new Error('no such colour')
    }
    layer.run({ init() {}, create() {}, update() {}, draw })
    layer.draw()
  })
  await expect(failure).rejects.toThrow('no such colour')
  expect(await showsCheckers()).toEqual(usual)
})

test('A prescription may leave out what only adds to a figure', async ({ page }) => {
  const complete = [
    ['lpgcj_qh', { differ: '0' }],
    ['lpgcj_lxxx', { differ: '0' }],
    ['lpgcj_xz', { differ: '0' }],
    ['fbtxy_wft', { frequency1: '0' }],
    ['txwjcj_lxxx', { frequency1: '0' }],
    ['zxtxy', { frequency1: '0' }],
    ['fbtxy_yft', {}, { rate: '0' }],
    ['zxgbcj_py', {}, { direction: '0' }],
    ['xybcj_py', {}, { direction: '0' }],
  ] as const
  const without = (values: object = {}) => Object.fromEntries(Object.keys(values).map(key => [key, undefined]))
  for (const [id, parameters, section] of complete) {
    const seen = async (parameters: object, section: object = {}) => {
      await showPattern(page, { id, parameters: { ...parameters }, sections: [{ ...section }] })
      await page.clock.runFor(200)
      return upwards(page)
    }
    const goal = await seen(parameters, section)
    expect(new Set(goal).size, id).toBeGreaterThan(1)
    expect(await seen(without(parameters), without(section)), id).toEqual(goal)
  }
})

test('Sectors finer than a pixel have one mixed colour', async ({ page }) => {
  await showPattern(page, { id: 'lmvgs_xz', parameters: { frequency2: '24' }, train_type: 3 })
  const outermost: [number, number][] = [5, 10, 15, 20].map(y => [375, y])
  expect(new Set(await patternPixels(page, outermost))).toEqual(new Set([0x7f007f]))
  expect(
    await patternPixels(page, [
      [0, 10],
      [0, -10],
    ]),
  ).toEqual([0x0000ff, 0xff0000])

  // Thin gaps between broad wedges may get lost, but the wedges keep their colour.
  const parameters = { frequency2: '20*1', angleratio: '19', widthratio: '1' }
  await showPattern(page, { id: 'lpgcj_xz', parameters, train_type: 3 })
  expect(await patternColours(page)).not.toContain(0x7f007f)
})

test('Figures reach little beyond the layer: WebKit breaks up larger ones', async ({ page }) => {
  const ids = await patternIds(page)
  await page.evaluate(() => {
    const { prototype } = CanvasRenderingContext2D
    const { fillRect } = prototype
    prototype.fillRect = function (x, y, width, height) {
      const end = this.getTransform().transformPoint({ x: x + width, y: y + height })
      window.name = String(Math.max(Number(window.name), end.x, end.y))
      fillRect.call(this, x, y, width, height)
    }
  })
  for (const id of ids) {
    await showPattern(page, { id })
    expect(Number(await page.evaluate(() => window.name)), id).toBeLessThan(2000)
  }
})
