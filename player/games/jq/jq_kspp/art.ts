import { button, panel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { arrow, box, cross, disc, fill, star, tick } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { answerButton } from '../answer-buttons.art.ts'
import { tallStage } from '../stages.art.ts'
import { opening } from './measures.ts'

/** A house with a window behind which the pictures pass. */
function drawHouse(g: Brush) {
  g.translate(512, 0)
  fill(g, box(-300, 220, 600, 470, 30), '#f3b36b', { rim: 4 })
  g.fillStyle = colours.red
  g.beginPath()
  g.moveTo(-360, 236)
  g.lineTo(0, 70)
  g.lineTo(360, 236)
  g.closePath()
  g.fill()
  emoji(g, 'owl', 2, 178, 90)
  const { left, top, width, height } = opening
  panel(g, left - 22, top - 22, width + 44, height + 44, {
    rim: colours.brown,
    colour: '#fffdf4',
    radius: 20,
    border: 20,
  })
  panel(g, -270, 520, 540, 60, { rim: colours.orange, radius: 26, border: 5 })
}

/** Two families of three: badges whose stars have more or fewer points, and cats that differ in their cheeks. */
function drawPicture(g: Brush, frame: number) {
  const kind = frame % 3
  if (frame < 3) {
    fill(g, disc(100, 100, 88), colours.sky, { rim: 5, rimColour: colours.ink })
    fill(g, star(100, 102, 64, { points: [4, 5, 8][kind], inner: 0.5 }), colours.yellow, {
      rim: 4,
      rimColour: colours.ink,
    })
    return
  }
  emoji(g, 'cat-face', 100, 100, 196)
  for (const side of [-1, 1]) {
    const [x, y] = [100 + side * 52, 122]
    if (kind === 1) fill(g, disc(x, y, 17), colours.red, { flat: true })
    if (kind === 2) fill(g, star(x, y, 21), colours.blue, { flat: true })
  }
}

/** The frames of a button: at rest, with the pointer over it, pressed, and let go. */
const goButton = sheet(226, 84, (g, { frame }) => {
  const pressed = frame === 2
  button(g, 2, 2, 222, 79, { colour: frame === 1 ? colours.lime : colours.green, pressed })
  const y = pressed ? 43 : 37
  fill(g, arrow(56, y, 22, 90), colours.white, { rim: 2 })
  text(g, '开始', 138, y, 42)
})

export default {
  'jq_kspp/jq_kspp_stage_{ratio}.jpg': tallStage('night'),
  'jq_kspp/jq_kspp_bg.png': image(1024, 768, drawHouse, { scale: 2 }),
  'jq_kspp/jq_kspp_pic.png': sheet(201, 201, (g, { frame }) => drawPicture(g, frame)),
  'jq_kspp/jq_kspp_go.png': goButton,
  'jq_kspp/jq_kspp_no.png': answerButton('no'),
  'jq_kspp/jq_kspp_yes.png': answerButton('yes'),
  'jq_kspp/jq_kspp_tick.png': image(110, 110, g => tick(g, 55, 55, 68), { scale: 2 }),
  'jq_kspp/jq_kspp_cross.png': image(110, 110, g => cross(g, 55, 55, 68), { scale: 2 }),
  'jq_kspp/jq_kspp_correct.mp3': right(6),
  'jq_kspp/jq_kspp_wrong.mp3': wrong(5),
} satisfies Art
