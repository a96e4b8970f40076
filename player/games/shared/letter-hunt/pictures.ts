import type { Art } from '../../../../art/drawing.ts'
import { answerSounds } from '../answer-sounds.ts'
import { characters } from '../characters.ts'

export const letterHuntArt = (id: string, pitch: number): Art => ({
  [`${id}/${id}_letter.png`]: characters('ABCDEFGHIJKLMNOPQRSTUVWXYZ'),
  ...answerSounds(id, pitch),
})
