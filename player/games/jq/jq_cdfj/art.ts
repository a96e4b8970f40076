import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { outlined } from '../../../../art/figures.ts'
import { scene } from '../../../../art/scenes.ts'
import { box, fill } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'

/** Things that are easily told apart. They're drawn as lines only, so each still shows when others lie over it. */
const pictures =
  `anchor green-apple automobile balloon banana bell bird bone butterfly candle carrot cherries cloud tooth deciduous-tree
  dolphin duck elephant fish fork-and-knife glasses hammer heart-suit hourglass-done key kite ladder light-bulb magnet
  maple-leaf mushroom musical-note pear penguin lemon rabbit sailboat scissors snail snowman star sun teapot tent trophy
  trumpet turtle tulip t-shirt umbrella watermelon whale wrench high-heeled-shoe socks crescent-moon spiral-shell
  soft-ice-cream envelope puzzle-piece billed-cap baby-bottle`.split(/\s+/)

const inks = ['#d1273f', '#1d6fd1', '#0b8a3e', '#8a3fd1', '#c25a00', '#0a7f86', '#3b2a52']

/** A striped awning behind the pile. */
function awning(g: Brush) {
  const [stripe, hem] = [96, 262]
  for (let k = 0; k < 20; k++) {
    const colour = k % 2 ? '#6f7fe8' : '#5262c9'
    const cloth = box(k * stripe, -60, stripe, hem + 60 + stripe / 2, stripe / 2)
    fill(g, cloth, colour, { flat: true, rim: 2, rimColour: '#3d4aa3' })
  }
}

export default {
  'jq_cdfj/jq_cdfj_stage.png': image(1920, 1080, g => scene(g, 'meadow', 1920, 1080), { fewColours: true }),

  // It's stretched to the shape of the screen, so it has nothing that a little more or less width would spoil.
  'jq_cdfj/jq_cdfj_bg.png': image(1920, 1080, awning),

  'jq_cdfj/jq_cdfj_front.png': sheet(100, 100, (g, { frame }) =>
    outlined(g, pictures[frame], 50, 50, 96, { colour: inks[frame % inks.length], width: 4 }),
  ),

  'jq_cdfj/jq_cdfj_box.png': sheet(522, 322, (g, { frame }) => {
    const isFound = frame === 1
    const rim = isFound ? colours.green : colours.yellow
    fill(g, box(6, 6, 510, 310, 56), rim, { rim: 3, rimColour: shade(rim, -0.5) })
    fill(g, box(26, 26, 470, 270, 38), isFound ? '#d9f7d0' : colours.cream, { flat: true })
  }),

  'jq_cdfj/jq_cdfj_correct.mp3': right(),
  'jq_cdfj/jq_cdfj_wrong.mp3': wrong(),
} satisfies Art
