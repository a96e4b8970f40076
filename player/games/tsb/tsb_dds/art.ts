import { scoreboard } from '../../../../art/boards.ts'
import { colours, eyeBlue, eyeRed, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress, settle } from '../../../../art/motion.ts'
import { cloud, sky, WIDEST } from '../../../../art/scenes.ts'
import { box, disc, fill, star } from '../../../../art/shapes.ts'
import { hit, right, sound, wrong } from '../../../../art/sound.ts'
import { restThenLives } from '../measures.ts'
import { rows } from './measures.ts'

const ink = { rim: 2, rimColour: colours.ink }
const FUR = '#75586b'

/** The hole's edge, from the top of a mole's frame. Nothing of the mole is drawn below it. */
const EDGE = 88

interface Mood {
  /** How far the mole is out of its hole, 0 to 1. */
  out: number
  /** Where the mole looks: −1 is left, 1 right. */
  look?: number
  blinks?: boolean
  /** How much of the dizziness is over, 0 to 1. */
  dizzy?: number
}

/** A mole in a frame of 89 × 91, seen down to its paws. */
function drawMole(g: Brush, { out, look = 0, blinks = false, dizzy }: Mood) {
  g.save()
  g.clip(box(0, 0, 89, EDGE))
  g.translate(44.5, EDGE + 80 * (1 - out))
  if (dizzy !== undefined) g.scale(1, 1 - 0.3 * (1 - progress(dizzy, 0, 0.25)))
  fill(g, box(-32, -75, 64, 100, 32), FUR, ink)
  for (const side of [-1, 1]) {
    const [x, y] = [side * 12, -56]
    if (dizzy !== undefined) drawCross(g, x, y)
    else if (blinks) fill(g, box(x - 6, y - 1.5, 12, 3, 1.5), colours.ink, { flat: true })
    else {
      fill(g, disc(x, y, 7.5), colours.white, { flat: true })
      fill(g, disc(x + 3 * look, y + 1, 4), colours.ink, { flat: true })
    }
  }
  fill(g, box(-6.5, -30, 13, 11, 3), colours.white, ink)
  fill(g, box(-19, -48, 38, 23, 11), colours.cream, { flat: true })
  fill(g, disc(0, -45, 7.5), colours.ink, { flat: true })
  fill(g, disc(-2.5, -47.5, 2), colours.white, { flat: true })
  for (const side of [-1, 1]) {
    fill(g, box(side * 22 - 10, -15, 20, 22, 9), colours.cream, ink)
    for (const x of [-3.5, 3.5]) fill(g, box(side * 22 + x - 1, -8, 2, 12), colours.ink, { flat: true })
  }
  g.restore()
  if (dizzy !== undefined) drawStars(g, dizzy)
}

function drawCross(g: Brush, x: number, y: number) {
  g.lineCap = 'round'
  for (const slope of [-5, 5]) stroke(g, `M${x - 5} ${y - slope}L${x + 5} ${y + slope}`, [3.5, colours.white])
}

/** The stars go round above the mole's head. */
function drawStars(g: Brush, t: number) {
  g.globalAlpha = 1 - progress(t, 0.75, 0.95)
  for (let k = 0; k < 4; k++) {
    const angle = 2 * Math.PI * (k / 4 + 1.2 * t)
    fill(g, star(44.5 + 31 * Math.cos(angle), 18 + 6 * Math.sin(angle), 8), colours.yellow, ink)
  }
}

/** It comes out at once, looks about, and goes down again. */
function risingMole(frame: number): Mood {
  const out = frame < 40 ? settle(progress(frame, -1, 8)) : 1 - progress(frame, 39, 47) ** 2
  return { out, look: Math.sin((frame - 8) / 5) * progress(frame, 8, 12), blinks: frame % 17 > 14 }
}

const struckMole = (frame: number): Mood => ({
  out: 1 - progress(frame, 13, 23) ** 2,
  dizzy: frame / 24,
})

const looks = { 1: undefined, red: eyeRed, blue: eyeBlue }

/** A mole for one eye is darker than the bright page, and its light parts are transparent. */
const moles = (file: string, mood: (frame: number) => Mood) =>
  each(Object.entries(looks), ([look, eye]) => [
    `tsb_dds/tsb_dds_${file}_${look}.png`,
    sheet(89, 91, (g, { frame }) => {
      const paint = (on: Brush) => drawMole(on, mood(frame))
      if (eye) inOneColour(g, eye, paint, { detail: 0.85, bright: true })
      else paint(g)
    }),
  ])

const SOIL = '#5d4037'

/** A heap of earth, whose opening is half-way down. Above the opening all is transparent: there the page shows. */
function drawHole(g: Brush) {
  g.save()
  g.clip(box(0, 52, 156, 38))
  g.save()
  g.translate(78, 92)
  g.scale(1.5, 1)
  fill(g, disc(0, 0, 49), SOIL, ink)
  g.restore()
  for (const [x, y, r] of [
    [38, 76, 4],
    [60, 69, 3],
    [86, 79, 5],
    [108, 70, 3],
    [126, 82, 3],
  ]) {
    fill(g, disc(x, y, r), shade(SOIL, -0.45), { flat: true })
  }
  g.restore()
  fill(g, box(29, 51, 98, 7, 3.5), colours.ink, { flat: true })
}

/** From the middle of a row of holes down to where its terrace begins, in design pixels. */
const FOOT = 36

/**
 * A terrace for each row of holes, between trees. If `parted`, for red/blue glasses, the upper two are only edges: the
 * page must show behind the moles.
 */
const garden = (parted: boolean) =>
  image(
    WIDEST,
    768,
    g => {
      if (!parted) {
        sky(g, WIDEST, 768, ['#6cc4ff', '#e3f6ff'])
        for (let k = 0; k < 8; k++) cloud(g, 110 + 230 * k, 110 + 30 * (k % 3), 130)
      }
      for (const [k, row] of rows.entries()) {
        const [top, isLast] = [row + FOOT, k === rows.length - 1]
        const grass = parted ? '#2f7a45' : ['#a5dc86', '#8bcf70', '#70bf5c'][k]
        fill(g, box(-10, top, WIDEST + 20, parted && !isLast ? 14 : 400), grass, { flat: true, ...ink })
        if (!parted) fill(g, box(-10, top, WIDEST + 20, 12), shade(grass, 0.35), { flat: true })
        else if (!isLast) fill(g, box(-10, top + 11, WIDEST + 20, 11), SOIL, { flat: true, ...ink })
      }
      const flowers = ['tulip', 'blossom', 'sunflower']
      for (let k = 0; k < 9; k++) emoji(g, flowers[k % 3], WIDEST / 2 - 320 + 80 * k, 706 - 16 * (k % 2), 44)
      for (const side of [-1, 1]) {
        for (let k = 9; k >= 0; k--) {
          const size = 180 + 34 * (k % 3)
          const x = WIDEST / 2 + side * (412 + size / 2 + 50 * k)
          emoji(g, k % 2 ? 'evergreen-tree' : 'deciduous-tree', x, 740 - size / 2 - 74 * (k % 4), size)
        }
      }
    },
    { scale: 1.5, fewColours: true },
  )

/** The head comes down on the pointer, at (48, 65) in a frame of 160 × 130. */
function drawMallet(g: Brush, turn: number, struck: number) {
  if (struck) {
    g.lineCap = 'round'
    for (const angle of [2.2, 2.75, 3.3]) {
      const at = (far: number) => [48 + far * Math.cos(angle), 75 + far * Math.sin(angle)]
      stroke(g, `M${at(34)}L${at(45)}`, [4, colours.ink])
    }
  }
  g.translate(146, 104)
  g.rotate((turn * Math.PI) / 180)
  g.translate(-98, -39)
  g.rotate(0.38)
  fill(g, box(0, -6, 104, 12, 6), colours.wood, { rim: 3, rimColour: colours.ink })
  fill(g, box(-20, -27, 40, 54, 8), '#8a4b2c', { rim: 3, rimColour: colours.ink })
  for (const y of [-18, 12]) fill(g, box(-20, y, 40, 6), colours.cream, { flat: true })
}

const swings = [16, 0, -4, 2, 8, 13]

export default {
  'tsb_dds/tsb_dds_bg_0.png': garden(true),
  'tsb_dds/tsb_dds_bg_1.png': garden(false),
  'tsb_dds/tsb_dds_hole.png': image(156, 104, drawHole, { scale: 2 }),
  'tsb_dds/tsb_dds_panel.png': scoreboard({ width: 616, height: 71, scale: 2 }, [
    { icon: 'bar-chart', right: restThenLives.level },
    { icon: drawHead, right: restThenLives.rest },
    { icon: 'red-heart', right: restThenLives.lives },
    { icon: 'star', right: restThenLives.score },
  ]),

  ...moles('show', risingMole),
  ...moles('hit', struckMole),
  'tsb_dds/tsb_dds_stick.png': sheet(160, 130, (g, { frame }) =>
    drawMallet(g, swings[frame], +(frame === 1 || frame === 2)),
  ),

  'tsb_dds/tsb_dds_right.mp3': sound([...hit().voices, ...right(3).voices]),
  'tsb_dds/tsb_dds_wrong.mp3': wrong(),
} satisfies Art

function drawHead(g: Brush, x: number, y: number, size: number) {
  g.save()
  g.translate(x - size / 2, y - size / 2)
  g.scale(size / 89, size / 89)
  drawMole(g, { out: 1 })
  g.restore()
}
