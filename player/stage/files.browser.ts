import { type Canvas, createCanvas } from '@napi-rs/canvas'
import { expect, test } from '@playwright/test'
import { Player, smallScreen } from '../../test/player.ts'
import { prescription } from '../../test/prescriptions.ts'
import { OWN_FILE } from './addresses.ts'
import { ANY_NAME } from './atlas.ts'
import type { Asset } from './files.ts'
import type { Frame } from './frame.ts'

declare const LMV: typeof import('../core/lmv.ts').LMV

test.use(smallScreen)

/** Frames beside each other, each red, green, blue and yellow from left to right. */
function strip(width: number, height: number, frames = 1) {
  const canvas = createCanvas(width * frames, height)
  const g = canvas.getContext('2d')
  for (let k = 0; k < 4 * frames; k++) {
    g.fillStyle = ['#ff0000', '#00ff00', '#0000ff', '#ffff00'][k % 4]
    g.fillRect((k * width) / 4, 0, width / 4, height)
  }
  return canvas
}

/** One frame as it is, and below it one that was turned clockwise. */
function packed() {
  const canvas = createCanvas(40, 50)
  const g = canvas.getContext('2d')
  g.drawImage(strip(40, 10), 0, 0)
  g.translate(10, 10)
  g.rotate(Math.PI / 2)
  g.drawImage(strip(40, 10), 0, 0)
  return canvas
}

const upright = { frame: { x: 0, y: 0, w: 40, h: 10 }, rotated: false }
const turned = { frame: { x: 0, y: 10, w: 40, h: 10 }, rotated: true }
const full = { trimmed: false, spriteSourceSize: { x: 0, y: 0, w: 40, h: 10 }, sourceSize: { w: 40, h: 10 } }
const trimmed = { trimmed: true, spriteSourceSize: { x: 20, y: 5, w: 40, h: 10 }, sourceSize: { w: 80, h: 20 } }
const frames = {
  'cats/cat10.PNG': { ...turned, ...trimmed },
  'cats/cat1.PNG': { ...upright, ...full },
  'cats/cat2.PNG': { ...upright, ...trimmed },
}
const size = { w: 40, h: 50 }
/** An atlas in which all these names show the same frame. */
const alike = (...names: string[]) => ({
  frames: Object.fromEntries(names.map(name => [name, { ...upright, ...full }])),
})

type File = Canvas | object | string
/** The program's own files. */
const own: Record<string, File> = {
  'packed.png': packed(),
  'record.json': { frames, meta: { size } },
  'list.json': { frames: Object.entries(frames).map(([filename, frame]) => ({ filename, ...frame })) },
  'whole.png': strip(40, 10, 2),
  'halved.png': strip(20, 5, 2),
  'torn.png': strip(40, 10, 2),
  'small.png': strip(40, 10, 2),
  'bare.json': { frames: { cat1: { frame: upright.frame }, cat2: turned }, meta: { size } },
  'moved.json': { frames },
  'resized.json': { frames },
  'misspelt.json': { frames },
  'renamed.json': { frames },
  'painted.json': { frames: { ...frames, [`cats/${ANY_NAME}.PNG`]: { ...upright, ...full } } },
}
/** An asset package's files, which replace the program's own of the same names. */
const updated: Record<string, File> = {
  'torn.png': 'no picture',
  'small.png': strip(20, 10, 2),
  'moved.json': { frames: { cat: { ...upright, ...full, frame: { x: 10, y: 0, w: 40, h: 10 } } }, meta: { size } },
  'resized.json': { ...alike('cat'), meta: { size: { w: 80, h: 50 } } },
  'misspelt.json': alike('cat1', 'cat2', 'cat1O'),
  'renamed.json': alike('dog', 'dog2'),
  'painted.json': alike('cat1', 'cat2', 'cat10', 'dot'),
}

const bodyOf = (file: File) =>
  typeof file === 'string' ? file : 'toBuffer' in file ? file.toBuffer('image/png') : JSON.stringify(file)

const atlas = (key: string, kind: 'atlas' | 'series' = 'atlas'): Asset => {
  return { kind, key, file: 'theirs/packed.png', data: `theirs/${key}.json` }
}
const series = (key: string) => atlas(key, 'series')
const sheet = (key: string, halved = false): Asset => {
  const size = { width: 40, height: 10, frames: 2, shown: 40 }
  return { kind: 'sheet', key, file: `theirs/${key}.png`, ...size, halved }
}

test.beforeEach(({ page }) =>
  page.route('**/theirs/*', route => {
    const { pathname, search } = new URL(route.request().url())
    const name = pathname.split('/').at(-1)!
    if (search === '?own' || !updated[name]) return route.fulfill({ body: bodyOf(own[name]) })
    return route.fulfill({ body: bodyOf(updated[name]), headers: { [OWN_FILE]: `${pathname}?own` } })
  }),
)

const inAtlas = ['rrggbbyy', '..rgby..', '..rgby..']
const inSheet = ['rrggbbyy', 'rrggbbyy']
const theirs = (count: number) => Array(count).fill('rrggbbyy')

for (const [name, files] of Object.entries({
  'pictures fit as packers lay them out, and in whole or half size': [
    [[series('record')], [inAtlas]],
    [[series('list')], [inAtlas]],
    [[atlas('bare')], [inSheet]],
    [[sheet('whole', true)], [inSheet]],
    [[sheet('halved', true)], [inSheet]],
  ],
  'the program’s own pictures stand in for broken ones of a package': [
    [[sheet('torn')], [inSheet]],
    [[sheet('small')], [inSheet]],
    [[series('moved')], [inAtlas]],
    [[series('resized')], [inAtlas]],
  ],
  'a package needs the frame names that a game uses, and replaces all files that are loaded together, or none': [
    [[atlas('misspelt')], [inAtlas]],
    [[series('renamed')], [theirs(2)]],
    [[atlas('painted')], [theirs(4)]],
    [
      [atlas('painted'), atlas('misspelt')],
      [['rrggbbyy', ...inAtlas], inAtlas],
    ],
  ],
} satisfies Record<string, [Asset[], string[][]][]>))
  test(name, async ({ page }) => {
    const player = await Player.start(page, prescription('jx_md'))
    const seen = await player.frame.evaluate(
      async sets => {
        const { files } = LMV.game!
        /** The colours along the middle of a frame. */
        const look = ({ image, x, y, cutWidth, cutHeight, left, top, scale, width, height }: Frame) => {
          const g = new OffscreenCanvas(width, height).getContext('2d')!
          g.drawImage(image, x, y, cutWidth, cutHeight, left, top, cutWidth * scale, cutHeight * scale)
          const points = Array.from(
            { length: 8 },
            (_, k) => g.getImageData(((k + 0.5) * width) / 8, height / 2, 1, 1).data,
          )
          return points
            .map(([red, green, blue]) => (red ? (green ? 'y' : 'r') : green ? 'g' : blue ? 'b' : '.'))
            .join('')
        }
        const framesOf = ({ kind, key }: Asset) => {
          if (kind === 'atlas') return Object.values(files.atlas(key))
          return kind === 'series' ? files.series(key) : files.frames(key)
        }
        const looks = []
        for (const set of sets) {
          await files.load(...set)
          looks.push(set.map(asset => framesOf(asset).map(look)))
        }
        return looks
      },
      files.map(([set]) => set),
    )
    expect(seen).toEqual(files.map(([, looks]) => looks))
  })

test('a large picture that is made smaller is solid up to its edges', async ({ page }) => {
  own['large.png'] = strip(1403, 1001)
  const player = await Player.start(page, prescription('jx_md'))
  const [size, alpha] = await player.frame.evaluate(async () => {
    const { files } = LMV.game!
    await files.load({ kind: 'image', key: 'large', file: 'theirs/large.png' })
    const { image, cutWidth, cutHeight } = files.frame('large')
    const g = new OffscreenCanvas(cutWidth, cutHeight).getContext('2d')!
    g.drawImage(image, 0, 0)
    const corner = g.getImageData(cutWidth - 1, cutHeight - 1, 1, 1).data
    return [cutWidth, corner[3]]
  })
  expect(size).toBeLessThan(1403)
  expect(alpha).toBe(255)
})
