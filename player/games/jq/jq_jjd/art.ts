import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Moment, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress, settle, swing } from '../../../../art/motion.ts'
import { arrow, box, disc, fill, heart, oval, polygon, star } from '../../../../art/shapes.ts'
import { coin, drop, pop, sparkle, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { chineseOf } from '../../../core/assets.ts'
import { wideStage } from '../stages.art.ts'
import { board, fox, hens, lives, scores } from './measures.ts'

// Places of eggs and ramps are counted from the middle of the hen, in design pixels.
const rampStart: Point = [70, 52]
const rampEnd: Point = [176, 78]
const floor = 221
const egg = { width: 36, height: 46 }

const fur = '#f5813f'
const straw = '#f0c04e'
const orange = '#ffa02e'

const feathers = { rim: 2, rimColour: '#b9a58c' }

/** Looks to the left. Its eye has a picture of its own. */
function drawHen(g: Brush) {
  for (const [x, y, turn] of [
    [156, 98, -0.9],
    [162, 112, -0.5],
    [161, 128, -0.1],
  ])
    fill(g, oval(x, y, 26, 11, turn), colours.white, feathers)
  fill(g, oval(100, 134, 74, 54), colours.white, feathers)
  for (const x of [48, 62, 76]) fill(g, disc(x, 12, 10), colours.red, { rim: 2 })
  fill(
    g,
    polygon([
      [38, 40],
      [90, 36],
      [108, 120],
      [34, 128],
    ]),
    colours.white,
    { flat: true },
  )
  fill(g, disc(63, 34, 27), colours.white, feathers)
  fill(
    g,
    polygon([
      [42, 52],
      [86, 52],
      [96, 100],
      [36, 104],
    ]),
    colours.white,
    { flat: true },
  )
  fill(
    g,
    polygon([
      [40, 28],
      [14, 38],
      [40, 46],
    ]),
    orange,
    { rim: 2 },
  )
  fill(g, oval(44, 58, 7, 12), colours.red, { rim: 2 })
  fill(g, oval(114, 132, 40, 26, -0.2), '#f3e6d2', feathers)
  fill(g, box(18, 176, 158, 46, 22), straw, { rim: 3 })
  for (let x = 30; x < 165; x += 13) {
    stroke(g, `M${x} ${184 + (x % 3) * 4}L${x + 12} ${212 - (x % 4) * 4}`, [3, shade(straw, -0.3)])
  }
}

/** The eye blinks when its hen lays an egg. */
function drawHenEye(g: Brush, { frame, frames }: Moment) {
  const open = 1 - Math.sin((Math.PI * frame) / (frames - 1))
  fill(g, oval(11.5, 11.5, 9, Math.max(1.6, 10 * open)), colours.ink, { flat: true })
  if (open > 0.5) fill(g, disc(8.5, 8, 3), colours.white, { flat: true })
}

/** Holds its basket towards the hens. Its eyes and mouth have pictures of their own. */
function drawFox(g: Brush) {
  fill(g, oval(159, 132, 17, 44, 0.5), fur, { rim: 3 })
  fill(g, oval(172, 104, 11, 18, 0.5), colours.cream, { flat: true })
  for (const x of [104, 132]) fill(g, oval(x, 178, 15, 9), shade(fur, -0.25), { rim: 2 })
  fill(g, oval(118, 142, 33, 40), fur, { rim: 3 })
  fill(g, oval(115, 150, 20, 28), colours.cream, { flat: true })
  for (const [tip, inside, colour] of [
    [0, 0, fur],
    [10, 7, shade(fur, -0.55)],
  ] as const) {
    fill(
      g,
      polygon([
        [80 + inside, 46],
        [80 + inside / 2, 4 + tip],
        [112 - inside, 28],
      ]),
      colour,
      { rim: inside ? 0 : 3 },
    )
    fill(
      g,
      polygon([
        [126 + inside, 28],
        [158 - inside / 2, 4 + tip],
        [158 - inside, 46],
      ]),
      colour,
      { rim: inside ? 0 : 3 },
    )
  }
  fill(g, oval(119, 62, 43, 37), fur, { rim: 3 })
  for (const x of [98, 140]) fill(g, oval(x, 79, 21, 17), colours.cream, { flat: true })
  fill(g, oval(119, 73, 8, 6), colours.ink, { flat: true })

  fill(g, box(12, 50, 66, 9, 4), shade(colours.wood, -0.15), { rim: 2 })
  fill(
    g,
    polygon([
      [15, 58],
      [75, 58],
      [65, 92],
      [25, 92],
    ]),
    colours.wood,
    { rim: 3 },
  )
  for (const x of [28, 40, 52, 64]) stroke(g, `M${x} 60L${45 + (x - 45) * 0.7} 91`, [2, shade(colours.wood, -0.35)])
  for (const [x, y] of [
    [72, 84],
    [80, 104],
  ])
    fill(g, oval(x + 8, y + 12, 24, 9, 0.9), fur, { rim: 2 })
}

/** Looks to and fro, and blinks. */
function drawFoxEyes(g: Brush, { frame, frames }: Moment) {
  const look = 5 * Math.sin((2 * Math.PI * frame) / frames)
  const open = 1 - swing(progress(frame, 50, 58))
  for (const x of [24, 99]) {
    fill(g, oval(x, 16.5, 12, Math.max(2, 15 * open)), colours.ink, { flat: true })
    if (open > 0.5) fill(g, disc(x + look - 2, 11, 4.5), colours.white, { flat: true })
  }
}

function drawFoxMouth(g: Brush, { frame, frames }: Moment) {
  const open = 1 + 0.12 * swing(frame / frames)
  fill(g, oval(26.5, 20, 17, 13 * open), '#8c2f3c', { rim: 2 })
  fill(g, oval(26.5, 26 * open, 10, 6), colours.pink, { flat: true })
  fill(g, box(6, 2, 41, 14, 7), colours.cream, { flat: true })
}

/** Each coloured egg has a sign of what it does. */
const kinds = {
  normal: { shell: '#fff7e8', mark: () => {} },
  yellow: {
    shell: colours.yellow,
    mark: g => fill(g, star(0, 1, 9), colours.white, { rim: 1.5, rimColour: shade(colours.yellow, -0.5) }),
  },
  red: { shell: colours.red, mark: g => fill(g, heart(0, 1, 8), colours.white, { flat: true }) },
  blue: { shell: colours.blue, mark: g => emoji(g, 'bird', 0, 1, 18) },
  // A skull, since a cross would look like a plus as the egg rolls.
  green: { shell: colours.green, mark: g => emoji(g, 'skull', 0, 1, 20) },
} satisfies Record<string, { shell: string; mark: (g: Brush) => void }>

type Kind = keyof typeof kinds

function drawEgg(g: Brush, kind: Kind) {
  const { shell, mark } = kinds[kind]
  fill(g, oval(0, 0, egg.width / 2, egg.height / 2), shell, { rim: 2 })
  g.scale(1.35, 1.35)
  mark(g)
}

/** Where the middle of an egg is, and how far it has turned: down the ramp, a moment at its end, then to the ground. */
function eggAt(frame: number) {
  const rolled = progress(frame, 0, 21)
  const [waits, falls] = [progress(frame, 21, 34), progress(frame, 34, 48)]
  const x = rampStart[0] - 40 + (rampEnd[0] - rampStart[0] + 40) * rolled + 12 * waits + 18 * falls
  const y =
    rampStart[1] - 8 + (rampEnd[1] - rampStart[1] + 8) * rolled + (floor - egg.height / 2 - rampEnd[1]) * falls ** 2
  return { x, y, turn: 2 * Math.PI * rolled + 0.35 * Math.sin(12 * waits) + falls }
}

/**
 * An egg that rolls from its hen towards the ground. Frames are as large as the whole way: the middle of the hen lies
 * on their upper edge, a tenth of the width from the left.
 */
const rolling = (kind: Kind, width: number, height: number) =>
  sheet(width, height, (g, { frame, frames }) => {
    g.translate(width / 10, 0)
    g.scale(2, 2)
    const { x, y, turn } = eggAt(frame)
    g.translate(x, y)
    if (frame >= 48) {
      g.translate(0, egg.height / 2 - 12)
      return drawBroken(g, progress(frame, 48, frames - 1))
    }
    // Coloured eggs are gone before they reach the ground.
    g.globalAlpha = 1 - progress(frame, frames - 8, frames - 1) * (kind === 'normal' ? 0 : 1)
    g.rotate(turn)
    drawEgg(g, kind)
  })

function drawBroken(g: Brush, spread: number) {
  g.globalAlpha = 1 - progress(spread, 0.7, 1)
  fill(g, oval(0, 8, 16 + 14 * spread, 5), colours.white, { rim: 1.5, rimColour: '#c9b896' })
  fill(g, oval(0, 4, 8 + 2 * spread, 5), colours.yellow, { rim: 1.5 })
  for (const side of [-1, 1]) {
    const x = side * (10 + 12 * spread)
    fill(
      g,
      polygon([
        [x - 9, 4],
        [x - 4, -3],
        [x, 2],
        [x + 4, -3],
        [x + 9, 4],
        [x, 11],
      ]),
      kinds.normal.shell,
      { rim: 1.5 },
    )
  }
}

/** An egg that stands for a life: it cracks, and its halves fall apart and fade. The last frame shows them faintly. */
function drawLife(g: Brush, { frame }: Moment) {
  const [cracks, parts] = [progress(frame, 0, 10), progress(frame, 10, 38)]
  g.translate(90.5, 54)
  g.globalAlpha = 1 - parts * 0.75
  const crack: Point[] = [-34, -20, -7, 7, 20, 34].map((x, k) => [x, k % 2 ? 7 : -7])
  for (const side of parts ? [-1, 1] : [0]) {
    g.save()
    g.translate(side * 12 * parts, side * 10 * parts)
    g.rotate(side * 0.5 * parts)
    if (side) g.clip(polygon([...crack, [60, 70 * side], [-60, 70 * side]]))
    fill(g, oval(0, 0, 34, 46), parts ? '#cfc6bb' : kinds.normal.shell, { rim: 4, rimColour: '#a07a4a' })
    g.restore()
  }
  if (!cracks || parts) return
  stroke(g, `M${crack.slice(0, 1 + Math.ceil(5 * cracks)).join('L')}`, [4, colours.ink])
}

/** A bird in a wide basket. It flickers before it leaves. */
function drawHelper(g: Brush, { frame, frames }: Moment) {
  const left = frames - frame
  g.globalAlpha = left < 45 && Math.floor(left / 6) % 2 ? 0.35 : 1
  g.translate(94, 72 + 5 * Math.sin(frame / 5))
  emoji(g, 'bird', 0, -16, 96)
  fill(g, box(-88, 0, 176, 15, 7), shade(colours.wood, -0.15), { rim: 4 })
  fill(
    g,
    polygon([
      [-80, 14],
      [80, 14],
      [56, 58],
      [-56, 58],
    ]),
    colours.wood,
    { rim: 4 },
  )
}

function drawBurst(g: Brush, { frame, frames }: Moment) {
  const out = progress(frame, frames - 4, frames - 1)
  g.globalAlpha = 1 - out
  g.translate(136, 122)
  const size = settle(progress(frame, -1, 6))
  g.scale(size, size)
  fill(g, star(0, 0, 112, { points: 12, inner: 0.72, turn: frame * 2 }), colours.yellow, { rim: 5 })
  text(g, '+100', 0, 0, 74, { colour: colours.red, rim: colours.white })
}

function drawSparkles(g: Brush, { frame, frames }: Moment) {
  const t = (frame + 1) / frames
  g.globalAlpha = 1 - progress(t, 0.6, 1)
  for (const [x, y, size] of [
    [64, 34, 26],
    [26, 26, 16],
    [102, 24, 18],
  ])
    fill(g, star(x + (x - 64) * 0.25 * t, y - 8 * t, size * Math.sqrt(t), { turn: 60 * t }), colours.yellow, { rim: 2 })
}

const under = egg.height / 2
const ramp = polygon([
  [rampStart[0] - 10, rampStart[1] + under - 2],
  [rampEnd[0] + 8, rampEnd[1] + under],
  [rampEnd[0] + 8, rampEnd[1] + under + 11],
  [rampStart[0] - 10, rampStart[1] + under + 10],
])

/** Ramps from the hens to the fox, two floors for it, and a ladder between them. */
function drawFarm(g: Brush) {
  const timber = { rim: 3, rimColour: shade(colours.wood, -0.5) }
  g.translate(512, 0)
  for (const x of [-17, 11]) fill(g, box(x, 441, 7, 230, 3), shade(colours.wood, -0.2), timber)
  for (let y = 470; y < 665; y += 30) fill(g, box(-14, y, 30, 7, 3), shade(colours.wood, -0.2), timber)
  for (const { body } of hens.slice(0, 2)) fill(g, box(-250, body[1] + floor, 500, 18, 8), colours.wood, timber)
  for (const { body } of hens) {
    const [x, y] = body
    g.save()
    g.translate(x, y)
    if (x > 0) g.scale(-1, 1)
    fill(g, box(-120, 100, 215, 8, 4), colours.wood, timber)
    fill(g, ramp, colours.wood, timber)
    g.restore()
  }
  const [first, last] = [lives.across[0], lives.across.at(-1)!]
  panel(g, first - 35, lives.down - 34, last - first + 70, 68, { rim: colours.wood, border: 5, radius: 26 })
}

function drawTop(g: Brush) {
  panel(g, 2, 2, board.width - 4, board.height - 4, { rim: colours.wood, border: 5, radius: 26 })
  g.translate(board.width / 2 - board.middle[0], board.height / 2)
  emoji(g, 'bar-chart', scores.level[0] - 36, 0, 36)
  emoji(g, 'egg', scores.rest[0] - 40, 0, 38)
  emoji(g, 'star', scores.score[0] - 52, 0, 38)
}

const startWord = { cn: '开始', tw: '開始' }

/** Shows how to start: an arrow key that is pressed, or a finger that swipes up. */
const startTip = (width: number, height: number, wordAt: number, draw: (g: Brush, t: number) => void) =>
  sheet(width, height, (g, { frame, frames, lang }) => {
    panel(g, 2, 2, width - 4, height - 4, { radius: height * 0.4, border: 7 })
    draw(g, swing(frame / frames))
    text(g, `${startWord[chineseOf(lang)]}  Start`, (wordAt + width) / 2 - 20, height / 2, 58)
  })

export default {
  'jq_jjd/jq_jjd_stage_{ratio}.jpg': wideStage('farm', 1.7),
  'jq_jjd/jq_jjd_bg.png': image(1024, 768, drawFarm, { scale: 2 }),
  'jq_jjd/jq_jjd_chicken.png': image(190, 230, drawHen, { scale: 2 }),
  'jq_jjd/jq_jjd_chicken_eye.png': sheet(23, 23, drawHenEye),
  'jq_jjd/jq_jjd_player.png': image(fox.width, fox.height, drawFox, { scale: 2 }),
  'jq_jjd/jq_jjd_eye.png': sheet(123, 33, drawFoxEyes),
  'jq_jjd/jq_jjd_mouth.png': sheet(53, 49, drawFoxMouth),
  'jq_jjd/jq_jjd_normal.png': rolling('normal', 623, 590),
  'jq_jjd/jq_jjd_green.png': rolling('green', 618, 513),
  ...each(['yellow', 'red', 'blue'] as const, kind => [`jq_jjd/jq_jjd_${kind}.png`, rolling(kind, 689, 593)]),
  'jq_jjd/jq_jjd_egg.png': sheet(181, 108, drawLife),
  'jq_jjd/jq_jjd_follow.png': sheet(188, 145, drawHelper),
  'jq_jjd/jq_jjd_star.png': sheet(128, 64, drawSparkles),
  'jq_jjd/jq_jjd_score.png': sheet(272, 244, drawBurst),
  'jq_jjd/jq_jjd_top.png': image(board.width, board.height, drawTop, { scale: 2 }),
  'jq_jjd/jq_jjd_start_keyboard.png': startTip(571, 116, 150, (g, t) => {
    fill(g, box(40, 22, 84, 72, 14), shade(colours.grey, -0.3), { flat: true })
    fill(g, box(40, 14 + 7 * t, 84, 70, 14), colours.white, { rim: 3 })
    fill(g, arrow(82, 48 + 7 * t, 25), colours.blue)
  }),
  'jq_jjd/jq_jjd_start_touch.png': startTip(730, 104, 230, (g, t) => {
    fill(g, arrow(110, 50, 34), colours.blue, { rim: 3 })
    emoji(g, 'backhand-index-pointing-up', 180, 62 - 20 * t, 70)
  }),
  'jq_jjd/jq_jjd_born.mp3': pop(),
  'jq_jjd/jq_jjd_drop.mp3': drop(),
  'jq_jjd/jq_jjd_get.mp3': coin(),
  'jq_jjd/jq_jjd_special.mp3': sparkle(),
  'jq_jjd/jq_jjd_wrong.mp3': wrong(),
} satisfies Art
