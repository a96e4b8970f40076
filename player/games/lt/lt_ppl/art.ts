import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { box, disc, fill, polygon } from '../../../../art/shapes.ts'
import { pop, sound, voice } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { nightScene } from '../pictures.art.ts'
import { sizes } from './measures.ts'

const WIDTH = 1850
const { panel, launcher, base, rows, muzzle } = sizes

/** A light grey that both eyes see. */
const rim = '#b9bfd2'

/** Black inside: the two eyes' images add up only on black. */
function drawPanel(g: Brush) {
  g.translate(panel.width / 2 - panel.x, panel.height / 2 - panel.y)
  const frame = { rim: 4, rimColour: rim, flat: true }
  const { left, top, width } = sizes.box
  fill(g, box(sizes.score.x - 70, top - 47, 140, 38, 19), '#000000', frame)
  fill(g, box(left - 20, top - 4, width + 26, 690, 22), '#000000', frame)
  sticker(g, 'star', sizes.score.x - 72, top - 28, 46)
  // An apple that comes to rest below this line may lose the round.
  g.setLineDash([10, 14])
  g.strokeStyle = '#6a6a6a'
  g.lineWidth = 3
  g.beginPath()
  g.moveTo(left - 10, rows.top + rows.height + 4)
  g.lineTo(left + width - 4, rows.top + rows.height + 4)
  g.stroke()
}

/** An arrow on a ring for the apple. */
function drawLauncher(g: Brush) {
  const middle = launcher.width / 2
  const at = launcher.height / 2 + muzzle.y - launcher.y
  const tip: Point[] = [
    [middle, 0],
    [middle + 20, 30],
    [middle - 20, 30],
  ]
  g.fillStyle = rim
  g.fill(polygon(tip))
  g.fill(disc(middle, at, 32))
  g.fillStyle = '#000000'
  g.fill(disc(middle, at, 28.5))
}

/** A cart that a hedgehog pushes. Both stay above the picture's lowest rows, where the apples' box has its edge. */
function drawBase(g: Brush) {
  const paint = (g: Brush) => {
    fill(g, box(4, 8, 150, 14, 6), colours.wood)
    for (const x of [24, 134]) {
      fill(g, disc(x, 23, 10), colours.brown, { rim: 1 })
      fill(g, disc(x, 23, 4), colours.cream)
    }
    emoji(g, 'hedgehog', 178, 12, 54)
  }
  inOneColour(g, '#ffffff', paint, { detail: 0.75 })
}

/** Whole at first, then it bursts. */
function drawApple(g: Brush, frame: number) {
  if (!frame) return emoji(g, 'red-apple', 80, 78, 154)
  const far = frame / 4
  g.globalAlpha = 1 - 0.6 * far
  for (let k = 0; k < 9; k++) {
    const angle = (k * 2 * Math.PI) / 9
    const [x, y] = [80 + Math.cos(angle) * (22 + 44 * far), 78 + Math.sin(angle) * (22 + 44 * far)]
    fill(g, disc(x, y, 22 * (1.1 - far)), colours.red, { rim: 2 })
  }
}

const apple = (eye?: string) =>
  sheet(160, 156, (g, { frame }) => {
    if (eye) inOneColour(g, eye, g => drawApple(g, frame), { detail: 0.45 })
    else drawApple(g, frame)
  })

const dot = (colour: string) => image(16, 16, g => fill(g, disc(8, 8, 6), colour, { flat: true }), { scale: 2 })

export default {
  'lt_ppl/lt_ppl_bg.png': image(WIDTH, 768, g => nightScene(g, 'farm', WIDTH, 768, { grey: true }), {
    scale: 1.5,
    fewColours: true,
  }),
  'lt_ppl/lt_ppl_panel.png': image(panel.width, panel.height, drawPanel, { scale: 2 }),
  'lt_ppl/lt_ppl_send_top.png': image(launcher.width, launcher.height, drawLauncher, { scale: 2 }),
  'lt_ppl/lt_ppl_send_bottom.png': image(base.width, base.height, drawBase, { scale: 2 }),
  'lt_ppl/lt_ppl_apple_boom_r.png': apple(eyeRed),
  'lt_ppl/lt_ppl_apple_boom_b.png': apple(eyeBlue),
  'lt_ppl/lt_ppl_apple_boom_n.png': apple(),
  'lt_ppl/lt_ppl_normal_apple.png': image(160, 156, g => drawApple(g, 0)),
  ...each(
    [
      ['red', eyeRed],
      ['blue', eyeBlue],
      ['normal', colours.white],
    ],
    ([name, colour]) => [`lt_ppl/lt_ppl_${name}_point.png`, dot(colour)],
  ),
  'lt_ppl/lt_ppl_shoot.mp3': sound([voice('wind', 'C5>C6:2', { volume: 0.6 }), voice('pluck', 'G4:2')]),
  'lt_ppl/lt_ppl_bomb.mp3': pop(),
} satisfies Art
