import { LMVGame } from '../../core/game.ts'
import { Label, type SpritePose } from '../../stage/actor.ts'
import type { Frame } from '../../stage/frame.ts'
import { Numbers } from '../../stage/panel.ts'

/** Most stage pictures are 3840 × 3160, so that they cover screens of any shape. */
const SHAPE = 3160 / 3840

/** Games in full colour over a picture that fills the screen, laid out from the layer's middle line. */
export abstract class StagePictureGame extends LMVGame {
  /** The width of the 4:3 part in the middle of the layer. */
  protected get designWidth() {
    return (this.height * 4) / 3
  }

  /** A place in design pixels: across from the layer's middle line, down from its top. */
  protected at(across: number, down: number) {
    return { x: this.width / 2 + this.hScale(across), y: this.hScale(down) }
  }

  /** A place in design pixels: across from the left edge of the layer's middle 4:3 part, down from its top. */
  protected fromLeft(across: number, down: number) {
    return this.at(across - 512, down)
  }

  /** The picture behind everything, centred. On screens that it wouldn't fill it's enlarged. */
  protected stagePicture(key: string, width = this.width, height = width * SHAPE) {
    const larger = Math.max(1, this.width / width)
    return this.backdrop(key, width * larger, height * larger)
  }

  /** A centred picture in its design size, half that of its file. In most games it lies on the stage picture. */
  protected background(key: string) {
    const { width, height } = this.layer.files.frame(key)
    return this.backdrop(key, this.hScale(width / 2), this.hScale(height / 2))
  }

  /** Shows art in its design size, half that of its file, unless the pose has another. Mirror it with `scaleX: -1`. */
  protected art(of: string | Frame, pose: SpritePose = {}) {
    const frame = typeof of === 'string' ? this.layer.files.frame(of) : of
    const { width = this.hScale(frame.width / 2), height = this.hScale(frame.height / 2), ...rest } = pose
    return this.sprite(frame, { ...rest, width, height })
  }

  /** A picture of the game's own: `name` is the rest of its key. The size is in design pixels. */
  protected sized(name: string, width: number, height: number, pose: SpritePose = {}) {
    return this.sprite(`${this.id}_${name}`, { ...pose, width: this.hScale(width), height: this.hScale(height) })
  }

  /** The numbers of a score panel, each centred on its place, in design pixels as with `at`. */
  protected numbers<Slot extends string>(
    places: Record<Slot, readonly [across: number, down: number]>,
    { size, colour = '#000', weight = 'normal' }: { size: number; colour?: string; weight?: 'bold' | 'normal' },
  ) {
    const type = { size: this.hScale(size), colour, weight }
    const numbers = this.visit.add(new Numbers<Slot>())
    for (const slot of Object.keys(places) as Slot[]) {
      const [across, down] = places[slot]
      numbers.place(slot, new Label('', type, { ...this.at(across, down), anchor: 0.5 }))
    }
    return numbers
  }
}
