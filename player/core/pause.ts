import { LMV } from './lmv.ts'

/** Games and patterns stand still until `resumeLayers` was called for every reason. The session's clock goes on. */
export function pauseLayers(reason: string) {
  LMV.pattern?.loop.pause(reason)
  LMV.game?.pause(reason)
}

export function resumeLayers(reason: string) {
  LMV.pattern?.loop.resume(reason)
  LMV.game?.resume(reason)
}
