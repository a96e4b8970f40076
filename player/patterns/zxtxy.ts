import { LMV } from '../core/lmv.ts'
import { type Colours, flat } from './framework/colours.ts'
import { dueAt, isDue, perSecond } from './framework/motion.ts'
import type { Context } from './framework/paint.ts'
import { plain } from './framework/pattern.ts'
import { size } from './framework/reader.ts'

export default plain({
  zxtxy(prescription, { height }) {
    const frequency = prescription.whole('frequency1')
    const period = perSecond(frequency)
    const width = size(prescription.whole('frequency2'), 'frequency2')
    // Wide rings move by more pixels at a time.
    const unit = width <= 100 ? 1 : width <= 200 ? 2 : 4
    const stride = (unit * Math.max(1, Math.ceil(frequency / unit / LMV.pattern_frame_rate)) * LMV.fps) / 60
    /** Pixels after which the rings look as they did at first. */
    const cycle = unit * Math.ceil((2 * width) / unit)
    // The rings of the last section stay until the new section takes its first step.
    let shown = (_: Context) => {}

    /** Rings whose colour runs from A to B and back, `inwards` pixels nearer to the middle than at first. */
    const rings =
      (inwards: number, [a, b]: Colours) =>
      (g: Context) => {
        const rim = height / 2 + 2 * width - inwards
        const gradient = g.createRadialGradient(0, 0, rim, 0, 0, 0)
        const stops = Math.ceil((2 * rim) / width)
        for (let k = 0; k <= stops; k++) {
          const colour = Math.min(k, stops - 1) % 2 ? a : b
          gradient.addColorStop(Math.min(1, (k * width) / 2 / rim), colour)
        }
        g.fillStyle = gradient
        g.fillRect(-height / 2, -height / 2, height, height)
      }

    return prescription.sections('whole', section => {
      const grows = section.lowerCase('direction') === 'a'
      const colours = section.colours(flat)
      return () => {
        let moved = 0
        let changed = 0
        // At speed 0 the rings never take a step, so the only picture of them is made here.
        if (!(frequency > 0)) shown = rings(0, colours)
        return {
          disc: true,
          step({ wall }) {
            if (!isDue(wall - changed, period)) return
            changed = dueAt(changed, period, wall)
            shown = rings(grows ? cycle - moved : moved, colours)
            moved = (moved + stride) % cycle
          },
          get changed() {
            return changed
          },
          draw: g => shown(g),
        }
      }
    })
  },
})

export const examples = {
  zxtxy: { frequency1: '90', frequency2: '64', section: { direction: 'a' } },
}
