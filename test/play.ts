import type { Actor } from '../player/stage/actor.ts'
import type { Player } from './player.ts'

/** How a patient plays a game. `play.ts` in the game's folder exports it. */
export interface Play {
  /** Each plays the round that has just begun, at precision 1, to its end. */
  win(player: Player): Promise<void>
  lose(player: Player): Promise<void>
  /** What the report says of these rounds. */
  won: Record<string, unknown>
  lost: Record<string, unknown>
  /** Things for one eye alone and things for both. It runs in the page, so it can use nothing from around it. */
  // biome-ignore lint/suspicious/noExplicitAny: a look inside games, whose fields are their own
  eyes?: (game: any) => { left: Actor[]; right: Actor[]; both: Actor[] }
}
