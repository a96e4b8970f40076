import { colours } from '../../../../art/colours.ts'
import { image } from '../../../../art/drawing.ts'
import { ball, disc, fill, star } from '../../../../art/shapes.ts'

const MIDDLE = 45

const spikes = (radius: number) => star(MIDDLE, MIDDLE, radius, { points: 12, inner: 0.74 })
const badge = star(MIDDLE, MIDDLE, 27)

/** The patient's own ball bears a star. */
export const starBall = (colour: string) =>
  image(90, 90, g => {
    fill(g, disc(MIDDLE, MIDDLE, 45), colours.ink, { flat: true })
    fill(g, disc(MIDDLE, MIDDLE, 42), colours.white, { flat: true })
    ball(g, MIDDLE, MIDDLE, 37, colour)
    fill(g, badge, colours.white, { flat: true, rim: 2.5, rimColour: colours.ink })
  })

/** The balls that mustn't touch the patient's have spikes. */
export const spikyBall = (colour: string) =>
  image(90, 90, g => {
    fill(g, spikes(45), colours.white, { flat: true })
    fill(g, spikes(41), colours.ink, { flat: true })
    ball(g, MIDDLE, MIDDLE, 27, colour)
  })

/** The patient's ball for one eye, in that eye's colour. The star is a hole. */
export const starBallFor = (eye: string) =>
  image(90, 90, g => {
    fill(g, disc(MIDDLE, MIDDLE, 44), eye, { flat: true })
    g.globalCompositeOperation = 'destination-out'
    g.fill(badge)
  })

export const spikyBallFor = (eye: string) => image(90, 90, g => fill(g, spikes(45), eye, { flat: true }))
