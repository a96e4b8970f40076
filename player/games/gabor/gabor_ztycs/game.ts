import { ContourSearch } from '../contour/contour-search.ts'
import { ellipse } from '../contour/contours.ts'

export default class ColouredEllipse extends ContourSearch {
  protected readonly points = 150
  protected readonly shape = ellipse
  protected override readonly coloured = true
}
