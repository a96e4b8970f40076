import { createRequire } from 'node:module'
import { GlobalFonts } from '@napi-rs/canvas'
import { colours } from './colours.ts'
import type { Brush } from './drawing.ts'

const family = 'Noto Sans SC'
const { resolve } = createRequire(import.meta.url)
for (const [weight, name] of [
  [500, '500Medium'],
  [900, '900Black'],
] as const) {
  const file = resolve(`@expo-google-fonts/noto-sans-sc/${name}/NotoSansSC_${name}.ttf`)
  GlobalFonts.registerFromPath(file, family, { weight })
}

export interface Lettering {
  colour?: string
  /** A rim around the letters, for words on a lively ground. */
  rim?: string
  bold?: boolean
  align?: 'left' | 'center' | 'right'
  /** Words wider than this are made smaller. */
  width?: number
}

/** A line of text in any of the three languages. `y` is its middle, `x` too unless `align` says otherwise. */
export function text(
  g: Brush,
  words: string,
  x: number,
  y: number,
  size: number,
  { colour = colours.ink, rim, bold = true, align = 'center', width }: Lettering = {},
) {
  g.save()
  const fontOf = (pixels: number) => `${bold ? 900 : 500} ${pixels}px "${family}"`
  g.font = fontOf(size)
  const needed = g.measureText(words).width
  const shown = width && needed > width ? (size * width) / needed : size
  g.font = fontOf(shown)
  g.textAlign = align
  g.textBaseline = 'alphabetic'
  // Capitals and Chinese characters have their middle about 0.36 of their size above the line on which they stand.
  const base = y + shown * 0.36
  if (rim) {
    g.strokeStyle = rim
    g.lineWidth = shown * 0.22
    g.lineJoin = 'round'
    g.strokeText(words, x, base)
  }
  g.fillStyle = colour
  g.fillText(words, x, base)
  g.restore()
}
