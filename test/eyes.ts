import type { Actor } from '../player/stage/actor.ts'
import type { Play } from './play.ts'
import type { Player } from './player.ts'

type Eyes = NonNullable<Play['eyes']>

/** A thing, whom it's meant for, and who sees it by the pixels that it changes. */
export interface Seen {
  /** Its place in the game's list. */
  thing: string
  meantFor: string
  seenBy: string
}

declare const LMV: typeof import('../player/core/lmv.ts').LMV

/** Runs in the page: draws the layer with and without each thing. */
function look(eyes: Eyes): Seen[] {
  const layer = LMV.game!
  const { canvas, halves } = layer
  const { width, height } = canvas
  const g = canvas.getContext('2d')!
  /** What the screen shows: the layer over the page. */
  const picture = () => {
    // The layer's own method: tests draw rarely.
    Object.getPrototypeOf(layer).draw.call(layer)
    g.globalCompositeOperation = 'destination-over'
    g.fillStyle = getComputedStyle(document.body).backgroundColor
    g.fillRect(0, 0, width, height)
    g.globalCompositeOperation = 'source-over'
    return g.getImageData(0, 0, width, height).data
  }
  const seenBy = (actor: Actor) => {
    const shown = picture()
    actor.visible = false
    const hidden = picture()
    actor.visible = true
    const eyes = new Set<string>()
    // Half transparent edges are rounded differently with each thing beneath them.
    const change = (at: number) => (Math.abs(shown[at] - hidden[at]) > 8 ? shown[at] - hidden[at] : 0)
    for (let i = 0; i < shown.length; i += 4) {
      const [red, green, blue] = [change(i), change(i + 1), change(i + 2)]
      if (!red && !green && !blue) continue
      if (halves) eyes.add((i / 4) % width < width / 2 ? 'left' : 'right')
      else {
        // Each glass lets one of them through. Red art takes blue away from a coloured page, and the other way round.
        if (red > 0 || blue < 0 || (red && blue)) eyes.add('left')
        if (blue > 0 || red < 0 || (red && blue)) eyes.add('right')
        // Cyan is as good as blue; any other green has no place here.
        if (green > 0 && shown[i + 1] > shown[i + 2]) eyes.add('green')
      }
    }
    return [...eyes].sort().join(' ')
  }
  return Object.entries(eyes(layer.running)).flatMap(([eye, actors]) =>
    actors.map((actor, k) => ({ thing: `${eye}[${k}]`, meantFor: eye, seenBy: seenBy(actor) })),
  )
}

export const lookWithEachEye = (player: Player, eyes: Eyes) =>
  player.frame.evaluate(`(${look})(${eyes})`) as Promise<Seen[]>
