import { clickInside } from '../../shared/contour/click-inside.ts'

export default clickInside(100)
