import { type Canvas, createCanvas } from '@napi-rs/canvas'
import { button, panel } from '../../../../art/boards.ts'
import { colours, parts } from '../../../../art/colours.ts'
import { type Art, atlas, type Brush, each, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji, outlined } from '../../../../art/figures.ts'
import { diamond, disc, fill, heart, box as roundedBox, star } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { wideStage } from '../stages.art.ts'
import { board, box, lineW, pictures, REDS } from './measures.ts'
import { roomIn } from './room.ts'

const { side } = box
const PIXELS = side * side
const LINE = 255
/** An area in which no disc of this radius has room becomes part of the lines. */
const ROOM = 8

/** A figure's line drawing and, for each pixel, the number of its region from 1 on. */
interface Cut {
  lines: Canvas
  regionAt: Uint8Array
}

const cuts = new Map<string, Cut>()

function cutUp(name: string): Cut {
  const known = cuts.get(name)
  if (known) return known
  const lines = createCanvas(side, side)
  const g = lines.getContext('2d')
  outlined(g, name, side / 2, side / 2, 440, { colour: colours.ink, width: 1.5 })
  const pixels = g.getImageData(0, 0, side, side)
  const regionAt = Uint8Array.from({ length: PIXELS }, (_, i) => (pixels.data[4 * i + 3] > 90 ? LINE : 0))
  const areas = numbered(regionAt)

  const room = roomIn(regionAt, side)
  const most = new Map<number, number>()
  for (let i = 0; i < PIXELS; i++) most.set(regionAt[i], Math.max(most.get(regionAt[i]) ?? 0, room[i]))
  const kept = Array.from({ length: areas }, (_, k) => k + 1).filter(area => most.get(area)! > ROOM)
  const ink = (i: number) => pixels.data.set([...parts(colours.ink), 255], 4 * i)
  for (let i = 0; i < PIXELS; i++) {
    if (regionAt[i] === LINE) continue
    const number = kept.indexOf(regionAt[i]) + 1
    regionAt[i] = number || LINE
    // Areas too small to be coloured are filled with ink, and so are the soft edges of the lines around them.
    if (!number) for (const at of [i, ...beside(i)]) ink(at)
  }
  g.putImageData(pixels, 0, 0)
  grow(regionAt)
  const cut = { lines, regionAt }
  cuts.set(name, cut)
  return cut
}

const beside = (i: number) => [i % side ? i - 1 : -1, (i + 1) % side ? i + 1 : -1, i - side, i + side]

/** Gives all areas between the lines numbers of their own, and tells how many there are. */
function numbered(areaAt: Uint8Array) {
  let areas = 0
  for (let from = 0; from < PIXELS; from++) {
    if (areaAt[from]) continue
    areas++
    const found = [from]
    areaAt[from] = areas
    for (const at of found) {
      for (const next of beside(at)) {
        if (areaAt[next] !== 0) continue
        areaAt[next] = areas
        found.push(next)
      }
    }
  }
  return areas
}

/** Regions grow under the lines until they meet, so that no white seam stays. */
function grow(regionAt: Uint8Array) {
  let edge = [...regionAt.keys()].filter(i => regionAt[i] !== LINE)
  while (edge.length) {
    const next: number[] = []
    for (const at of edge) {
      for (const other of beside(at)) {
        if (regionAt[other] !== LINE) continue
        regionAt[other] = regionAt[at]
        next.push(other)
      }
    }
    edge = next
  }
}

function drawRegions(g: Brush, name: string) {
  const { regionAt } = cutUp(name)
  const own = createCanvas(side, side)
  const pixels = own.getContext('2d').createImageData(side, side)
  for (let i = 0; i < PIXELS; i++) {
    pixels.data[4 * i] = REDS * regionAt[i]
    pixels.data[4 * i + 3] = 255
  }
  own.getContext('2d').putImageData(pixels, 0, 0)
  g.drawImage(own, 0, 0)
}

const pictureFrames = (paint: (g: Brush, name: string) => void) =>
  atlas(each(pictures.flat(), name => [name, image(side, side, g => paint(g, name))]))

/** The shape of the markers, by precision. */
const markerShapes = [
  disc,
  (x: number, y: number, r: number) => star(x, y, r, { inner: 0.7 }),
  heart,
  diamond,
  (x: number, y: number, r: number) => roundedBox(x - r, y - r, 2 * r, 2 * r, 3),
]

/** The marker is white: the game colours it. It fills its tall frame, so that its colour can be seen. */
function drawMarker(g: Brush, frame: number) {
  g.translate(10, 16)
  g.scale(1, 1.5)
  fill(g, markerShapes[frame % 5](0, 0, 8.2), '#ffffff', { rim: 1.5, rimColour: '#000000', flat: true })
}

const modeButton = (icon: string, [cn, tw]: string[], chosen: boolean) =>
  image(
    75,
    30,
    (g, { lang }: Moment) => {
      button(g, 0, 0, 75, 30, { colour: chosen ? colours.yellow : '#c9ced9', pressed: chosen })
      emoji(g, icon, 15, chosen ? 16 : 13, 19)
      text(g, lang === 'tw' ? tw : cn, 47, chosen ? 16 : 13, 15)
    },
    { scale: 2 },
  )

const click = ['点一点', '點一點']
const draw = ['画一画', '畫一畫']

function drawPen(g: Brush, width: number) {
  fill(g, roundedBox(5, 34, 12, 44, 4), colours.wood, { rim: 1.5 })
  fill(g, roundedBox(5, 26, 12, 10, 2), colours.grey, { rim: 1 })
  fill(g, disc(11, 15, 1.5 + width * 0.8), colours.ink, { flat: true })
}

export default {
  'jq_tt/jq_tt_bg_{ratio}.jpg': wideStage('meadow', 1.9),
  'jq_tt/jq_tt_stage.png': image(
    544,
    544,
    g => {
      fill(g, roundedBox(2, 2, 540, 540, 20), colours.wood, { rim: 2 })
      g.fillStyle = colours.white
      g.fillRect(21, 21, 502, 502)
    },
    { scale: 2 },
  ),
  'jq_tt/jq_tt_colorBox.png': image(
    board.width,
    board.height,
    g => {
      g.save()
      g.translate(board.width / 2, board.height / 2)
      g.scale(1, 0.62)
      fill(g, disc(0, 0, 104), '#e9b878', { rim: 3 })
      g.restore()
      fill(g, disc(86, 84, 10), '#7a4f2c', { flat: true })
    },
    { scale: 2 },
  ),
  'jq_tt/jq_tt_colorOption.png': image(
    26,
    26,
    g => fill(g, disc(13, 13, 11), '#ffffff', { rim: 1.5, rimColour: '#222222', flat: true }),
    {
      scale: 2,
    },
  ),
  'jq_tt/jq_tt_colorOptionBox.png': image(
    42,
    42,
    g => {
      g.strokeStyle = colours.white
      g.lineWidth = 5
      g.stroke(disc(21, 21, 16))
    },
    { scale: 2 },
  ),
  'jq_tt/jq_tt_clickModel1.png': modeButton('backhand-index-pointing-up', click, false),
  'jq_tt/jq_tt_clickModel2.png': modeButton('backhand-index-pointing-up', click, true),
  'jq_tt/jq_tt_drawModel1.png': modeButton('paintbrush', draw, false),
  'jq_tt/jq_tt_drawModel2.png': modeButton('paintbrush', draw, true),
  'jq_tt/jq_tt_penBox.png': image(24, 84, g => panel(g, 0, 0, 24, 84, { rim: colours.red, radius: 8, border: 2 }), {
    scale: 2,
  }),
  ...each(lineW, (width, t) => [`jq_tt/jq_tt_pen${t + 1}.png`, image(22, 80, g => drawPen(g, width), { scale: 2 })]),
  'jq_tt/jq_tt_player.png': sheet(20, 32, (g, { frame }) => drawMarker(g, frame)),
  'jq_tt/jq_tt_pic3.png': pictureFrames(drawRegions),
  'jq_tt/jq_tt_pic4.png': pictureFrames((g, name) => g.drawImage(cutUp(name).lines, 0, 0)),
  'jq_tt/jq_tt_right.mp3': right(),
  'jq_tt/jq_tt_wrong.mp3': wrong(),
} satisfies Art
