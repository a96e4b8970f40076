import type { LMVGame } from '../../core/game.ts'
import { LMVHelper } from '../../core/helper.ts'
import { LMV } from '../../core/lmv.ts'
import { Sprite } from '../../stage/actor.ts'

/** The middle of the left edge, or to the right of the middle, beside the game's own box. */
export type FeedbackPlace = 'left' | 'beside'

/** Pixels of a side of the pictures. */
const FRAME = 300

/** A tick or a cross pops up after an answer and goes again. `files.feedback` in the game's asset row loads the pictures. */
export class Feedback {
  private readonly sprites: Sprite[]

  constructor(
    private readonly game: LMVGame,
    place: FeedbackPlace,
  ) {
    const { layer, width } = game
    const scale = game.hScale(150) / FRAME
    const { x, ...pose } = this.pose(place)
    // With a half of the screen for each eye but a scene that is drawn whole, the answer alone is shown to both.
    const halves = LMV.game_3d === 1 && !layer.halves ? [0, width / 2] : [0]
    this.sprites = halves.map(left => {
      const at = { ...pose, x: left + x / halves.length, scaleX: scale / halves.length, scaleY: scale }
      return layer.visit.add(new Sprite(this.frames('right_0')[0], { ...at, visible: false }))
    })
  }

  show(answer: 'right' | 'wrong') {
    const frames = this.frames(answer === 'right' ? `right_${LMVHelper.rnd(0, 2)}` : 'wrong')
    for (const sprite of this.sprites) {
      sprite.visible = true
      this.game.layer.visit.play(sprite, frames, 30, { done: () => (sprite.visible = false) })
    }
  }

  private pose(place: FeedbackPlace) {
    const { game } = this
    if (place === 'left') return { x: 0, y: game.height / 2, anchorX: 0, anchorY: 0.5 }
    return { x: game.width - game.hScale(140), y: game.height / 2 - game.hScale(85), anchorX: 0.5, anchorY: 0.5 }
  }

  private frames(sheet: string) {
    return this.game.layer.files.frames(`${this.game.id}_click_${sheet}`)
  }
}
