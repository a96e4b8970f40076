import { clickFigure } from '../striped-figure/striped-figure.play.ts'

export default clickFigure(45)
