import type { AssetRow } from './assets.ts'
import type { Language } from './languages.ts'

export type Texts = Record<Language, string>

/** The counters of a round's report start at 0; `gid` is the number by which the service knows the game. */
export type ReportTemplate = { gid: string } & Partial<Record<Counter, 0>>

export type Counter =
  | 'right'
  | 'wrong'
  | 'target'
  | 'remain'
  | 'u_time'
  | 'rate'
  | 'finish'
  | 'unfinish'
  | 'c_right'
  | 'reset'
  | 'move'
  | 'chance'
  | 'to_ground'
  | 'green'
  | 'success'
  | 'miss'
  | 'big'
  | 'small'
  | 'step'

/** What others need to know of a game without running it. `info.ts` in the game's folder exports it. */
export interface GameInfo {
  name: Texts
  /** How it is played, for the game menu: simple HTML. */
  help: Texts
  report: ReportTemplate
  assets: AssetRow
  /** The page behind the game, where it is not that of its training type. */
  ground?: (session: { game_3d: number; game_color_mode: number }) => string
  /** The box of the grade-down panel, where it is not that of its training type. */
  panel?: 'green' | 'dark'
  /** The remaining time is white unless the game's own scene is light there. */
  clock?: 'black'
}
