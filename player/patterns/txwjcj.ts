import { LMV } from '../core/lmv.ts'
import { type Colours, counterphase, standard, standardCycle } from './framework/colours.ts'
import { byTraining, perSecond, sense, slowed, swap, turn } from './framework/motion.ts'
import { pixel } from './framework/paint.ts'
import { dichoptic } from './framework/pattern.ts'
import { type PatternReader, size } from './framework/reader.ts'
import { field, moving, still } from './shared/nest.ts'
import { toBottom, toTop } from './shared/recycling.ts'

const POINT = Math.PI / 5
/** A star's inner corners lie this far from its middle, if its points are at 1. */
const WAIST = 0.38

/** The field of five-pointed stars, a point upwards. */
function stars(size: number) {
  const slope = (1 - WAIST * Math.cos(POINT)) / (WAIST * Math.sin(POINT))
  return field(size, (x, y) => {
    const fromPoint = Math.abs(Math.atan2(x, -y)) % (2 * POINT)
    const angle = Math.min(fromPoint, 2 * POINT - fromPoint)
    return Math.sqrt(x * x + y * y) * (Math.cos(angle) + slope * Math.sin(angle))
  })
}

/** Stars in stars. Each band between them is `ration` times as wide as the next band within. */
function nestedStars(prescription: PatternReader, height: number, read: 'whole' | 'number', scale: number) {
  const band = size(prescription[read]('frequency2'), 'frequency2')
  const ratio = size(prescription.number('ration') || 1, 'ration')
  const place = stars(height)

  return (colours: Colours) => {
    const shapes = []
    for (let waist = 768, step = band; waist > 0 && step > 0.1; waist -= step, step /= ratio) {
      shapes.push({ radius: scale * waist, colours: [pixel(colours[shapes.length % 2])] })
    }
    return still(place, shapes)
  }
}

export default dichoptic({
  txwjcj_lxxx(prescription, { height }) {
    const speed = (prescription.number('frequency1') || 0) + 20
    const draw = moving(stars(height))
    // Diameters, the smallest first. Two colours share eight stars, three share nine, so each has equally many.
    const sizes = [57.6]
    for (let step = 180; sizes.length < (LMV.bad_eye ? 8 : 9); step *= 1.25) sizes.push(sizes.at(-1)! + step)
    const [smallest, second] = sizes
    const [secondLargest, largest] = sizes.slice(-2)

    return prescription.sections('whole', section => {
      const grows = section.lowerCase('direction') === 'a'
      const colours = section.colours({ weakLeft: [1, 2], weakRight: [1, 3], glasses: [3, 2, 1], halves: [2, 1, 1] })
      const [first, ...others] = colours
      return () => {
        const list = sizes.map((diameter, colour) => ({ diameter, colour })).reverse()
        return {
          step() {
            for (let k = 0; k < list.length; k++) {
              list[k].diameter += ((grows ? 1 : -1) * speed) / 1.25 ** k
              if (grows && list.at(-1)!.diameter >= second) toTop(list, list[0], smallest)
              if (!grows && list[0].diameter <= secondLargest) toBottom(list, list.at(-1)!, largest)
            }
          },
          draw(g, _, twin) {
            const shown = twin ? [...others, first] : colours
            const shapes = list
              .filter(({ diameter }) => diameter >= smallest)
              .map(({ diameter, colour }) => ({ radius: diameter / 2, colours: [pixel(shown[colour % shown.length])] }))
            draw(g, twin, shapes)
          },
        }
      }
    })
  },

  txwjcj_qh(prescription, { height }) {
    const period = perSecond(prescription.number('frequency1'))
    const figure = nestedStars(prescription, height, 'number', 2.62)
    return prescription.sections('whole', section => {
      const colours = counterphase(section.colours(standard))
      return () => swap({ figure, colours, period, sectionEnds: 'with a change' })
    })
  },

  txwjcj_sh(prescription, { height }) {
    const period = byTraining(prescription.number('frequency1'))
    const figure = nestedStars(prescription, height, 'whole', 2.6)
    return prescription.sections('whole', section => {
      const colours = section.cycle(standardCycle)
      return () => swap({ figure, colours, period, sectionEnds: 'with a change', firstTwice: true })
    })
  },

  txwjcj_xz(prescription, { height }) {
    const frequency = prescription.number('frequency1')
    const figure = nestedStars(prescription, height, 'number', 2.6)
    return prescription.sections('whole', section => {
      const speed = slowed(frequency) * sense(section.lowerCase('direction'))
      const colours = section.colours(standard)
      return () => turn({ figure, colours, speed, clock: 'wall', disc: true })
    })
  },
})

export const examples = {
  txwjcj_lxxx: { frequency1: '0', section: { direction: 'a' } },
  txwjcj_qh: { frequency1: '4', frequency2: '60', ration: '1' },
  txwjcj_sh: { frequency1: '4', frequency2: '60', ration: '1' },
  txwjcj_xz: { frequency1: '30', frequency2: '60', ration: '1', section: { direction: 'r' } },
}
