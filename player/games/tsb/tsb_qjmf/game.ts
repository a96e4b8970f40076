import { LMVHelper } from '../../../core/helper.ts'
import { type Context, Drawing, type Eye, Group, Label, type Pose, type Sprite } from '../../../stage/actor.ts'
import { onBlack } from '../../../stage/glasses.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { onKey } from '../../shared/directions.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { livesThenRest } from '../measures.ts'

/**
 * By precision: spiders of a round, milliseconds between two of them, and how fast they come down. If `soon`, the next
 * spider comes earlier when none is left.
 */
const levels = [
  { spiders: 15, pause: 9000, pace: 1, soon: true },
  { spiders: 20, pause: 7000, pace: 1.1, soon: true },
  { spiders: 25, pause: 5000, pace: 1.2, soon: true },
  { spiders: 30, pause: 3000, pace: 1.3, soon: false },
  { spiders: 35, pause: 2000, pace: 1.5, soon: false },
]

const SOON = 1000
const LIVES = 5
const points = { right: 30, wrong: -2, miss: -5 }

/** Each spider gets one of these speeds, in design pixels a second, times the level's `pace`. */
const speeds = [15, 30]
/** Design pixels from the top: where spiders set off, where their letters begin to blink, and where the bees are. */
const WAY = { from: 40, blink: 350, bee: 720 }
/** In design pixels. */
const SPIDER = { width: 130.8, height: 144 }
const BEE = 96

const alphabet = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ']
const keys: Record<string, string> = {
  ...Object.fromEntries(alphabet.map(letter => [letter, `Key${letter}`])),
  answer: 'Space',
}

interface Spider {
  letter: Label
  body: Sprite
  /** The body with its letter. */
  whole: Group
  bee: Sprite
  /** How far the spider comes down in a step, in layer pixels. */
  speed: number
  blinks: boolean
  /** Timers and things that end with the spider. */
  life: Scope
}

/** Spiders come down to catch bees. Typing a spider's letter and a space drives it away. Each letter is for one eye. */
export default class SpiderLetters extends StagePictureGame {
  private panel!: Panel<keyof typeof livesThenRest>
  private typed!: Label
  /** Shown in place of the typed letter until there is one. */
  private dots!: Sprite
  private threads!: Group
  private bodies!: Group
  /** Sorted by height: the lowest spider comes last. */
  private spiders: Spider[] = []
  private sent = 0
  private lastCame = 0

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    this.backdrop('tsb_qjmf_bg')
    this.addLively('flower', 74, 115, this.at(-420, 399))
    this.addLively('grass', 105, 138, this.at(398, 614))
    this.addLively('mascot', 150, 150, this.at(340, 365))
    this.dots = this.addLively('dot', 142, 57, this.at(340, 510), 16)
    const type = { size: this.hScale(57), colour: '#ffffff' }
    this.typed = this.visit.add(new Label('', type, { ...this.at(410, 550), anchor: 0.5 }))

    // Spiders pass in front of the scoreboard, so that their letters are seen at once, but their threads behind it.
    this.threads = this.visit.add(new Group())
    this.panel = this.visit.add(this.scoreboard('tsb_qjmf_panel', livesThenRest, { height: 70 }))
    this.bodies = this.visit.add(new Group())

    onKey(this, keys, key => (key === 'answer' ? this.answer() : this.type(key)), { answers: true })
    super.create()
  }

  private addLively(name: string, width: number, height: number, place: Pose, fps = 24) {
    const sprite = this.visit.add(this.sized(name, width, height, place))
    this.visit.animate(sprite, this.frames(`tsb_qjmf_${name}`), fps, { loop: true })
    return sprite
  }

  start() {
    const round = this.openRound({ target: this.level.spiders - LIVES + 1 })
    this.spiders = []
    this.sent = 0
    this.lastCame = Number.NEGATIVE_INFINITY
    this.type('')
    this.tell()
    round.step(() => {
      if (this.isNextDue()) this.addSpider()
      this.lower()
    })
  }

  private type(letter: string) {
    this.typed.text = letter
    this.dots.visible = !letter
  }

  private tell() {
    this.panel.write({
      level: this.precision,
      lives: LIVES - this.round.details.miss,
      rest: this.level.spiders - this.sent,
      score: this.earned,
    })
  }

  private isNextDue() {
    const { spiders, pause, soon } = this.level
    const waited = this.round.now - this.lastCame
    return this.sent < spiders && (waited > pause || (soon && !this.spiders.length && waited > SOON))
  }

  private addSpider(eye = LMVHelper.pick<Eye>(['left', 'right'])) {
    const life = this.round.part()
    const { x, y } = this.at(LMVHelper.rnd(-280, 280), WAY.from)

    const beeKey = `bee${LMVHelper.rnd(0, 3)}`
    const bee = life.add(this.sized(beeKey, BEE, BEE, { x, y: this.hScale(WAY.bee), anchor: 0.5 }), this.threads)
    life.animate(bee, this.frames(`tsb_qjmf_${beeKey}`), 24, { loop: true })

    const whole = life.add(new Group({ x, y }), this.bodies)
    const body = whole.add(this.sized('spider', SPIDER.width, SPIDER.height, { anchor: 0.5 }))
    life.animate(body, this.frames('tsb_qjmf_spider'), 24, { loop: true })
    const colour = this.layer.halves ? '#ffffff' : onBlack[eye]
    const type = { size: 54 * body.scaleY, colour }
    const place = { x: body.scaleX, y: -28 * body.scaleY, anchor: 0.5, eye }
    const letter = whole.add(new Label(LMVHelper.pick(alphabet), type, place))

    const width = Math.max(this.hScale(2), 1)
    const hang = (g: Context) => {
      g.fillStyle = '#ffffff'
      g.fillRect(0, 0, width, whole.y)
    }
    life.add(new Drawing(0, 0, hang, { x }), this.threads)

    const speed = this.hScale(LMVHelper.pick(speeds) * this.level.pace) / 60
    const spider = { letter, body, whole, bee, speed, blinks: false, life }
    this.spiders.push(spider)
    this.sent++
    this.lastCame = this.round.now
    this.tell()
    return spider
  }

  private lower() {
    // The lowest spider is in front, since its letter is the most urgent.
    this.spiders.sort((a, b) => a.whole.y - b.whole.y)
    for (const spider of [...this.spiders]) {
      const { whole, body, bee, letter, life } = spider
      whole.toFront()
      whole.y += spider.speed
      if (!spider.blinks && whole.y >= this.hScale(WAY.blink)) {
        spider.blinks = true
        life.tween(letter, { alpha: 0 }, 50, { repeat: Number.POSITIVE_INFINITY, yoyo: true })
      }
      if (whole.y >= bee.top - body.height / 2) this.catchBee(spider)
      if (!this.round.live) return
    }
  }

  private forget(spider: Spider) {
    this.spiders = this.spiders.filter(other => other !== spider)
  }

  private catchBee(spider: Spider) {
    const { whole, bee, life } = spider
    this.forget(spider)
    bee.remove()
    whole.clear()
    whole.add(this.sized('catchBee', SPIDER.width, SPIDER.height, { anchorX: 0.5, anchorY: 0.2 }))
    life.tween(whole, { y: this.hScale(-120) }, 1500, { done: () => life.end() })
    this.count('miss')
  }

  private answer() {
    if (!this.typed.text) return
    const lowest = this.spiders.filter(({ letter }) => letter.text === this.typed.text).at(-1)
    this.type('')
    if (lowest) {
      this.forget(lowest)
      lowest.life.end()
    }
    this.count(lowest ? 'right' : 'wrong')
  }

  private count(what: keyof typeof points) {
    const { details } = this.round
    details[what]++
    this.scoreUp(points[what])
    this.sound(what === 'right' ? 'tsb_qjmf_correct' : 'tsb_qjmf_wrong')
    this.tell()
    if (details.miss === LIVES) this.round.lose()
    else if (details.right + details.miss === this.level.spiders) this.round.win()
  }
}
