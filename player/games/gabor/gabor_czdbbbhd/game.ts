import { Columns } from '../../shared/vernier/columns.ts'

export default class GreyColumns extends Columns {
  protected readonly points = 100
}
