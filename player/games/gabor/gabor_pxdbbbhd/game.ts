import { Rows } from '../../shared/vernier/rows.ts'

export default class GreyRows extends Rows {
  protected readonly points = 77
  protected override readonly boardAt = { kind: 'wide', left: 95, top: 65 } as const
}
