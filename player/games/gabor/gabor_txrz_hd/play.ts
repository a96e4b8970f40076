import { clickFigure } from '../../shared/striped-figure/striped-figure.play.ts'

export default clickFigure(45)
