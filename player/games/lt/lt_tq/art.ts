import { scoreboard } from '../../../../art/boards.ts'
import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { progress, slowDown } from '../../../../art/motion.ts'
import { dice } from '../../../../art/scenes.ts'
import { box, disc, fill, polygon, star } from '../../../../art/shapes.ts'
import { hit, sound, voice, wrong } from '../../../../art/sound.ts'
import { numberEnds } from '../../shared/scoreboard.ts'

/** Through red/blue glasses it's night: grey, so that both eyes see the same, and black where the balls are. */
const looks = {
  day: {
    sky: ['#58b7ff', '#d8f3ff'],
    stand: '#5f78b8',
    crowd: [colours.cream, colours.yellow, colours.red, colours.sky, colours.pink],
    boards: colours.blue,
    grass: ['#4fae4a', '#47a043'],
    line: '#f4fff0',
    net: 'rgba(255, 255, 255, 0.7)',
  },
  night: {
    sky: ['#000000', '#1c1c1c'],
    stand: '#242424',
    crowd: ['#4a4a4a', '#5c5c5c', '#6e6e6e'],
    boards: '#3a3a3a',
    grass: ['#000000'],
    line: '#5a5a5a',
    net: 'rgba(255, 255, 255, 0.35)',
  },
}

type Look = (typeof looks)[keyof typeof looks]

const WIDTH = 1300
const HEIGHT = 540
/** How far down the picture the pitch begins. */
const EDGE = 160
/** How far down the picture the goal stands. */
const GOAL_LINE = 183

/** Stands, boards and the pitch. Below the lines it's empty: there the balls swing. */
function stadium(g: Brush, { sky, stand, crowd, boards, grass, line }: Look) {
  const air = g.createLinearGradient(0, 0, 0, EDGE)
  air.addColorStop(0, sky[0])
  air.addColorStop(1, sky[1])
  g.fillStyle = air
  g.fillRect(0, 0, WIDTH, HEIGHT)

  const roll = dice(7)
  for (const [k, y] of [50, 72, 94, 116].entries()) {
    // Higher rows lie in the shade.
    g.fillStyle = stand
    g.fillRect(0, y, WIDTH, EDGE - y)
    g.fillStyle = `rgba(0, 0, 0, ${0.1 * (3 - k)})`
    g.fillRect(0, y, WIDTH, EDGE - y)
    for (let x = 6 + (k % 2) * 7; x < WIDTH; x += 14) {
      g.fillStyle = crowd[Math.floor(roll(0, crowd.length))]
      g.fill(disc(x + roll(-2, 2), y + 10 + roll(-2, 2), 4.5))
    }
  }
  g.fillStyle = boards
  g.fillRect(0, 138, WIDTH, EDGE - 138)

  const stripes = 12
  for (let k = 0; k < stripes; k++) {
    // Nearer stripes are broader.
    const [from, to] = [k, k + 1].map(at => EDGE + (HEIGHT - EDGE) * (at / stripes) ** 1.6)
    g.fillStyle = grass[k % grass.length]
    g.fillRect(0, from, WIDTH, to - from + 1)
  }

  g.strokeStyle = line
  g.lineWidth = 3
  g.strokeRect(-10, GOAL_LINE, WIDTH + 20, HEIGHT)
  const area = (near: number, top: number, bottom: number) => {
    const corners: Point[] = [
      [WIDTH / 2 - top, GOAL_LINE],
      [WIDTH / 2 - bottom, near],
      [WIDTH / 2 + bottom, near],
      [WIDTH / 2 + top, GOAL_LINE],
    ]
    g.stroke(polygon(corners))
  }
  area(212, 230, 262)
  area(254, 400, 500)
}

const GOAL = { width: 640, height: 240, post: 10 }

function goal(g: Brush, { net }: Look) {
  const { width, height, post } = GOAL
  g.strokeStyle = net
  g.lineWidth = 1.5
  g.beginPath()
  for (let x = post; x <= width - post; x += 20) {
    g.moveTo(x, post)
    g.lineTo(x, height)
  }
  for (let y = post; y <= height; y += 20) {
    g.moveTo(post, y)
    g.lineTo(width - post, y)
  }
  g.stroke()
  g.fillStyle = colours.white
  g.fill(box(0, 0, width, post, 4))
  for (const x of [0, width - post]) g.fill(box(x, 0, post, height, 3))
}

/** In the net it falls to the ground and bounces twice. */
function ball(g: Brush, { frame, frames }: Moment) {
  const time = frame / (frames - 1)
  const [first, second] = [Math.abs(Math.cos(time * Math.PI * 2.5)), (1 - time) ** 2]
  const height = time < 0.2 ? first : first * second
  emoji(g, 'soccer-ball', 92, 92 + 180 * (1 - height), 184, { turn: 200 * slowDown(time) })
}

const ballFor = (colour: string) =>
  sheet(184, 364, (g, moment) => inOneColour(g, colour, on => ball(on, moment), { detail: 0.85 }))

const sparks = [colours.yellow, colours.white, colours.yellow]

/** A rocket rises and bursts. Nothing is to be seen before and after. */
function firework(g: Brush, { frame, frames }: Moment) {
  const [rise, burst] = [progress(frame, 0, 12), progress(frame, 12, frames - 1)]
  const [x, top] = [100, 110]
  if (rise > 0 && rise < 1) {
    const y = 300 + (top - 300) * slowDown(rise)
    fill(g, box(x - 2, y, 4, 40 * (1 - rise) + 8, 2), colours.yellow, { flat: true })
    fill(g, star(x, y, 9), colours.white, { flat: true })
  }
  if (burst === 0 || burst === 1) return
  g.globalAlpha = Math.min(1, 2 - 2 * burst)
  for (const [ring, colour] of sparks.entries()) {
    const far = (35 + 26 * ring) * slowDown(burst)
    for (let k = 0; k < 12; k++) {
      const angle = ((k + ring / 2) * Math.PI) / 6
      const [sx, sy] = [x + far * Math.cos(angle), top + far * Math.sin(angle) + 30 * burst ** 2]
      fill(g, star(sx, sy, 8 - 3 * burst, { turn: 90 * burst }), colour, { flat: true })
    }
  }
}

const [level, rest, lives, score] = numberEnds

export default {
  'lt_tq/lt_tq_bg_day.png': image(WIDTH, HEIGHT, g => stadium(g, looks.day), { fewColours: true }),
  'lt_tq/lt_tq_bg_night.png': image(WIDTH, HEIGHT, g => stadium(g, looks.night), { fewColours: true }),
  'lt_tq/lt_tq_goal_day.png': image(GOAL.width, GOAL.height, g => goal(g, looks.day)),
  'lt_tq/lt_tq_goal_night.png': image(GOAL.width, GOAL.height, g => goal(g, looks.night)),
  'lt_tq/lt_tq_scoreboard.png': scoreboard({ width: 866, height: 100 }, [
    { icon: 'bar-chart', right: level },
    { icon: 'goal-net', right: rest },
    { icon: 'red-heart', right: lives },
    { icon: 'star', right: score },
  ]),
  'lt_tq/lt_tq_ball.png': sheet(184, 364, ball),
  'lt_tq/lt_tq_ball_red.png': ballFor(eyeRed),
  'lt_tq/lt_tq_ball_blue.png': ballFor(eyeBlue),
  'lt_tq/lt_tq_firework.png': sheet(200, 300, firework),
  'lt_tq/lt_tq_shoot.mp3': sound([
    ...hit(3).voices,
    voice('horn', '- C5 E5 G5:3', { beat: 0.11, at: 0.3, volume: 0.5 }),
  ]),
  'lt_tq/lt_tq_wrong.mp3': wrong(-1),
} satisfies Art
