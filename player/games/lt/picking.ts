import type { DepthPair } from '../../stage/depth-pair.ts'
import type { Run, Scope } from '../../stage/scope.ts'

/** A thing at a depth. Rules compare levels, since pixels are rounded. */
export type Choice = DepthPair & { level: number }

/** The patient picks things. Right ones burst; after a mistake the right ones blink. Meanwhile no press counts. */
export class Picking {
  private answering = false

  constructor(protected readonly scope: Scope) {}

  offer(choice: Choice, pick: () => void) {
    this.scope.press(choice, () => this.answering || pick())
  }

  burst(...choices: Choice[]) {
    this.answering = true
    for (const choice of choices) {
      const done = () => {
        choice.remove()
        this.answering = false
      }
      this.scope.tween(choice, { scaleX: 1.5, scaleY: 1.5, alpha: 0 }, 200, { done })
    }
  }

  remind(...choices: Choice[]) {
    this.answering = true
    const done = () => (this.answering = false)
    for (const choice of choices) this.scope.tween(choice, { alpha: 0 }, 100, { yoyo: true, repeat: 11, done })
  }
}

interface Rules {
  found: () => void
  missed: () => void
  /** Whether the first thing of a pair is let go when it's pressed again. */
  canLetGo?: boolean
}

/** The patient picks a thing, then the other one at its depth. */
export class PairPicking extends Picking {
  /** Things still to be found. */
  choices: Choice[] = []
  private first?: { choice: Choice; blinking: Run }

  constructor(
    scope: Scope,
    private readonly rules: Rules,
  ) {
    super(scope)
  }

  add(choice: Choice) {
    this.choices.push(choice)
    this.offer(choice, () => this.pick(choice))
  }

  private pick(choice: Choice) {
    const first = this.first?.choice
    if (!first) return this.mark(choice)
    if (choice === first) return this.rules.canLetGo && this.unmark()
    this.unmark()
    if (choice.level === first.level) {
      this.choices = this.choices.filter(({ level }) => level !== first.level)
      this.burst(first, choice)
      this.rules.found()
    } else {
      this.remind(...this.choices.filter(({ level }) => level === first.level))
      this.rules.missed()
    }
  }

  private mark(choice: Choice) {
    const blinking = this.scope.tween(choice, { alpha: 0 }, 100, { yoyo: true, repeat: Number.POSITIVE_INFINITY })
    this.first = { choice, blinking }
  }

  private unmark() {
    this.first!.blinking.stop()
    this.first!.choice.alpha = 1
    this.first = undefined
  }
}
