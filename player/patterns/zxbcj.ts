import { shades } from '../core/gabor.ts'
import { type Colours, counterphase, flat, flatCycle } from './framework/colours.ts'
import { perSecond, secondsEach, sense, slowed, swap, turn } from './framework/motion.ts'
import { bitmap, bitmapOf, disc, fill, type Picture, radians, rgb } from './framework/paint.ts'
import { plain } from './framework/pattern.ts'
import type { PatternReader } from './framework/reader.ts'

/** No ray bends farther from its axis than this, in pixels. */
const DEEPEST = 120

/** How far a ray lies beside its axis at `distance` from the middle: 0 at both of its ends. */
function bend(distance: number, length: number, twist: number) {
  const [x, y] = [twist / 2 + 50, (180 / 35) * twist]
  const open = length - 2 * x
  const t = (Math.sqrt(x * x + open * distance) - x) / open
  return t * (1 - t) * y
}

/** Rays that leave the middle sideways and bend back, soft at their flanks. `lift` moves each sideways, in pixels. */
function vortex(prescription: PatternReader, height: number, lift = 0) {
  const spacing = prescription.whole('frequency2')
  if (!(spacing > 0 && spacing < 90)) throw new RangeError('frequency2 must be above 0 and below 90')
  const twist = Math.min(85, 10 * (prescription.whole('twistdegree') || 0))
  const mirrored = prescription.is('twistdirection', 'l')
  const length = height / 2 + 10
  const breadth = Math.tan(radians(spacing)) * (height / 2)

  const ray = bitmap(length, Math.min(height / 2, breadth + DEEPEST), g => {
    for (let x = 0; x < length; x++) {
      const along = (x * breadth) / length
      const thicker = x < 50 && twist > 35 ? (500 - 10 * x) / 50 : 0
      const bent = bend(x, length, twist)
      // Where the ray would bend too far from its axis, it's painted on the axis instead. That is the bitmap's upper
      // edge, which cuts off the ray's upper half.
      const top = 2 * bent < breadth + 100 ? bent : -along / 2
      const across = g.createLinearGradient(0, top, 0, top + along + thicker)
      across.addColorStop(10 / 255, '#000000')
      across.addColorStop(97 / 255, '#ffffff')
      across.addColorStop(157 / 255, '#ffffff')
      across.addColorStop(245 / 255, '#000000')
      g.fillStyle = across
      g.fillRect(x, top, 1, along + thicker)
    }
  })
  const rays = bitmap(2 * length, 2 * length, g => {
    fill(g, '#000000', [0, 0, 2 * length, 2 * length])
    g.translate(length, length)
    g.imageSmoothingEnabled = true
    disc(g, '#ffffff', 0, 0, 7)
    for (let angle = 0; angle + spacing <= 360; angle += spacing) {
      g.save()
      g.rotate(radians(angle))
      if (mirrored) g.scale(1, -1)
      g.drawImage(ray, 0, -lift)
      g.restore()
    }
  })
  const image = rays.getContext('2d')!.getImageData(0, 0, rays.width, rays.height)
  const pixels = new Uint32Array(image.data.buffer)
  // Each pixel's share of the rays' colour. The picture is grey, so the lowest byte of a pixel is enough.
  const levels = new Uint8Array(pixels)

  return ([a, b]: Colours): Picture => {
    const colours = shades(rgb(b), rgb(a))
    for (let i = 0; i < pixels.length; i++) pixels[i] = colours[levels[i]]
    const figure = bitmapOf(image)
    return g => g.drawImage(figure, -length, -length)
  }
}

export default plain({
  zxbcj_qh(prescription, { height }) {
    const period = perSecond(prescription.whole('frequency1'))
    const figure = vortex(prescription, height)
    return prescription.sections('whole', section => {
      const colours = counterphase(section.colours(flat))
      return () => swap({ figure, colours, period, sectionEnds: 'with a change', disc: true, soft: true })
    })
  },

  zxbcj_sh(prescription, { height }) {
    const period = secondsEach(prescription.whole('frequency1'))
    const figure = vortex(prescription, height, 2)
    return prescription.sections('whole', section => {
      const colours = section.cycle(flatCycle)
      return () => swap({ figure, colours, period, sectionEnds: 'with a change', disc: true, soft: true })
    })
  },

  zxbcj_xz(prescription, { height }) {
    const frequency = prescription.whole('frequency1')
    const figure = vortex(prescription, height, 2)
    return prescription.sections('whole', section => {
      const speed = slowed(frequency) * sense(section.lowerCase('direction'))
      const colours = section.colours(flat)
      return () => turn({ figure, colours, speed, clock: 'running', disc: true, soft: true })
    })
  },
})

export const examples = {
  zxbcj_qh: { frequency1: '4', frequency2: '15', twistdegree: '4', twistdirection: 'r' },
  zxbcj_sh: { frequency1: '1', frequency2: '15', twistdegree: '4', twistdirection: 'r' },
  zxbcj_xz: { frequency1: '30', frequency2: '15', twistdegree: '4', twistdirection: 'r', section: { direction: 'r' } },
}
