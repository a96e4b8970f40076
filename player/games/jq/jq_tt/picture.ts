import { LMVHelper } from '../../../core/helper.ts'
import type { Point } from '../../../stage/actor.ts'
import { drawFrame, type Frame, frame, painted } from '../../../stage/frame.ts'
import { brush } from '../../../stage/stills.ts'
import { box, palette, REDS } from './measures.ts'
import { roomIn } from './room.ts'

const { side } = box
const PIXELS = side * side

export interface Region {
  colour: string
  /** The point of the region that has most room around it. */
  middle: Point
  isFilled: boolean
}

const context = (of: Frame) => (of.image as OffscreenCanvas).getContext('2d')!

/** A picture to be coloured: its regions, what they will look like, and the white that still covers them. */
export class Picture {
  readonly regions: Region[]
  readonly colours: Frame
  readonly cover: Frame
  /** The number of the region for each pixel, row by row. */
  private readonly regionAt: Uint8Array
  private readonly isLine: boolean[]

  constructor(areas: Frame, lines: Frame) {
    const dataOf = (of: Frame) =>
      context(painted(side, side, g => drawFrame(g, of))).getImageData(0, 0, side, side).data
    const reds = dataOf(areas)
    this.regionAt = Uint8Array.from({ length: PIXELS }, (_, i) => Math.round(reds[4 * i] / REDS) - 1)
    const shown = dataOf(lines)
    this.isLine = Array.from({ length: PIXELS }, (_, i) => shown[4 * i + 3] > 127)
    this.regions = this.middles().map(middle => ({ colour: LMVHelper.pick(palette).colour, middle, isFilled: false }))
    this.colours = this.painted(region => this.regions[region].colour)
    this.cover = frame(new OffscreenCanvas(side, side))
    const g = (this.cover.image as OffscreenCanvas).getContext('2d', { willReadFrequently: true })!
    g.fillStyle = '#fff'
    g.fillRect(0, 0, side, side)
  }

  private middles() {
    // A region's marker must keep clear of the lines, so they count as a region of their own.
    const room = roomIn(
      this.regionAt.map((region, i) => (this.isLine[i] ? 255 : region)),
      side,
    )
    const best: number[] = []
    for (let i = 0; i < PIXELS; i++) {
      const region = this.regionAt[i]
      if (this.isLine[i]) continue
      if (best[region] === undefined || room[i] > room[best[region]]) best[region] = i
    }
    return best.map(i => ({ x: i % side, y: Math.floor(i / side) }))
  }

  private painted(colourOf: (region: number) => string) {
    return painted(side, side, g => {
      for (let i = 0, from = 0; i <= PIXELS; i++) {
        if (i < PIXELS && i % side && this.regionAt[i] === this.regionAt[from]) continue
        g.fillStyle = colourOf(this.regionAt[from])
        g.fillRect(from % side, Math.floor(from / side), i - from, 1)
        from = i
      }
    })
  }

  /** The share that the smallest region has of the picture. */
  get smallest() {
    const sizes = this.regions.map(() => 0)
    for (const [i, region] of this.regionAt.entries()) if (!this.isLine[i]) sizes[region]++
    return Math.min(...sizes) / PIXELS
  }

  regionOf({ x, y }: Point): Region | undefined {
    const [column, row] = [Math.floor(x), Math.floor(y)]
    if (column < 0 || row < 0 || column >= side || row >= side) return
    return this.regions[this.regionAt[row * side + column]]
  }

  /** Uncovers a whole region. */
  fill(region: Region) {
    region.isFilled = true
    const hole = this.painted(number => (this.regions[number] === region ? '#000' : 'transparent'))
    this.erase(g => g.drawImage(hole.image, 0, 0))
  }

  /** Uncovers whatever lies under a stroke. */
  stroke(from: Point, to: Point, width: number) {
    this.erase(g => {
      g.lineWidth = width
      g.lineCap = g.lineJoin = 'round'
      g.beginPath()
      g.moveTo(from.x, from.y)
      g.lineTo(to.x, to.y)
      g.stroke()
    })
  }

  private erase(draw: (g: OffscreenCanvasRenderingContext2D) => void) {
    const g = brush(this.cover)
    g.globalCompositeOperation = 'destination-out'
    draw(g)
    g.globalCompositeOperation = 'source-over'
  }

  /** The share of the picture that is still white, not counting what the lines hide. */
  get white() {
    const { data } = context(this.cover).getImageData(0, 0, side, side)
    return this.isLine.filter((isLine, i) => !isLine && data[4 * i + 3] > 127).length / PIXELS
  }
}
