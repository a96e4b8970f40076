import { panel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, image } from '../../../../art/drawing.ts'
import { click, wrong } from '../../../../art/sound.ts'

export default {
  // Yellow: on it both eyes read the blue words, one through the red lens and one through the blue.
  'tsa_setb/tsa_setb_board.png': image(
    300,
    100,
    g => panel(g, 0, 0, 300, 100, { colour: colours.yellow, rim: colours.ink, radius: 40 }),
    { scale: 2 },
  ),
  'tsa_setb/tsa_setb_right.mp3': click(),
  'tsa_setb/tsa_setb_wrong.mp3': wrong(),
} satisfies Art
