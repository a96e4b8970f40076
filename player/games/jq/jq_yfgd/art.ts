import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { box, disc, fill, polygon } from '../../../../art/shapes.ts'
import { right, sound, voice, wrong } from '../../../../art/sound.ts'
import { nextButton } from '../answer-buttons.art.ts'
import { scorePanel } from '../score-words.art.ts'
import { wideStage } from '../stages.art.ts'
import { corner, edgeAt, foot, keys, scores } from './keys.ts'

/** The corners of a key's face, in design pixels from the left upper corner of the layer's 4:3 part. */
const faceOf = (key: number, gap = 2): Point[] => {
  const top = keys[key].at[1] + 2
  return [
    [edgeAt(key, top) + gap, top],
    [edgeAt(key + 1, top) - gap, top],
    [edgeAt(key + 1, foot) - gap, foot],
    [Math.max(edgeAt(key, foot) + gap, keys[key].at[0]), foot],
  ]
}

/** A key's picture has nothing but its face, so that it takes presses just there. */
const face = (key: number, lit: boolean) => {
  const [x, y] = keys[key].at
  const { colour, animal } = keys[key]
  return image(
    Math.ceil(edgeAt(key + 1, y) - x + 4),
    foot - y + 4,
    g => {
      g.translate(-x, -y)
      const shape = polygon(faceOf(key))
      fill(g, shape, lit ? colours.white : colour, lit ? { rim: 3, rimColour: colours.yellow } : { flat: true })
      const down = 646
      const across = (edgeAt(key, down) + edgeAt(key + 1, down)) / 2
      fill(g, disc(across, down, 17), lit ? colours.yellow : shade(colour, 0.75), { flat: true })
      emoji(g, animal, across, down, 28)
      if (lit) emoji(g, 'musical-note', (edgeAt(key, 575) + edgeAt(key + 1, 575)) / 2, 575, 34)
    },
    { scale: 2 },
  )
}

/** A slanting toy, on which the keys lie, and a mouse that sings above it. */
function drawToy(g: Brush) {
  g.translate(-512, 0)
  const last = keys.length
  const around = (far: number): Point[] => [
    [edgeAt(0, 490 - far) - far, 490 - far],
    [edgeAt(last, 484 - far) + far, 484 - far],
    [edgeAt(last, foot + far) + far, foot + far],
    [edgeAt(0, foot + far) - far, foot + far],
  ]
  g.fillStyle = 'rgba(40, 30, 70, 0.35)'
  g.fill(polygon(around(40).map(([x, y]): Point => [x + 10, y + 22])))
  fill(g, polygon(around(36)), colours.orange, { rim: 4 })
  fill(g, polygon(around(10)), '#fff2cf', { flat: true })
  for (const [name, x, y, size] of [
    ['musical-notes', 300, 330, 110],
    ['musical-note', 700, 290, 80],
    ['mouse-face', 512, 390, 130],
    ['microphone', 600, 424, 60],
  ] as const) {
    emoji(g, name, x, y, size)
  }
  g.translate(512, 0)
  panel(g, -232, 22, 708, 62, { rim: colours.orange, radius: 28, border: 6 })
}

export default {
  'jq_yfgd/jq_yfgd_bg_{ratio}.png': wideStage('meadow', 1.88, drawToy),
  'jq_yfgd/jq_yfgd_top.png': scorePanel({ corner, width: 700, height: 32 }, scores),
  'jq_yfgd/jq_yfgd_answer.png': image(
    964,
    460,
    g => {
      panel(g, 0, 0, 964, 460, { rim: colours.orange, radius: 40, border: 8 })
      emoji(g, 'eyes', 482, 90, 90)
    },
    { scale: 2 },
  ),
  'jq_yfgd/jq_yfgd_next.png': nextButton,
  'jq_yfgd/jq_yfgd_keys.png': sheet(300, 254, (g, { frame }) => {
    const { colour, animal } = keys[frame]
    fill(g, box(8, 8, 284, 238, 40), colour, { rim: 8, rimColour: colours.white })
    fill(g, disc(150, 127, 92), shade(colour, 0.75), { flat: true })
    emoji(g, animal, 150, 127, 156)
  }),
  ...each(keys, (_, key) => [`jq_yfgd/jq_yfgd_music${key + 1}.png`, face(key, false)]),
  ...each(keys, (_, key) => [`jq_yfgd/jq_yfgd_music${key + 1}_play.png`, face(key, true)]),
  ...each(keys, ({ note }, key) => [
    `jq_yfgd/jq_yfgd_audio${key + 1}.mp3`,
    sound([voice('bell', `${note}:4`), voice('marimba', `${note}:2`)]),
  ]),
  'jq_yfgd/jq_yfgd_correct.mp3': right(-1),
  'jq_yfgd/jq_yfgd_error.mp3': wrong(-1),
} satisfies Art
