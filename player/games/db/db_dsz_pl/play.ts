import { clickInOrder } from '../../shared/number-hunt/number-hunt.play.ts'

export default clickInOrder(28)
