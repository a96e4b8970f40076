import { colours, shade } from '../../../../art/colours.ts'
import { type Art, sheet } from '../../../../art/drawing.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { type Colouring, finished } from '../../shared/joined-dots/joined-dots.art.ts'
import { flashingDot } from '../dots/art.ts'
import { pictures } from './pictures.ts'

const { yellow, orange, red, pink, purple, blue, sky, teal, green, lime, brown, cream, grey, ink, white } = colours

/** In the order of `pictures`. */
const colourings: Colouring[] = [
  // A waving elf.
  {
    areas: [
      ['4,5 6,5 8,3 9,3 7,6 7,9 9,9 7,10 6,10 5,9 4,10 3,10 3,8 2,7', green],
      ['4,5 3,4 3,2 7,2 7,4 6,5', cream],
      ['3,2 4,1 5,0 6,1 7,2', red],
    ],
    spots: [
      [4.2, 3.1, 0.25, ink],
      [5.8, 3.1, 0.25, ink],
      [5, 3.9, 0.3, red],
      [5, 6.4, 0.2, cream],
      [5, 7.6, 0.2, cream],
    ],
  },
  // A cap.
  {
    areas: [
      ['7,1 10,1 12,2 13,4 13,10 10,10 5,8 3,6 5,3', blue],
      ['3,6 5,8 10,10 13,10 14,12 12,13 7,13 4,12 1,10 1,7', orange],
    ],
    spots: [[9, 5.5, 1.3, yellow]],
  },
  // A cake with a candle.
  {
    areas: [
      ['1,5 4,7 6,7 9,5 9,8 7,9 3,9 1,8', brown],
      ['1,5 2,4 4,5 6,5 8,4 9,5 6,7 4,7', pink],
      ['2,4 2,2 5,1 8,2 8,4 6,5 4,5', cream],
    ],
    spots: [
      [5, 0, 0.38, orange],
      [5, 0.05, 0.2, yellow],
      [3.4, 3, 0.22, red],
      [5, 3.6, 0.22, red],
      [6.6, 3, 0.22, red],
    ],
  },
  // A whistle.
  {
    areas: [
      ['4,2 6,3 7,4 10,4 10,8 8,9 3,9 1,7 1,4 2,3', orange],
      ['6,3 7,4 10,4 10,8 7,8 6,7', yellow],
      ['3,5 4,5 5,6 5,7 4,8 3,8 2,7 2,6', ink],
    ],
    spots: [[3.5, 6.5, 0.9, teal]],
  },
  // A candy cane.
  {
    areas: [
      ['6,0 8,1 9,3 8,5 5,8 3,10 2,10 2,9 4,7 6,5 7,4 7,2 4,2 4,1', red],
      ['6,0 8,1 7,2 6,2', white],
      ['9,3 8,5 7,4 7,3', white],
      ['6,5 5,6 6,7 7,6', white],
      ['4,7 3,8 4,9 5,8', white],
    ],
  },
  // A lantern.
  {
    areas: [
      ['3,2 8,2 8,9 3,9', yellow],
      ['4,1 7,1 8,2 3,2', teal],
      ['3,9 8,9 7,10 4,10', teal],
      ['5,4 6,4 6,7 5,7', red],
    ],
  },
  // A duck.
  {
    areas: [
      ['5,1 8,1 10,3 10,5 9,7 11,8 14,8 14,11 12,13 9,14 5,14 3,13 2,11 2,9 3,7 1,6 2,4 3,2', yellow],
      ['2,4 1,6 3,7', orange],
      ['7,10 6,12 8,13 10,13 12,12 12,10', orange],
    ],
    spots: [
      [5.5, 3.8, 0.7, ink],
      [5.3, 3.5, 0.25, white],
    ],
  },
  // A microphone.
  {
    areas: [
      ['6,6 10,8 8,11 6,14 4,13 2,12 4,9', purple],
      ['10,0 12,1 14,3 14,6 12,8 10,8 6,6 6,3 8,1', grey],
    ],
    spots: [
      [10, 2.5, 0.35, white],
      [8, 4, 0.35, white],
      [12, 4, 0.35, white],
      [10, 5.5, 0.35, white],
      [5.6, 10.4, 0.5, yellow],
    ],
  },
  // A house.
  {
    areas: [
      ['1,5 10,5 10,9 1,9', cream],
      ['5,1 6,1 7,2 9,4 10,5 1,5 2,4 2,2 4,2', red],
      ['9,9 9,6 7,6 7,9', brown],
      ['2,8 2,6 6,6 6,8', sky],
    ],
    spots: [[8.5, 7.6, 0.16, yellow]],
  },
  // A screen.
  {
    areas: [
      ['5,8 6,8 6,9 7,9 7,10 4,10 4,9 5,9', grey],
      ['1,2 10,2 10,8 1,8', sky],
      ['1,8 4,5 6,7 8,4 10,6.5 10,8', green],
    ],
    spots: [[3, 3.6, 0.7, yellow]],
  },
  // An alarm clock.
  {
    areas: [
      ['2,1 3,1 4,2 2,4 1,3 1,2', yellow],
      ['7,2 8,1 9,1 10,2 10,3 9,4', yellow],
      ['2,8 2,10 3,9', orange],
      ['9,8 9,10 8,9', orange],
      ['4,2 7,2 9,4 10,6 9,8 8,9 6,10 5,10 3,9 2,8 1,6 2,4', white],
      ['5.3,6 5.5,3 5.7,6', ink],
      ['5.5,5.7 7.6,7 5.5,6.3', ink],
    ],
    spots: [
      [5.5, 6, 0.4, red],
      [3, 6, 0.18, ink],
      [8, 6, 0.18, ink],
      [5.5, 8.7, 0.18, ink],
    ],
  },
  // A diamond.
  {
    areas: [
      ['4,1 6,1 8,2 5,3 2,2', white],
      ['2,2 5,3 3,5 0,4', shade(sky, 0.4)],
      ['8,2 10,4 7,5 5,3', sky],
      ['5,3 7,5 3,5', shade(sky, 0.7)],
      ['0,4 3,5 5,9', sky],
      ['3,5 5,5 5,9', shade(sky, 0.4)],
      ['5,5 7,5 5,9', shade(blue, 0.3)],
      ['7,5 10,4 5,9', blue],
    ],
  },
  // A plane.
  {
    areas: [
      [
        '11,1 12,3 11,5 12,8 13,11 12,13 11,11 9,9 8,11 9,13 8,15 7,13 4,12 2,12 3,10 5,10 6,8 3,7 1,7 2,5 5,4 8,4 9,2',
        sky,
      ],
      ['11,1 12,3 11,5 8,4 9,2', red],
      ['9,13 8,15 7,13 4,12 2,12 3,10 5,10', red],
    ],
    spots: [
      [9.6, 5.9, 0.4, white],
      [8.5, 7.7, 0.4, white],
      [7.4, 9.5, 0.4, white],
    ],
  },
  // A pencil.
  {
    areas: [
      ['8,1 10,2 12,3 10,6 6,4', pink],
      ['6,4 10,6 9,8 7,11 3,9 5,6', yellow],
      ['3,9 7,11 5,13 3,14', cream],
      ['3,12 4.2,13.4 3,14', ink],
    ],
  },
  // A book.
  {
    areas: [
      ['1,10 9,10 12,1 14,4 11,13 2,13', white],
      ['5,1 12,1 11,4 10,7 9,10 1,10 2,7 3,5 4,3', purple],
      ['6,3 9.6,3 9,5 5.2,5', yellow],
    ],
  },
  // A fir tree.
  {
    areas: [
      ['5,9 6,9 6,11 5,11', brown],
      ['5,0 6,0 7,1 8,3 7,3 9,6 8,6 10,9 1,9 3,6 2,6 4,3 3,3 4,1', green],
    ],
    spots: [
      [5.5, 2.3, 0.35, yellow],
      [4.6, 4.8, 0.35, red],
      [6.7, 5.4, 0.35, yellow],
      [3.8, 7.7, 0.35, yellow],
      [5.7, 7.2, 0.35, red],
      [7.6, 8, 0.35, lime],
    ],
  },
]

export default {
  'jx_lx/jx_lx_circle.png': flashingDot,
  'jx_lx/jx_lx.png': sheet(
    600,
    600,
    (g, { frame }) => {
      const { grid, lines } = pictures[frame]
      const cell = 600 / grid
      finished(g, lines, colourings[frame], { origin: cell / 2, cell, line: 9 })
    },
    { fewColours: true },
  ),
  'jx_lx/right.mp3': right(2),
  'jx_lx/wrong.mp3': wrong(),
} satisfies Art
