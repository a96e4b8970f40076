import { clickOddLine } from '../../shared/vernier/click-odd-line.ts'

export default clickOddLine(90)
