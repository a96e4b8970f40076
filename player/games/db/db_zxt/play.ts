import { clickLetters } from '../../shared/letter-hunt/letter-hunt.play.ts'

export default clickLetters(780, 325)
