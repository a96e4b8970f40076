import { panel as drawPanel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { scene } from '../../../../art/scenes.ts'
import { box, fill } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { area, common, panel, wanted } from './measures.ts'

/** Pairs that look alike, but can be told apart even where they are as small as a rice grain. */
const words = [...'小少十土口日天夫石右田由木本白自牛午人入']

function drawPaper(g: Brush) {
  g.translate(512, 0)
  const { aside, top, bottom } = area
  const height = 768 - top - bottom
  fill(g, box(-aside - 22, top - 12, 2 * aside + 44, height + 24, 26), colours.wood, { rim: 3 })
  fill(g, box(-aside - 10, top - 2, 2 * aside + 20, height + 4, 16), '#fffdf6', { flat: true })
}

/** A panel with places for the character that's there many times, and for the one to be found. */
function drawTop(g: Brush, { lang }: Moment) {
  drawPanel(g, 0, 0, panel.width, panel.height, { rim: colours.orange, radius: 30, border: 6 })
  const find = lang === 'tw' ? '尋找' : '寻找'
  for (const [[across, down], icon, word] of [
    [common, 'busts-in-silhouette', '多数'],
    [wanted, 'magnifying-glass-tilted-left', find],
  ] as const) {
    const [x, y] = [across - panel.middle[0] + panel.width / 2, down - panel.middle[1] + panel.height / 2]
    emoji(g, icon, x - 104, y, 34)
    text(g, word === '多数' && lang === 'tw' ? '多數' : word, x - 58, y, 26)
    fill(g, box(x - 23, y - 28, 46, 56, 10), colours.white, { rim: 1.5, rimColour: colours.orange })
  }
}

export default {
  'jq_zbtzf/jq_zbtzf_stage.jpg': image(1365, 768, g => scene(g, 'farm', 1365, 768), { scale: 1080 / 768 }),
  'jq_zbtzf/jq_zbtzf_bg.png': image(1024, 768, drawPaper, { scale: 2 }),
  'jq_zbtzf/jq_zbtzf_top.png': image(panel.width, panel.height, drawTop, { scale: 2 }),
  'jq_zbtzf/jq_zbtzf_word.png': sheet(100, 140, (g, { frame }) => {
    g.scale(1, 1.34)
    text(g, words[frame], 50, 52, 100, { bold: false, colour: '#000000' })
  }),
  'jq_zbtzf/jq_zbtzf_correct.mp3': right(5),
  'jq_zbtzf/jq_zbtzf_wrong.mp3': wrong(2),
} satisfies Art
