import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Box, centred, crowd } from '../../../../art/crowd.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { box, fill } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { frameAround, penCircle, searchPanel } from '../picture-search.art.ts'
import { wideStage } from '../stages.art.ts'
import { hostsOf, scenes } from './hosts.ts'
import { corner, panelSize, scores, strip } from './measures.ts'
import { picture, pictures } from './places.ts'

function drawPicture(g: Brush, p: number) {
  const hosts = hostsOf(p)
  crowd(g, scenes[p], picture.width, picture.height, {
    free: hosts.map(host => host.box),
    seed: p + 31,
    sizes: [34, 76],
  })
  for (const { box, figure } of hosts) {
    if (figure) centred(g, figure.name, (box.left + box.right) / 2, (box.top + box.bottom) / 2, figure.size)
    else drawBook(g, box)
  }
}

/** A book that lies flat and shows its spine. */
function drawBook(g: Brush, { left, top, right, bottom }: Box) {
  fill(g, box(left, top, right - left, bottom - top, 4), colours.sky, { flat: true, rim: 1 })
  g.fillStyle = shade(colours.sky, -0.25)
  for (const x of [left + 4, right - 6]) g.fillRect(x, top, 2, bottom - top)
}

/** A letter has the colour beneath it, a third darker or lighter. */
function drawLetter(g: Brush, p: number, k: number) {
  const { letter, width, height } = pictures[p].places[k]
  const { dark } = hostsOf(p)[k]
  g.translate(width / 2, height / 2)
  g.rotate((((k * 7 + p * 3) % 9) - 4) * 0.06)
  const colour = dark ? 'rgba(255, 255, 255, 0.36)' : 'rgba(0, 0, 0, 0.36)'
  text(g, letter, 0, 0, 1.1 * height, { colour, width: 0.92 * width })
}

function drawStage(g: Brush) {
  panel(g, strip.left - 68, strip.y - 21, 8 * strip.pitch + 76, 42, { rim: colours.orange, radius: 21, border: 4 })
  frameAround(g, [picture.x - 512, picture.y], picture.width, picture.height)
  emoji(g, 'magnifying-glass-tilted-left', strip.left - 38, strip.y, 34)
}

const places = pictures.flatMap(({ folder, places }, p) => places.map((place, k) => ({ ...place, folder, p, k })))

const letters = (colour: string) =>
  sheet(43, 59, (g, { frame }) => text(g, String.fromCharCode(65 + frame), 21.5, 29.5, 50, { colour, width: 43 }))

export default {
  'jq_zzm/jq_zzm_bg_{ratio}.png': wideStage('meadow', 1.89, drawStage),
  'jq_zzm/jq_zzm_top.png': searchPanel(corner, ...panelSize, scores),
  'jq_zzm/jq_zzm_circle.png': penCircle(227, 228, 0.08),
  'jq_zzm/jq_zzm_word3.png': letters(colours.ink),
  'jq_zzm/jq_zzm_word4.png': letters('#d3cbbd'),
  ...each(pictures.entries(), ([p, { folder }]) => [
    `jq_zzm/${folder}/${folder}0.png`,
    image(picture.width, picture.height, g => drawPicture(g, p), { scale: 2, fewColours: true }),
  ]),
  ...each(places, ({ folder, name, p, k, width, height }) => [
    `jq_zzm/${folder}/${name}.png`,
    image(width, height, g => drawLetter(g, p, k), { scale: 2 }),
  ]),
  'jq_zzm/jq_zzm_correct.mp3': right(),
  'jq_zzm/jq_zzm_wrong.mp3': wrong(),
} satisfies Art
