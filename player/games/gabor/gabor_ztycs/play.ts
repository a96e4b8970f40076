import { clickInside } from '../../shared/contour/contour.play.ts'

export default clickInside(150)
