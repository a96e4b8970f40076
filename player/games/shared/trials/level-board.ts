import type { LMVGame } from '../../../core/game.ts'
import { Group, Label, type Point, Sprite } from '../../../stage/actor.ts'
import { board } from './board.ts'

/** Shows the level, and the round's score below it. */
export class LevelBoard extends Group {
  private readonly level: Label
  private readonly score: Label

  constructor(game: LMVGame, place: Point) {
    super(place)
    this.add(new Sprite(game.layer.files.frame(`${game.id}_gradeBg`), { scale: game.height / 768 / 2 }))
    const number = (top: number) => {
      const type = { size: game.hScale(board.type), colour: '#ff8400' }
      return this.add(new Label('', type, { x: game.hScale(board.numbersEnd), y: game.hScale(top), anchorX: 1 }))
    }
    this.level = number(board.level)
    this.score = number(board.score)
  }

  write(level: number, score: number) {
    this.level.text = level
    this.score.text = score
  }
}
