import { LMV } from './lmv.ts'

/** Both layers stand still until every reason to is gone. The session's clock goes on. */
export function pauseLayers(reason: string) {
  LMV.pattern?.loop.pause(reason)
  LMV.game?.pause(reason)
}

export function resumeLayers(reason: string) {
  LMV.pattern?.loop.resume(reason)
  LMV.game?.resume(reason)
}
