import { LMV } from '../../core/lmv.ts'
import { Loop } from '../../stage/loop.ts'
import { bothHalves } from './motion.ts'
import { fill } from './paint.ts'
import { LMVPattern, type PatternKind } from './pattern.ts'

/** Where a figure stands: the whole layer, or a half of it into which it's squeezed. */
interface Place {
  from: number
  to: number
  middle: number
  squeeze: number
  twin: boolean
}

/** The opaque layer beneath the games. It keeps the last ground that a pattern laid. */
export class PatternLayer {
  readonly canvas = document.createElement('canvas')
  readonly loop = new Loop(
    moment => this.pattern?.update(moment),
    () => this.draw(),
  )
  ground = '#000000'
  private pattern?: LMVPattern
  private readonly g = this.canvas.getContext('2d', { alpha: false })!
  private readonly cover: OffscreenCanvasRenderingContext2D
  private coverShape = ''

  constructor(parent: HTMLElement, width: number, height: number) {
    this.canvas.width = width
    this.canvas.height = height
    this.cover = new OffscreenCanvas(width, height).getContext('2d')!
    parent.append(this.canvas)
  }

  get width() {
    return this.canvas.width
  }

  get height() {
    return this.canvas.height
  }

  run(id: string, kind: PatternKind) {
    this.pattern = undefined
    const pattern = new LMVPattern(id, kind, this)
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
      // Only the ground stays: the pattern's clips and turns would hide all that comes after it.
      this.pattern = undefined
      this.g.reset()
      this.paint()
      throw error
    }
  }

  private paint() {
    const { g, pattern, width, height } = this
    g.fillStyle = this.ground
    g.fillRect(0, 0, width, height)
    if (!pattern?.scene) return
    const places = this.places(pattern.kind.dichoptic)
    g.imageSmoothingEnabled = pattern.scene.soft ?? false
    for (const place of places) {
      g.save()
      g.beginPath()
      g.rect(place.from, 0, place.to - place.from, height)
      g.clip()
      g.translate(place.middle, height / 2)
      g.scale(place.squeeze, 1)
      pattern.scene.draw(g, pattern.since, place.twin)
      g.restore()
    }
    if (pattern.scene.disc) g.drawImage(this.surroundings(places), 0, 0)
  }

  private places(dichoptic: boolean): Place[] {
    const { width } = this
    if (!dichoptic || !LMV.game_3d) return [{ from: 0, to: width, middle: width / 2, squeeze: 1, twin: false }]
    const middle = Math.round(width / 2)
    const left = { from: 0, to: middle, middle: width / 4, squeeze: 0.5, twin: false }
    const right = { from: middle, to: width, middle: (width * 3) / 4, squeeze: 0.5, twin: bothHalves() }
    if (bothHalves()) return [left, right]
    return [LMV.bad_eye === 2 ? right : left]
  }

  /** The ground around the discs, laid over the figure: unlike a clip it leaves no blended pixels at the rim. */
  private surroundings(places: Place[]) {
    const { cover, width, height, ground } = this
    const shape = [ground, ...places.map(place => place.middle)].join()
    if (shape === this.coverShape) return cover.canvas
    this.coverShape = shape
    fill(cover, ground, [0, 0, width, height])
    for (const { middle, squeeze } of places) {
      for (let y = 0; y < height; y++) {
        const half = Math.round(squeeze * Math.sqrt((height / 2) ** 2 - (y + 0.5 - height / 2) ** 2))
        cover.clearRect(Math.round(middle) - half, y, 2 * half, 1)
      }
    }
    return cover.canvas
  }
}
