import { clickOddDisc } from '../../shared/odd-disc.play.ts'

export default clickOddDisc(700)
