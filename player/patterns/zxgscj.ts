import { type Colours, counterphase, flat, flatCycle } from './framework/colours.ts'
import { drift, perSecond, secondsEach, sense, slowed, swap, turn } from './framework/motion.ts'
import { bitmap, fill, tiled } from './framework/paint.ts'
import { plain } from './framework/pattern.ts'
import { type PatternReader, size } from './framework/reader.ts'

/** Soft spots, each crossed by a thin X. Their rows begin at (x, y); without it four spots surround the middle. */
function spots(prescription: PatternReader, x?: number, y?: number) {
  const spot = size(prescription.whole('frequency2'), 'frequency2')
  const space = prescription.whole('space') || 0
  const cell = spot + space
  const aroundMiddle = -spot - space / 2

  return ([a, b]: Colours) => {
    const tile = bitmap(cell, cell, g => {
      fill(g, b, [0, 0, cell, cell])
      const middle = [spot / 2, spot / 2] as const
      const shade = g.createRadialGradient(...middle, spot / 10, ...middle, spot / 2)
      shade.addColorStop(0, a)
      shade.addColorStop(0.85, b)
      g.fillStyle = shade
      g.fillRect(0, 0, spot, spot)
      g.strokeStyle = a
      g.moveTo(space, spot - space)
      g.lineTo(spot - space, space)
      g.moveTo(space, space)
      g.lineTo(spot - space, spot - space)
      g.stroke()
    })
    return tiled(tile, x ?? aroundMiddle, y ?? aroundMiddle)
  }
}

export default plain({
  zxgscj_py(prescription, { width, height }) {
    const frequency = prescription.whole('frequency1')
    const figure = spots(prescription, -width, -height)
    return prescription.sections('whole', section => {
      const angle = section.whole('direction')
      const colours = section.colours(flat)
      return () => drift({ figure, colours, angle, speed: [-frequency, 0], soft: true })
    })
  },

  zxgscj_qh(prescription) {
    const period = perSecond(prescription.whole('frequency1'))
    const figure = spots(prescription)
    return prescription.sections('whole', section => {
      const colours = counterphase(section.colours(flat))
      return () => swap({ figure, colours, period, sectionEnds: 'with a change', soft: true })
    })
  },

  zxgscj_sh(prescription) {
    const period = secondsEach(prescription.whole('frequency1'))
    const figure = spots(prescription)
    return prescription.sections('whole', section => {
      const colours = section.cycle(flatCycle)
      return () => swap({ figure, colours, period, sectionEnds: 'with a change', soft: true })
    })
  },

  zxgscj_xz(prescription) {
    const frequency = prescription.whole('frequency1')
    const figure = spots(prescription)
    return prescription.sections('whole', section => {
      const speed = slowed(frequency) * sense(section.lowerCase('direction'))
      const colours = section.colours(flat)
      return () => turn({ figure, colours, speed, clock: 'running', soft: true })
    })
  },
})

const lattice = { frequency2: '60', space: '8' }

export const examples = {
  zxgscj_py: { ...lattice, frequency1: '60', section: { direction: '0' } },
  zxgscj_qh: { ...lattice, frequency1: '4' },
  zxgscj_sh: { ...lattice, frequency1: '1' },
  zxgscj_xz: { ...lattice, frequency1: '30', section: { direction: 'r' } },
}
