import { type Pose, Sprite } from '../stage/actor.ts'
import type { Layer } from '../stage/layer.ts'
import { LMVHelper } from './helper.ts'
import { LMV } from './lmv.ts'

/** Where ticks and crosses appear: in the middle of the left or top edge, or near the right one, above its middle. */
export type FeedbackPlace = 'left' | 'top' | 'beside'

export type Answer = 'right' | 'wrong'

/** Width and height of the pictures, in pixels. */
const FRAME = 300

/** Shows a tick or a cross for a moment after an answer. `files.feedback` in `info.ts` loads the usual pictures. */
export class Feedback {
  private readonly sprites: Sprite[]

  constructor(
    private readonly game: { id: string; layer: Layer; hScale(pixels: number): number },
    place: FeedbackPlace | Pose,
    /** Keys of the sheets. There are three ticks: 0, 1 or 2 is added to `right`. */
    private readonly sheets = { right: `${game.id}_click_right_`, wrong: `${game.id}_click_wrong` },
  ) {
    const { layer } = game
    const scale = game.hScale(150) / FRAME
    const { x = 0, ...pose } = typeof place === 'string' ? this.pose(place) : place
    // If each eye has a half of the screen but the game is drawn across both, the answer is shown in each half.
    const halves = LMV.game_3d === 1 && !layer.halves ? [0, layer.width / 2] : [0]
    this.sprites = halves.map(left => {
      const at = { ...pose, x: left + x / halves.length, scaleX: scale / halves.length, scaleY: scale }
      return layer.visit.add(new Sprite(layer.files.frame(`${this.sheets.right}0`), { ...at, visible: false }))
    })
  }

  show(answer: Answer) {
    const { layer } = this.game
    const frames = layer.files.frames(
      answer === 'right' ? `${this.sheets.right}${LMVHelper.rnd(0, 2)}` : this.sheets.wrong,
    )
    for (const sprite of this.sprites) {
      sprite.toFront()
      sprite.visible = true
      layer.visit.animate(sprite, frames, 30, { done: () => this.hide() })
    }
  }

  hide() {
    for (const sprite of this.sprites) sprite.visible = false
  }

  private pose(place: FeedbackPlace): Pose {
    const { game } = this
    const { width, height } = game.layer
    if (place === 'left') return { x: 0, y: height / 2, anchorX: 0, anchorY: 0.5 }
    if (place === 'top') return { x: width / 2, y: 0, anchorX: 0.5, anchorY: 0 }
    return { x: width - game.hScale(140), y: height / 2 - game.hScale(85), anchor: 0.5 }
  }
}
