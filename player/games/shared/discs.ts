import type { LMVGame } from '../../core/game.ts'
import { Group, type Point, Sprite } from '../../stage/actor.ts'
import { type Frame, resized } from '../../stage/frame.ts'
import type { Noise } from './noise.ts'
import { cutOut, noiseFor, noiseTexture, remembered, round } from './textures.ts'

/** A disc made of pictures, the first and largest beneath the others. A press anywhere on its square counts. */
export function disc({ x, y }: Point, ...layers: Sprite[]) {
  const { width, height } = layers[0]
  // The corners lie on whole pixels, so that noise stays sharp.
  const middle = { x: Math.round(x - width / 2) + width / 2, y: Math.round(y - height / 2) + height / 2 }
  const group = new Group(middle)
  for (const layer of layers) group.add(layer).anchor = 0.5
  return group
}

export interface Look {
  /** Size of the noise's blots in design pixels; without it each pixel has a shade of its own. */
  grain?: number
  /** Opacity of the discs. */
  disc: number
  /** Opacity of the symbols, by precision. The sixth value is for patients who have won at level 5. */
  symbol: readonly number[]
  /** The symbols are made of noise, like the discs. */
  hidden?: boolean
}

const MAGENTA = 0xff00ff
/** Fine noise for symbols is made this many times too large, then halved until it fits: so it's a power of two. */
const FINE = 8

/** Makes discs of noise with a symbol on each. Discs of one size have the same noise. */
export class SymbolDiscs {
  private readonly noise = remembered(noiseTexture)

  constructor(
    private readonly game: LMVGame,
    private readonly look: Look,
  ) {}

  /** A symbol for discs of this `diameter`. Fine noise gets smooth while it's reduced, so the symbol stands out. */
  symbol(picture: Frame, diameter: number) {
    const size = Math.round(0.55 * diameter)
    const shape = resized(picture, size, size)
    if (!this.look.hidden) return shape
    const noise = this.noise(this.look.grain ? size : FINE * size, { ...this.rules, fine: 1 })
    return cutOut(resized(noise, size, size), shape)
  }

  disc(middle: Point, diameter: number, symbol: Sprite) {
    return disc(middle, new Sprite(this.ground(diameter), { alpha: this.look.disc }), symbol)
  }

  private readonly ground = remembered((diameter: number) => round(this.noise(diameter, this.rules)))

  private get rules(): Noise {
    const { grain, hidden } = this.look
    const rules = noiseFor(this.game, { colour: MAGENTA, grain })
    if (!hidden) return rules
    // Hidden symbols could hardly be read on blots of full contrast. Without blots a symbol is one even shade, which
    // looks darker than a ground of single bright pixels.
    return grain ? { ...rules, contrast: 0.5 } : { ...rules, even: true }
  }
}
