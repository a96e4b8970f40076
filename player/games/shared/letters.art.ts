import type { Art } from '../../../art/drawing.ts'
import { alphabet } from './alphabet.ts'
import { answerSounds } from './answers.art.ts'
import { characters } from './characters.art.ts'

/** `pitch` is that of the answers' sounds, in semitones. */
export const letterArt = (id: string, pitch: number): Art => ({
  [`${id}/${id}_letter.png`]: characters(alphabet),
  ...answerSounds(id, pitch),
})
