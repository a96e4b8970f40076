import { LMVHelper } from '../../../core/helper.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { followFinger } from '../../shared/follow-finger.ts'
import { boxFigure, touch } from '../../shared/outlines.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { type Board, boards, hardest, MIDDLE, panel, scores, type Wall } from './boards.ts'

const POINTS = 250
/** Milliseconds in which a wall shrinks. It takes as long to grow again. */
const PULSE = 700

/** A figure is dragged past the walls while its twin goes the opposite way. Neither may touch a wall. */
export default class MirrorTwins extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private walls: Sprite[] = []
  private rings!: Sprite[]
  private player!: Sprite
  /** The figure's twin, which goes the opposite way. */
  private follow!: Sprite

  override create() {
    this.stagePicture('jq_qyfk_bg')
    const { width, height } = this.layer.files.frame('jq_qyfk_score')
    const size = { width: this.hScale(width / 2) + this.hScale(8), height: this.hScale(height / 2 - 8) }
    this.visit.add(this.art('jq_qyfk_score', { ...this.at(-522, -10), ...size }))
    this.visit.add(this.art('jq_qyfk_top', { ...this.at(...panel.middle), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 32 })
    super.create()
  }

  start() {
    this.openRound()
    this.panel.write({ level: this.precision, score: 0 })
    this.layOut(this.byPrecision([...boards, LMVHelper.pick(hardest)]))
    this.play.step(() => this.goOn())
  }

  private layOut({ rings, walls = {}, pulsing = [] }: Board) {
    if (this.precision === 1) this.put('jq_qyfk_creat1_line', this.at(0, MIDDLE))
    const still = Object.entries(walls).flatMap(([wall, places]) => places.map(at => this.addWall(wall as Wall, at)))
    const moving = pulsing.map(({ wall, at, to: [across, down] }) => {
      const picture = this.addWall(wall, at)
      // An `across` or `down` of 0.5 keeps the wall's full size, 0.25 halves it.
      const narrow = { scaleX: 2 * across * picture.scaleX, scaleY: 2 * down * picture.scaleY }
      this.play.tween(picture, narrow, PULSE, { yoyo: true, repeat: 1999 })
      return picture
    })
    this.walls = [...still, ...moving]

    const ringSize = { width: this.hScale(90), height: this.hScale(90) }
    this.rings = rings.map(([across, down], k) => {
      const key = `jq_qyfk_circle${k + 1}`
      const ring = this.put(key, { ...this.at(across, down), ...ringSize })
      this.play.animate(ring, this.frames(key), 12, { loop: true })
      return ring
    })
    const [start, end] = this.rings
    const size = { width: this.hScale(42), height: this.hScale(35) }
    this.follow = this.put('jq_qyfk_follow', { x: end.x, y: end.y, ...size })
    this.player = this.put('jq_qyfk_player', { x: start.x, y: start.y, ...size })
    this.play.animate(this.player, this.frames('jq_qyfk_player'), 12, { loop: true })
    this.play.drag(this.player, { by: 'mouse', drop: () => this.release() })
    const hold = (isHeld: boolean) => isHeld || this.release()
    followFinger(this.play, this.player, { move: to => Object.assign(this.player, to), hold })
  }

  private put(key: string, pose: Point & { width?: number; height?: number }) {
    return this.play.add(this.art(key, { ...pose, anchor: 0.5 }))
  }

  private addWall(wall: Wall, [across, down]: readonly [number, number]) {
    return this.put(`jq_qyfk_${wall}`, this.at(across, down))
  }

  private release() {
    const [, goal] = this.rings
    const [dx, dy] = [this.player.x - goal.x, this.player.y - goal.y].map(Math.abs)
    if (dx <= goal.width / 2 && dy <= goal.height / 2) Object.assign(this.player, { x: goal.x, y: goal.y })
  }

  private goOn() {
    const before = { x: this.follow.x, y: this.follow.y }
    this.follow.x = this.width - this.player.x
    this.follow.y = 2 * this.hScale(MIDDLE) - this.player.y
    // The whole way counts, so that a flick doesn't jump over a wall.
    const way = { x: this.follow.x - before.x, y: this.follow.y - before.y }
    const back = { x: -way.x, y: -way.y }
    const hits = (picture: Sprite, moved: Point) =>
      this.walls.some(wall => touch(boxFigure(picture), boxFigure(wall), moved))
    const [, goal] = this.rings
    if (this.atEdge() || hits(this.player, back) || hits(this.follow, way)) this.round.lose()
    else if (this.player.x === goal.x && this.player.y === goal.y) this.win()
  }

  private atEdge() {
    const { x, y, width, height } = this.player
    const aside = Math.abs(x - this.width / 2)
    const low = this.height - this.hScale(58) - height / 2
    return aside >= this.hScale(500) - width / 2 || y <= this.hScale(16) + height / 4 || y >= low
  }

  private win() {
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    this.round.details.u_time = Math.floor(this.round.now / 1000)
    this.round.win()
  }
}
