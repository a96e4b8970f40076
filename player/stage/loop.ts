export const STEP = 1000 / 60

/** At most this many milliseconds count between two frames: on a slow computer the patient must be able to follow. */
const LONGEST_GAP = 250

/**
 * If the time between two frames was longer than this, in milliseconds, the computer is slow, and a still longer gap
 * right afterwards counts. Otherwise a gap of `LONGEST_GAP` or more means that the computer has slept.
 */
const SLOW = 100

/** A 60 Hz display gets one step a frame, not none and then two. */
const SLACK = STEP / 2

/** Makes 60 equal steps a second on every display, and stands still while there is a reason to. */
export class Loop {
  private due = SLACK
  private last = performance.now()
  /** Milliseconds between the last two frames. */
  private gap = 0
  private request = requestAnimationFrame(time => this.frame(time))
  private readonly reasons = new Set<string>()

  constructor(
    /** `moment` is in milliseconds, a `STEP` after the last moment, unless time in between didn't count. */
    private readonly step: (moment: number) => void,
    private readonly draw: () => void,
  ) {}

  get paused() {
    return this.reasons.size > 0
  }

  pause(reason: string) {
    this.reasons.add(reason)
  }

  resume(reason: string) {
    if (!this.reasons.delete(reason) || this.paused) return
    // A hidden window gets no frames, and that time mustn't count.
    this.last = performance.now()
  }

  destroy() {
    cancelAnimationFrame(this.request)
  }

  private frame(time: number) {
    this.request = requestAnimationFrame(next => this.frame(next))
    const wasSlow = this.gap > SLOW
    this.gap = time - this.last
    this.last = time
    if (this.paused) return
    if (this.gap < LONGEST_GAP || wasSlow) this.due += Math.min(this.gap, LONGEST_GAP)
    while (this.due >= STEP && !this.paused) {
      // Taken off first: steps that fail mustn't pile up and run all at once later.
      this.due -= STEP
      this.step(time + SLACK - this.due)
    }
    this.draw()
  }
}
