import type { Point } from '../../stage/actor.ts'
import { drawFrame, type Frame } from '../../stage/frame.ts'
import { brush } from '../../stage/stills.ts'

/** In layer pixels. */
interface Dot {
  colour: string
  width: number
  height: number
  isRound?: boolean
}

/**
 * Replaces the contents of a painted picture with dots, whose top left corners are `places`. Copying a picture for each
 * dot would take ten times as long.
 */
export function paintDots(picture: Frame, places: readonly Point[], dot: Dot) {
  const g = brush(picture)
  g.clearRect(0, 0, picture.width, picture.height)
  g.fillStyle = dot.colour
  for (const { x, y } of places) {
    if (dot.isRound) {
      g.beginPath()
      g.arc(x + dot.width / 2, y + dot.height / 2, dot.width / 2, 0, 2 * Math.PI)
      g.fill()
    } else g.fillRect(x, y, dot.width, dot.height)
  }
}

/** The pixels of a picture that is to be shown by dots, scaled to this size without soft edges between its colours. */
export function pixelsOf(picture: Frame, width = picture.width, height = picture.height) {
  const g = new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true })!
  g.imageSmoothingEnabled = false
  g.scale(width / picture.width, height / picture.height)
  drawFrame(g, picture)
  return g.getImageData(0, 0, width, height)
}
