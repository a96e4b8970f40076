import type { Point } from '../../../../art/drawing.ts'
import { winding } from '../../../../art/winding.ts'

/** In pixels of the file, which a layer 1536 high shows as they are. */
export const MAP = { width: 547, height: 4800 }
/** Where the ball waits: there each channel is wide enough for a finger. */
export const START = { x: MAP.width / 2, y: MAP.height - 260, width: 160 }

/** How wide each channel is, and how far from the left edge it turns, from the ball up to the goal. */
const maps = [
  { width: 140, turns: [400, 145, 400, 145, 400] },
  { width: 130, turns: [140, 410, 140, 410, 140, 410] },
  { width: 120, turns: [425, 120, 425, 120, 425, 120, 425] },
  { width: 110, turns: [115, 430, 115, 430, 115, 430, 115, 430] },
  { width: 100, turns: [440, 110, 440, 110, 440, 110, 440, 110, 440, 110] },
  { width: 100, turns: [110, 440, 270, 440, 110, 270, 110, 440, 110, 440] },
  { width: 100, turns: [440, 280, 440, 110, 270, 110, 440, 110, 440, 270] },
]

const [FIRST_TURN, LAST_TURN] = [4400, 250]

export const channels = maps.map(({ width, turns }) => {
  const rise = (FIRST_TURN - LAST_TURN) / (turns.length + 1)
  const corners: Point[] = [
    [START.x, MAP.height],
    [START.x, FIRST_TURN],
    ...turns.map((x, k): Point => [x, FIRST_TURN - (k + 1) * rise]),
    [START.x, LAST_TURN],
    [START.x, 0],
  ]
  /** From the middle to the wall. The channel narrows above the first turn. */
  const half = ([, y]: Point) => {
    const share = Math.min(Math.max((y - FIRST_TURN + 250) / 250, 0), 1)
    return (width + (START.width - width) * share) / 2
  }
  return { line: winding(corners, 120), half }
})
