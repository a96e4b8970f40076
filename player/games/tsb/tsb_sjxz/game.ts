import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import type { Eye, Point, Sprite } from '../../../stage/actor.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Run } from '../../../stage/scope.ts'
import { dragToPlace } from '../../shared/drag-to-place.ts'
import { eyeShare, weakerEye } from '../../shared/eye-share.ts'
import { inTurn } from '../../shared/in-turn.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import { countdown } from '../../shared/time.ts'

/** By precision: shapes of the target's kind, shapes in all, cells in each row, and cells kept free for the target. */
const levels = [
  { wanted: 5, total: 10, rows: [4, 3, 4], free: [5] },
  { wanted: 7, total: 14, rows: [4, 5, 5, 4], free: [6, 11] },
  { wanted: 9, total: 18, rows: [5, 5, 5, 5], free: [7, 12] },
  { wanted: 11, total: 22, rows: [5, 4, 5, 4, 5], free: [11] },
  { wanted: 13, total: 26, rows: [6, 6, 5, 6, 6], free: [14] },
]

const KINDS = 10
/** The first frame of a held shape. Each kind has one, after the frames of the shapes at rest. */
const HELD = KINDS
/** The area of the cells, around the target, in design pixels. */
const GRID = { width: 858, height: 600 }
const SECONDS = 60
const POINTS = 33

interface Shape {
  sprite: Sprite
  kind: number
  turning: Run
}

/** Turning shapes lie around a target. Shapes of the target's kind are dragged onto it. Each shape is for one eye. */
export default class TurningShapes extends LMVGame {
  private panel!: Panel<'level' | 'rest' | 'time' | 'score'>
  private icon!: Sprite
  private target!: Sprite
  private nextKind!: () => number
  private wanted = 0
  private shapes: Shape[] = []

  private get rest() {
    const { target, right } = this.round.details
    return target - right
  }

  /** All art but the burst has one scale; the scoreboard gives it. */
  private get artScale() {
    return this.panel.board.scaleY
  }

  override create() {
    const [level, rest, time, score] = numberEnds
    this.panel = this.scoreboard('tsb_sjxz_scoreboard', { level, rest, time, score })
    const ground = this.layer.files.frame('tsb_sjxz_bg')
    this.backdrop('tsb_sjxz_bg', ground.width * this.artScale, ground.height * this.artScale)
    this.visit.add(this.panel)
    const place = { x: this.width / 2 - this.hScale(99), y: this.hScale(9), scale: this.artScale, anchorX: 1 }
    this.icon = this.visit.add(this.sprite('tsb_sjxz_icon', place))
    const middle = { x: this.width / 2, y: (this.height + this.panel.board.height) / 2 - this.hScale(4) }
    this.target = this.visit.add(this.sprite('tsb_sjxz_shape', { ...middle, scale: this.artScale, anchor: 0.5 }))
    this.target.eye = weakerEye()
    this.nextKind = inTurn(KINDS)
    super.create()
  }

  start() {
    const level = this.byPrecision(levels)
    const round = this.openRound({ target: level.wanted })
    this.chooseKind()
    this.panel.write({ level: this.precision, rest: this.rest, score: 0 })

    this.layOut(level)
    countdown(
      this.play,
      SECONDS,
      left => this.panel.write({ time: LMVHelper.clock(left) }),
      () => round.lose(),
    )
  }

  private chooseKind() {
    this.wanted = this.nextKind()
    this.icon.frame = this.frames('tsb_sjxz_icon')[this.wanted]
    this.target.frame = this.frames(this.sheetFor(this.target.eye))[this.wanted]
  }

  /** If each eye has a half of the screen, colours needn't part the eyes. */
  private sheetFor(eye?: Eye) {
    if (this.layer.halves || !eye) return 'tsb_sjxz_shape'
    return eye === 'left' ? 'tsb_sjxz_shape0' : 'tsb_sjxz_shape1'
  }

  private layOut({ wanted, total, rows, free }: (typeof levels)[number]) {
    const cells = rows.flatMap((columns, row) =>
      Array.from({ length: columns }, (_, column) => ({ row, column, columns })),
    )
    const open = cells.map((_, i) => i).filter(i => !free.includes(i))
    const chosen = LMVHelper.shuffle(open).slice(0, total)
    const kinds = LMVHelper.shuffle(Array.from({ length: KINDS }, (_, kind) => kind))
    const others = kinds.filter(kind => kind !== this.wanted)
    // If neither eye is the weaker one, this eye gets the first shape.
    const nextEye = eyeShare(this.layer.halves ? 'right' : 'left')
    let distractors = 0
    this.shapes = []
    cells.forEach((cell, i) => {
      const order = chosen.indexOf(i)
      if (order < 0) return
      const kind = order < wanted ? this.wanted : others[distractors++ % others.length]
      this.addShape(kind, this.placeIn(cell, rows.length), nextEye())
    })
  }

  /** A place near the middle of a cell, shaken a little so that no grid shows. */
  private placeIn({ row, column, columns }: { row: number; column: number; columns: number }, rows: number) {
    const [width, height] = [this.hScale(GRID.width), this.hScale(GRID.height)]
    const [across, down] = [Math.trunc(width / columns), Math.trunc(height / rows)]
    const size = Math.trunc(this.frames('tsb_sjxz_shape')[0].height * this.artScale)
    const shaken = (low: number, high: number) =>
      LMVHelper.rnd(Math.trunc(low), Math.trunc(high)) * (LMVHelper.rnd(0, 1) ? 1 : -1)
    return {
      x: (this.width - width) / 2 + across * (column + 0.5) + shaken(across / 8 - size / 8, across / 4 - size / 8),
      y: this.target.y - height / 2 + down * (row + 0.5) + shaken(down / 16 - size / 16, (3 * down) / 16 - size / 8),
    }
  }

  private addShape(kind: number, home: Point, eye: Eye) {
    const frames = this.frames(this.sheetFor(eye))
    const angle = 40 * LMVHelper.rnd(0, 9)
    const sprite = this.round.add(this.sprite(frames[kind], { ...home, angle, eye, scale: this.artScale, anchor: 0.5 }))
    const turning = this.round.tween(sprite, { angle: angle + 360 }, 10_000, { repeat: Number.POSITIVE_INFINITY })
    const shape = { sprite, kind, turning }
    this.shapes.push(shape)
    // All of the shape stays on the field.
    const [across, down] = [this.hScale(450) - sprite.width / 2, this.hScale(310) - sprite.height / 2]
    const near = this.hScale(30)
    dragToPlace(this.play, sprite, {
      within: {
        left: this.width / 2 - across,
        right: this.width / 2 + across,
        top: this.target.y - down,
        bottom: this.target.y + down,
      },
      start: () => {
        sprite.frame = frames[kind + HELD]
        sprite.toFront()
      },
      places: () => [this.target],
      near,
      nearAcross: near / this.layer.across,
      landed: () => this.judge(shape),
      back: () => (sprite.frame = frames[kind]),
    })
  }

  private judge(shape: Shape) {
    if (shape.kind === this.wanted) this.hit(shape)
    else this.miss(shape)
  }

  private hit({ sprite }: Shape) {
    sprite.remove()
    this.sound('tsb_sjxz_right')
    this.round.details.right++
    this.scoreUp(POINTS)
    this.panel.write({ rest: this.rest, score: this.earned })
    const won = this.rest === 0
    if (won) this.play.close()

    const { x, y } = this.target
    // The burst's file has half as many pixels to a design pixel as the other art.
    const burst = this.round.add(this.sprite('tsb_sjxz_disappear', { x, y, scale: 2 * this.artScale, anchor: 0.5 }))
    const done = () => {
      burst.remove()
      if (won) this.round.win()
    }
    this.round.animate(burst, this.frames('tsb_sjxz_disappear'), 25, { done })
  }

  private miss({ sprite, turning }: Shape) {
    this.sound('tsb_sjxz_wrong')
    this.round.details.wrong++
    turning.stop()
    this.play.close()
    const aside = { x: sprite.x - this.hScale(this.layer.halves ? 2 : 5) }
    this.round.tween(sprite, aside, 100, { repeat: 3, yoyo: true, done: () => this.round.lose() })
  }
}
