import { Columns } from '../../shared/vernier/columns.ts'

export default class FaintGreyColumns extends Columns {
  protected readonly points = 80
  protected override readonly faint = true
}
