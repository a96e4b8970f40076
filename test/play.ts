import type { Actor } from '../player/stage/actor.ts'
import type { Player } from './player.ts'

interface Seen {
  /**
   * Things for one eye alone and things for both, each where nothing for the other eye lies beneath it. Games for two
   * eyes must have this: their test looks whether each eye sees its own. `nearestFirst` is for games with near and far
   * things, or in which the eyes turn inwards; `inColour` for games whose pictures are red and blue with halves, too.
   * It runs in the page, so it can use nothing from around it. The round has just begun: things that come later must
   * be added here.
   */
  // biome-ignore lint/suspicious/noExplicitAny: a look inside games, whose fields are their own
  eyes?: (game: any) => { left: Actor[]; right: Actor[]; both: Actor[]; nearestFirst?: Actor[]; inColour?: true }
  /** Plays for the game's film, in place of `win` or `practise`: these may make mistakes on purpose. */
  show?(player: Player): Promise<void>
}

/** The counters of a round's report that are the same each time a test plays it. */
type Report = Record<string, unknown>

interface CanBeWon extends Seen {
  /** Plays the round that has just begun, at precision 1, to its end and no further. */
  win(player: Player): Promise<void>
  won: Report
}

export interface Rounds extends CanBeWon {
  lose(player: Player): Promise<void>
  lost: Report
}

/** A game without rounds goes on until the patient leaves it. */
interface Exercise extends Seen {
  /** Plays for a while, as the exercise has no end of its own. */
  practise(player: Player): Promise<void>
  practised: Report
}

/** How a patient plays a game. `play.ts` in the game's folder exports it. */
export type Play = Rounds | CanBeWon | Exercise
