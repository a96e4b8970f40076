import type { Dot } from '../dots/dots.ts'
import { EveryDot } from '../dots/every-dot.ts'

/** All dots blink together, and count only while they're seen. */
export default class BlinkingDots extends EveryDot {
  protected readonly pointsPerHit = 24
  private blinking = false

  override start() {
    this.blinking = false
    super.start()
  }

  protected override landed(dot: Dot) {
    // Blinking begins when the list's last dot lands, and only once: after a hit the list may have another last dot.
    if (this.blinking || dot !== this.dots.at(-1)) return
    this.blinking = true
    const seconds = 2 - 0.2 * (this.precision - 1)
    this.play.every(seconds * 1000, () => {
      for (const { sprite, play } of this.dots) if (play.live) sprite.visible = !sprite.visible
    })
  }

  protected override tapped(dot: Dot) {
    if (this.blinking) this.hit(dot)
  }
}
