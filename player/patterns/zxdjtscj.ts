import { type Colours, counterphase, flat, flatCycle } from './framework/colours.ts'
import { drift, perSecond, secondsEach, slowed, swap, towards, turn } from './framework/motion.ts'
import { bitmap, type Context, tiled } from './framework/paint.ts'
import { plain } from './framework/pattern.ts'
import type { PatternReader } from './framework/reader.ts'

/** Shaded cells, every second column shifted by half a cell, laid out from a corner at (x, y). */
function cells(prescription: PatternReader, x: number, y: number) {
  const [w, h] = prescription.cell('numbers')

  const shade = (g: Context, from: [number, number], stops: [string, string]) => {
    const gradient = g.createLinearGradient(...from, w, h)
    const [rim, inside] = stops
    gradient.addColorStop(0, rim)
    gradient.addColorStop(1 / 3, inside)
    gradient.addColorStop(2 / 3, inside)
    gradient.addColorStop(1, rim)
    g.fillStyle = gradient
    g.fillRect(0, 0, w, h)
  }

  return ([a, b]: Colours) => {
    const cell = bitmap(w, h, g => {
      shade(g, [h, 0], [a, b])
      shade(g, [0, h], [`${a}80`, `${b}00`])
    })
    const tile = bitmap(2 * w, h, g => {
      g.drawImage(cell, 0, 0, w, h)
      g.drawImage(cell, w, -h / 2, w, h)
      g.drawImage(cell, w, h / 2, w, h)
    })
    return tiled(tile, x, y)
  }
}

export default plain({
  zxdjtscj_py(prescription, { width }) {
    const frequency = prescription.number('frequency1')
    const figure = cells(prescription, -width, -width)
    return prescription.sections('number', section => {
      const speed = towards(section.number('direction'), frequency)
      const colours = section.colours(flat)
      return () => drift({ figure, colours, speed, soft: true })
    })
  },

  zxdjtscj_qh(prescription, { width, height }) {
    const period = perSecond(prescription.number('frequency1'))
    const figure = cells(prescription, -width / 2, -height / 2)
    return prescription.sections('number', section => {
      const colours = counterphase(section.colours(flat))
      return () => swap({ figure, colours, period, sectionEnds: 'on time', soft: true })
    })
  },

  zxdjtscj_sh(prescription, { width, height }) {
    const period = secondsEach(prescription.number('frequency1'))
    const figure = cells(prescription, -width / 2, -height / 2)
    return prescription.sections('number', section => {
      const colours = section.cycle(flatCycle)
      return () => swap({ figure, colours, period, sectionEnds: 'on time', soft: true })
    })
  },

  zxdjtscj_xz(prescription, { width, height }) {
    const speed = slowed(prescription.number('frequency1'))
    const figure = cells(prescription, -width, -height)
    return prescription.sections('number', section => {
      const colours = section.colours(flat)
      return () => turn({ figure, colours, speed, clock: 'running', soft: true })
    })
  },
})

export const examples = {
  zxdjtscj_py: { frequency1: '60', frequency2: '64*64', section: { direction: '45' } },
  zxdjtscj_qh: { frequency1: '4', frequency2: '64*64' },
  zxdjtscj_sh: { frequency1: '0.5', frequency2: '64*64' },
  zxdjtscj_xz: { frequency1: '30', frequency2: '64*64' },
}
