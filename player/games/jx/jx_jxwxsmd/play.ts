import { everyDot } from '../dots/dots.play.ts'

export default everyDot(20, 24)
