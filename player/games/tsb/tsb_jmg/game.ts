import { LMVHelper } from '../../../core/helper.ts'
import type { Eye, Sprite } from '../../../stage/actor.ts'
import { eyeRed, onBlack } from '../../../stage/glasses.ts'
import type { Panel } from '../../../stage/panel.ts'
import { burst } from '../../shared/burst.ts'
import { overlap } from '../../shared/contact.ts'
import { followFinger } from '../../shared/follow-finger.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { restThenLives } from '../measures.ts'

/** By precision: milliseconds between two mushrooms, mushrooms of a round, and how fast each kind falls. */
const levels = [
  { pause: 2500, mushrooms: 30, speeds: [1, 1.2, 1.3] },
  { pause: 2300, mushrooms: 35, speeds: [1.2, 1.3, 1.4] },
  { pause: 2100, mushrooms: 40, speeds: [1.4, 1.5, 1.6] },
  { pause: 1900, mushrooms: 45, speeds: [1.6, 1.7, 1.8] },
  { pause: 1700, mushrooms: 50, speeds: [1.8, 1.9, 2] },
]

/** For a caught mushroom, by its kind. */
const points = [15, 30, 45]
const LIVES = 5
/** Milliseconds for which a mushroom falls at speed 1. */
const FALL_TIME = 13_125

/** From the middle line to each end of the field, in design pixels. */
const FIELD = 338
/** The bird's upper edge, in design pixels from the top. */
const BIRD = 157
/** The cat's upper edge, in design pixels from the top. */
const CAT = 630
/** In design pixels from the top. */
const GROUND = 703
/** Below this, in design pixels from the top, a mushroom blinks. */
const BLINK = 450
/** How far the cat walks in a step, in design pixels. */
const STEP = 5

interface Mushroom {
  sprite: Sprite
  kind: number
}

/** A bird drops mushrooms, a cat catches them. Each mushroom is for one eye only. */
export default class CatCatchesMushrooms extends StagePictureGame {
  private panel!: Panel<keyof typeof restThenLives>
  private bird!: Sprite
  private cat!: Sprite
  private mushrooms: Mushroom[] = []
  private sent = 0
  /** Whether a finger leads the cat. */
  private isHeld = false

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    this.backdrop('tsb_jmg_bg')
    this.panel = this.visit.add(this.scoreboard('tsb_jmg_top', restThenLives))
    this.bird = this.visit.add(this.art('tsb_jmg_bird_stand', this.at(-286, BIRD)))
    this.show(this.bird, 'bird_stand')
    this.cat = this.visit.add(this.art('tsb_jmg_cat_stand', { ...this.at(0, CAT), anchorX: 0.5 }))
    this.show(this.cat, 'cat_stand')

    const guidance = this.art('tsb_jmg_guidance', { ...this.at(0, CAT - 10), anchorX: 0.5, anchorY: 1 })
    burst(this, guidance, this.frames('tsb_jmg_guidance'), 24)
    super.create()
  }

  private show(sprite: Sprite, name: string) {
    this.visit.animate(sprite, this.frames(`tsb_jmg_${name}`), 24, { loop: true })
  }

  start() {
    const { mushrooms, pause } = this.level
    this.openRound({ target: mushrooms - LIVES + 1 })
    this.mushrooms = []
    this.sent = 0
    this.tell()
    this.play.every(pause, () => this.throwOne(), mushrooms)
    this.isHeld = false
    followFinger(this.play, this.cat, { move: ({ x }) => this.moveCat(x), hold: isHeld => (this.isHeld = isHeld) })
    this.play.step(() => this.followKeys())
    this.play.step(() => this.touch())
  }

  private tell() {
    this.panel.write({
      level: this.precision,
      rest: this.level.mushrooms - this.sent,
      lives: LIVES - this.round.details.wrong,
      score: this.earned,
    })
  }

  private throwOne(eye = LMVHelper.pick<Eye>(['left', 'right'])) {
    const { bird, play, layer } = this
    const [first, last] = [this.at(-FIELD, 0).x, this.at(FIELD, 0).x - bird.width]
    bird.x = LMVHelper.rnd(first, last)
    this.visit.animate(bird, this.frames('tsb_jmg_bird_throw'), 24, { done: () => this.show(bird, 'bird_stand') })

    const kind = LMVHelper.rnd(0, 2)
    // Each kind has a red picture, a blue one, and one in its own colours if each eye has a half of the screen.
    const look = layer.halves ? 2 : onBlack[eye] === eyeRed ? 0 : 1
    const frame = this.frames('tsb_jmg_mashroom')[3 * kind + look]
    const sprite = play.add(this.art(frame, { x: bird.centerX, y: bird.centerY, anchorX: 0.5, eye }))
    const mushroom = { sprite, kind }
    this.mushrooms.push(mushroom)
    this.sent++
    this.tell()

    const ground = this.hScale(GROUND) - sprite.height
    const time = FALL_TIME / this.level.speeds[kind]
    const delay = (time * (this.hScale(BLINK) - sprite.y)) / (ground - sprite.y)
    play.tween(sprite, { y: ground }, time, { done: () => sprite.onStage && this.miss(mushroom) })
    play.tween(sprite, { alpha: 0 }, 200, { delay, repeat: Number.POSITIVE_INFINITY, yoyo: true })
    return sprite
  }

  /** With both keys held the cat walks on the spot. */
  private followKeys() {
    const { keys } = this.layer.input
    const [left, right] = [keys.has('ArrowLeft'), keys.has('ArrowRight')]
    this.walkOrStand(left || right || this.isHeld)
    this.moveCat(this.cat.x + (Number(right) - Number(left)) * this.hStep(STEP))
  }

  private moveCat(x: number) {
    const reach = this.hScale(FIELD) - this.cat.width / 2
    this.cat.x = Math.min(Math.max(x, this.width / 2 - reach), this.width / 2 + reach)
  }

  private walkOrStand(walking: boolean) {
    const name = walking ? 'cat_walk' : 'cat_stand'
    if (!this.frames(`tsb_jmg_${name}`).includes(this.cat.frame)) this.show(this.cat, name)
  }

  private touch() {
    for (const mushroom of [...this.mushrooms]) if (overlap(mushroom.sprite, this.cat)) this.catch(mushroom)
  }

  private take(mushroom: Mushroom) {
    mushroom.sprite.remove()
    this.mushrooms = this.mushrooms.filter(other => other !== mushroom)
  }

  private catch(mushroom: Mushroom) {
    const { sprite, kind } = mushroom
    this.take(mushroom)
    this.sound('tsb_jmg_audio')
    this.round.details.right++
    this.scoreUp(points[kind])
    this.tell()
    const key = `tsb_jmg_score${kind}`
    burst(this, this.art(key, { x: sprite.centerX, y: sprite.centerY, anchor: 0.5 }), this.frames(key), 24)
    this.judge()
  }

  private miss(mushroom: Mushroom) {
    this.take(mushroom)
    this.sound('tsb_jmg_error')
    this.round.details.wrong++
    this.tell()
    this.judge()
  }

  private judge() {
    const { right, wrong } = this.round.details
    if (wrong === LIVES) this.end(() => this.round.lose())
    else if (right + wrong === this.level.mushrooms) this.end(() => this.round.win())
  }

  private end(grade: () => void) {
    this.walkOrStand(false)
    grade()
  }
}
