import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Group, type Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import type { Run } from '../../../stage/scope.ts'
import { type Direction, onDirection } from '../../shared/directions.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { board, fox, hens, lives, type Place, scores } from './measures.ts'

/** By precision. `pause` is milliseconds from the end of an egg to the next. */
const levels = [
  { eggs: 30, points: 10, pause: 1000 },
  { eggs: 30, points: 12, pause: 900 },
  { eggs: 40, points: 14, pause: 800 },
  { eggs: 40, points: 16, pause: 600 },
  { eggs: 50, points: 18, pause: 440 },
]

const LIVES = 5
const YELLOW_POINTS = 100

type Kind = 'normal' | 'green' | 'yellow' | 'blue' | 'red'

/** An egg is of the first kind whose limit is below a random number from 0 to 1. */
const kinds: [limit: number, Kind][] = [
  [0.97, 'red'],
  [0.92, 'blue'],
  [0.85, 'yellow'],
  [0.75, 'green'],
  [-1, 'normal'],
]

/** The first frame of a rolling egg on which it can be caught. */
const AT_POST = 21
/** The first frame on which a plain egg lies broken on the ground. */
const ON_GROUND = 48

/** Where the fox stands to catch the eggs of each hen. */
const posts: Place[] = [
  [-100, 346],
  [-100, 574],
  [98, 346],
  [98, 574],
]

const isRight = (post: number) => post > 1
const opposite = (post: number) => 3 - post
const towards: Record<Direction, (post: number) => number> = {
  left: post => post % 2,
  right: post => 2 + (post % 2),
  up: post => post - (post % 2),
  down: post => post - (post % 2) + 1,
}

interface Egg {
  kind: Kind
  hen: number
  sprite: Sprite
  rolling: Run
}

/** Hens lay eggs, which roll down ramps. The fox must be at the right post in time to catch them. */
export default class EggCatcher extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private lifeEggs: Sprite[] = []
  private eyes: Sprite[] = []
  /** Eggs roll behind the hens. */
  private behindHens!: Group
  private fox!: Group
  private helper!: Sprite
  private star!: Sprite
  private burst!: Sprite
  private tip!: Sprite

  private post = 1
  private rest = 0
  private lives = LIVES
  private egg?: Egg

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    this.stagePicture('jq_jjd_stage', 1.7 * this.designWidth)
    this.background('jq_jjd_bg')
    this.behindHens = this.visit.add(new Group())
    for (const { body } of hens) this.put('chicken', body)
    this.eyes = hens.map(({ eye }) => this.put('chickenEye', eye))

    this.fox = this.visit.add(new Group())
    this.fox.add(this.art('jq_jjd_player', { anchor: 0.5 }))
    for (const [name, { x, y }] of [
      ['playerEye', fox.eyes],
      ['mouth', fox.mouth],
    ] as const) {
      const part = this.fox.add(this.art(`jq_jjd_${name}`, { x: this.hScale(x), y: this.hScale(y), anchor: 0.5 }))
      this.visit.animate(part, this.frames(`jq_jjd_${name}`), 30, { loop: true })
    }
    this.helper = this.visit.add(this.art('jq_jjd_follow'))
    this.star = this.visit.add(this.art('jq_jjd_star'))
    this.burst = this.visit.add(this.art('jq_jjd_score'))

    this.put('top', board.middle)
    this.panel = this.numbers(scores, { size: 26 })
    const size = { width: this.hScale(78), height: this.hScale(44) }
    this.lifeEggs = lives.across.map(across =>
      this.visit.add(this.art('jq_jjd_egg', { ...this.at(across, lives.down), ...size, anchor: 0.5 })),
    )

    const tip = `jq_jjd_${LMV.touchDevice ? 'startTouch' : 'startKeyboard'}`
    const middle = { x: this.width / 2, y: this.height / 2, anchorX: 0.45, anchorY: 0.5 }
    this.tip = this.visit.add(this.art(tip, middle))
    this.visit.animate(this.tip, this.frames(tip), 30, { loop: true })
    onDirection(this, direction => this.steer(direction))
    super.create()
  }

  /** Shows a picture at a place. On the right side it's mirrored. */
  private put(name: string, [across, down]: Place) {
    return this.visit.add(
      this.art(`jq_jjd_${name}`, { ...this.at(across, down), anchor: 0.5, scaleX: across > 0 ? -1 : 1 }),
    )
  }

  start() {
    const { eggs } = this.level
    this.openRound({ target: eggs })
    this.rest = eggs
    this.lives = LIVES
    this.egg = undefined
    this.panel.write({ level: this.precision, rest: eggs, score: 0 })
    for (const life of this.lifeEggs) life.frame = this.frames('jq_jjd_egg')[0]
    for (const sprite of [this.helper, this.star, this.burst]) sprite.visible = false
    this.tip.visible = true
    this.goTo(1)
    this.play.step(() => this.tryToCatch())
    this.play.onEnd(() => (this.helper.visible = false))
  }

  private steer(direction: Direction) {
    if (!this.tip.visible) return this.goTo(towards[direction](this.post))
    if (direction !== 'up') return
    this.tip.visible = false
    this.layEgg()
  }

  private goTo(post: number) {
    this.post = post
    const place = this.at(...posts[post])
    Object.assign(this.fox, place, { scaleX: isRight(post) ? -1 : 1 })
    const beside = isRight(post) ? { anchorX: 0.1, anchorY: 1.1 } : { anchorX: 0.9, anchorY: 1 }
    Object.assign(this.burst, place, beside)
    // The helper is always at the post diagonally opposite the fox.
    Object.assign(this.helper, { x: this.width - place.x, y: this.hScale(830) - place.y })
    Object.assign(this.helper, { anchorX: isRight(post) ? 1 : 0, anchorY: -0.6 })
  }

  private layEgg() {
    this.panel.write({ rest: --this.rest })
    const drawn = Math.random()
    const [, kind] = kinds.find(([limit]) => drawn > limit)!
    if (kind !== 'normal') this.round.details.target--

    const hen = LMVHelper.rnd(0, 3)
    const frames = this.frames(`jq_jjd_${kind}`)
    const pose = { ...this.at(...hens[hen].body), anchorX: 0.1, scaleX: isRight(hen) ? -1 : 1 }
    const sprite = this.round.add(this.art(frames[0], pose), this.behindHens)
    const rolling = this.round.animate(sprite, frames, 30, { done: () => this.fallen(kind) })
    this.egg = { kind, hen, sprite, rolling }
    this.round.animate(this.eyes[hen], this.frames('jq_jjd_chickenEye'), 18)
    if (Math.random() > 0.75) this.sound('jq_jjd_born')
  }

  private fallen(kind: Kind) {
    if (kind === 'normal') {
      this.round.details.wrong++
      this.loseLife('drop')
    }
    this.eggGone()
  }

  private tryToCatch() {
    const { egg, post } = this
    if (!egg) return
    const frame = this.frames(`jq_jjd_${egg.kind}`).indexOf(egg.sprite.frame)
    if (frame < AT_POST) return
    const byHelper = this.helper.visible && egg.hen === opposite(post)
    if (byHelper || egg.hen === post) this.catch(egg.kind, { broken: frame >= ON_GROUND, byHelper })
  }

  private catch(kind: Kind, { broken, byHelper }: { broken: boolean; byHelper: boolean }) {
    const { details } = this.round
    if (!broken) this.sparkle(byHelper)
    if (kind === 'normal') {
      if (broken) this.loseLife('drop')
      else this.sound('jq_jjd_get')
    }
    if (kind === 'green') {
      details.green++
      this.loseLife('wrong')
    } else {
      details.right++
      this.scoreUp(kind === 'yellow' ? YELLOW_POINTS : this.level.points)
      this.panel.write({ score: this.earned })
    }
    if (kind === 'yellow') this.showOnce(this.burst, 'score', 30)
    if (kind === 'blue') this.showOnce(this.helper, 'follow', 60)
    if (kind === 'red') {
      details.target--
      this.regainLife()
    }
    if (kind !== 'normal' && kind !== 'green') this.layer.sounds.play('jq_jjd_special', { volume: 0.6 })
    this.eggGone()
  }

  private sparkle(byHelper: boolean) {
    const { x, y } = byHelper ? this.helper : this.fox
    const left = x < this.width / 2
    const anchorX = left ? 1.3 : byHelper ? -0.2 : -0.3
    Object.assign(this.star, { x, y, anchorX, anchorY: byHelper ? -0.4 : 2 })
    this.showOnce(this.star, 'star', 20)
  }

  private showOnce(sprite: Sprite, name: string, fps: number) {
    sprite.visible = true
    this.visit.animate(sprite, this.frames(`jq_jjd_${name}`), fps, { done: () => (sprite.visible = false) })
  }

  /** Breaks one of the eggs that stand for lives, from the left. With the last one the round is lost. */
  private loseLife(sound: 'drop' | 'wrong') {
    this.sound(`jq_jjd_${sound}`)
    const egg = this.lifeEggs[LIVES - this.lives]
    this.lives--
    const last = this.lives === 0
    const broken = () => last && this.round.lose()
    this.round.animate(egg, this.frames('jq_jjd_egg'), 30, { done: broken })
  }

  private regainLife() {
    if (this.lives === LIVES) return
    this.lives++
    this.round.animate(this.lifeEggs[LIVES - this.lives], this.frames('jq_jjd_egg').slice(0, 1), 30)
  }

  private eggGone() {
    this.egg?.rolling.stop()
    this.egg?.sprite.remove()
    this.egg = undefined
    if (!this.lives) return
    if (this.rest) this.round.after(this.level.pause, () => this.layEgg())
    else this.round.win()
  }
}
