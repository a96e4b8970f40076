import { panel } from '../../../art/boards.ts'
import { colours } from '../../../art/colours.ts'
import { type Brush, image, sheet } from '../../../art/drawing.ts'
import { scoreWord } from './score-words.art.ts'

type Place = readonly [across: number, down: number]

interface Scores {
  level: Place
  rest: Place
  chances: Place
  time: Place
  score: Place
}

/** A board for the scores. Numbers that count down have their word above them, the others on their left. */
export const searchPanel = (corner: Place, width: number, height: number, { level, score, ...counts }: Scores) =>
  image(
    width,
    height,
    (g, moment) => {
      // The panel begins at least 2 pixels below the screen's upper edge, even if its picture begins above the screen.
      const top = Math.max(0, 2 - corner[1])
      panel(g, 0, top, width, height - top, { rim: colours.orange, radius: 30, border: 5 })
      g.translate(-corner[0], -corner[1])
      scoreWord(g, moment, 'level', [level[0] - 52, level[1]], 21)
      scoreWord(g, moment, 'score', [score[0] - 80, score[1]], 21)
      for (const [word, [across, down]] of Object.entries(counts)) {
        scoreWord(g, moment, word as keyof typeof counts, [across, down - 29], 18)
      }
    },
    { scale: 2 },
  )

/** A circle drawn by hand, that ends a little beyond its beginning; the first frame is empty. */
export const penCircle = (width: number, height: number, thickness = 0.055) =>
  sheet(width, height, (g, { frame, frames }) => {
    const drawn = frame / (frames - 1)
    const line = Math.min(width, height) * thickness
    g.lineCap = 'round'
    for (const [stroke, colour] of [
      [1.9 * line, colours.white],
      [line, '#e0143c'],
    ] as const) {
      g.strokeStyle = colour
      g.lineWidth = stroke
      g.beginPath()
      for (let k = 0; k <= 60 * drawn; k++) {
        const [angle, far] = [(k / 60) * 2.12 * Math.PI - 2, 0.5 - k / 1600]
        g.lineTo(
          width / 2 + (width * far - line) * Math.cos(angle),
          height / 2 + (height * far - line) * Math.sin(angle),
        )
      }
      if (drawn) g.stroke()
    }
  })

export function frameAround(g: Brush, [x, y]: Place, width: number, height: number) {
  panel(g, x - 10, y - 10, width + 20, height + 20, { rim: colours.orange, radius: 16, border: 6 })
}
