import { clickOddColumn } from '../../shared/vernier/click-odd-column.ts'

export default clickOddColumn(90)
