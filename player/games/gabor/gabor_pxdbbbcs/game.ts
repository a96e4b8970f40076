import { Rows } from '../../shared/vernier/rows.ts'

export default class ColouredRows extends Rows {
  protected readonly points = 72
  protected override readonly coloured = true
}
