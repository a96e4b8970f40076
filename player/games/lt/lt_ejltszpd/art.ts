import { eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image } from '../../../../art/drawing.ts'
import { dice } from '../../../../art/scenes.ts'
import { disc, fill, star } from '../../../../art/shapes.ts'
import { coin, wrong } from '../../../../art/sound.ts'

const FRAMES = 20

/** Stars that come and go, fainter than the rings. In a sky for one eye they're moved `outwards`, to seem far away. */
function sky(g: Brush, frame: number, outwards: number) {
  const roll = dice(5)
  g.fillStyle = '#000'
  g.fillRect(0, 0, 512, 384)
  for (let k = 0; k < 60; k++) {
    const [x, y, size, phase] = [roll(0, 512), roll(0, 384), roll(1.5, 5), roll(0, 2 * Math.PI)]
    g.globalAlpha = 0.5 + 0.4 * Math.sin((2 * Math.PI * frame) / FRAMES + phase)
    fill(g, star(x + outwards, y, size, { points: 4, inner: 0.35 }), '#6c6c6c', { flat: true })
  }
}

const skies = (name: string, outwards: number) =>
  each(Array(FRAMES).keys(), k => [
    `lt_ejltszpd/lt_ejltszpd_${name}${k}.png`,
    image(512, 384, g => sky(g, k, outwards)),
  ])

/** A ring with many edges, so that the eyes find its depth. */
const ring = (colour: string) =>
  image(
    100,
    100,
    g => {
      g.strokeStyle = colour
      g.lineWidth = 9
      g.stroke(disc(50, 50, 44))
      g.fillStyle = colour
      g.fill(star(50, 50, 30, { inner: 0.5 }))
    },
    { scale: 2 },
  )

export default {
  ...skies('bg', 0),
  ...skies('red', -2),
  ...skies('blue', 2),
  'lt_ejltszpd/lt_ejltszpd_redcircle.png': ring(eyeRed),
  'lt_ejltszpd/lt_ejltszpd_bluecircle.png': ring(eyeBlue),
  'lt_ejltszpd/lt_ejltszpd_right.mp3': coin(2),
  'lt_ejltszpd/lt_ejltszpd_wrong.mp3': wrong(2),
} satisfies Art
