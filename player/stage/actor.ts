import { type Frame, isOpaque } from './frame.ts'
import { drawStill } from './stills.ts'

export type Eye = 'left' | 'right'
/** The canvas context of the layer, or of a picture into which an actor is painted. */
export type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D

export interface Point {
  x: number
  y: number
}

/** How an actor stands when it's made. */
export type Pose = Partial<
  Pick<
    Actor,
    | 'x'
    | 'y'
    | 'width'
    | 'height'
    | 'scale'
    | 'scaleX'
    | 'scaleY'
    | 'angle'
    | 'anchor'
    | 'anchorX'
    | 'anchorY'
    | 'alpha'
    | 'visible'
    | 'blend'
    | 'eye'
    | 'ownHalfOnly'
    | 'clip'
  >
>

/** Anything that stands on the stage. `x`, `y`, `width` and `height` are in pixels of the group around the actor. */
export abstract class Actor {
  x = 0
  y = 0
  scaleX = 1
  scaleY = 1
  /** In degrees, clockwise. */
  angle = 0
  /** The point of the actor that lies at (x, y) and about which it turns, as a share of its size. */
  anchorX = 0
  anchorY = 0
  alpha = 1
  visible = true
  blend?: GlobalCompositeOperation
  /** The eye that sees the actor if each has a half of the layer; unset: both. */
  eye?: Eye
  /** Whether the actor takes presses only in the half of its `eye`, not in both. */
  ownHalfOnly = false
  /** A path in the actor's own pixels: only what lies inside is drawn. */
  clip?: Path2D
  parent?: Group

  abstract readonly naturalWidth: number
  abstract readonly naturalHeight: number
  protected abstract paint(g: Context, eye?: Eye): void

  get width() {
    return this.naturalWidth * Math.abs(this.scaleX)
  }

  set width(width: number) {
    this.scaleX = ((this.scaleX < 0 ? -1 : 1) * width) / this.naturalWidth
  }

  get height() {
    return this.naturalHeight * Math.abs(this.scaleY)
  }

  set height(height: number) {
    this.scaleY = ((this.scaleY < 0 ? -1 : 1) * height) / this.naturalHeight
  }

  set anchor(share: number) {
    this.anchorX = this.anchorY = share
  }

  set scale(factor: number) {
    this.scaleX = this.scaleY = factor
  }

  /** The edges are only valid while the actor isn't turned. */
  get left() {
    return this.x - (this.scaleX < 0 ? 1 - this.anchorX : this.anchorX) * this.width
  }

  get right() {
    return this.left + this.width
  }

  get top() {
    return this.y - (this.scaleY < 0 ? 1 - this.anchorY : this.anchorY) * this.height
  }

  get bottom() {
    return this.top + this.height
  }

  get centerX() {
    return this.left + this.width / 2
  }

  get centerY() {
    return this.top + this.height / 2
  }

  get onStage(): boolean {
    return this.parent !== undefined
  }

  remove() {
    this.parent?.drop(this)
  }

  toFront() {
    this.parent?.add(this)
  }

  draw(g: Context, eye?: Eye) {
    if (!this.visible || this.alpha <= 0) return
    if (eye && this.eye && this.eye !== eye) return
    g.save()
    g.translate(this.x, this.y)
    if (this.angle) g.rotate((this.angle * Math.PI) / 180)
    g.scale(this.scaleX, this.scaleY)
    g.translate(-this.anchorX * this.naturalWidth, -this.anchorY * this.naturalHeight)
    g.globalAlpha *= this.alpha
    if (this.blend) g.globalCompositeOperation = this.blend
    if (this.clip) g.clip(this.clip)
    this.paint(g, eye)
    g.restore()
  }

  /** Converts a point from the group's pixels to the actor's own, counted from its top left corner. */
  toOwn({ x, y }: Point): Point {
    const turn = (-this.angle * Math.PI) / 180
    const [dx, dy] = [x - this.x, y - this.y]
    return {
      x: (dx * Math.cos(turn) - dy * Math.sin(turn)) / this.scaleX + this.anchorX * this.naturalWidth,
      y: (dx * Math.sin(turn) + dy * Math.cos(turn)) / this.scaleY + this.anchorY * this.naturalHeight,
    }
  }

  /** The uppermost actor at the point, of those that take presses: transparent ones may, invisible ones never do. */
  at(point: Point, takesPresses: (actor: Actor) => boolean, eye?: Eye): Actor | undefined {
    if (!this.visible || !takesPresses(this)) return
    if (eye && this.ownHalfOnly && this.eye !== eye) return
    return this.covers(this.toOwn(point)) ? this : undefined
  }

  protected covers({ x, y }: Point) {
    return x >= 0 && y >= 0 && x < this.naturalWidth && y < this.naturalHeight
  }
}

export type SpritePose = Pose & Partial<Pick<Sprite, 'onlyWhereOpaque'>>

export class Sprite extends Actor {
  /** The sprite takes presses only where its picture is at least half opaque. */
  onlyWhereOpaque = false

  constructor(
    public frame: Frame,
    pose: SpritePose = {},
  ) {
    super()
    Object.assign(this, pose)
  }

  get naturalWidth() {
    return this.frame.width
  }

  get naturalHeight() {
    return this.frame.height
  }

  protected paint(g: Context) {
    drawStill(g, this.frame)
  }

  protected override covers(point: Point) {
    return super.covers(point) && (!this.onlyWhereOpaque || isOpaque(this.frame, point))
  }
}

/** Draws itself with the commands of a canvas, anew on each frame. */
export class Drawing extends Actor {
  constructor(
    readonly naturalWidth: number,
    readonly naturalHeight: number,
    private readonly commands: (g: Context) => void,
    pose: Pose = {},
  ) {
    super()
    Object.assign(this, pose)
  }

  protected paint(g: Context) {
    this.commands(g)
  }
}

interface Type {
  size: number
  colour: string
  weight?: 'bold' | 'normal'
  font?: string
  /** Colours of outlines around the letters, which then stand out on any ground; the innermost comes first. */
  rim?: string | readonly string[]
  /** Room beneath the base line. By default capitals and digits stand in the middle of the label's height. */
  leading?: number
}

let measuring: OffscreenCanvasRenderingContext2D | undefined

/** A line of text, as high as its type and the room beneath the base line. */
export class Label extends Actor {
  readonly naturalHeight: number

  constructor(
    public text: string | number,
    private readonly type: Type,
    pose: Pose = {},
  ) {
    super()
    this.naturalHeight = type.size + (type.leading ?? 0.28 * type.size)
    Object.assign(this, pose)
  }

  private get font() {
    const { size, weight = 'bold', font = 'Arial' } = this.type
    return `${weight} ${size}px ${font}, "Noto Sans SC", sans-serif`
  }

  get naturalWidth() {
    measuring ??= new OffscreenCanvas(1, 1).getContext('2d')!
    measuring.font = this.font
    return measuring.measureText(String(this.text)).width
  }

  protected paint(g: Context) {
    const { size, colour, rim = [] } = this.type
    const text = String(this.text)
    const rims = [rim].flat()
    g.font = this.font
    g.textBaseline = 'alphabetic'
    g.lineJoin = 'round'
    for (let k = rims.length; k > 0; k--) {
      g.strokeStyle = rims[k - 1]
      g.lineWidth = ((k / rims.length) * size) / 4
      g.strokeText(text, 0, size)
    }
    g.fillStyle = colour
    g.fillText(text, 0, size)
  }
}

/** Actors that move, turn and fade together. Those later in `actors` stand in front. */
export class Group extends Actor {
  readonly naturalWidth = 0
  readonly naturalHeight = 0
  readonly actors: Actor[] = []

  constructor(pose: Pose = {}) {
    super()
    Object.assign(this, pose)
  }

  /** Puts actors in front of the others, even if they stand in this group already. */
  add<T extends Actor>(...actors: T[]): T {
    for (const actor of actors) {
      actor.remove()
      actor.parent = this
      this.actors.push(actor)
    }
    return actors[0]
  }

  addBehind<T extends Actor>(actor: T): T {
    actor.remove()
    actor.parent = this
    this.actors.unshift(actor)
    return actor
  }

  drop(actor: Actor) {
    const at = this.actors.indexOf(actor)
    if (at < 0) return
    this.actors.splice(at, 1)
    actor.parent = undefined
  }

  clear() {
    for (const actor of [...this.actors]) this.drop(actor)
  }

  protected paint(g: Context, eye?: Eye) {
    for (const actor of this.actors) actor.draw(g, eye)
  }

  override at(point: Point, takesPresses: (actor: Actor) => boolean, eye?: Eye): Actor | undefined {
    if (!this.visible) return
    if (eye && this.ownHalfOnly && this.eye !== eye) return
    const own = this.toOwn(point)
    for (let i = this.actors.length - 1; i >= 0; i--) {
      const found = this.actors[i].at(own, takesPresses, eye)
      if (found) return found
    }
  }
}
