import { clickOddDisc } from '../../shared/click-odd-disc.ts'

export default clickOddDisc(670)
