import { StripedFigure } from '../striped-figure/striped-figure.ts'

export default class GreyFigure extends StripedFigure {
  protected readonly points = 45
}
