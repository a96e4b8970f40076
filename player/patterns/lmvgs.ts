import { LMV } from '../core/lmv.ts'
import { type Colours, standard } from './framework/colours.ts'
import { sense, slowed, turn } from './framework/motion.ts'
import { pixel } from './framework/paint.ts'
import { dichoptic } from './framework/pattern.ts'
import { type PatternReader, size } from './framework/reader.ts'
import { still } from './shared/nest.ts'
import { polar, sectored } from './shared/polar.ts'

/** Dartboards: each ring has twice as many sectors as the next ring within. On a higher game layer rings are wider. */
function dartboard(prescription: PatternReader, height: number) {
  const width = size(Math.round((prescription.whole('frequency2') * LMV.game_height) / 768), 'frequency2')
  const rings = Math.floor(height / 2 / width)
  const field = polar(height)
  return (colours: Colours) => {
    const pixels = colours.map(pixel)
    const discs = Array.from({ length: rings }, (_, k) => {
      const angle = 360 / 2 ** (rings - k)
      const first = (degrees: number) => (k + Math.floor(degrees / angle)) % 2 === 0
      return sectored({ radius: height / 2 - k * width, colours: pixels, first, angle })
    })
    return still(field, discs)
  }
}

export default dichoptic({
  lmvgs_xz(prescription, { height }) {
    const frequency = prescription.number('frequency1')
    const figure = dartboard(prescription, height)
    return prescription.sections('whole', section => {
      const speed = slowed(frequency) * sense(section.lowerCase('direction'))
      const colours = section.colours(standard)
      return () => turn({ figure, colours, speed, clock: 'running', disc: true })
    })
  },
})

export const examples = {
  lmvgs_xz: { frequency1: '30', frequency2: '64', section: { direction: 'r' } },
}
