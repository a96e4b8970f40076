import { Rows } from '../../shared/vernier/rows.ts'

export default class FaintGreyRows extends Rows {
  protected readonly points = 74
  protected override readonly faint = true
}
