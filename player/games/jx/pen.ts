import { LMV } from '../../core/lmv.ts'
import { Sprite } from '../../stage/actor.ts'
import type { Layer } from '../../stage/layer.ts'

/** On computers a drawn pen takes the cursor's place; its point lies under the pointer. */
export function addPen(layer: Layer, key: string) {
  if (LMV.touchDevice) return
  const frames = layer.files.frames(key)
  const design = layer.height / 768
  const pen = layer.visit.add(new Sprite(frames[0], { x: -100, y: -100, scale: design / 2 }))
  layer.cursor = 'none'
  layer.visit.press(null, () => (pen.frame = frames[1]), { anyButton: true })
  layer.visit.release(null, () => (pen.frame = frames[0]))
  layer.visit.step(() => {
    if (LMV.game_paused) return
    const { x, y } = layer.input.pointer
    pen.x = x - Math.round(4 * design)
    pen.y = y - Math.round(3 * design)
  })
  return pen
}
