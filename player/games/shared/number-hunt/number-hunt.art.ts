import type { Art } from '../../../../art/drawing.ts'
import { answerSounds } from '../answers.art.ts'
import { characters } from '../characters.art.ts'
import { numbers } from './numbers.ts'

export const numberHuntArt = (id: string, pitch: number): Art => ({
  [`${id}/${id}_num.png`]: characters(numbers),
  ...answerSounds(id, pitch),
})
