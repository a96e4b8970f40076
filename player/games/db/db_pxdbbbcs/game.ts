import { Rows } from '../../shared/vernier/rows.ts'

export default class FaintColouredRows extends Rows {
  protected readonly points = 100
  protected override readonly coloured = true
  protected override readonly faint = true
}
