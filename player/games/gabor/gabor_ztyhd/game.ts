import { ContourSearch } from '../contour/contour-search.ts'
import { ellipse } from '../contour/contours.ts'

export default class GreyEllipse extends ContourSearch {
  protected readonly points = 100
  protected readonly shape = ellipse
}
