import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, type Paint, type Point, sheet } from '../../../../art/drawing.ts'
import { inOneColour } from '../../../../art/figures.ts'
import { progress, settle, slowDown } from '../../../../art/motion.ts'
import { box, disc, fill, flower } from '../../../../art/shapes.ts'
import { right, sound, sparkle, voice, wrong } from '../../../../art/sound.ts'
import { winding } from '../../../../art/winding.ts'
import { nightScene } from '../pictures.art.ts'
import { board, type Pipe, parts, pipes, THICKNESS } from './pipes.ts'

const metal = { edge: '#eef3ff', body: '#5a6fa8', shine: '#b9c8ee' }

/** Black inside: the two eyes' images add up only on black. */
function drawBoard(g: Brush) {
  const { width, height, tray, ground } = board
  const light = '#8f9ccc'
  fill(g, box(4, 4, width - 8, height - 8, 36), '#000000', { flat: true, rim: 4, rimColour: light })
  g.strokeStyle = '#46507a'
  g.lineWidth = 4
  g.stroke(box(24, tray - 72, width - 48, 144, 24))
  g.save()
  g.clip(box(4, 4, width - 8, height - 8, 36))
  g.fillStyle = '#2c2c2c'
  g.fillRect(0, ground, width, height)
  g.fillStyle = '#4a4a4a'
  g.fillRect(0, ground, width, 5)
  g.restore()
}

const corners = (points: string) => points.split(' ').map(point => point.split(',').map(Number) as Point)

function stroke(g: Brush, line: Point[], width: number, colour: string) {
  g.strokeStyle = colour
  g.lineWidth = width
  g.lineJoin = 'round'
  g.beginPath()
  for (const point of line) g.lineTo(...point)
  g.stroke()
}

/** The point that lies `far` from the line's first corner, towards the next. */
function inside([[x, y], [nextX, nextY]]: Point[], far: number): Point {
  const share = far / Math.hypot(nextX - x, nextY - y)
  return [x + share * (nextX - x), y + share * (nextY - y)]
}

/** A pipe with a collar at each end. */
function tube(g: Brush, line: Point[]) {
  const bent = winding(line, 40)
  stroke(g, bent, THICKNESS, metal.edge)
  stroke(g, bent, THICKNESS - 14, metal.body)
  stroke(g, bent, 12, metal.shine)
  for (const from of [line, [...line].reverse()]) stroke(g, [from[0], inside(from, 14)], THICKNESS, metal.edge)
}

/** Both pieces reach a little into the part between them, so that no seam shows. */
function drawPipe(g: Brush, { part, gap, before, after }: Pipe) {
  const line = corners(parts[part].line).map(([x, y]): Point => [gap.x + x, gap.y + y])
  tube(g, [...corners(before), inside(line, 4)])
  tube(g, [inside([...line].reverse(), 4), ...corners(after)])
}

/** A piece of pipe with a wheel at its side, which turns. */
function valve(g: Brush, { frame, frames }: Moment) {
  tube(g, [
    [0, 55],
    [336, 55],
  ])
  fill(g, box(154, 70, 28, 60, 4), metal.edge, { flat: true })
  g.translate(168, 146)
  g.rotate((Math.PI * frame) / (frames - 1))
  g.strokeStyle = metal.edge
  g.lineWidth = 12
  g.stroke(disc(0, 0, 42))
  for (const angle of [0, 1, 2]) {
    g.save()
    g.rotate((angle * Math.PI) / 3)
    g.fillStyle = metal.shine
    g.fillRect(-40, -5, 80, 10)
    g.restore()
  }
  g.fillStyle = metal.edge
  g.fill(disc(0, 0, 13))
}

/** Paints with across and down exchanged. */
const upright =
  (paint: Paint): Paint =>
  (g, moment) => {
    g.transform(0, 1, 1, 0, 0, 0)
    paint(g, moment)
  }

const FALLING = 20

/** It falls, then it flows. */
function water(g: Brush, { frame }: Moment) {
  const reached = 400 * progress(frame, 0, FALLING - 1)
  if (!reached) return
  g.beginPath()
  g.roundRect(2, -20, 20, reached + 20, 10)
  g.clip()
  g.fillStyle = '#7fb4ff'
  g.fillRect(0, 0, 24, 400)
  g.fillStyle = '#ffffff'
  for (let y = ((frame * 16) % 80) - 80; y < 400; y += 80) {
    g.fill(box(6, y, 5, 44, 2))
    g.fill(box(14, y + 36, 4, 34, 2))
  }
}

/** A sprout that becomes a flower. */
function grow(g: Brush, { frame, frames }: Moment) {
  const share = frame / (frames - 1)
  const top = 132 - 82 * slowDown(share)
  g.strokeStyle = colours.lime
  g.lineWidth = 6
  g.lineCap = 'round'
  g.beginPath()
  g.moveTo(50, 158)
  g.lineTo(50, top)
  g.stroke()
  for (const side of [-1, 1]) {
    g.fillStyle = colours.lime
    g.beginPath()
    g.ellipse(50 + side * 15, top + 0.55 * (158 - top), 15, 7, side * -0.5, 0, 2 * Math.PI)
    g.fill()
  }
  const open = settle(progress(share, 0.4, 1))
  if (open > 0) flower(g, 50, top, 40 * open, colours.cream, { petals: 8, turn: 60 * share })
}

/** For each eye, and for both: the files' folder, the ending of their names, and how they're painted. */
const looks = [
  ['', '_0', (paint: Paint): Paint => forEye(eyeRed, paint)],
  ['', '_1', (paint: Paint): Paint => forEye(eyeBlue, paint)],
  ['3d/', '', (paint: Paint) => paint],
] as const

const forEye =
  (colour: string, paint: Paint): Paint =>
  (g, moment) =>
    inOneColour(g, colour, on => paint(on, moment), { detail: 0.6 })

/** A picture whose size is given as that of its sharp file, which is twice as large as the ordinary one. */
const sharp = ({ width, height }: { width: number; height: number }, paint: Paint) =>
  image(width, height, paint, { scale: 0.5 })

const drawnBoard = image(board.width, board.height, drawBoard, { scale: 1.5 })

const art: Art = {
  'lt_jsguan/lt_jsguan_bg.png': image(1300, 540, g => nightScene(g, 'meadow', 1300, 540, { grey: true }), {
    scale: 2,
    fewColours: true,
  }),
  'lt_jsguan/lt_jsguan_panel.png': drawnBoard,
  'lt_jsguan/3d/lt_jsguan_panel.png': drawnBoard,
  'lt_jsguan/lt_jsguan_flower.png': sheet(100, 160, grow),
  'lt_jsguan/lt_jsguan_right.mp3': right(-1),
  'lt_jsguan/lt_jsguan_wrong.mp3': wrong(-2),
  'lt_jsguan/lt_jsguan_water.mp3': sound([voice('wind', 'C6:4 E6:4 C6:4', { beat: 0.12, volume: 0.6 })]),
  'lt_jsguan/lt_jsguan_flower.mp3': sparkle(-3),
}

for (const [folder, colour, look] of looks) {
  const file = (name: string) => `lt_jsguan/${folder}${name}${colour}.png`
  art[file('lt_jsguan_changer0')] = sheet(336, 200, look(valve))
  art[file('lt_jsguan_changer1')] = sheet(200, 336, look(upright(valve)))
  art[`lt_jsguan/${folder}lt_jsguan_water${colour || '_0'}.png`] = sheet(24, 400, look(water))
  for (const [number, part] of Object.entries(parts))
    art[file(`part/lt_jsguan_part${number}`)] = sharp(
      part,
      look(g => tube(g, corners(part.line))),
    )
  for (const [k, pipe] of pipes.entries())
    art[file(`main/lt_jsguan_main${k}`)] = sharp(
      pipe.size,
      look(g => drawPipe(g, pipe)),
    )
}

export default art
