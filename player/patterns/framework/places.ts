import { LMV } from '../../core/lmv.ts'
import { bothHalves } from './motion.ts'
import { type Area, bitmap, fill } from './paint.ts'

/** Where a figure stands: the whole layer, or a half of it into which it's squeezed. */
interface Place {
  from: number
  to: number
  middle: number
  squeeze: number
  twin: boolean
}

export function placesOn({ width }: Area, dichoptic: boolean): Place[] {
  if (!dichoptic || !LMV.game_3d) return [{ from: 0, to: width, middle: width / 2, squeeze: 1, twin: false }]
  const middle = Math.round(width / 2)
  const left = { from: 0, to: middle, middle: width / 4, squeeze: 0.5, twin: false }
  const right = { from: middle, to: width, middle: (width * 3) / 4, squeeze: 0.5, twin: bothHalves() }
  if (bothHalves()) return [left, right]
  return [LMV.bad_eye === 2 ? right : left]
}

/** The ground around the discs, laid over the figure: unlike a clip it leaves no blended pixels at the rim. */
export const surroundings = ({ width, height }: Area, ground: string, places: Place[]) =>
  bitmap(width, height, g => {
    fill(g, ground, [0, 0, width, height])
    for (const { middle, squeeze } of places) {
      for (let y = 0; y < height; y++) {
        const half = Math.round(squeeze * Math.sqrt((height / 2) ** 2 - (y + 0.5 - height / 2) ** 2))
        g.clearRect(Math.round(middle) - half, y, 2 * half, 1)
      }
    }
  })
