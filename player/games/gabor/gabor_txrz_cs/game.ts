import { StripedFigure } from '../striped-figure/striped-figure.ts'

export default class ColouredFigure extends StripedFigure {
  protected readonly points = 60
  protected override readonly coloured = true
}
