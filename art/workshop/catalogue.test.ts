import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { expect, it } from 'vitest'
import type { Art, Drawing } from '../drawing.ts'
import { takeStock } from './catalogue.ts'
import { root } from './fingerprint.ts'
import { paintFrame } from './paint.ts'

const stock = await takeStock()

it('makes every file that a game or the page can ask for, in one size, and no other', () => {
  expect([...stock.faults].map(([file, fault]) => `${file} ${fault}`)).toEqual([])
})

it('follows changes to every module that pictures and sounds are made with', () => {
  const modules = readdirSync(join(root, 'art')).filter(name => name.endsWith('.ts') && !/look|test/.test(name))
  expect(modules.filter(name => !stock.sources.has(join(root, 'art', name)))).toEqual([])
})

it('can paint every drawing', { timeout: 300_000 }, async () => {
  const failed = new Set<string>()
  const drawings = new Map([...stock.orders.values()].map(({ module, name }) => [name, module]))
  for (const [name, module] of drawings) {
    const { default: art }: { default: Art } = await import(/* @vite-ignore */ module)
    try {
      tryOut(art[name])
    } catch (error) {
      failed.add(`${name}: ${error}`)
    }
  }
  expect([...failed]).toEqual([])
})

/** Paints a drawing so small that it takes no time. */
function tryOut(drawing: Drawing) {
  if (drawing.kind === 'data') drawing.value()
  if (drawing.kind === 'atlas') for (const image of Object.values(drawing.frames)) tryOut(image)
  if (!('paint' in drawing)) return
  paintFrame(drawing, { width: 8, height: 8 }, { frame: 0, frames: 1, lang: 'cn' })
}
