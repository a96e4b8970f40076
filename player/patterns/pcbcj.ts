import { type Colours, counterphase, flatThree, flatThreeCycle } from './framework/colours.ts'
import { byFrame, secondsEach, swap, turn } from './framework/motion.ts'
import { bitmap, type Context, checkered, FINE, fill, tiled } from './framework/paint.ts'
import { plain } from './framework/pattern.ts'
import { type PatternReader, size } from './framework/reader.ts'

/** A square or round board of circles and flattened circles, each touching those to its left and right. */
function circles(prescription: PatternReader, side: number) {
  const pitch = size(Math.round(prescription.number('frequency2')), 'frequency2')
  const disc = prescription.is('shape', 'c')

  const cell = (colour: string, ground: string, height: number) => {
    const paint = (g: Context) => {
      fill(g, ground, [0, 0, pitch, pitch])
      g.fillStyle = colour
      g.ellipse(pitch / 2, pitch / 2, pitch / 2, height / 2, 0, 0, 2 * Math.PI)
      g.fill()
    }
    return bitmap(pitch, pitch, paint, [colour, ground], FINE)
  }

  const figure = ([a, b, ground]: Colours) => {
    const tile = checkered(cell(a, ground, pitch), cell(b, ground, 0.8 * pitch))
    const board = tiled(tile, -side / 2, -side / 2, disc ? undefined : { width: side, height: side }, FINE)
    // Moves the circles by half a cell, so that the board's left edge runs through the first ones.
    return (g: Context) => board(g, -pitch / 2)
  }
  return { figure, disc }
}

const TILT = 45
/** The colours' numbers for circles, flattened circles and the ground. */
const THREE = [1, 2, 3]

export default plain({
  pcbcj_qh(prescription, { height }) {
    const period = secondsEach(prescription.number('frequency1'))
    const look = circles(prescription, height)
    return prescription.sections('number', section => {
      const colours = counterphase(section.colours(flatThree, THREE))
      return () => swap({ ...look, colours, angle: TILT, period, sectionEnds: 'on time' })
    })
  },

  pcbcj_sh(prescription, { height }) {
    const period = secondsEach(prescription.number('frequency1'))
    const look = circles(prescription, height)
    return prescription.sections('whole', section => {
      const colours = section.cycle(flatThreeCycle, THREE)
      return () => swap({ ...look, colours, angle: TILT, period, sectionEnds: 'with a change' })
    })
  },

  pcbcj_xz(prescription, { height }) {
    const speed = byFrame(prescription.number('frequency1'))
    const look = circles(prescription, height)
    return prescription.sections('number', section => {
      const colours = section.colours(flatThree, THREE)
      return () => turn({ ...look, colours, from: TILT, speed, clock: 'running' })
    })
  },
})

const grey = '#808080'
const section = {
  color3: grey,
  color: {
    section: [
      { color1: '#000000', color2: '#ffffff', color3: grey },
      { color1: '#ffffff', color2: '#000000', color3: grey },
    ],
  },
}

export const examples = {
  pcbcj_qh: { frequency1: '0.4', frequency2: '64', shape: 'c', section },
  pcbcj_sh: { frequency1: '0.4', frequency2: '64', shape: 'c', section },
  pcbcj_xz: { frequency1: '1', frequency2: '64', shape: 'c', section },
}
