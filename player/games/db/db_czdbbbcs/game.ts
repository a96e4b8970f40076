import { Columns } from '../../shared/vernier/columns.ts'

export default class FaintColouredColumns extends Columns {
  protected readonly points = 90
  protected override readonly coloured = true
  protected override readonly faint = true
}
