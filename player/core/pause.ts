import { LMV } from './lmv.ts'

/** Holds games and patterns until `resumeLayers` was called for every reason. The session's clock isn't held. */
export function pauseLayers(reason: string) {
  LMV.pattern?.loop.pause(reason)
  LMV.game?.pause(reason)
}

export function resumeLayers(reason: string) {
  LMV.pattern?.loop.resume(reason)
  LMV.game?.resume(reason)
}
