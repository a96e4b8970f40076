import type { Actor } from '../player/stage/actor.ts'
import type { Play } from './play.ts'
import type { Player } from './player.ts'

type Eyes = NonNullable<Play['eyes']>

/** A thing, whom it's meant for, and who sees it by the pixels that it brings to the layer. */
export interface Seen {
  meantFor: string
  seenBy: string
}

declare const LMV: typeof import('../player/core/lmv.ts').LMV

/** Runs in the page: draws the layer with and without each thing. */
function look(eyes: Eyes): Seen[] {
  const layer = LMV.game!
  const { canvas, halves } = layer
  const g = canvas.getContext('2d')!
  const picture = () => {
    ;(layer as unknown as { draw(): void }).draw()
    return new Uint32Array(g.getImageData(0, 0, canvas.width, canvas.height).data.buffer)
  }
  const seenBy = (actor: Actor) => {
    const shown = picture()
    actor.visible = false
    const hidden = picture()
    actor.visible = true
    const eyes = new Set<string>()
    for (let i = 0; i < shown.length; i++) {
      const pixel = shown[i]
      // Where something lies beneath, their colours mix.
      if (pixel === hidden[i] || hidden[i] & 0xffffff) continue
      if (halves) eyes.add(i % canvas.width < canvas.width / 2 ? 'left' : 'right')
      else {
        // Red light reaches the left eye, blue the right one; green passes neither glass, so it has no place here.
        if (pixel & 0x0000ff) eyes.add('left')
        if (pixel & 0xff0000) eyes.add('right')
        if (pixel & 0x00ff00) eyes.add('green')
      }
    }
    return [...eyes].sort().join(' ')
  }
  return Object.entries(eyes(layer.running)).flatMap(([eye, actors]) =>
    actors.map(actor => ({ meantFor: eye, seenBy: seenBy(actor) })),
  )
}

export const lookWithEachEye = (player: Player, eyes: Eyes) =>
  player.frame.evaluate(`(${look})(${eyes})`) as Promise<Seen[]>
