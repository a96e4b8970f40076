import { Columns } from '../../shared/vernier/columns.ts'

export default class ColouredColumns extends Columns {
  protected readonly points = 100
  protected override readonly coloured = true
}
