import type { Group, Pose, Sprite } from '../../stage/actor.ts'
import { type Frame, painted } from '../../stage/frame.ts'
import { brush } from '../../stage/stills.ts'
import { patch } from '../shared/patches.ts'
import { remembered, round } from '../shared/textures.ts'
import { FieldGame } from '../shared/trials/field-game.ts'

interface Look {
  /** In design pixels. */
  wavelength?: number
  phase?: number
  amplitude?: number
}

/** Side of a patch, in design pixels. */
export const SIZE = 30

/**
 * Trials in a field full of small patches, painted into one picture when they change: drawn one by one they'd take half
 * the time of every frame. The picture is kept, since making a new one takes longer than painting it.
 */
export abstract class PatchField extends FieldGame {
  protected picture!: Sprite
  private stripes!: (colour: number, look: Look) => Frame

  override create() {
    const { left, top, width, height } = this.field
    // A pixel more: whoever presses on the edge of the field means the field.
    const empty = painted(width + 1, height + 1, () => {}, { smooth: true })
    this.picture = this.sprite(empty, { x: left, y: top })
    this.stripes = remembered((colour, { wavelength = 12, ...look }) =>
      round(patch({ size: this.hScale(SIZE), wavelength: this.hScale(wavelength), phase: 70, ...look }, colour)),
    )
    super.create()
  }

  /** `pose` says where the patch's middle lies, and its angle: at 0 the stripes are upright. */
  protected patch(colour: number, pose: Pose, look: Look = {}) {
    return this.sprite(this.stripes(colour, look), { ...pose, anchor: 0.5 })
  }

  protected show(patches: Group) {
    const { frame } = this.picture
    const g = brush(frame)
    g.clearRect(0, 0, frame.width, frame.height)
    patches.draw(g)
    this.picture.visible = true
    // The picture stays for the whole round, behind the ticks of its answers.
    if (!this.picture.onStage) this.round.add(this.picture)
  }

  /** Shows the picture only every other second until the next trial. */
  protected blink() {
    this.trial.every(1000, () => (this.picture.visible = !this.picture.visible))
  }
}
