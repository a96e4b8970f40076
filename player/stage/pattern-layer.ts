import { Loop } from './loop.ts'

interface Pattern {
  init(): void
  create(): void
  update(moment: number): void
  draw(g: CanvasRenderingContext2D): void
}

/** The opaque layer beneath the games. A ground colour that a pattern has set stays when the pattern has gone. */
export class PatternLayer {
  readonly canvas = document.createElement('canvas')
  readonly loop = new Loop(
    moment => this.pattern?.update(moment),
    () => this.draw(),
  )
  ground = '#000000'
  private pattern?: Pattern
  private readonly g = this.canvas.getContext('2d', { alpha: false })!

  constructor(parent: HTMLElement, width: number, height: number) {
    this.canvas.width = width
    this.canvas.height = height
    // The graphics card has started anew and lost the picture. While the layer is paused, nothing else draws it.
    this.canvas.addEventListener('contextrestored', () => this.draw())
    parent.append(this.canvas)
  }

  get width() {
    return this.canvas.width
  }

  get height() {
    return this.canvas.height
  }

  run(pattern: Pattern) {
    this.pattern = undefined
    pattern.init()
    pattern.create()
    this.pattern = pattern
  }

  destroy() {
    this.loop.destroy()
    this.canvas.remove()
  }

  draw() {
    try {
      this.paint()
    } catch (error) {
      // The ground stays, the pattern goes: its clips and turns would hide all that comes after it.
      this.pattern = undefined
      // Resets the context. Safari 16 doesn't know `g.reset()`.
      this.canvas.width = this.width
      this.paint()
      throw error
    }
  }

  private paint() {
    this.g.fillStyle = this.ground
    this.g.fillRect(0, 0, this.width, this.height)
    this.pattern?.draw(this.g)
  }
}
