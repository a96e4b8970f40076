import { clickInside } from '../contour/contour.play.ts'

export default clickInside(80)
