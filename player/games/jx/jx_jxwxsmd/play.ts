import { everyDot } from '../dots/tap-dots.ts'

export default everyDot(20, 24)
