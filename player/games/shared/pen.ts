import { LMV } from '../../core/lmv.ts'
import { type Pose, Sprite } from '../../stage/actor.ts'
import type { Layer } from '../../stage/layer.ts'

interface Rules extends Pose {
  /** Where the pen's tip is, in design pixels across and down from the picture's own place. */
  point?: [across: number, down: number]
  /** Whether the pen shows its second frame while a mouse button is down. If false, the game sets the frames itself. */
  showsPress?: boolean
  /** Key of the pressed pen's picture, if that has a file of its own. */
  pressed?: string
}

/** Shows a drawn pen in place of the cursor, in front of everything. Fingers would hide it, so only a mouse has it. */
export function addPen(layer: Layer, key: string, { point = [4, 3], showsPress = true, pressed, ...pose }: Rules = {}) {
  const { files } = layer
  const frames = pressed ? [files.frame(key), files.frame(pressed)] : files.frames(key)
  const design = layer.height / 768
  const pen = layer.visit.add(new Sprite(frames[0], { x: -100, y: -100, scale: design / 2, ...pose }))
  layer.cursor = 'none'
  if (showsPress) {
    layer.visit.press(null, () => (pen.frame = frames[1]), { anyButton: true, by: 'mouse', each: true })
    layer.visit.release(null, () => (pen.frame = frames[0]), { anyButton: true, by: 'mouse', always: true })
  }
  layer.visit.step(() => {
    pen.toFront()
    if (LMV.game_paused) return
    const { x, y, by } = layer.input.pointer
    pen.alpha = by === 'mouse' ? 1 : 0
    pen.x = x - Math.round(point[0] * design)
    pen.y = y - Math.round(point[1] * design)
  })
  return pen
}
