import { type Direction, onDirection, onDoubleTap } from '../../shared/directions.ts'
import { DotQuestions } from './dot-questions.ts'

/** The dots hide something that points or looks somewhere; the patient says where. */
export abstract class WhichWay extends DotQuestions {
  /** Where each shape points. Directions in which no shape points don't count as answers. */
  protected abstract readonly ways: Direction[]

  override create() {
    onDirection(this, way => this.ways.includes(way) && this.judge(way === this.ways[this.shape - 1]), {
      order: ['up', 'left', 'down', 'right'],
      answers: true,
    })
    onDoubleTap(this, () => this.relieve())
    super.create()
  }
}
