import { clickOddLine } from '../../shared/vernier/vernier.play.ts'

export default clickOddLine(74)
