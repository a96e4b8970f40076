import type { LMVGame } from '../../../core/game.ts'
import { Group, Label, type Point, Sprite } from '../../../stage/actor.ts'
import { boards, TYPE } from './measures.ts'

export class LevelBoard extends Group {
  private readonly level: Label
  private readonly score: Label

  constructor(game: LMVGame, kind: keyof typeof boards, place: Point) {
    super(place)
    this.add(new Sprite(game.layer.files.frame(`${game.id}_gradeBg`), { scale: game.height / 768 / 2 }))
    const number = ({ end, top }: { end: number; top: number }) => {
      const type = { size: game.hScale(TYPE), colour: '#ff8400' }
      return this.add(new Label('', type, { x: game.hScale(end), y: game.hScale(top), anchorX: 1 }))
    }
    this.level = number(boards[kind].level)
    this.score = number(boards[kind].score)
  }

  write(level: number, score: number) {
    this.level.text = level
    this.score.text = score
  }
}
