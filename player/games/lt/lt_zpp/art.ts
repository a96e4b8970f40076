import type { Art } from '../../../../art/drawing.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { copiesArt } from '../copies/art.ts'

export default {
  ...copiesArt('lt_zpp', [
    ['panda-face', 'forest'],
    ['snowman', 'snow'],
    ['octopus', 'sea'],
    ['lady-beetle', 'meadow'],
    ['turtle', 'beach'],
    ['alien', 'space'],
    ['pig-face', 'farm'],
    ['cactus', 'desert'],
    ['automobile', 'city'],
    ['hedgehog', 'night'],
  ]),
  'lt_zpp/lt_zpp_right.mp3': right(1),
  'lt_zpp/lt_zpp_wrong.mp3': wrong(3),
} satisfies Art
