import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { Group, type Sprite } from '../../../stage/actor.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Run, Scope } from '../../../stage/scope.ts'
import { addPen } from '../../shared/pen.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import { BOMB_HEIGHT, frame, friendHull } from './measures.ts'

interface Traffic {
  /** How long a ship takes to cross. */
  seconds: number
  /** Milliseconds between two ships. */
  every: number
}

interface Level {
  target: number
  lives: number
  pirates: Traffic
  points: number
  /** Where this is set, one pirate of five is a flagship. */
  flagshipPoints?: number
  friends?: Traffic
  /** From the left edge of the ship's picture to the bomb, in pixels of that picture. */
  bombAt: number
}

const levels: Level[] = [
  { target: 5, lives: 3, pirates: { seconds: 9, every: 9000 }, points: 20, bombAt: 73.125 },
  { target: 10, lives: 3, pirates: { seconds: 8.5, every: 4250 }, points: 20, bombAt: 84.375 },
  {
    target: 15,
    lives: 4,
    pirates: { seconds: 8, every: 2667 },
    points: 40,
    flagshipPoints: 80,
    friends: { seconds: 10, every: 10_000 },
    bombAt: 92.8125,
  },
  {
    target: 20,
    lives: 5,
    pirates: { seconds: 7.5, every: 2500 },
    points: 40,
    flagshipPoints: 80,
    friends: { seconds: 9.5, every: 4750 },
    bombAt: 104.0625,
  },
  {
    target: 25,
    lives: 6,
    pirates: { seconds: 7, every: 1750 },
    points: 60,
    flagshipPoints: 120,
    friends: { seconds: 9, every: 3000 },
    bombAt: 112.5,
  },
]

const POINTS_LOST = 2
/** Scales of the ships, by the keys of their pictures: "boss" is the flagship. */
const sizes = { ship: 1, boss: 1.2, friend: 1 }
const LANES = [0, 1, 2]
/** Room above and below the lanes, in pixels of the art. */
const MARGIN = 45

interface Ship {
  /** Ends when the ship is hit or has crossed. */
  life: Scope
  kind: keyof typeof sizes
  /** Stands where the middle of the hull's lower edge is. Inside, lengths are pixels of the art. */
  body: Group
  hull: Sprite
}

/** Pirates sail by, and are sunk by a click on their bombs. */
export default class SinkThePirates extends LMVGame {
  private panel!: Panel<'level' | 'rest' | 'lives' | 'score'>
  private friends!: Group
  private pirates!: Group
  private explosions!: Group

  private fleet!: Run
  private sent = 0
  private flagshipAt = 0
  private pirateLanes: number[] = []
  private friendLanes: number[] = []

  private get level() {
    return this.byPrecision(levels)
  }

  private get rest() {
    const { target, right } = this.round.details
    return target - right
  }

  private get lives() {
    return this.level.lives - this.round.details.wrong
  }

  /** All art but the flagship has one scale; the scoreboard gives it. */
  private get artScale() {
    return this.panel.board.scaleY
  }

  override create() {
    this.pirates = this.visit.add(new Group())
    // In front, where no pirate hides them.
    this.friends = this.visit.add(new Group())
    this.explosions = this.visit.add(new Group())
    const [level, rest, lives, score] = numberEnds
    this.panel = this.visit.add(this.scoreboard('jx_jtdj_scoreboard', { level, rest, lives, score }))
    addPen(this.layer, 'jx_jtdj_aim', {
      pressed: 'jx_jtdj_shoot',
      point: [0, 0],
      scale: this.artScale,
      anchor: 0.5,
    })
    super.create()
  }

  start() {
    const { target, friends } = this.level
    this.openRound({ target })
    this.tell()
    this.sent = 0
    this.pirateLanes = LMVHelper.shuffle(LANES)
    this.friendLanes = []
    this.sendPirates()
    if (friends) this.play.every(friends.every, () => this.sendFriend(friends))
  }

  private tell() {
    const { rest, lives } = this
    this.panel.write({ level: this.precision, rest, lives, score: this.earned })
  }

  private sendPirates() {
    this.sendPirate()
    this.fleet = this.play.every(this.level.pirates.every, () => this.sendPirate())
  }

  private sendPirate() {
    const { pirates, points, flagshipPoints, bombAt } = this.level
    const lane = this.pirateLanes[this.sent % 3]
    const place = this.sent % 5
    this.sent++
    if (place === 0) this.flagshipAt = LMVHelper.rnd(0, 4)
    const isFlagship = flagshipPoints !== undefined && place === this.flagshipAt

    const ship = this.sail(isFlagship ? 'boss' : 'ship', lane, pirates, this.pirates, () => this.pirateGone())
    // The hull shields the ships behind it.
    ship.life.press(ship.hull, () => {})
    const size = sizes[ship.kind]
    const key = `jx_jtdj_explosive_${this.precision}`
    const at = { x: size * (bombAt - frame.width / 2), y: -size * BOMB_HEIGHT, anchorY: 1 }
    const bomb = ship.body.add(this.sprite(key, at))
    ship.life.animate(bomb, this.frames(key), 25, { loop: true })
    ship.life.press(bomb, () => this.sink(ship, isFlagship ? flagshipPoints : points), { wanted: () => true })
  }

  private sendFriend(friends: Traffic) {
    if (!this.friendLanes.length) this.friendLanes = LMVHelper.shuffle(LANES)
    const ship = this.sail('friend', this.friendLanes.pop()!, friends, this.friends)
    ship.life.press(ship.hull, press => {
      const { x, y } = ship.hull.toOwn(ship.body.toOwn(press))
      if (friendHull.some(({ left, right, top, bottom }) => x > left && x < right && y > top && y < bottom)) {
        this.hitFriend(ship)
      }
    })
  }

  /** Ships sail to the left, bow ahead, but on the middle lane to the right. */
  private sail(kind: Ship['kind'], lane: number, { seconds }: Traffic, into: Group, gone?: () => void): Ship {
    const scale = this.artScale
    const size = sizes[kind]
    const toTheRight = lane === 1 ? 1 : -1
    const life = this.play.part()
    const body = life.add(new Group({ scaleX: -toTheRight * scale, scaleY: scale }), into)
    const hull = body.add(this.sprite(`jx_jtdj_${kind}`, { scale: size, anchorX: 0.5, anchorY: 1 }))
    hull.onlyWhereOpaque = true

    const margin = MARGIN * scale
    const top = this.panel.board.bottom + margin
    body.y = top + ((this.height - top - margin) / 3) * (lane + 0.5) + (frame.height / 2) * scale
    const away = toTheRight * (this.width / 2 + (hull.width / 2) * scale)
    body.x = this.width / 2 - away
    const done = () => {
      life.end()
      gone?.()
    }
    life.animate(hull, this.frames(`jx_jtdj_${kind}`), 25, { loop: true })
    life.tween(body, { x: this.width / 2 + away }, 1000 * seconds, { done })
    return { life, kind, body, hull }
  }

  private sink(ship: Ship, points: number) {
    this.sound('jx_jtdj_boom_music')
    this.explode(ship, `plus_${points}`)
    this.round.details.right++
    this.scoreUp(points)
    this.tell()
    if (!this.rest) return this.round.win()
    // Beginners needn't wait for the next pirate.
    if (this.precision > 1) return
    this.fleet.stop()
    this.sendPirates()
  }

  private hitFriend(ship: Ship) {
    this.sound('jx_jtdj_boom_music1')
    this.explode(ship, `minus_${POINTS_LOST}`)
    this.loseLife()
    this.scoreDown(POINTS_LOST)
    this.tell()
  }

  /** If hitting a friend has cost the last life, the round is lost only when the next pirate gets away. */
  private pirateGone() {
    this.loseLife()
    this.tell()
    if (this.lives) return
    this.round.lose()
  }

  private loseLife() {
    if (this.lives) this.round.details.wrong++
  }

  /** The wreck and the points outlast the round that they may have decided. */
  private explode({ life, kind, body, hull }: Ship, score: string) {
    life.end()
    const end = this.visit.part()
    const { x, y, scaleX, scaleY } = body
    const wreck = this.sprite(`jx_jtdj_${kind}_wreck`, { x, y, anchorX: 0.5, anchorY: 1 })
    wreck.scaleX = scaleX * hull.scaleX
    wreck.scaleY = scaleY * hull.scaleY
    end.add(wreck, this.explosions)
    end.animate(wreck, this.frames(`jx_jtdj_${kind}_wreck`), 25)
    const boom = this.sprite('jx_jtdj_boom', { x, y: wreck.centerY, scale: scaleY, anchor: 0.5 })
    end.add(boom, this.explosions)
    end.animate(boom, this.frames('jx_jtdj_boom'), 25, { done: () => end.end() })
    const above = wreck.top + 42 * scaleY
    const points = this.sprite(`jx_jtdj_score_${score}`, { x, y: above, scale: scaleY, anchorX: 0.5 })
    end.add(points, this.explosions)
    end.tween(points, { alpha: 0 }, 400, { delay: 400 })
  }
}
