import { colours } from '../../../../art/colours.ts'
import { type Art, image } from '../../../../art/drawing.ts'
import { answerSounds } from '../answers.art.ts'

/** It fills its picture to the edge, since noise is cut to its shape. */
const letterE = image(400, 400, g => {
  g.fillStyle = colours.white
  g.fillRect(0, 0, 80, 400)
  for (const y of [0, 160, 320]) g.fillRect(0, y, 400, 80)
})

export const oddEArt = (id: string, pitch: number): Art => ({
  [`${id}/${id}_e.png`]: letterE,
  ...answerSounds(id, pitch),
})
