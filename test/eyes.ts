import type { Actor } from '../player/stage/actor.ts'
import type { Play } from './play.ts'
import type { Player } from './player.ts'

type Eyes = NonNullable<Play['eyes']>

/** How far from the left each eye sees a thing: the middle of the pixels that the thing changes. */
interface Sight {
  left?: number
  right?: number
}

declare const LMV: typeof import('../player/core/lmv.ts').LMV

/** Runs in the page: draws the layer with and without each thing. */
function look(eyes: Eyes) {
  const layer = LMV.game!
  const { canvas, halves } = layer
  const { width, height } = canvas
  const g = canvas.getContext('2d')!
  /** What the screen shows: the layer over the page. */
  const picture = () => {
    // Draws an empty scene first: that drops the layer's copies of still pictures, which may differ by a shade.
    for (const isVisible of [false, true]) {
      layer.scene.visible = isVisible
      // Tests replace `layer.draw` by a function that draws rarely.
      Object.getPrototypeOf(layer).draw.call(layer)
    }
    g.globalCompositeOperation = 'destination-over'
    g.fillStyle = getComputedStyle(document.body).backgroundColor
    g.fillRect(0, 0, width, height)
    g.globalCompositeOperation = 'source-over'
    return g.getImageData(0, 0, width, height).data
  }
  const { left, right, both, nearestFirst = [], inColour } = eyes(layer.running)
  const sightOf = (actor: Actor): Sight => {
    const shown = picture()
    actor.visible = false
    const hidden = picture()
    actor.visible = true
    const places = { left: [] as number[], right: [] as number[] }
    for (let i = 0; i < shown.length; i += 4) {
      // Changes of up to 8 are only rounding, where things with soft edges overlap.
      const changes = [0, 1, 2].map(part => Math.abs(shown[i + part] - hidden[i + part]) > 8)
      // The blue lens is for the left eye, the red one for the right. Neither lets green through.
      const throughLens = { left: changes[2], right: changes[0] }
      const x = (i / 4) % width
      if (halves) {
        const half = x < width / 2 ? 'left' : 'right'
        const isSeen = inColour ? throughLens[half] : changes.includes(true)
        if (isSeen) places[half].push(half === 'left' ? 2 * x : 2 * x - width)
      } else {
        if (throughLens.left) places.left.push(x)
        if (throughLens.right) places.right.push(x)
      }
    }
    const middle = (all: number[]) => (all.length ? all.reduce((sum, x) => sum + x, 0) / all.length : undefined)
    return { left: middle(places.left), right: middle(places.right) }
  }
  return {
    left: left.map(sightOf),
    right: right.map(sightOf),
    both: both.map(sightOf),
    nearestFirst: nearestFirst.map(sightOf),
  }
}

export const lookWithEachEye = (player: Player, eyes: Eyes) =>
  player.frame.evaluate(`(${look})(${eyes})`) as Promise<ReturnType<typeof look>>

export const seenBy = ({ left, right }: Sight) =>
  [left !== undefined && 'left', right !== undefined && 'right'].filter(Boolean).join(' ') || 'neither'

/** The further right the left eye sees a thing than the right one does, the nearer it is. */
export const nearness = ({ left, right }: Sight) => left! - right!
