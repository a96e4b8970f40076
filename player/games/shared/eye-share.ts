import { LMVHelper } from '../../core/helper.ts'
import { LMV } from '../../core/lmv.ts'
import type { Eye } from '../../stage/actor.ts'

const other = (eye: Eye): Eye => (eye === 'left' ? 'right' : 'left')

/** None when both eyes see equally well. */
export const weakerEye = () => ([undefined, 'left', 'right'] as const)[LMV.bad_eye]

/** Deals things out to the eyes: two of three to the weaker one, in turn if both are equal. */
export function eyeShare(first: Eye): () => Eye {
  const weaker = weakerEye()
  let dealt = 0
  return () => {
    const place = dealt++
    if (!weaker) return place % 2 ? other(first) : first
    return place % 3 === 2 ? other(weaker) : weaker
  }
}

/** Call the returned function for each round. Equal eyes go on taking turns, a weaker eye's share begins anew. */
export function eyeShareByRound() {
  const turns = eyeShare(LMVHelper.pick(['left', 'right']))
  return () => (weakerEye() ? eyeShare('left') : turns)
}
