import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { Group, type Point, type Sprite, type SpritePose } from '../../../stage/actor.ts'
import type { Panel } from '../../../stage/panel.ts'
import { dragToPlace } from '../../shared/drag-to-place.ts'
import { countdown } from '../../shared/time.ts'
import { numberEnds } from './measures.ts'

/**
 * By precision: grooves to fill, kinds of shapes for them, the scale of both, how near to its groove a shape must be
 * dropped, in layer pixels, seconds, and points for each groove.
 */
const levels = [
  { grooves: 3, shapes: 3, size: 1, near: 12, seconds: 60, points: 30 },
  { grooves: 4, shapes: 3, size: 0.92, near: 10, seconds: 60, points: 40 },
  { grooves: 6, shapes: 4, size: 0.84, near: 8, seconds: 60, points: 50 },
  { grooves: 8, shapes: 5, size: 0.76, near: 6, seconds: 120, points: 60 },
  { grooves: 10, shapes: 6, size: 0.68, near: 4, seconds: 120, points: 70 },
]

const KINDS = [0, 1, 2, 3, 4, 5]
/** In the box each shape has a place this wide, in pixels of the art, and as much room between it and the next. */
const PLACE = 140
/** Distances, in pixels of the art. */
const BELOW_BOX = 42
const BELOW_LOCK = 160
const ABOVE_LOCK = 62
const BELOW_GROOVES = 40
/** How far above a finger a shape is carried, in design pixels. */
const LIFT = 100

interface Groove {
  kind: number
  /** Seen as long as the groove is empty. */
  hollow: Sprite
}

/** Shapes are fitted into the grooves of a lock, until it opens. */
export default class ShapeLock extends LMVGame {
  private panel!: Panel<'level' | 'time' | 'score'>
  private character!: Sprite
  private gate!: Sprite
  private wall!: Sprite
  private handle!: Sprite
  /** The lock's body with all that lies in it. */
  private lock!: Group
  private grooves: Groove[] = []

  private get level() {
    return this.byPrecision(levels)
  }

  /** The scoreboard's scale, from which that of all other art follows. */
  private get artScale() {
    return this.panel.board.scaleY
  }

  override create() {
    this.panel = this.scoreboard('jx_zjdd_scoreboard', numberEnds)
    this.character = this.visit.add(this.art('cry', { scale: 2 * this.artScale, anchorY: 1 }))
    this.gate = this.visit.add(this.art('fence'))
    this.wall = this.visit.add(this.art('wall'))
    this.character.y = this.gate.height
    this.visit.add(this.panel)
    super.create()
  }

  /** Makes a picture that stands halfway across the layer, unless `pose` says otherwise. */
  private art(name: string, pose?: SpritePose) {
    return this.sprite(`jx_zjdd_${name}`, { x: this.width / 2, scale: this.artScale, anchorX: 0.5, ...pose })
  }

  start() {
    const { grooves, shapes, seconds } = this.level
    this.openRound({ target: grooves })
    this.gate.y = 0
    this.act('cry')
    const kinds = LMVHelper.shuffle(KINDS).slice(0, shapes)
    this.addLock(this.drawGrooves(kinds))
    this.addBox(kinds)
    this.panel.toFront()
    this.tell()
    const tell = (left: number) => this.panel.write({ time: LMVHelper.clock(left) })
    countdown(this.play, seconds, tell, () => this.round.lose())
  }

  private act(mood: 'cry' | 'laugh') {
    this.visit.animate(this.character, this.frames(`jx_zjdd_${mood}`), 25, { loop: true })
  }

  private tell() {
    this.panel.write({ level: this.precision, score: this.earned })
  }

  /** Each shape gets a groove, some get two, until there are enough. Equal grooves never lie side by side. */
  private drawGrooves(shapes: readonly number[]) {
    let kinds = LMVHelper.shuffle(shapes)
    for (const kind of shapes) {
      if (kinds.length < this.level.grooves && kind !== kinds.at(-1)) kinds.push(kind)
    }
    kinds = LMVHelper.shuffle(kinds)
    const swap = (a: number, b: number) => {
      ;[kinds[a], kinds[b]] = [kinds[b], kinds[a]]
    }
    const last = kinds.length - 1
    for (let k = 0; k < last - 1; k++) if (kinds[k] === kinds[k + 1]) swap(k + 1, k + 2)
    if (kinds[last] === kinds[last - 1]) swap(last, 0)
    return kinds
  }

  private addLock(kinds: readonly number[]) {
    const { artScale: scale, round } = this
    const body = this.art(`lock_${this.precision}`, { y: this.wall.height - BELOW_LOCK * scale, anchorY: 1 })
    this.handle = round.add(this.art('hand', { y: body.top - ABOVE_LOCK * scale }))
    this.lock = round.add(new Group())
    this.lock.add(body)
    this.grooves = kinds.map((kind, k) => {
      const hollow = this.lock.add(this.art(`groove_${kind}`, { scale: this.level.size * scale, anchorY: 0.5 }))
      const gap = (body.width - kinds.length * hollow.width) / (kinds.length + 1)
      hollow.x = body.left + (k + 1) * gap + (k + 0.5) * hollow.width
      hollow.y = body.bottom - (BELOW_GROOVES + hollow.naturalHeight / 2) * scale
      return { kind, hollow }
    })
  }

  private addBox(kinds: readonly number[]) {
    const { artScale, round } = this
    const { size } = this.level
    const box = this.art('box', { y: this.height - (BELOW_BOX * artScale) / size, scale: size * artScale, anchorY: 1 })
    const place = PLACE * size * artScale
    box.width = (2 * kinds.length + 1) * place
    round.add(box)
    const homes = kinds.map((kind, k) => ({ kind, x: box.left + (2 * k + 1.5) * place, y: box.centerY }))
    for (const { kind, x, y } of homes) round.add(this.shape(kind, { x, y, alpha: 0.5 }))
    const shapes = round.add(new Group())
    for (const { kind, x, y } of homes) this.offer(kind, shapes.add(this.shape(kind, { x, y })))
  }

  private shape(kind: number, pose: SpritePose) {
    return this.art(`shape_${kind}`, { scale: this.level.size * this.artScale, anchorY: 0.5, ...pose })
  }

  /** A shape in the box is never used up. */
  private offer(kind: number, shape: Sprite) {
    const { x, y } = shape
    const [plain, held] = this.frames(`jx_zjdd_shape_${kind}`)
    const goHome = () => {
      Object.assign(shape, { x, y, frame: plain })
    }
    this.play.onEnd(goHome)
    dragToPlace(this.play, shape, {
      start: () => {
        shape.toFront()
        shape.frame = held
      },
      places: () => this.grooves.filter(one => one.kind === kind && one.hollow.visible).map(({ hollow }) => hollow),
      near: this.level.near,
      lift: this.hScale(LIFT),
      landed: hollow => {
        goHome()
        this.fill(hollow, kind)
      },
      back: goHome,
      missed: there => this.miss(there),
    })
  }

  private fill(hollow: Sprite, kind: number) {
    const { round } = this
    const { x, y, width, height } = hollow
    hollow.visible = false
    this.lock.add(this.shape(kind, { x, y }))
    this.sound('jx_zjdd_right')
    round.details.right++
    this.scoreUp(this.level.points)
    this.tell()

    const isLast = round.details.right === this.level.grooves
    if (isLast) this.play.end()
    const glow = this.lock.add(this.art(`anim_${kind}`, { x, y, anchorY: 0.5 }))
    Object.assign(glow, { width: 1.4 * width, height: 1.4 * height })
    round.tween(glow, { alpha: 0 }, 400)
    round.animate(glow, this.frames(`jx_zjdd_anim_${kind}`), 25, {
      done: () => {
        glow.remove()
        if (isLast) this.open()
      },
    })
  }

  private miss(there: Point) {
    this.sound('jx_zjdd_wrong')
    this.round.details.wrong++
    const scale = this.level.size * this.artScale
    const puff = this.round.add(this.art('disappear', { ...there, scale, anchorY: 0.5 }))
    this.round.animate(puff, this.frames('jx_zjdd_disappear'), 25, { done: () => puff.remove() })
  }

  private open() {
    const { round, gate, lock } = this
    this.sound('jx_zjdd_open')
    this.act('laugh')
    this.handle.visible = false
    const openGate = () => round.tween(gate, { y: -gate.height }, 600, { done: () => round.win() })
    round.tween(lock, { y: -this.hScale(400), alpha: 0 }, 600, { done: openGate })
  }
}
