import { bitmap, disc, fill, placed, radians } from '../framework/paint.ts'

interface Spokes {
  /** In degrees clockwise from upright. A spoke runs through the middle, to both sides. */
  angles: number[]
  width: number
  length: number
  colour: string
  /** The colour of a dot in the middle, if there is one. */
  dot?: string
}

/** Spokes through a common middle, with nothing between them. */
export function spokes({ angles, width, length, colour, dot }: Spokes) {
  const image = bitmap(
    length,
    length,
    g => {
      g.translate(length / 2, length / 2)
      for (const angle of angles) {
        g.save()
        g.rotate(radians(angle))
        fill(g, colour, [-width / 2, -length / 2, width, length])
        g.restore()
      }
      if (dot && angles.length) disc(g, dot, 0, 0, 15)
    },
    [colour, dot ?? colour],
  )
  return placed(image)
}
