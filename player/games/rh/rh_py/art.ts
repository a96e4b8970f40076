import { Path2D } from '@napi-rs/canvas'
import { scoreboard } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { progress, slowDown, swing } from '../../../../art/motion.ts'
import { dice, WIDEST } from '../../../../art/scenes.ts'
import { disc, polygon, star } from '../../../../art/shapes.ts'
import { drop, sound, voice } from '../../../../art/sound.ts'
import { numberEnds } from '../../shared/scoreboard.ts'

/** Pixels of the file for a design pixel: the scoreboard's scale, at which the game shows all its pictures. */
const atScale = { scale: 100 / 71 }

const [level, rest, time, score] = numberEnds

const LEDGE = { width: 150, height: 56 }

interface Stone {
  top: string
  side: string
  crack: string
}

const grey: Stone = { top: '#ffffff', side: '#a8a8a8', crack: '#404040' }
const sand: Stone = { top: '#ffe9b8', side: '#e0a860', crack: '#7a4a2a' }

const outlines = {
  side: new Path2D('M1 12H149L141 30L114 45L90 41L66 55L42 43L13 33Z'),
  top: new Path2D('M15 1H134L149 12L116 22H35L1 12Z'),
  cracks: new Path2D('M35 22L44 32L41 43M78 22L72 34L80 46M116 22L108 32L114 44M58 8L70 12L66 17M98 6L106 11'),
}

/** A rock with a flat top to stand on. */
function ledge(g: Brush, { top, side, crack }: Stone) {
  g.fillStyle = side
  g.fill(outlines.side)
  g.fillStyle = top
  g.fill(outlines.top)
  g.strokeStyle = crack
  g.lineWidth = 3
  g.lineCap = g.lineJoin = 'round'
  g.stroke(outlines.cracks)
}

/** A rock for one eye. The dark cliff mustn't show through it. */
const rockFor = (colour: string) =>
  image(
    LEDGE.width,
    LEDGE.height,
    g => {
      const rock = (on: Brush) => ledge(on, grey)
      inOneColour(g, '#000000', rock)
      inOneColour(g, colour, rock, { detail: 0.85 })
    },
    atScale,
  )

const TILE = 256

/** A tile of the cliff. Stones that cross an edge go on at the opposite one. */
const surface = (ground: string, stones: string[]) =>
  image(
    TILE,
    TILE,
    g => {
      g.fillStyle = ground
      g.fillRect(0, 0, TILE, TILE)
      const roll = dice(7)
      for (let k = 0; k < 34; k++) {
        const [x, y, size] = [roll(0, TILE), roll(0, TILE), roll(14, 34)]
        const corners = Array.from({ length: 7 }, (_, corner): Point => {
          const [angle, far] = [(corner * 2 * Math.PI) / 7, size * roll(0.7, 1)]
          return [x + far * Math.cos(angle), y + 0.7 * far * Math.sin(angle)]
        })
        g.fillStyle = stones[k % stones.length]
        for (const dx of [-TILE, 0, TILE]) {
          for (const dy of [-TILE, 0, TILE]) g.fill(polygon(corners.map(([x, y]): Point => [x + dx, y + dy])))
        }
      }
    },
    atScale,
  )

const RAM = { width: 300, height: 500, size: 290 }

/** A mountain sheep with its feet `lift` above the ground. */
function ram(g: Brush, { lift = 0, squeeze = 0, turn = 0 }) {
  g.translate(RAM.width / 2, RAM.height - lift)
  g.scale(1 + squeeze / 3, 1 - squeeze)
  emoji(g, 'ram', 0, -0.465 * RAM.size, RAM.size, { turn })
}

function mountain(g: Brush, x: number, y: number, foot: number, colour: string) {
  const at = (across: number, down: number): Point => [x + across * down, y + down]
  g.fillStyle = colour
  g.fill(polygon([at(0, 0), at(0.9, foot - y), at(-0.9, foot - y)]))
  g.fillStyle = '#d8d8e0'
  g.fill(polygon([at(0, 0), at(0.9, 70), at(0.45, 50), at(0.15, 84), at(-0.3, 52), at(-0.9, 78)]))
}

/** Wide enough for every screen. `ground` is where the ram stands, from the top. */
const PEAK = { width: WIDEST, height: 768, ground: 704 }

function peak(g: Brush) {
  const { width, height, ground } = PEAK
  const night = g.createLinearGradient(0, 0, 0, ground)
  night.addColorStop(0, '#16161f')
  night.addColorStop(1, '#5c5c70')
  g.fillStyle = night
  g.fillRect(0, 0, width, ground + 20)
  const roll = dice(3)
  g.fillStyle = colours.white
  for (let k = 0; k < 110; k++) g.fill(disc(roll(0, width), roll(0, 560), roll(0.8, 2.4)))
  g.fill(disc(width / 2 + 330, 190, 52))
  for (const [x, y, colour] of [
    [470, 380, '#44444f'],
    [1330, 340, '#44444f'],
    [150, 470, '#5a5a68'],
    [760, 560, '#5a5a68'],
    [1070, 500, '#5a5a68'],
    [1640, 450, '#5a5a68'],
  ] as const) {
    mountain(g, x, y, ground + 20, colour)
  }
  // Snow, which thins out over the cliff.
  const snow = g.createLinearGradient(0, ground, 0, height)
  snow.addColorStop(0, '#ffffff')
  snow.addColorStop(0.3, '#d8d8e0')
  snow.addColorStop(1, 'rgba(216, 216, 224, 0)')
  g.fillStyle = snow
  g.fillRect(0, ground, width, height - ground)
}

/** A cup that flashes up, then shines. */
function cup(g: Brush, frame: number) {
  const isFlash = frame < 5
  const turn = isFlash ? 0 : (frame - 5) * 4.5
  const reach = isFlash ? 90 + 80 * (frame + 1) : 430
  g.fillStyle = isFlash ? 'rgba(255, 255, 255, 0.85)' : 'rgba(255, 255, 255, 0.4)'
  g.fill(star(440, 440, reach, { points: 16, inner: 0.6, turn }))
  emoji(g, 'trophy', 440, 440, 560)
}

export default {
  'rh_py/rh_py_scoreboard.png': scoreboard({ width: 616, height: 71, ...atScale }, [
    { icon: 'bar-chart', right: level },
    { icon: 'mountain', right: rest },
    { icon: 'stopwatch', right: time },
    { icon: 'star', right: score },
  ]),
  'rh_py/rh_py_peak.png': image(PEAK.width, PEAK.height, peak, { ...atScale, fewColours: true }),
  'rh_py/rh_py_platform.png': image(LEDGE.width, LEDGE.height, g => ledge(g, grey), atScale),
  'rh_py/rh_py_rock.png': image(LEDGE.width, LEDGE.height, g => ledge(g, sand), atScale),
  'rh_py/rh_py_rock_red.png': rockFor('#ff0000'),
  'rh_py/rh_py_rock_blue.png': rockFor('#0000ff'),
  // Nearly black: what only one eye may see shines on it.
  'rh_py/rh_py_surface.png': surface('#0a0a0a', ['#121212', '#1a1a1a', '#222222']),
  'rh_py/rh_py_surface1.png': surface('#3d3550', ['#463d5c', '#4f4567', '#594e73']),

  'rh_py/rh_py_standing.png': sheet(RAM.width, RAM.height, (g, { frame, frames }) =>
    ram(g, { squeeze: 0.03 * swing(frame / frames) }),
  ),
  // The ram ducks until frame 5, and has landed when the cliff stands still again.
  'rh_py/rh_py_jump.png': sheet(RAM.width, RAM.height, (g, { frame }) => {
    const flight = progress(frame, 6, 26)
    const squeeze = frame < 6 ? 0.22 * progress(frame, 0, 5) : 0.15 * swing(progress(frame, 25, 29))
    const lift = 190 * Math.sin(Math.PI * slowDown(flight) ** 1.5)
    ram(g, { lift, squeeze, turn: -10 * Math.sin(2 * Math.PI * flight) })
  }),
  'rh_py/rh_py_happy.png': sheet(RAM.width, RAM.height, (g, { frame, frames }) => {
    const hop = (2 * frame) / frames
    const up = Math.sin(Math.PI * (hop % 1))
    ram(g, { lift: 120 * up, turn: 8 * up * (hop < 1 ? 1 : -1), squeeze: 0.1 * (1 - up) })
  }),
  'rh_py/rh_py_award.png': sheet(880, 880, (g, { frame }) => cup(g, frame)),

  'rh_py/rh_py_jump.mp3': sound([voice('flute', 'C5>G5:2', { beat: 0.1 }), voice('drum', 'C4', { volume: 0.4 })]),
  'rh_py/rh_py_success.mp3': sound([
    voice('horn', 'C5 E5 G5 C6:4', { beat: 0.14 }),
    voice('bell', '- - - C6+E6+G6:4', { beat: 0.14, volume: 0.5 }),
  ]),
  'rh_py/rh_py_fail.mp3': drop(-3),
} satisfies Art
