import { Easing, Tween, Group as Tweens } from '@tweenjs/tween.js'
import type { Actor, Group } from './actor.ts'
import type { Frame } from './frame.ts'
import type { DragRules, Press, PressRules } from './input.ts'
import type { Layer } from './layer.ts'
import { STEP } from './loop.ts'

export { Easing }

/** A timer, tween or animation that goes on by itself. */
export interface Run {
  stop(): void
  hold(): void
  go(): void
}

interface Timer {
  due: number
  every: number
  left: number
  held: boolean
  then: () => void
}

interface Sheet {
  sprite: { frame: Frame }
  frames: readonly Frame[]
  perFrame: number
  loop: boolean
  played: number
  held: boolean
  done?: () => void
}

interface TweenRules {
  ease?: (share: number) => number
  /** Milliseconds before it begins. */
  delay?: number
  repeat?: number
  /** The tween goes back every other time. It must end where it began, so `repeat` is odd or infinite. */
  yoyo?: boolean
  /** Called after each step of the tween. */
  each?: () => void
  done?: () => void
}

/**
 * A stretch of time, such as a visit to a game, a round or a part of a round. Its timers, tweens and actors end with
 * it. Its clock stands still while it, or a scope around it, is held.
 */
export class Scope {
  /** Milliseconds that the scope has run. */
  now = 0
  /** Timers, steps and presses are over, but tweens and sheets play on until the scope ends. */
  private closed = false
  private ended = false
  private held = false
  private parts: Scope[] = []
  private timers: Timer[] = []
  private steps: (() => void)[] = []
  private sheets: Sheet[] = []
  private readonly tweens = new Tweens()
  private readonly leaving: (() => void)[] = []

  constructor(
    readonly layer: Layer,
    private readonly around?: Scope,
  ) {}

  get live(): boolean {
    return !this.closed && (this.around?.live ?? true)
  }

  part(): Scope {
    return this.open(new Scope(this.layer, this))
  }

  /** Like `part`, for a scope of another class, such as `Round`. */
  open<T extends Scope>(part: T) {
    this.parts.push(part)
    return part
  }

  /** Puts an actor on the stage until the scope ends. */
  add<T extends Actor>(actor: T, into: Group = this.layer.scene): T {
    into.add(actor)
    this.onEnd(() => actor.remove())
    return actor
  }

  onEnd(then: () => void) {
    this.leaving.push(then)
  }

  after(ms: number, then: () => void) {
    return this.every(ms, then, 1)
  }

  every(ms: number, then: () => void, times = Number.POSITIVE_INFINITY): Run {
    const timer = { due: this.now + ms, every: ms, left: times, held: false, then }
    this.timers.push(timer)
    return {
      stop: () => {
        timer.left = 0
      },
      ...holding(timer),
    }
  }

  /** Calls `run` on every step, 60 a second. */
  step(run: () => void) {
    this.steps.push(run)
  }

  tween<T extends object>(of: T, to: { [K in keyof T]?: number | number[] }, ms: number, rules: TweenRules = {}): Run {
    const { ease = Easing.Linear.None, delay = 0, repeat = 0, yoyo = false, each, done } = rules
    // There and back is one tween here: whenever the library's own "yoyo" turns, it stands at the wrong end for a step.
    const tween = new Tween(of, this.tweens)
      .to(to, yoyo ? 2 * ms : ms)
      .easing(yoyo ? thereAndBack(ease) : ease)
      .repeat(yoyo ? (repeat - 1) / 2 : repeat)
      .delay(delay)
      .repeatDelay(0)
    if (each) tween.onUpdate(each)
    if (done) tween.onComplete(() => this.live && done())
    tween.start(this.now)
    return { stop: () => tween.stop().remove(), hold: () => tween.pause(this.now), go: () => tween.resume(this.now) }
  }

  /** Shows the frames one after the other, in place of what the sprite played before in this scope. */
  animate(
    sprite: { frame: Frame },
    frames: readonly Frame[],
    fps: number,
    rules: { loop?: boolean; done?: () => void } = {},
  ) {
    this.sheets = this.sheets.filter(sheet => sheet.sprite !== sprite)
    const sheet: Sheet = { loop: false, ...rules, sprite, frames, perFrame: 1000 / fps, played: 0, held: false }
    sprite.frame = frames[0]
    this.sheets.push(sheet)
    return {
      stop: () => {
        this.sheets = this.sheets.filter(other => other !== sheet)
      },
      ...holding(sheet),
    }
  }

  /** Answers a press on the actor, or anywhere on the layer if `on` is null. `PressRules` says which presses count. */
  press(on: Actor | null, then: (press: Press) => void, rules?: PressRules) {
    this.layer.input.press({ scope: this, on, then, ...rules })
  }

  /**
   * Answers the end of a press that began on the actor, wherever the pointer is by then. If the press is cut short, by
   * a pause or the end of the round for example, only handlers with `always` are told, while their scope lives: they
   * let go of things that were merely held.
   */
  release(of: Actor | null, then: (press: Press) => void, rules?: PressRules & { always?: boolean }) {
    this.layer.input.release({ scope: this, on: of, then, ...rules })
  }

  drag(actor: Actor, rules: DragRules = {}) {
    this.layer.input.drag({ scope: this, on: actor, ...rules })
  }

  hold() {
    this.held = true
  }

  go() {
    this.held = false
  }

  close() {
    this.closed = true
    this.timers = []
    this.steps = []
  }

  end() {
    if (this.ended) return
    for (const part of this.parts) part.end()
    this.close()
    this.ended = true
    this.tweens.removeAll()
    this.sheets = []
    while (this.leaving.length) this.leaving.pop()!()
  }

  tick() {
    if (this.held || this.ended) return
    this.now += STEP
    this.runTimers()
    for (const step of [...this.steps]) if (this.live) step()
    // False: tweens that have ended aren't kept.
    this.tweens.update(this.now, false)
    for (const sheet of [...this.sheets]) this.turnPage(sheet)
    for (const part of [...this.parts]) part.tick()
    this.parts = this.parts.filter(part => !part.ended)
  }

  private runTimers() {
    for (const timer of this.timers) if (timer.held) timer.due += STEP
    // A callback may end the scope or add timers, so the next timer is looked for each time.
    for (let timer = this.nextDue(); timer; timer = this.nextDue()) {
      timer.due += timer.every
      timer.left--
      timer.then()
    }
    this.timers = this.timers.filter(timer => timer.left > 0)
  }

  private nextDue() {
    if (!this.live) return
    const due = this.timers.filter(timer => timer.left > 0 && !timer.held && timer.due <= this.now + ROUNDING)
    return due.reduce<Timer | undefined>((first, timer) => (first && first.due <= timer.due ? first : timer), undefined)
  }

  private turnPage(sheet: Sheet) {
    if (sheet.held || !this.sheets.includes(sheet)) return
    sheet.played += STEP
    const { sprite, frames, loop } = sheet
    const page = Math.floor(sheet.played / sheet.perFrame + ROUNDING)
    if (loop || page < frames.length) {
      sprite.frame = frames[page % frames.length]
      return
    }
    this.sheets = this.sheets.filter(other => other !== sheet)
    if (this.live) sheet.done?.()
  }
}

const thereAndBack = (ease: (share: number) => number) => (share: number) =>
  share < 0.5 ? ease(2 * share) : 1 - ease(2 * share - 1)

/** Steps add up to times that miss the full millisecond by a hair. */
const ROUNDING = 1e-6

const holding = (run: { held: boolean }) => ({
  hold: () => {
    run.held = true
  },
  go: () => {
    run.held = false
  },
})
