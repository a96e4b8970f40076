import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { type Eye, Group, type Sprite } from '../../../stage/actor.ts'
import { onMagenta } from '../../../stage/glasses.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { burst } from '../../shared/burst.ts'
import { overlap } from '../../shared/contact.ts'
import { type Direction, onDirection } from '../../shared/directions.ts'
import { eyeShareByRound } from '../../shared/eye-share.ts'
import { remembered, silhouette } from '../../shared/textures.ts'
import { parted, partedByColour, seenBy } from '../eyes.ts'
import { lanes, numberEnds } from './measures.ts'

/**
 * By precision: design pixels a second, milliseconds between two things on the lanes, carrots to catch, the most
 * obstacles in a row, and the pictures a second of the running rabbit.
 */
const levels = [
  { speed: 120, pause: 2400, carrots: 5, obstacles: 2, fps: 7 },
  { speed: 140, pause: 2250, carrots: 10, obstacles: 3, fps: 7 },
  { speed: 150, pause: 2100, carrots: 15, obstacles: 4, fps: 8 },
  { speed: 170, pause: 1950, carrots: 20, obstacles: 5, fps: 9 },
  { speed: 180, pause: 1800, carrots: 25, obstacles: 6, fps: 10 },
]

const CRASHES = 3
const POINTS = 100
const RABBIT_HEIGHT = 147

interface Item {
  sprite: Sprite
  lane: number
  isCarrot: boolean
}

/** A rabbit runs for carrots and evades obstacles. Without the pattern each carrot or obstacle is for one eye only. */
export default class LaneRunner extends LMVGame {
  private panel!: Panel<keyof typeof numberEnds>
  /** The scale of all art but scoreboard, rabbit and stars; the landscape gives it. */
  private artScale!: number
  private landscape!: Group
  private readonly shareOut = eyeShareByRound()
  private nextEye!: () => Eye
  /** How many obstacles have come since the last carrot. */
  private obstacles = 0
  /** From the start arrow to a crash or the end of the round. */
  private run!: Scope
  private state: 'waiting' | 'running' | 'fallen' = 'waiting'
  private rabbit!: Sprite
  private arrow!: Sprite
  private lane = 0
  private items: Item[] = []
  /** Holds the items, behind the rabbit. */
  private field!: Group
  private readonly inColour = remembered((key: string, colour: string) =>
    silhouette(this.layer.files.frame(key), colour),
  )

  private get level() {
    return this.byPrecision(levels)
  }

  private get lanes() {
    return lanes[parted() ? (this.layer.halves ? 'halves' : 'glasses') : 'pattern']
  }

  override create() {
    this.artScale = this.height / this.layer.files.frame('tsa_tzclb_bg').height
    this.landscape = this.visit.add(new Group())
    for (const x of [0, this.landscapeWidth]) this.addLandscape(x)
    if (!parted()) {
      const middle = { x: this.width / 2, y: this.height / 2, scale: this.artScale, anchor: 0.5 }
      this.visit.add(this.sprite('tsa_tzclb_runway', middle))
    }
    this.panel = this.visit.add(this.scoreboard('tsa_tzclb_panel', numberEnds))
    onDirection(this, direction => this.steer(direction), {
      order: ['up', 'left', 'down', 'right'],
      held: ['left', 'right'],
    })
    super.create()
  }

  /** From one copy of the landscape to the next. They overlap by a pixel, so that no gap shows between them. */
  private get landscapeWidth() {
    return Math.round(this.layer.files.frame('tsa_tzclb_bg').width * this.artScale) - 1
  }

  /** Over the pattern only the landscape's upper and lower edges are shown. */
  private addLandscape(x: number) {
    const place = { x, scale: this.artScale }
    if (parted()) return this.landscape.add(this.sprite('tsa_tzclb_bg', place))
    this.landscape.add(
      this.sprite('tsa_tzclb_bg_top', place),
      this.sprite('tsa_tzclb_bg_bottom', { ...place, y: this.height, anchorY: 1 }),
    )
  }

  start() {
    this.openRound({ target: this.level.carrots })
    this.nextEye = this.shareOut()
    this.obstacles = 0
    this.tell()
    this.lineUp()
  }

  private tell() {
    const { right, wrong, target } = this.round.details
    this.panel.write({
      level: this.precision,
      lives: CRASHES - wrong,
      rest: target - right,
      score: this.earned,
    })
  }

  private lineUp() {
    this.run = this.play.part()
    this.state = 'waiting'
    this.items = []
    this.field = this.run.add(new Group())
    this.lane = parted() ? 2 : 1
    const rabbit = this.run.add(this.sprite('tsa_tzclb_jump', { anchorX: 0.5, anchorY: 1 }))
    rabbit.scale = this.hScale(RABBIT_HEIGHT) / rabbit.naturalHeight
    rabbit.x = this.width / 2 - this.hScale(512) + 2 * rabbit.width
    rabbit.y = this.groundOf(this.lane)
    this.rabbit = rabbit

    const place = { x: (this.width * 3) / 8 + rabbit.width, y: rabbit.centerY + this.hScale(30) }
    this.arrow = this.run.add(this.sprite('tsa_tzclb_arrow', { ...place, scale: this.artScale, anchorY: 0.5 }))
    this.run.tween(this.arrow, { alpha: 0.2 }, 600, { repeat: Number.POSITIVE_INFINITY, yoyo: true })
  }

  private groundOf(lane: number) {
    return (this.lanes[lane] * this.height) / 6
  }

  private steer(direction: Direction) {
    if (this.state === 'waiting' && direction === 'right') this.setOff()
    if (this.state !== 'running') return
    if (direction === 'up') this.changeTo(this.lane - 1)
    if (direction === 'down') this.changeTo(this.lane + 1)
  }

  private setOff() {
    const { run } = this
    this.state = 'running'
    this.arrow.remove()
    const steps = this.layer.sounds.play('tsa_tzclb_jump', { volume: 2, loop: true })
    run.onEnd(() => steps.stop())
    this.round.animate(this.rabbit, this.frames('tsa_tzclb_jump'), this.level.fps, { loop: true })
    run.every(this.level.pause, () => this.addItem())
    run.step(() => this.move(this.hScale(this.level.speed) / 60))
    run.step(() => this.touch())
  }

  private changeTo(lane: number) {
    this.sound('tsa_tzclb_move')
    this.lane = Math.min(Math.max(lane, 0), this.lanes.length - 1)
    this.rabbit.y = this.groundOf(this.lane)
  }

  private addItem() {
    const lane = LMVHelper.rnd(0, this.lanes.length - 1)
    const kind = LMVHelper.rnd(0, 3)
    const isCarrot = kind === 3 || this.obstacles === this.level.obstacles
    this.obstacles = isCarrot ? 0 : this.obstacles + 1
    const sprite = this.field.add(this.picture(isCarrot ? 'award' : kind, this.nextEye()))
    sprite.x = this.width - sprite.width
    sprite.y = this.groundOf(lane)
    this.items.push({ sprite, lane, isCarrot })
    return sprite
  }

  /** Red for the left eye and blue for the right one, where colour parts the eyes. */
  private picture(what: 'award' | number, eye: Eye) {
    const { halves } = this.layer
    const mode = halves ? '' : LMV.game_color_mode
    const key = `tsa_tzclb_${what === 'award' ? (halves ? what : `${what}_${mode}`) : `obstacle_${mode}${what}`}`
    const picture = partedByColour() ? this.inColour(key, onMagenta[eye]) : key
    return this.sprite(picture, { scale: this.artScale, anchorX: 0.5, anchorY: 1, ...seenBy(eye) })
  }

  private move(way: number) {
    this.landscape.x -= way
    if (this.landscape.x <= -this.landscapeWidth) this.landscape.x += this.landscapeWidth
    for (const { sprite } of this.items) {
      sprite.x -= way
      if (sprite.right < 0) sprite.remove()
    }
    this.items = this.items.filter(({ sprite }) => sprite.onStage)
  }

  private touch() {
    const item = this.items.find(({ sprite, lane }) => lane === this.lane && overlap(sprite, this.rabbit))
    if (!item) return
    item.sprite.remove()
    this.items = this.items.filter(other => other !== item)
    if (item.isCarrot) this.catch(item.sprite)
    else this.crash()
  }

  private catch({ right, top, width }: Sprite) {
    // The stars' colours are for both eyes, so there are none where colour parts the eyes.
    if (!partedByColour()) {
      const stars = this.sprite('tsa_tzclb_award_boom', { x: right, y: top, anchorX: 1 })
      stars.scale = (1.86 * width) / stars.naturalWidth
      burst(this, stars, this.frames('tsa_tzclb_award_boom'), 20)
    }
    this.sound('tsa_tzclb_right')
    this.round.details.right++
    this.scoreUp(POINTS)
    this.tell()
    if (this.round.details.right === this.level.carrots) this.round.win()
  }

  private crash() {
    this.state = 'fallen'
    this.run.close()
    this.sound('tsa_tzclb_wrong')
    this.round.details.wrong++
    this.tell()
    const done = () => {
      this.run.end()
      if (this.round.details.wrong === CRASHES) this.round.lose()
      else this.lineUp()
    }
    this.round.animate(this.rabbit, this.frames('tsa_tzclb_fall_down'), 8, { done })
  }
}
