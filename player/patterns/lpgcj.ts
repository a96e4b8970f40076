import { LMV } from '../core/lmv.ts'
import { type Colours, counterphase, flatThree, MAGENTA, standard, standardCycle } from './framework/colours.ts'
import { bothHalves, byTraining, perSecond, sense, slowed, swap, turn } from './framework/motion.ts'
import { pixel } from './framework/paint.ts'
import { dichoptic } from './framework/pattern.ts'
import { type PatternReader, size } from './framework/reader.ts'
import { moving, type Shape, still } from './shared/nest.ts'
import { polar, sectored, within } from './shared/polar.ts'
import { diameters, renewGrown, toBottom } from './shared/recycling.ts'

/** Discs of equal wedges in two colours by turns, each turned a little further than the one beneath. */
function pies(prescription: PatternReader, height: number) {
  const [width, wedge] = prescription.sizes('wholes')
  const twist = wedge + (prescription.whole('differ') || 0)
  // A last wedge for which there isn't room lies over the beginning of the first.
  const overlap = wedge * Math.ceil(360 / wedge) - 360
  const field = polar(height)

  return (colours: Colours) => {
    const pixels = colours.map(pixel)
    const discs: Shape[] = []
    for (let k = 0; height - 2 * k * width >= width; k++) {
      const first = (degrees: number) => {
        const angle = within(360, degrees - k * twist)
        return Math.floor((angle < overlap ? angle + 360 : angle) / wedge) % 2 === 0
      }
      discs.push(sectored({ radius: height / 2 - k * width, colours: pixels, first, angle: wedge }))
    }
    return still(field, discs)
  }
}

/** Rings of two widths by turns, with wedges at even distances. */
function wedged(prescription: PatternReader) {
  const [first, gap] = prescription.sizes('numbers')
  const second = first * size(prescription.number('widthratio'), 'widthratio')
  // Wedges are narrowed so that a whole number of them, with their gaps, fills the circle.
  const wished = gap * (1 + prescription.number('angleratio'))
  const period = 360 / Math.ceil(360 / wished - 1e-9)
  const wedge = period - gap
  const disc = (radius: number, colours: [wedges: number, base: number], turned: number) =>
    sectored({ radius, colours, first: degrees => within(period, degrees - turned) < wedge, angle: period / 2 })
  return { widths: [first, second], gap, period, disc }
}

/** The rings' radii, from beyond the rim to below 0. Their number is even, since two widths alternate. */
function zoomingRadii(height: number, [first, second]: number[]) {
  const wider = Math.max(first, second)
  const radii: number[] = []
  let end = -40
  for (let radius = height / 2 + wider; radius >= end; ) {
    radii.push(radius)
    radius -= radii.length % 2 ? first : second
    if (radius < end && radii.length % 2) end -= wider
  }
  return radii
}

/** Pixels by which wedges reach beyond the outermost ring. */
const RIM = 2

export default dichoptic({
  lpgcj_lxxx(prescription, { height }) {
    const frequency = prescription.number('frequency1')
    const speed = 1.25 * Math.ceil(slowed(frequency >= 60 ? frequency : 180) / 60)
    const { widths, gap, period, disc } = wedged(prescription)
    const bothEyes = LMV.type.pattern === 'split' && LMV.bad_eye === 0
    const twist = period + (prescription.number('differ') || 0) + (bothEyes ? gap : 0)
    const draw = moving(polar(height))

    return prescription.sections('whole', section => {
      const grows = section.lowerCase('direction') === 'a'
      const [a, b, third] = section.colours(flatThree)

      /** If each eye has a half of the layer, the ground's colour replaces the one that is meant for the other eye. */
      const look = (k: number, otherEye: string) => {
        const [base, wedges] = k % 2 ? [b, a] : [a, b]
        const shown = bothHalves() && base === otherEye ? MAGENTA : base
        return disc(height / 2, [pixel(bothEyes ? third : wedges), pixel(shown)], k * twist).colours
      }

      return () => {
        const rings = zoomingRadii(height, widths).map((radius, k) => ({
          diameter: 2 * radius,
          look: look(k, '#0000ff'),
          twin: look(k, '#ff0000'),
        }))
        const outermost = rings[0].diameter
        const innermost = rings[rings.length - 1].diameter
        return {
          step() {
            for (const ring of rings) ring.diameter += grows ? speed : -speed
            if (grows) return renewGrown(rings, outermost, widths[0], 1)
            const shrunk = rings.find(ring => ring.diameter <= innermost)
            if (shrunk) toBottom(rings, shrunk, Math.max(...diameters(rings)) + 2 * widths[0])
          },
          draw(g, _, twin) {
            const shapes = rings.map(ring => ({ radius: ring.diameter / 2, colours: twin ? ring.twin : ring.look }))
            draw(g, twin, shapes)
          },
        }
      }
    })
  },

  lpgcj_qh(prescription, { height }) {
    const period = perSecond(prescription.whole('frequency1'))
    const figure = pies(prescription, height)
    return prescription.sections('whole', section => {
      const colours = counterphase(section.colours(standard))
      return () => swap({ figure, colours, period, sectionEnds: 'with a change' })
    })
  },

  lpgcj_sh(prescription, { height }) {
    const period = byTraining(prescription.number('frequency1'))
    const figure = pies(prescription, height)
    return prescription.sections('whole', section => {
      const cycle = section.cycle({ ...standardCycle, halves: standardCycle.glasses })
      // If each eye has a half of the layer, colours needn't part the eyes, so the ground's colour replaces blue.
      const shown = (colour: string) => (bothHalves() && colour === '#0000ff' ? MAGENTA : colour)
      const colours = cycle.map(pair => pair.map(shown))
      return () => swap({ figure, colours, twins: [...colours].reverse(), period, sectionEnds: 'with a change' })
    })
  },

  lpgcj_xz(prescription, { height }) {
    const frequency = prescription.number('frequency1')
    const { widths, disc } = wedged(prescription)
    const twist = prescription.whole('differ') || 0
    const field = polar(height + 2 * RIM)

    const figure = (colours: Colours) => {
      const [a, b] = colours.map(pixel)
      const rings: Shape[] = []
      for (let radius = height / 2, k = 0; radius >= widths[0]; radius -= widths[k++ % 2]) {
        const [base, wedges] = k % 2 ? [b, a] : [a, b]
        const first = height / 2 - (k % 2 ? widths[0] : 0)
        rings.push(disc(radius + (RIM * radius) / first, [wedges, 0], k * twist))
        rings.push(disc(radius, [wedges, base], k * twist))
      }
      return still(field, rings)
    }

    return prescription.sections('whole', section => {
      const speed = slowed(frequency) * sense(section.lowerCase('direction'))
      const colours = section.colours(standard)
      return () => turn({ figure, colours, speed, clock: 'wall' })
    })
  },
})

const wheel = { frequency2: '48*15', widthratio: '1.5', angleratio: '1', differ: '5' }

export const examples = {
  lpgcj_lxxx: { ...wheel, frequency1: '60', section: { direction: 'a' } },
  lpgcj_qh: { ...wheel, frequency1: '4' },
  lpgcj_sh: { ...wheel, frequency1: '1' },
  lpgcj_xz: { ...wheel, frequency1: '30', section: { direction: 'r' } },
}
