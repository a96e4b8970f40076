import { type Colours, counterphase, flat, flatCycle } from './framework/colours.ts'
import { drift, perSecond, secondsEach, slowed, swap, towards, turn } from './framework/motion.ts'
import { bitmap, tiled } from './framework/paint.ts'
import { plain } from './framework/pattern.ts'
import { type PatternReader, size } from './framework/reader.ts'

/** A glowing blob: solid for `of` pixels across its middle, then fading like a wave to its rim. */
function blob(of: number, colour: string) {
  const side = Math.ceil(5.3 * of)
  return bitmap(side, side, g => {
    const glow = g.createRadialGradient(side / 2, side / 2, of / 2, side / 2, side / 2, side / 2)
    for (let at = 0; at <= 1; at += 1 / 16) {
      const alpha = Math.round(255 * Math.cos((at * Math.PI) / 2) ** 2)
      glow.addColorStop(at, colour + alpha.toString(16).padStart(2, '0'))
    }
    g.fillStyle = glow
    g.fillRect(0, 0, side, side)
  })
}

/** A lattice of large blobs, a small one beside each, laid out from a corner at (x, y). */
function blobs(prescription: PatternReader, x: number, y: number) {
  const one = Math.ceil(size(prescription.number('frequency2'), 'frequency2') / 2)
  const other = Math.ceil(one * size(prescription.number('diameterratio'), 'diameterratio'))
  const [large, small] = [Math.max(one, other), Math.min(one, other)]
  const pitch = 2 * (large + small)

  return ([a, b]: Colours) => {
    const tile = bitmap(pitch, pitch, g => {
      // The blobs of the neighbouring tiles are painted, too: their glow reaches into this tile.
      const paint = (image: OffscreenCanvas, at: number) => {
        for (const dx of [-pitch, 0, pitch]) for (const dy of [-pitch, 0, pitch]) g.drawImage(image, at + dx, at + dy)
      }
      const [largeBlob, smallBlob] = [blob(large, a), blob(small, b)]
      paint(largeBlob, -largeBlob.width / 2)
      paint(smallBlob, 0)
    })
    return tiled(tile, x, y)
  }
}

export default plain({
  zxgbcj_py(prescription, { width, height }) {
    const frequency = prescription.number('frequency1')
    const figure = blobs(prescription, -width / 2, -height / 2)
    return prescription.sections('whole', section => {
      const speed = towards(section.whole('direction'), frequency)
      const colours = section.colours(flat)
      return () => drift({ figure, colours, speed, soft: true })
    })
  },

  zxgbcj_qh(prescription, { width, height }) {
    const period = perSecond(prescription.number('frequency1'))
    const figure = blobs(prescription, -width / 2, -height / 2)
    return prescription.sections('whole', section => {
      const colours = counterphase(section.colours(flat))
      return () => swap({ figure, colours, period, sectionEnds: 'with a change', soft: true })
    })
  },

  zxgbcj_sh(prescription, { width, height }) {
    const period = secondsEach(prescription.number('frequency1'))
    const figure = blobs(prescription, -width / 2, -height / 2)
    return prescription.sections('whole', section => {
      const colours = section.cycle(flatCycle)
      return () => swap({ figure, colours, period, sectionEnds: 'with a change', soft: true })
    })
  },

  zxgbcj_xz(prescription, { width, height }) {
    const speed = slowed(prescription.number('frequency1'))
    const figure = blobs(prescription, -width, -height)
    return prescription.sections('whole', section => {
      const colours = section.colours(flat)
      return () => turn({ figure, colours, speed, clock: 'running', soft: true })
    })
  },
})

const pairs = [
  { color1: '#ffd23f', color2: '#3a86ff' },
  { color1: '#3a86ff', color2: '#ffd23f' },
]
const section = { ...pairs[0], color: { section: pairs } }
const lattice = { frequency2: '60', diameterratio: '0.5' }

export const examples = {
  zxgbcj_py: { ...lattice, frequency1: '60', section: { ...section, direction: '45' } },
  zxgbcj_qh: { ...lattice, frequency1: '4', section },
  zxgbcj_sh: { ...lattice, frequency1: '0.4', section },
  zxgbcj_xz: { ...lattice, frequency1: '30', section },
}
