import type { State } from '../stage/layer.ts'
import type { GameInfo } from './game-info.ts'

export type GameClass = new (id: string) => State

/** The games of this session, by their ids. */
export const games: Record<string, { info: GameInfo; game: GameClass }> = {}
