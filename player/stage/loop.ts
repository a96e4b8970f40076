export const STEP = 1000 / 60

/** Of the time between two frames no more counts: whoever has a slow computer must still be able to follow. */
const LONGEST_GAP = 250

/** Where the frame before took longer than that, the computer is slow. A single long gap is a halt, and nothing of it counts. */
const SLOW = 100

/** A 60 Hz display gets one step a frame, not none and then two. */
const SLACK = STEP / 2

/** Turns display frames into 60 equal steps a second, whatever the display, and stands still while there is a reason to. */
export class Loop {
  private due = SLACK
  private last = performance.now()
  /** Between the last two frames. */
  private gap = 0
  private request = requestAnimationFrame(time => this.frame(time))
  private readonly reasons = new Set<string>()

  constructor(
    /** It's told its moment: a step after the last one's, unless the layer stood still in between. */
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
    // While the window is hidden there are no frames.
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
