import { clickFigure } from '../../shared/striped-figure/click-figure.ts'

export default clickFigure(60)
