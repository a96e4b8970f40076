import type { Art } from '../../../art/drawing.ts'
import { right, wrong } from '../../../art/sound.ts'

/** `pitch` is in semitones. */
export const answerSounds = (id: string, pitch: number): Art => ({
  [`${id}/${id}_right.mp3`]: right(pitch),
  [`${id}/${id}_wrong.mp3`]: wrong(pitch),
})
