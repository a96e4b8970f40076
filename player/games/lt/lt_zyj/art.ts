import type { Art } from '../../../../art/drawing.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { copiesArt } from '../copies/art.ts'

export default {
  ...copiesArt('lt_zyj', [
    ['owl', 'forest'],
    ['penguin', 'snow'],
    ['tropical-fish', 'sea'],
    ['butterfly', 'meadow'],
    ['crab', 'beach'],
    ['rocket', 'space'],
    ['rooster', 'farm'],
    ['camel', 'desert'],
    ['bus', 'city'],
    ['bat', 'night'],
  ]),
  'lt_zyj/lt_zyj_right.mp3': right(3),
  'lt_zyj/lt_zyj_wrong.mp3': wrong(1),
} satisfies Art
