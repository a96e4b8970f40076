import type { Page } from '@playwright/test'
import type { PatternParameters } from '../player/core/lmv.ts'
import { bundle } from './bundle.ts'

/** Globals that `pattern-page.ts` puts into the page. */
// biome-ignore lint/suspicious/noExplicitAny: it runs in the page
declare const { LMV, LMVPattern, PatternLayer, patterns, examples, parameterList, isReadable }: Record<string, any>

export interface Showing {
  id: string
  /** Parameters that replace those of the pattern's example. */
  parameters?: PatternParameters
  /** Sections in place of the example's own. Each lists its changes to the example's first section. */
  sections?: PatternParameters[]
  train_type?: number
  bad_eye?: number
  game_3d?: number
}

/** Every way in which a pattern parts the eyes, or doesn't. */
export const modes = {
  fine: { train_type: 1 },
  glasses: { train_type: 3 },
  'glasses-left-weak': { train_type: 3, bad_eye: 1 },
  'glasses-right-weak': { train_type: 3, bad_eye: 2 },
  halves: { train_type: 3, game_3d: 1 },
  'halves-left-weak': { train_type: 3, game_3d: 1, bad_eye: 1 },
  'halves-right-weak': { train_type: 3, game_3d: 1, bad_eye: 2 },
}

export type Mode = keyof typeof modes

const BLANK = '<style>body { margin: 0 } canvas { width: 100vw; height: 100vh }</style>'

/** An empty page of the program, on which a layer fills the window. */
async function openBlankPage(page: Page) {
  await page.route('**/blank', route => route.fulfill({ contentType: 'text/html', body: BLANK }))
  await page.goto('/blank')
  await page.addScriptTag({ content: await bundle('test/pattern-page.ts') })
}

/** Runs a pattern alone on a layer of 1366 × 768. If it has to open a page for it, that page's clock is held. */
export async function showPattern(page: Page, showing: Showing) {
  if (!page.url().endsWith('/blank')) {
    await openBlankPage(page)
    await page.clock.install({ time: 0 })
    await page.clock.pauseAt(1000)
  }
  await page.evaluate(({ id, parameters, sections = [], ...session }) => {
    const example = examples[id]
    const first = [example.phase.section].flat()[0]
    const section = sections.length ? sections.map(own => ({ ...first, ...own })) : example.phase.section
    Object.assign(LMV, { train_type: 1, bad_eye: 0, game_3d: 0, game_height: 768 }, session)
    LMV.pattern ??= new PatternLayer(document.body, 1366, 768)
    LMV.pattern.ground = '#000000'
    LMV.pattern_para = { [id]: parameterList({ ...example, phase: { section }, ...parameters })[0] }
    LMV.pattern.run(new LMVPattern(id, patterns[id], LMV.pattern))
    LMV.pattern.draw()
  }, showing)
}

/** The ids of all patterns. */
export async function patternIds(page: Page) {
  await openBlankPage(page)
  return page.evaluate(() => Object.keys(patterns))
}

/** What the layer shows, as a PNG. */
export async function patternPicture(page: Page) {
  const url = await page.evaluate(() => document.querySelector('canvas')!.toDataURL())
  return Buffer.from(url.split(',')[1], 'base64')
}

/** The layer's colours at these points from its middle, as numbers 0xrrggbb. */
export function patternPixels(page: Page, points: [x: number, y: number][]) {
  return page.evaluate(points => {
    const canvas = document.querySelector('canvas')!
    const places = points.map(([x, y]) => [Math.floor(x + canvas.width / 2), Math.floor(y + canvas.height / 2)])
    const [left, right] = [Math.min(...places.map(([x]) => x)), Math.max(...places.map(([x]) => x))]
    const [top, bottom] = [Math.min(...places.map(([, y]) => y)), Math.max(...places.map(([, y]) => y))]
    const { data, width } = canvas.getContext('2d')!.getImageData(left, top, right - left + 1, bottom - top + 1)
    return places.map(([x, y]) => {
      const at = 4 * ((y - top) * width + x - left)
      return (data[at] << 16) | (data[at + 1] << 8) | data[at + 2]
    })
  }, points)
}

/** All colours in a broad band across the middle of the layer. */
export function patternColours(page: Page) {
  return page.evaluate(() => {
    const canvas = document.querySelector('canvas')!
    const { data } = canvas.getContext('2d')!.getImageData(0, canvas.height / 2 - 60, canvas.width, 120)
    const colours = [...new Set(new Uint32Array(data.buffer))]
    return colours.map(abgr => ((abgr & 255) << 16) | (abgr & 0xff00) | ((abgr >> 16) & 255))
  })
}

/**
 * Runs a pattern again and again, each time with another value of its example missing or wrong. Lists the values that
 * make the layer flash more than it does anyway, a drawing fail, or a section begin anew at every step.
 */
export function faultsOfBroken(page: Page, id: string) {
  return page.evaluate(id => {
    const usual = LMV.pattern
    const layer = new PatternLayer(document.body, 456, 256)
    LMV.pattern = layer

    /** How much red, green and blue the whole layer has, from 0 to 255. */
    const average = () => {
      const g = new OffscreenCanvas(16, 9).getContext('2d', { willReadFrequently: true })!
      g.imageSmoothingQuality = 'high'
      g.drawImage(layer.canvas, 0, 0, 16, 9)
      const { data } = g.getImageData(0, 0, 16, 9)
      return [0, 1, 2].map(channel => data.reduce((sum, value, i) => (i % 4 === channel ? sum + value / 144 : sum), 0))
    }

    /** The greatest change of the whole layer from one quarter of a second to the next. */
    const watch = (train_type: number, sent: PatternParameters) => {
      const [parameters] = parameterList(sent)
      Object.assign(LMV, { train_type, bad_eye: 0, game_3d: 0, pattern_para: { [id]: parameters } })
      const isPromised = isReadable(id, parameters)
      layer.run(new LMVPattern(id, patterns[id], layer))
      if (!isPromised) throw new Error('was taken for one that fails')
      const begun = performance.now()
      const scenes = new Set()
      const looks: number[][] = []
      for (let step = 0; step < 45; step++) {
        layer.pattern.update(begun + (step * 1000) / 60)
        scenes.add(layer.pattern.scene)
        if (step % 15 !== 10) continue
        layer.draw()
        looks.push(average())
      }
      if (scenes.size > 1) throw new Error('begins anew')
      return Math.max(...looks.slice(1).flatMap((look, k) => look.map((value, i) => Math.abs(value - looks[k][i]))))
    }

    const faults: string[] = []
    const breakEach = (
      train_type: number,
      record: PatternParameters,
      whole: (record: PatternParameters) => PatternParameters,
    ) => {
      const usualChange = watch(train_type, whole(record))
      for (const [key, value] of Object.entries(record)) {
        const [first, second] = String(value).split('*')
        for (const wrong of [undefined, ...(key.startsWith('color') ? [] : ['0', '-1']), ...(second ? [first] : [])]) {
          try {
            const change = watch(train_type, whole({ ...record, [key]: wrong }))
            if (change > usualChange + 60) faults.push(`${key} ${wrong}: flashes`)
          } catch (error) {
            const isFound = String(error).includes(`${id}模式参数不正确`) && !isReadable(id, LMV.pattern_para[id])
            if (!isFound) faults.push(`${key} ${wrong}: ${error}`)
          }
        }
      }
    }
    const { phase, ...own } = examples[id]
    const isList = Array.isArray(phase.section)
    breakEach(3, own, record => ({ ...record, phase }))
    breakEach(1, [phase.section].flat()[0], section => ({ ...own, phase: { section: isList ? [section] : section } }))
    layer.destroy()
    LMV.pattern = usual
    return faults
  }, id)
}
