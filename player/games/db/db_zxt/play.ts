import { clickLetters } from '../../shared/letter-hunt/click-letters.ts'

export default clickLetters(780, 325)
