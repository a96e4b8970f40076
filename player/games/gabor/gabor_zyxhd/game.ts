import { ContourSearch } from '../contour/contour-search.ts'
import { circle } from '../contour/contours.ts'

export default class GreyCircle extends ContourSearch {
  protected readonly points = 80
  protected readonly shape = circle
}
