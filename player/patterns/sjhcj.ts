import { type Colours, counterphase, standard, standardCycle } from './framework/colours.ts'
import { byFrame, secondsEach, swap, turn } from './framework/motion.ts'
import { bitmap, type Context, FINE, fill, radians, tiled } from './framework/paint.ts'
import { dichoptic } from './framework/pattern.ts'
import { type PatternReader, size } from './framework/reader.ts'

/** A lattice of round bodies, each with eight short, sharp points, laid out from a corner at (x, y). */
function stars(prescription: PatternReader, x: number, y: number) {
  const pitch = size(prescription.number('frequency2'), 'frequency2')
  const body = 0.39 * pitch
  const point = 0.53 * pitch
  const tangent = body / Math.cos(radians(11.25))
  const at = (degrees: number, radius: number) =>
    [pitch / 2 + radius * Math.cos(radians(degrees)), pitch / 2 + radius * Math.sin(radians(degrees))] as const

  return ([star, ground]: Colours) => {
    const paint = (g: Context) => {
      fill(g, ground, [0, 0, pitch, pitch])
      g.fillStyle = star
      g.moveTo(...at(22.5, point))
      for (let angle = 22.5; angle < 360; angle += 45) {
        g.quadraticCurveTo(...at(angle + 11.25, tangent), ...at(angle + 22.5, body))
        g.quadraticCurveTo(...at(angle + 33.75, tangent), ...at(angle + 45, point))
      }
      g.fill()
    }
    return tiled(bitmap(pitch, pitch, paint, [star, ground], FINE), x, y, undefined, FINE)
  }
}

export default dichoptic({
  sjhcj_qh(prescription, { width, height }) {
    const period = secondsEach(prescription.number('frequency1'))
    const figure = stars(prescription, -width / 2, -height / 2)
    return prescription.sections('number', section => {
      const colours = counterphase(section.colours(standard))
      return () => swap({ figure, colours, period, sectionEnds: 'on time', disc: true })
    })
  },

  sjhcj_sh(prescription, { width, height }) {
    const period = secondsEach(prescription.number('frequency1'))
    const figure = stars(prescription, -width / 2, -height / 2)
    return prescription.sections('whole', section => {
      const colours = section.cycle(standardCycle)
      return () => swap({ figure, colours, period, sectionEnds: 'with a change', disc: true })
    })
  },

  sjhcj_xz(prescription, { width, height }) {
    const speed = byFrame(prescription.number('frequency1'))
    const figure = stars(prescription, -width, -height)
    return prescription.sections('number', section => {
      const colours = section.colours(standard)
      return () => turn({ figure, colours, speed, clock: 'running', disc: true })
    })
  },
})

const pairs = [
  { color1: '#ffffff', color2: '#000000' },
  { color1: '#000000', color2: '#ffffff' },
]
const section = { ...pairs[0], color: { section: pairs } }

export const examples = {
  sjhcj_qh: { frequency1: '0.4', frequency2: '64', section },
  sjhcj_sh: { frequency1: '0.4', frequency2: '64', section },
  sjhcj_xz: { frequency1: '1', frequency2: '64', section },
}
