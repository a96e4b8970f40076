import type { LMVGame } from '../../../core/game.ts'
import { type Context, Drawing, Group, type Point, Sprite } from '../../../stage/actor.ts'
import type { Scope } from '../../../stage/scope.ts'
import { fitInside } from '../../shared/contact.ts'
import { levels } from './levels.ts'
import type { Pole, Ring } from './ring.ts'

/** In layer pixels: nobody lets go with a finger more exactly. */
const FINGER = 3

/** The whole layer from above, in miniature: here one sees whether the ring in the air is right over a pole. */
export class TopView extends Group {
  private readonly plate: Sprite
  private readonly green: Sprite
  private readonly red: Sprite
  private readonly spots: { pole: Pole; dot: Drawing; circle: Sprite }[]
  /** The ring in the air. */
  private readonly lifted: Sprite
  /** Bright edges of the ring in the air. */
  private readonly edges: Sprite

  constructor(
    private readonly game: LMVGame,
    private readonly board: Scope,
    private readonly artScale: number,
    poles: readonly Pole[],
  ) {
    super()
    this.plate = this.add(this.art('bc_0'))
    this.green = this.add(this.art('bc_1'))
    this.red = this.add(this.art('bc_2'))
    this.green.alpha = this.red.alpha = 0
    this.x = this.home
    // In the middle of the room above the poles.
    this.y = (Math.min(...poles.map(({ post }) => post.top)) - this.plate.height) / 2

    const { dotSize } = this
    this.spots = poles.map(pole => {
      const at = { ...this.toView({ x: pole.post.centerX, y: pole.post.top }), anchor: 0.5 }
      const dot = this.add(new Drawing(dotSize, dotSize, g => paintDot(g, dotSize), at))
      return { pole, dot, circle: Object.assign(this.addCircle('circle_00'), at) }
    })
    this.lifted = this.addCircle('circle_00')
    this.edges = this.addCircle(`mask_${this.game.precision - 1}`)
    this.letGo()
  }

  private get level() {
    return this.game.byPrecision(levels)
  }

  private get home() {
    return (this.game.width - this.plate.width) / 2
  }

  private get dotSize() {
    return (this.level.dot * this.game.height) / 768
  }

  private frame(name: string) {
    return this.game.layer.files.frame(`jx_tqdzz_${name}`)
  }

  private art(name: string, scale = 1) {
    return new Sprite(this.frame(name), { scale: scale * this.artScale })
  }

  private addCircle(name: string) {
    const circle = this.add(this.art(name, this.level.rows.length > 1 ? 0.45 : 0.5))
    circle.anchor = 0.5
    return circle
  }

  private toView({ x, y }: Point): Point {
    const { width, height } = this.game
    return { x: (x * this.plate.width) / width, y: (y * this.plate.height) / height }
  }

  private look(ring: Ring) {
    return this.frame(`circle_${this.game.precision - 1}${ring.colour}`)
  }

  /** Shows what lies on top of each pole. */
  refresh() {
    for (const { pole, circle } of this.spots) {
      const ring = pole.rings.at(-1)
      circle.visible = ring !== undefined
      if (ring) circle.frame = this.look(ring)
    }
  }

  /** Shows where a ring is in the air, but never beyond the plate's edge. */
  carry(ring: Ring, y = ring.y) {
    const at = this.toView({ x: ring.x, y: y - ring.height / 4 })
    const place = fitInside({ x: at.x, y: at.y - this.dotSize / 2 }, this.lifted, this.plate)
    this.lifted.frame = this.look(ring)
    for (const one of [this.lifted, this.edges]) Object.assign(one, place, { visible: true })
  }

  letGo() {
    this.lifted.visible = this.edges.visible = false
  }

  /** The pole whose dot lies within the hole of the ring in the air. */
  get aim(): Pole | undefined {
    const { lifted, level, dotSize, plate, game } = this
    const least = game.layer.input.pointer.by === 'finger' ? (FINGER * plate.height) / game.height : 0
    const most = Math.max((lifted.width * level.hole - dotSize) / 2, least)
    const isWithin = ({ dot }: { dot: Point }) =>
      Math.abs(lifted.x - dot.x) <= most && Math.abs(lifted.y - dot.y) <= most
    return this.spots.find(isWithin)?.pole
  }

  answer(isRight: boolean) {
    if (isRight) {
      this.green.alpha = 1
      this.board.tween(this.green, { alpha: 0 }, 500)
      return
    }
    const { red } = this
    const done = () => {
      red.alpha = 0
    }
    this.board.tween(red, { alpha: 1 }, 500, { done })
    this.x = this.home
    this.board.tween(this, { x: this.home + (5 * this.game.height) / 768 }, 100, { repeat: 3, yoyo: true })
  }
}

function paintDot(g: Context, size: number) {
  g.fillStyle = '#c18f64'
  g.beginPath()
  g.arc(size / 2, size / 2, size / 2, 0, 2 * Math.PI)
  g.fill()
}
