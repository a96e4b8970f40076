import { LMV } from '../core/lmv.ts'
import { type Colours, flatThree, forThisPatient, MAGENTA } from './framework/colours.ts'
import { bothHalves, quickened, type Since } from './framework/motion.ts'
import { pixel, radians } from './framework/paint.ts'
import { dichoptic } from './framework/pattern.ts'
import { size } from './framework/reader.ts'
import { circles, field, moving } from './shared/nest.ts'
import { diameters, renewGrown, toBottom } from './shared/recycling.ts'
import { spokes } from './shared/spokes.ts'

interface Zoom {
  height: number
  /** The width of each ring, in pixels. */
  width: number
  /** Pixels by which a ring's diameter changes in a second. */
  speed: number
  grows: boolean
}

/** Discs that show as rings. Those that leave at the rim come back in the middle, or the other way round. */
function rings({ height, width, speed, grows }: Zoom) {
  const pairs = Math.ceil(Math.ceil(height / 2 / width) / 2)
  const discs = Array.from({ length: 2 * pairs }, (_, k) => ({ diameter: height - 2 * k * width, colour: k }))
  let last = 0

  const grow = (by: number) => {
    for (const disc of discs) disc.diameter = Math.min(height, disc.diameter + by)
    renewGrown(discs, height, width, 2)
  }

  const shrink = (by: number) => {
    if (Math.max(...diameters(discs)) < height) {
      const smallest = discs.reduce((least, disc) => (disc.diameter < least.diameter ? disc : least))
      toBottom(discs, smallest, height)
    }
    for (const disc of discs) {
      // A disc that has come back at the rim waits there until its ring has room.
      const next = Math.max(...diameters(discs.filter(other => other !== disc)))
      if (disc.diameter < height || next <= height - 2 * width) disc.diameter -= by
    }
  }

  return {
    step({ wall }: Since) {
      const by = ((speed * (wall - last)) / 1000) % width
      last = wall
      if (grows) grow(by)
      else shrink(by)
    },
    shapes: (colours: Colours) =>
      discs.map(({ diameter, colour }) => ({
        radius: diameter / 2,
        colours: [pixel(colours[colour % colours.length])],
      })),
  }
}

export default dichoptic({
  fbtxy_wft(prescription, { height }) {
    const speed = quickened(prescription.whole('frequency1') || 0) * 1.5
    const width = size(prescription.whole('frequency2'), 'frequency2')
    const draw = moving(field(height, circles))
    return prescription.sections('whole', section => {
      const grows = section.lowerCase('direction') === 'a'
      const colours = section.colours(flatThree)
      const [a, b, c] = colours
      // If each eye has a half of the layer, it sees only the rings of its own colour.
      const [left, right] =
        bothHalves() && c
          ? [
              [a, c, c],
              [c, b, c],
            ]
          : [colours, colours]
      return () => {
        const { step, shapes } = rings({ height, width, speed, grows })
        return { step, draw: (g, _, twin) => draw(g, twin, shapes(twin ? right : left)) }
      }
    })
  },

  /** Rings with turning bars across them. Their colours part the eyes in every training. */
  fbtxy_yft(prescription, { height }) {
    const width = size(prescription.whole('beltsize'), 'beltsize')
    const count = prescription.whole('linecount')
    const angles = Array.from({ length: count }, (_, k) => (360 * (k + 1)) / count)
    const bars = { angles, width: prescription.whole('linewidth'), length: height }
    const turning = prescription.whole('linerate')
    const set = { weakLeft: [2, 1, 1], weakRight: [3, 1, 1], glasses: [1, 2, 3], halves: [1, 2, 3] }
    const [even, odd, bar] = prescription.ownColours(forThisPatient(set))
    const alone = spokes({ ...bars, colour: bar })
    const overRings = bothHalves() ? spokes({ ...bars, colour: even }) : alone
    const draw = moving(field(height, circles))

    return prescription.sections('whole', section => {
      const speed = section.whole('rate') || 0
      const grows = section.lowerCase('direction') === 'a'
      return () => {
        LMV.pattern!.ground = MAGENTA
        const { step, shapes } = rings({ height, width, speed, grows })
        return {
          step,
          draw(g, { wall }, twin) {
            if (!twin) draw(g, twin, shapes([even, odd]))
            g.rotate(radians((turning * wall) / 1000))
            const picture = twin ? alone : overRings
            picture(g)
          },
        }
      }
    })
  },
})

export const examples = {
  fbtxy_wft: { frequency1: '30', frequency2: '48', section: { direction: 'a' } },
  fbtxy_yft: {
    beltsize: '48',
    linecount: '4',
    linewidth: '24',
    linerate: '15',
    section: { direction: 'a', rate: '40' },
  },
}
