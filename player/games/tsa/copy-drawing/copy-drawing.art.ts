import { scoreboard } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image } from '../../../../art/drawing.ts'
import { ball, disc, fill } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { type Colouring, finished } from '../../shared/joined-dots/joined-dots.art.ts'
import { BOARD, numberEnds } from './measures.ts'
import { pictures } from './pictures.ts'

const { yellow, orange, red, pink, purple, blue, sky, teal, green, lime, brown, wood, cream, grey, ink, white } =
  colours

/** In the order of `pictures`. */
const colourings: Colouring[] = [
  // A pencil.
  {
    areas: [
      ['2,-1 4,1 1,4 -1,2', yellow],
      ['2,-1 4,1 3.3,1.7 1.3,-0.3', pink],
      ['-1,2 1,4 -1,4', cream],
      ['-1,3.3 -0.3,4 -1,4', ink],
    ],
  },
  // A rubber.
  {
    areas: [
      ['2,-1 3,-1 4,0 4,1', pink],
      ['-1,2 1,4 0,4 -1,3', pink],
      ['2,-1 4,1 1,4 -1,2', blue],
      ['1,0 3,2 2,3 0,1', white],
    ],
  },
  // A book.
  {
    areas: [
      ['3,-1 4,0 3,4 2,3', white],
      ['-1,3 2,3 3,4 0,4', white],
      ['0,-1 3,-1 2,3 -1,3', purple],
      ['0.5,0 2.25,0 2,1 0.25,1', yellow],
    ],
  },
  // A house.
  {
    areas: [
      ['0,2 4,2 4,5 0,5', cream],
      ['2,-1 5,2 -1,2', red],
      ['1,5 1,4 2,3 3,4 3,5', brown],
    ],
    spots: [
      [2, 0.9, 0.42, ink],
      [2, 0.9, 0.32, sky],
      [2.6, 4.2, 0.11, yellow],
    ],
  },
  // A sailing boat.
  {
    areas: [
      ['-1,3 5,3 4,4 0,4', red],
      ['0,4 4,4 3,5 1,5', brown],
      ['2,-1 5,2 2,2', yellow],
      ['2,-1 2,2 0,2', white],
    ],
    spots: [
      [1, 3.5, 0.17, white],
      [2, 3.5, 0.17, white],
      [3, 3.5, 0.17, white],
    ],
  },
  // A butterfly.
  {
    areas: [
      ['2,0 4,-1 5,1 3,2', orange],
      ['2,0 0,-1 -1,1 1,2', orange],
      ['3,2 5,3 4,5 2,5', purple],
      ['1,2 -1,3 0,5 2,5', purple],
      ['2,0 3,2 2,5 1,2', brown],
    ],
    spots: [
      [3.6, 0.5, 0.4, yellow],
      [0.4, 0.5, 0.4, yellow],
      [3.6, 3.8, 0.35, pink],
      [0.4, 3.8, 0.35, pink],
      [1.75, 1.5, 0.13, white],
      [2.25, 1.5, 0.13, white],
    ],
  },
  // A rocket.
  {
    areas: [
      ['5,3 7,5 7,7 5,5', red],
      ['1,3 -1,5 -1,7 1,5', red],
      ['2,5 2,6 3,7 4,6 4,5', orange],
      ['3,-1 5,1 5,5 1,5 1,1', white],
      ['3,-1 4,0 2,0', red],
      ['3,1 4,2 3,3 2,2', sky],
    ],
    spots: [[3, 5.7, 0.35, yellow]],
  },
  // A fish.
  {
    areas: [
      ['1,1 2,1 4,-1 4,1 5,2 5,4 4,5 3,7 2,5 1,5 2,4 2,2', orange],
      ['-1,2 1,1 2,2 2,4 1,5 -1,4 0,3', yellow],
      ['5,2 7,0 6,3 7,6 5,4', red],
    ],
    spots: [
      [0.8, 2.3, 0.38, white],
      [0.7, 2.3, 0.2, ink],
      [3, 2.4, 0.25, yellow],
      [4, 3.2, 0.25, yellow],
      [3, 4, 0.25, yellow],
    ],
  },
  // A cat.
  {
    areas: [
      ['-1,-1 1,1 5,1 7,-1 7,4 6,6 4,7 2,7 0,6 -1,4', orange],
      ['-0.5,0.3 0.6,1.4 -0.5,2', pink],
      ['6.5,0.3 5.4,1.4 6.5,2', pink],
      ['1,2 2,3 1,4 0,3', lime],
      ['5,2 6,3 5,4 4,3', lime],
      ['2,5 4,5 3,6', pink],
    ],
    spots: [
      [1, 3, 0.3, ink],
      [5, 3, 0.3, ink],
    ],
  },
  // A robot.
  {
    areas: [
      ['1,0 7,0 7,3 1,3', sky],
      ['1,3 7,3 7,7 1,7', blue],
      ['-1,3 1,3 1,6 -1,6', grey],
      ['7,3 9,3 9,6 7,6', grey],
      ['1,7 3,7 3,9 1,9', grey],
      ['5,7 7,7 7,9 5,9', grey],
      ['2,1 3,1 3,2 2,2', yellow],
      ['5,1 6,1 6,2 5,2', yellow],
    ],
    spots: [
      [4, -1, 0.26, red],
      [2.7, 5, 0.4, red],
      [4, 5, 0.4, yellow],
      [5.3, 5, 0.4, lime],
    ],
  },
  // A castle.
  {
    areas: [
      ['1,5 2,5 2,4 3,4 3,5 5,5 5,4 6,4 6,5 7,5 7,9 1,9', wood],
      ['-1,3 1,3 1,9 -1,9', cream],
      ['7,3 9,3 9,9 7,9', cream],
      ['0,1 1,3 -1,3', red],
      ['8,1 9,3 7,3', red],
      ['0,-1 2,-1 0,0', yellow],
      ['8,-1 6,-1 8,0', yellow],
      ['3,9 3,7 4,6 5,7 5,9', brown],
    ],
    spots: [
      [0, 4.6, 0.35, ink],
      [8, 4.6, 0.35, ink],
    ],
  },
  // A lorry.
  {
    areas: [
      ['-1,1 5,1 5,3 -1,3', white],
      ['-1,3 5,3 5,5 -1,5', teal],
      ['-1,5 5,5 5,7 -1,7', white],
      ['5,3 7,3 9,5 9,7 5,7', red],
      ['6,4 7,4 8,5 6,5', sky],
      ['0,7 0,8 1,9 2,9 3,8 3,7', ink],
      ['5,7 5,8 6,9 7,9 8,8 8,7', ink],
    ],
    spots: [
      [1.5, 7.8, 0.6, grey],
      [6.5, 7.8, 0.6, grey],
      [8.6, 6.3, 0.25, yellow],
    ],
  },
  // An owl.
  {
    areas: [
      ['0,-1 2,0 6,0 8,-1 8,4 6,5 6,9 2,9 2,5 0,4', wood],
      ['2,0 6,0 4,2', brown],
      ['0,4 2,5 2,9 0,8 -1,7 -1,5', brown],
      ['8,4 6,5 6,9 8,8 9,7 9,5', brown],
      ['2,5 3,6 4,5 5,6 6,5 6,9 2,9', cream],
      ['2,6 3,7 4,6 5,7 6,6 6,7 5,8 4,7 3,8 2,7', yellow],
      ['2,1 3,2 2,3 1,2', white],
      ['6,1 7,2 6,3 5,2', white],
      ['3,3 5,3 4,4', orange],
    ],
    spots: [
      [2, 2, 0.4, ink],
      [6, 2, 0.4, ink],
    ],
  },
  // A balloon.
  {
    areas: [
      ['3,-1 1,0 -1,2 -1,4 1,6 3,7 1,4 1,2', red],
      ['3,-1 1,2 1,4 3,7', yellow],
      ['3,-1 5,-1 5,7 3,7', red],
      ['5,-1 7,2 7,4 5,7', yellow],
      ['5,-1 7,0 9,2 9,4 7,6 5,7 7,4 7,2', red],
      ['3,8 5,8 5,9 3,9', wood],
    ],
  },
  // A steam engine.
  {
    areas: [
      ['4,1 3,0 4,-1 5,-1 6,0 7,-1 8,-1 9,0 8,1', white],
      ['0,1 -1,0 0,-1 1,-1 2,0 1,1', white],
      ['2,4 7,4 8,5 8,7 2,7', green],
      ['-1,3 2,3 2,7 -1,7', red],
      ['5,4 5,3 4,2 7,2 6,3 6,4', ink],
      ['8,6 9,7 8,7', yellow],
      ['0,4 1,4 1,5 0,5', sky],
      ['-1,7 -1,8 0,9 1,9 2,8 2,7', grey],
      ['4,7 4,8 5,9 6,9 7,8 7,7', grey],
    ],
    spots: [
      [0.5, 7.8, 0.4, red],
      [5.5, 7.8, 0.4, red],
    ],
  },
]

/** A picture's side. The game shows it half as large. */
const SIDE = 880
const MARGIN = 24

const paintPicture = (number: number) => (g: Brush) => {
  const { grid, lines } = pictures[number]
  const cell = (SIDE - 2 * MARGIN) / (grid + 1)
  finished(g, lines, colourings[number], { origin: MARGIN + cell, cell, line: 14 })
}

/** A dot that stands over the pattern. Its rings set it off from light and dark places. */
export function brightDot(g: Brush, colour: string) {
  fill(g, disc(60, 60, 60), ink, { flat: true })
  fill(g, disc(60, 60, 50), white, { flat: true })
  ball(g, 60, 60, 38, colour)
}

/** A dot for one eye alone, or in black for both. */
export const plainDot = (g: Brush, colour: string) => fill(g, disc(60, 60, 58), colour, { flat: true })

/** All files of a game in which a drawing is copied, but for its dots. */
export const drawingFiles = (id: string): Art => ({
  ...each(pictures, (_, k) => [
    `${id}/${id}_level${Math.floor(k / 3) + 1}_${(k % 3) + 1}.png`,
    image(SIDE, SIDE, paintPicture(k), { fewColours: true }),
  ]),
  [`${id}/${id}_scoreboard.png`]: scoreboard({ width: BOARD.width, height: BOARD.height, scale: 2 }, [
    { icon: 'bar-chart', right: numberEnds.level },
    { icon: 'stopwatch', right: numberEnds.time },
    { icon: 'star', right: numberEnds.score },
  ]),
  [`${id}/${id}_right.mp3`]: right(3),
  [`${id}/${id}_wrong.mp3`]: wrong(),
})
