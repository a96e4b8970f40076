import { clickLetters } from '../../shared/letter-hunt/letter-hunt.play.ts'

export default clickLetters(555, 185)
