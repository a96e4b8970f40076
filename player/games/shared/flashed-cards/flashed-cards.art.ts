import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { box, cross, disc, fill, star } from '../../../../art/shapes.ts'
import { sound, voice, wrong } from '../../../../art/sound.ts'
import { onBlack } from '../../../stage/glasses.ts'

interface Theme {
  /** An emoji on the faces. */
  figure: string
  /** Colour of the backs. For red/blue glasses they are grey. */
  colour: string
  /** What lies around the board, 1366 × 768. */
  ground: (g: Brush) => void
}

/** A card's picture is 100 × 100. */
function drawBack(g: Brush, colour: string) {
  fill(g, box(3, 3, 94, 94, 16), colours.white, { rim: 1.5, rimColour: colours.ink, flat: true })
  fill(g, box(11, 11, 78, 78, 10), colour)
  for (const [x, y] of [
    [26, 26],
    [74, 26],
    [26, 74],
    [74, 74],
  ]) {
    fill(g, disc(x, y, 5), shade(colour, 0.55), { flat: true })
  }
  fill(g, star(50, 50, 24, { points: 4, inner: 0.4 }), shade(colour, 0.55), { flat: true })
}

function drawFace(g: Brush, figure: string) {
  fill(g, box(3, 3, 94, 94, 16), colours.yellow, { rim: 1.5, rimColour: colours.ink })
  fill(g, box(11, 11, 78, 78, 10), colours.white, { flat: true })
  emoji(g, figure, 50, 50, 74)
}

/** In the colour of one eye, on black: a bright card with a darker figure. */
const faceFor = (colour: string, figure: string) => (g: Brush) => {
  const draw = (on: Brush) => emoji(on, figure, 50, 50, 80)
  fill(g, box(3, 3, 94, 94, 16), colour, { flat: true })
  g.globalCompositeOperation = 'destination-out'
  draw(g)
  g.globalCompositeOperation = 'source-over'
  g.globalAlpha = 0.5
  inOneColour(g, colour, draw, { detail: 1 })
}

const sounds = (id: string, pitch: number): Art => ({
  [`${id}/${id}_addBox.mp3`]: sound(
    [voice('wind', 'C5>C6:2', { volume: 0.5 }), voice('drum', '- - C4>C3:1.2', { beat: 0.14 })],
    pitch,
  ),
  [`${id}/${id}_addCard.mp3`]: sound(
    [voice('wind', 'C6>G6:0.8', { volume: 0.5 }), voice('marimba', 'G5:1', { volume: 0.7 })],
    pitch,
  ),
  [`${id}/${id}_wrong.mp3`]: wrong(pitch),
})

const card = (paint: (g: Brush) => void) => image(100, 100, paint, { scale: 2 })
const ground = (paint: (g: Brush) => void) => image(1366, 768, paint, { scale: 1080 / 768, fewColours: true })

/** Backs are for both eyes, faces for one. Cards 4 to 6 are for halves: no colour needs to part the eyes. */
export const eyeCardsArt = (id: string, { figure, colour, ground: paint }: Theme, pitch = 0): Art => {
  const file = (name: string) => `${id}/${id}_${name}.png`
  return {
    [file('bg1')]: ground(paint),
    // The black inside reaches beyond the cards on all sides: on the purple rim both eyes would see their colours.
    [file('container')]: image(
      436,
      436,
      g => {
        fill(g, box(1, 1, 434, 434, 30), colours.white, { flat: true })
        fill(g, box(4, 4, 428, 428, 27), colours.purple)
        fill(g, box(12, 12, 412, 412, 20), '#000000', { flat: true })
      },
      { scale: 2 },
    ),
    [file('card1')]: card(faceFor(onBlack.left, figure)),
    [file('card2')]: card(faceFor(onBlack.right, figure)),
    [file('card3')]: card(g => drawBack(g, colours.grey)),
    [file('card4')]: card(g => drawBack(g, colour)),
    [file('card5')]: card(g => drawFace(g, figure)),
    [file('card6')]: card(g => drawFace(g, figure)),
    [file('cross1')]: card(g => cross(g, 50, 50, 66, colours.ink)),
    [file('cross2')]: card(g => cross(g, 50, 50, 66)),
    ...sounds(id, pitch),
  }
}

export const sheetCardsArt = (id: string, { figure, colour, ground: paint }: Theme, pitch = 0): Art => {
  const file = (name: string) => `${id}/${id}_${name}.png`
  return {
    [file('bg')]: ground(paint),
    [file('box')]: image(309, 309, drawTray, { scale: 2 }),
    [file('cross')]: card(g => cross(g, 50, 50, 60)),
    [file('card')]: sheet(100, 100, (g, { frame }) => (frame ? drawFace(g, figure) : drawBack(g, colour))),
    ...sounds(id, pitch),
  }
}

/**
 * A wooden tray, painted mirrored, since it turns over before the cards come. They lie a little to the upper right in
 * it, so one sees more of its left and lower walls.
 */
function drawTray(g: Brush) {
  fill(g, box(1, 1, 307, 307, 26), colours.wood, { rim: 1, rimColour: shade(colours.brown, -0.4) })
  fill(g, box(12, 12, 285, 285, 16), shade(colours.brown, -0.3), { flat: true })
  fill(g, box(13, 13, 276, 275, 14), shade(colours.green, -0.45), { flat: true })
}
