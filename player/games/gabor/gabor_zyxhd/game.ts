import { ContourSearch } from '../../shared/contour/contour-search.ts'
import { circle } from '../../shared/contour/contours.ts'

export default class GreyCircle extends ContourSearch {
  protected readonly points = 80
  protected readonly shape = circle
}
