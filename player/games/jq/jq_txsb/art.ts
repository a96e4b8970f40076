import { button, panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, atlas, type Brush, each, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { arrow, box, disc, fill } from '../../../../art/shapes.ts'
import { right, sound, voice, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { people } from './people.ts'

const WALL = '#7fa8c9'

/** A hall of a museum; its middle is empty for the cards. */
function drawHall(g: Brush) {
  g.fillStyle = WALL
  g.fillRect(0, 0, 1366, 768)
  g.fillStyle = shade(WALL, 0.12)
  for (let x = 0; x < 1366; x += 68) g.fillRect(x, 0, 34, 690)
  fill(g, box(-10, 0, 1386, 26), colours.wood, { rim: 3, rimColour: shade(colours.wood, -0.4) })
  fill(g, box(-10, 690, 1386, 90), '#b98a5e', { rim: 3, rimColour: shade(colours.wood, -0.4) })
  const marble = '#f3efe6'
  const dark = { rim: 2, rimColour: '#8c8577' }
  for (const [x, thing, size] of [
    [150, 'amphora', 150],
    [1216, 'moai', 160],
  ] as const) {
    emoji(g, thing, x, 520 - size / 2, size)
    fill(g, box(x - 62, 512, 124, 22, 6), marble, dark)
    fill(g, box(x - 46, 534, 92, 150), marble, dark)
    fill(g, box(x - 62, 684, 124, 24, 6), marble, dark)
  }
  for (const x of [150, 1216]) {
    panel(g, x - 75, 110, 150, 150, { colour: '#e9f4fb', rim: colours.yellow, radius: 18, border: 12 })
    emoji(g, x < 683 ? 'classical-building' : 'scroll', x, 185, 96)
  }
}

/** A famous face, with the thing that the person is known by. */
function drawPortrait(g: Brush, { frame }: Moment) {
  const { face, with: thing } = people[frame]
  const ground = [colours.sky, colours.lime, colours.pink, colours.purple, colours.orange][frame % 5]
  fill(g, box(4, 4, 172, 172, 26), shade(ground, 0.55), { rim: 3, rimColour: colours.ink, flat: true })
  emoji(g, face, 78, 84, 142)
  fill(g, disc(138, 136, 37), colours.white, { rim: 2, rimColour: colours.ink, flat: true })
  emoji(g, thing, 138, 136, 54)
}

const card = (colour: string, draw: (g: Brush) => void) =>
  image(
    100,
    100,
    g => {
      fill(g, box(2, 2, 96, 96, 16), colours.white, { rim: 1.5, rimColour: colours.ink, flat: true })
      fill(g, box(8, 8, 84, 84, 11), colour)
      draw(g)
    },
    { scale: 2 },
  )

function drawHead(g: Brush) {
  g.save()
  g.clip(box(8, 8, 84, 74, 11))
  fill(g, disc(50, 88, 29), colours.white, { flat: true })
  g.restore()
  fill(g, disc(50, 38, 17), colours.white, { flat: true })
}

function drawTag(g: Brush) {
  fill(g, box(18, 32, 64, 38, 9), colours.white, { flat: true })
  text(g, '名', 50, 51, 27, { colour: shade(colours.orange, -0.5) })
}

const cards = atlas({
  back1: card(colours.blue, drawHead),
  back2: card(colours.orange, drawTag),
  face: card(colours.cream, g => fill(g, box(8, 8, 84, 84, 11), colours.cream, { flat: true })),
})

/** The button at rest, with the pointer over it, pressed, and let go. */
function drawNext(g: Brush, { frame }: Moment) {
  const pressed = frame === 2
  button(g, 3, 3, 312, 112, { colour: frame ? shade(colours.green, 0.25) : colours.green, pressed })
  fill(g, arrow(159, pressed ? 62 : 52, 40, 90), colours.white, { rim: 3, rimColour: colours.ink, flat: true })
}

const titles = { cn: '认识名人', tw: '認識名人', en: '认识名人' }

export default {
  'jq_txsb/jq_txsb_bg.png': image(1366, 768, drawHall, { scale: 1080 / 768, fewColours: true }),
  'jq_txsb/jq_txsb_board.png': image(420, 222, g => panel(g, 2, 2, 416, 218, { radius: 34, border: 10 }), { scale: 2 }),
  'jq_txsb/jq_txsb_font.png': image(240, 44, (g, { lang }) => text(g, titles[lang], 120, 22, 30), { scale: 2 }),
  'jq_txsb/jq_txsb_btn.png': sheet(318, 118, drawNext),
  ...each(['cn', 'tw'], lang => [`jq_txsb/jq_txsb_back_${lang}.png`, cards]),
  'jq_txsb/jq_txsb_head.png': sheet(180, 180, drawPortrait),
  'jq_txsb/jq_txsb_turn.mp3': sound([voice('wind', 'C6>G6:0.8', { volume: 0.5 }), voice('marimba', 'G5:1')]),
  'jq_txsb/jq_txsb_right.mp3': right(5),
  'jq_txsb/jq_txsb_wrong.mp3': wrong(4),
} satisfies Art
