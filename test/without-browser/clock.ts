interface Timer {
  at: number
  every?: number
  then: () => void
}

/** The time of a page. It passes only in `run`, and none of it while the page waits for files. */
export class Clock {
  now = 0
  private last = 0
  private readonly timers = new Map<number, Timer>()
  private readonly awaited = new Set<Promise<unknown>>()

  constructor(private readonly failed: (error: unknown) => void) {}

  set(then: () => void, ms = 0, every?: number) {
    this.timers.set(++this.last, { at: this.now + ms, every, then })
    return this.last
  }

  clear(id: number) {
    this.timers.delete(id)
  }

  /** Time stands still until `coming` is there. */
  wait<T>(coming: Promise<T>) {
    this.awaited.add(coming)
    const arrived = () => this.awaited.delete(coming)
    coming.then(arrived, arrived)
    return coming
  }

  async run(ms: number) {
    const end = this.now + ms
    await this.arrivals()
    for (let next = this.next(end); next; next = this.next(end)) {
      const [id, timer] = next
      this.now = timer.at
      if (timer.every === undefined) this.timers.delete(id)
      else timer.at += Math.max(timer.every, 1)
      try {
        timer.then()
      } catch (error) {
        this.failed(error)
      }
      await this.arrivals()
    }
    this.now = end
  }

  private next(end: number) {
    let next: [number, Timer] | undefined
    for (const one of this.timers) if (one[1].at <= end && (!next || one[1].at < next[1].at)) next = one
    return next
  }

  private async arrivals() {
    await undefined
    while (this.awaited.size) {
      await Promise.allSettled(this.awaited)
      // Code that has waited for a file goes on now, and may ask for more.
      await new Promise(setImmediate)
    }
  }
}
