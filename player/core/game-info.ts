import type { AssetRow } from './assets.ts'
import type { Language } from './languages.ts'

export type Texts = Record<Language, string>

/** The counters of a round's report start at 0. The service knows each game by its own number, `gid`. */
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

/** All that others need to know of a game without running it. `info.ts` in the game's folder exports it. */
export interface GameInfo {
  name: Texts
  /** How it is played, for the training home and the game menu: simple HTML. */
  help: Texts
  report: ReportTemplate
  assets: AssetRow
  /** Colour of the page behind the game, if it isn't that of its training type. */
  ground?: (session: { game_3d: number; game_color_mode: number }) => string
  /** Colour of the panel after a lost round, if it isn't that of the game's training type. */
  panel?: 'green' | 'dark'
  /** Colour of the remaining time, for games with a light scene. By default it's white, and black on a white ground. */
  clock?: 'black'
}
