import { clickInOrder } from '../../shared/number-hunt/click-in-order.ts'

export default clickInOrder(24)
