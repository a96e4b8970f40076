import { LMVHelper } from '../core/helper.ts'
import { LMV } from '../core/lmv.ts'
import { flat, flatThree } from './framework/colours.ts'
import type { Scene, Since } from './framework/motion.ts'
import { type Area, type Context, fill, pixel, radians } from './framework/paint.ts'
import { type PatternRules, plain } from './framework/pattern.ts'
import { type PatternReader, size } from './framework/reader.ts'
import { circles, field, moving, type Shape } from './shared/nest.ts'
import { spokes } from './shared/spokes.ts'

/** Where the middle of a figure is, from the layer's top left corner. */
interface Place {
  at: [x: number, y: number]
  step?(since: Since): void
}

/** How a figure moves over the layer, section after section. */
type Placement = (prescription: PatternReader, layer: Area) => () => Place

const resting: Placement =
  (_, { width, height }) =>
  () => ({ at: [width / 2, height / 2] })

const jumping: Placement = (prescription, { width, height }) => {
  const period = prescription.whole('movetime') * 1000
  return () => {
    let jumps = 0
    return {
      at: [width / 2, height / 2],
      step({ running }) {
        if (!(period > 0 && running >= (jumps + 1) * period)) return
        jumps++
        this.at = [LMVHelper.rnd(0, 1023), LMVHelper.rnd(0, 737)]
      },
    }
  }
}

/** Drifts in a box and turns away from its sides. */
const drifting =
  (read: 'whole' | 'number'): Placement =>
  prescription => {
    const speed = prescription[read]('movespeed') * LMV.fps
    const across = () => LMVHelper.rnd(256, 1023)
    const down = () => LMVHelper.rnd(192, 767)
    return () => {
      let [x, y] = [across(), down()]
      let heading = Math.atan2(y, x)
      let [right, lower] = [1, 1]
      let last = 0
      return {
        at: [x, y],
        step({ wall }) {
          const way = (speed * (wall - last)) / 1000
          last = wall
          x += Math.cos(heading) * way * right
          y += Math.sin(heading) * way * lower
          const [left, top] = [x, y]
          if (x < 256) [x, right] = [256, 1]
          if (x > 768) [x, right] = [768, -1]
          if (y < 192) [y, lower] = [192, 1]
          if (y > 576) [y, lower] = [576, -1]
          if (x !== left || y !== top) heading = Math.atan2(across(), down())
          this.at = [x, y]
        },
      }
    }
  }

interface Figure {
  step?(since: Since): void
  draw(g: Context): void
}

function placedAt(place: Place, figure: Figure, { width, height }: Area, ground?: string): Scene {
  return {
    step(since) {
      figure.step?.(since)
      place.step?.(since)
    },
    draw(g) {
      if (ground) fill(g, ground, [-width / 2, -height / 2, width, height])
      const [x, y] = place.at
      g.translate(Math.round(x) - width / 2, Math.round(y) - height / 2)
      figure.draw(g)
    },
  }
}

/** Rings in two alternating colours. All of them grow, and new rings keep appearing in the middle. */
function streams(prescription: PatternReader, height: number) {
  const width = size(prescription.whole('frequency2'), 'frequency2')
  const speed = prescription.whole('frequency1')
  const count = 2 * Math.ceil((Math.ceil(height / 2 / width) + 2) / 2)
  /** Beyond this radius a ring is dropped. */
  const full = (count - 1) * width

  const start = () => {
    let travelled = 0
    let last = 0
    return {
      step({ wall }: Since) {
        travelled += ((speed * (wall - last)) / 1000) % width
        last = wall
      },
      shapes(odd: number[], even: number[]) {
        const discs: Shape[] = []
        const oldest = Math.max(1, Math.floor((travelled - full) / width) + 1)
        for (let k = oldest; k * width <= travelled; k++) {
          const radius = travelled - k * width
          if (k % 2 === 0) discs.push({ radius, colours: even })
          // Discs of the odd colour appear only when they are as large as a ring is wide.
          else if (radius >= width) discs.push({ radius, colours: odd })
        }
        return discs
      },
    }
  }
  return { full, start }
}

/** Spokes at even distances, the first lying flat. */
function readSpokes(prescription: PatternReader) {
  const unit = prescription.whole('frequency2')
  const count = Math.floor(prescription.number('spokeamountrate') / size(unit, 'frequency2'))
  return {
    angles: Array.from({ length: count }, (_, k) => 90 + (180 * k) / count),
    width: prescription.number('spokewidthrate') * unit,
  }
}

/** Whether spokes are lit: on for `flashtime` seconds, then off for as long, by the clock on the wall. */
function flashing(prescription: PatternReader) {
  const seconds = prescription.whole('flashtime')
  return () => !(seconds > 0) || Math.floor(LMVHelper.msec() / 1000 / seconds) % 2 === 0
}

/** Rings with spokes over them. They show the section's own colours in every training. */
const spokedRings =
  (placement: Placement): PatternRules =>
  (prescription, layer) => {
    const { height } = layer
    const { start } = streams(prescription, height)
    const lines = readSpokes(prescription)
    const lit = flashing(prescription)
    const place = placement(prescription, layer)
    const rings = moving(field(height, circles))
    return prescription.sections('whole', section => {
      const [line, odd, even] = section.ownColours([1, 2, 3])
      const wheel = spokes({ ...lines, length: height, colour: line, dot: even })
      return () => {
        const { step, shapes } = start()
        const draw = (g: Context) => {
          rings(g, false, shapes([pixel(odd)], [pixel(even)]))
          if (lit()) wheel(g)
        }
        return placedAt(place(), { step, draw }, layer)
      }
    })
  }

/** Rings. Every other ring shows only in bands that run through the middle like spokes. */
const bandedRings =
  (placement: Placement): PatternRules =>
  (prescription, layer) => {
    const { full, start } = streams(prescription, layer.height)
    const { angles, width } = readSpokes(prescription)
    const place = placement(prescription, layer)
    const bands = angles.map(angle => [Math.sin(radians(angle)), -Math.cos(radians(angle))])
    const inBand = (x: number, y: number) =>
      bands.some(([dx, dy]) => Math.abs(x * dy - y * dx) < width && Math.abs(x * dx + y * dy) < layer.width / 2)
    const rings = moving(field(2 * Math.min(full, layer.width), circles, 2, (x, y) => Number(inBand(x, y))))
    return prescription.sections('whole', section => {
      const [ground, odd, even] = section.colours(flatThree, [1, 2, 3])
      return () => {
        const { step, shapes } = start()
        const draw = (g: Context) => rings(g, false, shapes([0, pixel(odd)], [pixel(even), pixel(even)]))
        return placedAt(place(), { step, draw }, layer, ground)
      }
    })
  }

const flashingSpokes =
  (placement: Placement): PatternRules =>
  (prescription, layer) => {
    const lines = readSpokes(prescription)
    const lit = flashing(prescription)
    const place = placement(prescription, layer)
    return prescription.sections('whole', section => {
      const [line, ground] = section.colours(flat)
      return () => {
        const wheel = spokes({ ...lines, length: layer.height - 60, colour: line, dot: ground })
        const draw = (g: Context) => {
          if (lit()) wheel(g)
        }
        return placedAt(place(), { draw }, layer, ground)
      }
    })
  }

export default plain({
  hx1: spokedRings(resting),
  hx2: bandedRings(resting),
  hx3: flashingSpokes(resting),
  hx4: spokedRings(jumping),
  hx5: bandedRings(jumping),
  hx6: flashingSpokes(jumping),
  hx7: spokedRings(drifting('whole')),
  hx8: bandedRings(drifting('whole')),
  hx9: flashingSpokes(drifting('number')),
})

const wheel = {
  frequency1: '60',
  frequency2: '40',
  spokewidthrate: '0.5',
  spokeamountrate: '160',
  flashtime: '2',
  movetime: '3',
  movespeed: '4',
}
const overRings = {
  ...wheel,
  phase: { section: { time: '60', color1: '#ffffff', color2: '#3a86ff', color3: '#000000' } },
}
const inBands = { ...wheel, section: { color1: '#000000', color2: '#ffd23f', color3: '#3a86ff' } }
const flashes = { ...wheel, section: { color1: '#ffffff', color2: '#000000' } }

export const examples = {
  hx1: overRings,
  hx2: inBands,
  hx3: flashes,
  hx4: overRings,
  hx5: inBands,
  hx6: flashes,
  hx7: overRings,
  hx8: inBands,
  hx9: flashes,
}
