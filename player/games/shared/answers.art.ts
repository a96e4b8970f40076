import type { Art } from '../../../art/drawing.ts'
import { right, wrong } from '../../../art/sound.ts'

/** The sounds for a right and a wrong answer, so many semitones up. */
export const answerSounds = (id: string, pitch: number): Art => ({
  [`${id}/${id}_right.mp3`]: right(pitch),
  [`${id}/${id}_wrong.mp3`]: wrong(pitch),
})
