import { writeFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { parseArgs } from 'node:util'
import { createCanvas, type Image, loadImage } from '@napi-rs/canvas'
import { type Browser, chromium } from '@playwright/test'
import { findHeadlessBrowser } from '../scripts/setup.mjs'
import { Player } from './player.ts'
import { patterns, prescription } from './prescriptions.ts'
import { demandGames, openPage, serve } from './tool.ts'

const HELP = `npx tsx test/look.ts tsa_ftq [options]   shows the running game, at precision 1 and 5

  --precision 1,3,5     a picture for each; over a light pattern, the last one over a dark one
  --pattern light|dark  the same for all
  --halves              side by side for 3-D glasses
  --hide                training type 3 without its pattern
  --layers              only pattern and game, without a browser: much faster. Looks are judged with one
  --lens                below, what the left eye sees through the blue lens and the right one through the red lens
  --outwards            training type 5 with the eyes turned outwards
  --touch               a tablet, or with --size 844x390 a phone
  --size 1920x1080      the window;  --screen 390x844  what the device reports, if that differs
  --after 3000          milliseconds of play before the picture
  --do steps.ts         what its default export does then with the Player, such as a click
  --lang en             or tw, cn
  --out /tmp/game.png`

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    precision: { type: 'string', default: '1,5' },
    pattern: { type: 'string' },
    halves: { type: 'boolean' },
    hide: { type: 'boolean' },
    layers: { type: 'boolean' },
    lens: { type: 'boolean' },
    outwards: { type: 'boolean' },
    touch: { type: 'boolean' },
    size: { type: 'string' },
    screen: { type: 'string' },
    after: { type: 'string', default: '3000' },
    do: { type: 'string' },
    lang: { type: 'string', default: 'cn' },
    out: { type: 'string', default: '/tmp/game.png' },
    help: { type: 'boolean' },
  },
})
const [game] = positionals
if (!game || values.help) {
  console.log(HELP)
  process.exit()
}
demandGames([game])

const sizeOf = (text: string) => {
  const [width, height] = text.split('x').map(Number)
  return { width, height }
}
const size = sizeOf(values.size ?? (values.touch ? '1024x768' : '1920x1080'))
const screen = values.screen ? sizeOf(values.screen) : size

async function take(
  browser: Browser | undefined,
  baseURL: string,
  game_precision: number,
  pattern: keyof typeof patterns,
) {
  const page = await openPage(browser, { baseURL, viewport: size, screen, hasTouch: values.touch })
  page.on('pageerror', error => console.error(error))
  page.on('console', message => /error|warning/.test(message.type()) && console.error(message.text()))
  const session = prescription(game)
  const player = await Player.start(
    page,
    {
      ...session,
      game_precision,
      game_lang: values.lang,
      game_3d: values.halves ? 1 : 0,
      game_fcfk: values.outwards ? 1 : 0,
      pattern_para0: session.pattern_para0!.map(() => patterns[pattern]),
    },
    { fps: 10 },
  )
  if (values.hide) await player.hidePattern()
  await player.run(Number(values.after))
  if (values.do) await (await import(resolve(values.do))).default(player)
  console.log(`At precision ${game_precision} its pictures take ${await player.frame.evaluate(`(${unpacked})()`)} MB`)
  return loadImage(await page.screenshot())
}

/** Runs in the page: what the pictures of the session take in memory, four bytes a pixel. */
function unpacked() {
  const { sheets, atlases, counted } = (globalThis as unknown as { LMV: { game: { files: Kept } } }).LMV.game.files
  const images = new Set(
    [...sheets.values(), ...counted.values(), ...[...atlases.values()].map(Object.values<Shown>)]
      .flat()
      .map(({ image }) => image)
      .filter(image => !(image instanceof HTMLImageElement)),
  )
  return Math.round([...images].reduce((sum, { width, height }) => sum + 4 * width * height, 0) / 1e6)
}

interface Shown {
  image: ImageBitmap
}

interface Kept {
  sheets: Map<string, Shown[]>
  atlases: Map<string, Record<string, Shown>>
  counted: Map<string, Shown[]>
}

const server = await serve()
const browser = values.layers ? undefined : await chromium.launch({ executablePath: findHeadlessBrowser() })
const precisions = values.precision.split(',').map(Number)
const pictures = await Promise.all(
  precisions.map((precision, i) => {
    const dark = precisions.length > 1 && i === precisions.length - 1
    const pattern = (values.pattern ?? (dark ? 'dark' : 'light')) as keyof typeof patterns
    return take(browser, server.resolvedUrls!.local[0], precision, pattern)
  }),
)

/** The picture in grey: as bright as the part of its colours that a lens lets through. */
function through(lens: 'red' | 'blue', picture: Image) {
  const g = createCanvas(size.width, size.height).getContext('2d')
  g.drawImage(picture, 0, 0)
  const pixels = g.getImageData(0, 0, size.width, size.height)
  const part = lens === 'red' ? 0 : 2
  for (let k = 0; k < pixels.data.length; k += 4) pixels.data.fill(pixels.data[k + part], k, k + 3)
  g.putImageData(pixels, 0, 0)
  return g.canvas
}

const { width, height } = size
const rowHeight = values.lens ? 1.5 * height : height
const canvas = createCanvas(width, rowHeight * pictures.length)
const g = canvas.getContext('2d')
for (const picture of pictures) {
  g.drawImage(picture, 0, 0)
  if (values.lens) {
    g.drawImage(through('blue', picture), 0, height, width / 2, height / 2)
    g.drawImage(through('red', picture), width / 2, height, width / 2, height / 2)
  }
  g.translate(0, rowHeight)
}
writeFileSync(values.out, canvas.toBuffer('image/png'))
console.log(values.out)
process.exit()
