import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { type Context, Drawing, Group, type Pose, type Sprite } from '../../../stage/actor.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { followFinger } from '../../shared/follow-finger.ts'
import { numberEnds } from '../../shared/scoreboard.ts'

/**
 * By precision: passes needed, lives, points won by a pass and lost by a hit, and how many design pixels the gate
 * has to spare between the outer rockets.
 */
const levels = [
  { passes: 1, lives: 1, gain: 25, loss: 5, spare: 22 },
  { passes: 2, lives: 2, gain: 50, loss: 10, spare: 16 },
  { passes: 3, lives: 2, gain: 75, loss: 15, spare: 12 },
  { passes: 4, lives: 3, gain: 100, loss: 20, spare: 8 },
  { passes: 5, lives: 3, gain: 125, loss: 25, spare: 4 },
]

/** Milliseconds in which rockets rise by the height of the screen. */
const RISE = 3000
/** Design pixels from the top to the gate. */
const GATE = 192
/** The width within which the gate moves, in design pixels. */
const FIELD = 1024
/** In layer pixels: with less room no finger could hold the gate in its place. */
const LEAST_SPARE = LMV.touchDevice ? 6 : 0
/** The room between the gate's legs, as a share of the gate's width. */
const INSIDE = 160 / 240
/** The width of a leg, as a share of the gate's width. */
const LEG = 40 / 240
/** Diameter, in design pixels. */
const FLASH = 800

/** Rockets rise in threes. The patient holds a gate over them, so that its legs fit between them. */
export default class RocketGate extends LMVGame {
  private panel!: Panel<'level' | 'lives' | 'passes' | 'score'>
  /** Rockets fly behind all else. */
  private sky!: Group
  private flashes!: Group
  /** Moves sideways. Only `door` in it moves when the gate shakes. */
  private gate!: Group
  private door!: Sprite

  private get level() {
    return this.byPrecision(levels)
  }

  /** Layer pixels that the gate has to spare between the outer rockets. */
  private get spare() {
    return Math.max(this.hScale(this.level.spare), LEAST_SPARE)
  }

  private get lives() {
    return this.level.lives - this.round.details.wrong
  }

  private get passes() {
    return this.level.passes - this.round.details.right
  }

  override create() {
    this.sky = this.visit.add(new Group())
    if (!LMV.touchDevice) this.addWalls()
    this.flashes = this.visit.add(new Group())
    const [level, lives, passes, score] = numberEnds
    this.panel = this.visit.add(this.scoreboard('jx_jxdb_panel', { level, lives, passes, score }))
    super.create()
  }

  /** Adds walls beside the field, if the layer is wider than it. */
  private addWalls() {
    const { width: screen, height } = this
    const width = (screen - this.hScale(FIELD)) / 2
    if (width <= 0) return
    this.visit.add(this.sprite('jx_jxdb_left_wall', { width, height }))
    this.visit.add(this.sprite('jx_jxdb_right_wall', { width, height, x: screen, anchorX: 1 }))
  }

  /** Makes a picture, in the panel's scale if `pose` has no other. */
  private art(name: string, pose: Pose) {
    return this.sprite(`jx_jxdb_${name}`, { scale: this.panel.board.scaleX, anchorX: 0.5, ...pose })
  }

  start() {
    this.openRound({ target: this.level.passes })
    this.tell()
    this.gate = this.play.add(new Group({ x: this.width / 2, y: this.hScale(GATE) }))
    this.door = this.gate.add(this.art('door', {}))
    followFinger(this.play, this.gate, { anyButton: true, move: ({ x }) => this.moveGate(x) })
    this.sendRockets()
  }

  private tell() {
    const { lives, passes } = this
    this.panel.write({ level: this.precision, lives, passes, score: this.earned })
  }

  private moveGate(x: number) {
    const reach = (this.hScale(FIELD) - this.door.width) / 2
    const middle = this.width / 2
    this.gate.x = Math.min(Math.max(x, middle - reach), middle + reach)
  }

  private sendRockets() {
    const { left, right } = this.panel.board
    const x = LMVHelper.rnd(left, right)
    const flight = this.play.part()
    const rockets = flight.add(this.rockets(x), this.sky)
    const arrow = flight.add(this.art('arrow', { x, y: this.height, anchorY: 1, alpha: 0 }))
    const blink = { repeat: 11, yoyo: true, done: () => this.launch(flight, rockets) }
    flight.after(500, () => flight.tween(arrow, { alpha: 1 }, 150, blink))
  }

  /** Makes three rockets below the screen. The outer two leave just a little more room than the gate needs. */
  private rockets(x: number) {
    const { spare } = this
    const { width } = this.door
    const rockets = new Group({ x, y: this.height })
    const middle = rockets.add(this.art('short', {}))
    middle.scale = (INSIDE * width - spare) / middle.naturalWidth
    const away = middle.width / 2 + LEG * width + spare
    for (const side of [-1, 1]) {
      const rocket = this.art('long', { x: side * away, anchorX: side < 0 ? 1 : 0, scaleX: middle.scaleX })
      rocket.height = middle.height
      rockets.add(rocket)
    }
    return rockets
  }

  /** Rockets rise to the gate's middle, where they pass it or hit it, and on beyond the top. */
  private launch(flight: Scope, rockets: Group) {
    const { height } = rockets.actors[0]
    const { gateMiddle } = this
    const timeFor = (way: number) => (RISE * way) / this.height
    const leave = () => {
      this.judge(rockets.x)
      flight.tween(rockets, { y: -height }, timeFor(gateMiddle + height), {
        done: () => {
          flight.end()
          this.goOn()
        },
      })
    }
    flight.tween(rockets, { y: gateMiddle }, timeFor(this.height - gateMiddle + height), { done: leave })
  }

  private get gateMiddle() {
    return this.gate.y + this.door.height / 2
  }

  private judge(x: number) {
    const half = this.door.width / 2
    const free = half + this.spare / 2
    const leftIsClear = x - free < this.gate.x - half
    const rightIsClear = x + free > this.gate.x + half
    if (leftIsClear && rightIsClear) this.pass()
    else this.hit(leftIsClear ? -1 : 1)
  }

  private pass() {
    this.round.details.right++
    this.scoreUp(this.level.gain)
    this.tell()
    this.sound('jx_jxdb_right')
    const light = this.gate.add(this.art('light', {}))
    this.play.animate(light, this.frames('jx_jxdb_light'), 25, { done: () => light.remove() })

    const size = this.hScale(FLASH)
    const at = { x: this.gate.x, y: this.gateMiddle, anchor: 0.5, scale: 0, alpha: 0 }
    for (const delay of [0, 200]) {
      const disc = this.flashes.add(new Drawing(size, size, paintDisc(size), at))
      this.play.tween(disc, { scaleX: 1, scaleY: 1, alpha: 1 }, 800, { delay })
    }
    this.play.after(800, () => this.flashes.clear())
  }

  /** Shakes the gate towards the side on which it met no rocket: the left if `side` is -1, the right if it's 1. */
  private hit(side: number) {
    this.round.details.wrong++
    this.scoreDown(this.level.loss)
    this.tell()
    this.sound('jx_jxdb_wrong')
    const twice = { repeat: 3, yoyo: true }
    this.play.tween(this.door, { x: side * this.hScale(5) }, 100, twice)
    const red = this.play.add(new Drawing(this.width, this.height, g => paintRed(g, this), { alpha: 0 }))
    this.play.tween(red, { alpha: 0.6 }, 100, { ...twice, done: () => red.remove() })
  }

  private goOn() {
    if (!this.lives) this.round.lose()
    else if (!this.passes) this.round.win()
    else this.sendRockets()
  }
}

const paintDisc = (size: number) => (g: Context) => {
  g.fillStyle = '#ffffff'
  g.beginPath()
  g.arc(size / 2, size / 2, size / 2, 0, 2 * Math.PI)
  g.fill()
}

function paintRed(g: Context, { width, height }: { width: number; height: number }) {
  g.fillStyle = '#ff0000'
  g.fillRect(0, 0, width, height)
}
