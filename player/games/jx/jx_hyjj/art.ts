import { scoreboard } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, each, image, sheet } from '../../../../art/drawing.ts'
import { progress } from '../../../../art/motion.ts'
import { cross, disc, fill, tick } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { text } from '../../../../art/text.ts'
import { numberEnds } from '../../shared/scoreboard.ts'

/** Faces that differ in their ears, manes and snouts, not by colour alone. */
const faces = [
  'rabbit-face',
  'lion',
  'frog',
  'elephant',
  'monkey-face',
  'pig-face',
  'unicorn',
  'panda',
  'owl',
  'cow-face',
  'fox',
  'octopus',
  'mouse-face',
  'penguin',
  'dragon-face',
]

/** Pixels of a file for a design pixel: the same for faces and panel, since the game scales them alike. */
const scale = 1080 / 768
const [level, lives, rest, score] = numberEnds

export default {
  ...each(faces, (name, k) => [
    `jx_hyjj/jx_hyjj_item${k}.png`,
    image(120, 120, g => sticker(g, name, 60, 60, 118, { inked: true }), { scale }),
  ]),

  ...each([1, 2, 3], second => [
    `jx_hyjj/jx_hyjj_countdown_${second}.png`,
    image(
      40,
      40,
      g => {
        fill(g, disc(20, 20, 17), colours.yellow, { rim: 2.5, rimColour: colours.ink })
        text(g, `${second}`, 20, 20, 26)
      },
      { scale },
    ),
  ]),

  'jx_hyjj/jx_hyjj_panel.png': scoreboard({ width: 616, height: 71, scale }, [
    { icon: 'bar-chart', right: level },
    { icon: 'red-heart', right: lives },
    { icon: 'framed-picture', right: rest },
    { icon: 'star', right: score },
  ]),

  'jx_hyjj/jx_hyjj_right.png': sheet(100, 100, (g, { frame }) =>
    tick(g, 50, 50, 48, colours.green, progress(frame, -1, 6)),
  ),
  'jx_hyjj/jx_hyjj_wrong.png': sheet(100, 100, (g, { frame }) =>
    cross(g, 50, 50, 48, colours.red, progress(frame, -1, 6)),
  ),
  'jx_hyjj/jx_hyjj_right.m4a': right(),
  'jx_hyjj/jx_hyjj_wrong.m4a': wrong(),
} satisfies Art
