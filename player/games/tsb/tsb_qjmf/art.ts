import { scoreboard } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { doll, type Limb } from '../../../../art/doll.ts'
import { type Art, type Brush, each, image, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { swing } from '../../../../art/motion.ts'
import { dice, hills, sky, WIDEST } from '../../../../art/scenes.ts'
import { box, disc, fill, flower } from '../../../../art/shapes.ts'
import { drop, right } from '../../../../art/sound.ts'
import { livesThenRest } from '../measures.ts'

const white = { rim: 3, rimColour: colours.white }
const ink = { rim: 3, rimColour: colours.ink }

/** Evening, so that the white threads show. On the bank to the right hangs a slate for the typed letter. */
function drawGarden(g: Brush) {
  sky(g, WIDEST, 768, ['#16285c', '#3f7f96'])
  const roll = dice(3)
  for (let k = 0; k < 90; k++) fill(g, disc(roll(0, WIDEST), roll(0, 420), roll(0.8, 2)), '#c9dcff', { flat: true })
  hills(g, WIDEST, 768, 610, '#2c6a63', { seed: 4 })
  hills(g, WIDEST, 768, 690, '#245a4c', { seed: 7, swell: 14 })
  for (const side of [-1, 1]) {
    for (let k = 4; k >= 0; k--) {
      const size = 190 + 40 * (k % 2)
      emoji(g, k % 2 ? 'deciduous-tree' : 'evergreen-tree', WIDEST / 2 + side * (590 + 84 * k), 522 - size / 2, size)
    }
    const left = side < 0 ? WIDEST / 2 - 936 : WIDEST / 2 + 320
    fill(g, box(left, 508, 616, 300, 34), '#6d4c3d', ink)
    fill(g, box(left, 508, 616, 20, 10), '#3f8f63', ink)
  }
  fill(g, box(WIDEST / 2 + 344, 520, 130, 58, 10), colours.ink, { flat: true, rim: 5, rimColour: colours.wood })
}

/** A spider that hangs head down, in a frame of 218 × 240. Around (110, 92) its back has a dark spot for the letter. */
function drawSpider(g: Brush, spot: string, t = 0) {
  const colour = '#b79cf2'
  const legs = [-1, 1].flatMap(side =>
    [0, 1, 2, 3].map((k): Limb => {
      const wriggle = 7 * Math.sin(2 * Math.PI * (t + k / 4 + (side < 0 ? 0 : 0.5)))
      const at = (aside: number, down: number): Point => [109 + side * aside, down]
      return [colour, 7, at(20, 140), at(62 + 6 * k, 96 + 34 * k), at(92 - 8 * k, 62 + 50 * k + wriggle)]
    }),
  )
  doll(g, [...legs, [colour, 56, [109, 166]], [colour, 98, [110, 92]]])
  fill(g, disc(110, 92, 41), spot, { flat: true })
  for (const side of [-1, 1]) {
    fill(g, disc(109 + side * 12, 168, 9), colours.white, { flat: true })
    fill(g, disc(109 + side * 11, 171, 4.5), colours.ink, { flat: true })
  }
}

function drawSpiderIcon(g: Brush, x: number, y: number, size: number) {
  g.save()
  g.translate(x, y)
  g.scale(size / 180, size / 180)
  g.translate(-109, -120)
  drawSpider(g, colours.ink)
  g.restore()
}

/** Each kind of bee wears its own. */
const hats: ((g: Brush) => void)[] = [
  g => emoji(g, 'crown', 80, 26, 44),
  g => emoji(g, 'top-hat', 80, 22, 46),
  g => flower(g, 52, 42, 17, colours.pink),
  g => emoji(g, 'sunglasses', 80, 72, 62),
]

/** A round bee in a frame of 160 × 160. */
function drawBee(g: Brush, kind: number, t = 0) {
  g.translate(0, 5 * swing(t))
  for (const side of [-1, 1]) {
    g.save()
    g.translate(80 + side * 32, 74)
    g.rotate(side * (0.5 - 0.5 * Math.abs(Math.sin(11 * Math.PI * t))))
    g.scale(1, 0.62)
    fill(g, disc(side * 18, 0, 24), '#dff3ff', ink)
    g.restore()
  }
  fill(g, disc(80, 90, 42), colours.yellow, white)
  g.save()
  g.clip(disc(80, 90, 42))
  for (const y of [96, 114]) fill(g, box(30, y, 100, 10), colours.ink, { flat: true })
  g.restore()
  for (const side of [-1, 1]) {
    fill(g, disc(80 + side * 15, 74, 8), colours.white, { flat: true })
    fill(g, disc(80 + side * 15, 74, 4.5), colours.ink, { flat: true })
  }
  g.strokeStyle = colours.ink
  g.lineWidth = 3
  g.lineCap = 'round'
  g.beginPath()
  g.arc(80, 78, 9, 0.5, Math.PI - 0.5)
  g.stroke()
  hats[kind](g)
}

/** A spider with its bee. The thread ends a fifth down the frame. */
const catching = (spot: string) =>
  image(218, 240, g => {
    g.save()
    g.translate(109, 0)
    g.scale(0.72, 0.72)
    g.translate(-109, -30)
    drawSpider(g, spot)
    g.restore()
    g.translate(49, 112)
    g.scale(0.75, 0.75)
    drawBee(g, 2)
  })

/** A flower that bends in the wind, in a frame of 74 × 115. */
function drawFlower(g: Brush, t: number) {
  const bend = 7 * Math.sin(2 * Math.PI * t)
  stroke(g, `M37 112Q37 75 ${37 + bend} 36`, [9, colours.ink], [5, colours.green])
  flower(g, 37 + bend, 36, 28, colours.orange, { turn: 2 * bend })
}

/** A tuft in a frame of 105 × 138. */
function drawGrass(g: Brush, t: number) {
  for (let k = 0; k < 7; k++) {
    const foot = 24 + 9.5 * k
    const [height, lean] = [80 + 44 * Math.sin(1 + 2.1 * k) ** 2, (k - 3) * 5 + 4 * Math.sin(2 * Math.PI * (t + k / 9))]
    g.beginPath()
    g.moveTo(foot - 8, 135)
    g.quadraticCurveTo(foot - 4, 135 - height / 2, foot + lean, 135 - height)
    g.quadraticCurveTo(foot + 8, 135 - height / 2, foot + 8, 135)
    g.fillStyle = shade(colours.green, k % 2 ? -0.15 : 0.15)
    g.strokeStyle = colours.ink
    g.lineWidth = 2
    g.fill()
    g.stroke()
  }
}

export default {
  'tsb_qjmf/tsb_qjmf_bg.jpg': image(WIDEST, 768, drawGarden, { scale: 1.5 }),
  'tsb_qjmf/tsb_qjmf_panel.png': scoreboard({ width: 597, height: 70, scale: 2 }, [
    { icon: 'bar-chart', right: livesThenRest.level },
    { icon: 'red-heart', right: livesThenRest.lives },
    { icon: drawSpiderIcon, right: livesThenRest.rest },
    { icon: 'star', right: livesThenRest.score },
  ]),

  // Through red/blue glasses the letters need pure black beneath them.
  ...each(['#000000', '#3a2470'], (spot, k) => [
    `tsb_qjmf/tsb_qjmf_spider_${k}.png`,
    sheet(218, 240, (g, { frame, frames }) => drawSpider(g, spot, (2 * frame) / frames)),
  ]),
  ...each(['#000000', '#3a2470'], (spot, k) => [`tsb_qjmf/tsb_qjmf_catch_${k}.png`, catching(spot)]),
  ...each(hats.keys(), kind => [
    `tsb_qjmf/tsb_qjmf_bee${kind}.png`,
    sheet(160, 160, (g, { frame, frames }) => drawBee(g, kind, frame / frames)),
  ]),

  'tsb_qjmf/tsb_qjmf_flower.png': sheet(74, 115, (g, { frame, frames }) => drawFlower(g, frame / frames)),
  'tsb_qjmf/tsb_qjmf_grass.png': sheet(105, 138, (g, { frame, frames }) => drawGrass(g, frame / frames)),
  'tsb_qjmf/tsb_qjmf_mascot.png': sheet(150, 150, (g, { frame, frames }) => {
    const t = frame / frames
    emoji(g, 'owl', 75, 80 - 3 * swing(2 * t), 134, { turn: 5 * Math.sin(2 * Math.PI * t) })
  }),
  'tsb_qjmf/tsb_qjmf_dot.png': sheet(142, 57, (g, { frame, frames }) => {
    for (const k of [0, 1, 2]) {
      const size = 5 + 4 * swing(Math.min(Math.max((3 * frame) / frames - k / 2, 0), 1))
      fill(g, disc(47 + 24 * k, 39, size), colours.white, { flat: true })
    }
  }),

  'tsb_qjmf/tsb_qjmf_correct.mp3': right(2),
  'tsb_qjmf/tsb_qjmf_wrong.mp3': drop(-3),
} satisfies Art
