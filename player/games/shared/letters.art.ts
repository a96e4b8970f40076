import type { Art } from '../../../art/drawing.ts'
import { alphabet } from './alphabet.ts'
import { answerSounds } from './answers.art.ts'
import { characters } from './characters.art.ts'

/** The alphabet, and the sounds of answers, so many semitones up. */
export const letterArt = (id: string, pitch: number): Art => ({
  [`${id}/${id}_letter.png`]: characters(alphabet),
  ...answerSounds(id, pitch),
})
