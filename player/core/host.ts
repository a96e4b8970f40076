import { LMV, type PatternParameters, type ReportRecord } from './lmv.ts'

type Value = number | string

/** All that a host hands over to start a session. Names that end in 0 are for its first half, in 1 for its second. */
export interface Configuration {
  /**
   * Which host it is. 0: none, or the test platform. 1 and 2: a phone app, which hears messages through a handler or a
   * bridge. 3: another test host. 4: the desktop client. 5: the web client.
   */
  source?: Value
  /** A number in `trainingTypes`. */
  train_type: Value
  /** How many halves the session has, 1 or 2. If the eyes train one after the other, the right one is first. */
  train_count: Value
  /** Milliseconds that each half lasts. */
  train_totaltime?: Value
  /** Milliseconds that an interrupted session had left. */
  train_remaining?: Value
  /** Seconds from one `uploadScore` to the next. */
  train_uploadtime?: Value
  /** The weaker eye: 1 left, 2 right, 0 neither. Only test hosts send it: for patients it follows from the eyesight. */
  bad_eye?: Value
  /** Codes of eyesight: the client's `acuity.ts` has the steps. */
  eyesight_r?: Value
  eyesight_l?: Value
  game_lang?: string
  /** The level to begin with, 1 to 5. */
  game_precision?: Value
  /** A place in `gradeIcons`. */
  game_grade_icon?: Value
  /** Hosts send it, but no game reads it. */
  game_is_easy?: Value
  /** Fusion games: 0 turns the eyes inwards, 1 outwards. */
  game_fcfk?: Value
  /** 0 red/blue glasses, 1 polarising ones, 2 a 3-D display. In binocular training 1 and 2 give each eye a half. */
  game_3d?: Value
  /** How a phone is tilted: 1 to the left, 2 to the right. */
  game_orientation?: number
  /** Hosts send it, but the player doesn't read it: games play their music in any case. */
  music_switch?: Value
  /** "no" silences the comforting words after a lost round. */
  down_music_switch?: string
  /** "no" gives the menu its ordinary colours. */
  caringModel?: string
  /** 0 hides the menu's choice whether the pattern shows. */
  tsa_pattern_switch?: Value
  /** 0 hides the menu's choice which way the eyes turn. */
  rh_switch?: Value
  /** Parameters for each of the half's patterns: records, or the JSON of records. */
  pattern_para0?: (PatternParameters | string)[]
  pattern_para1?: (PatternParameters | string)[]
  pattern_filename0?: string[]
  pattern_filename1?: string[]
  game_filename0?: string[]
  game_filename1?: string[]
  game_name0?: string[]
  game_name1?: string[]
  game_help0?: string[]
  game_help1?: string[]
  debug?: boolean
  game_ratio?: Value
  bad_eyesight?: Value
}

export interface Score {
  score: number
  precision: number
  /** Only with the final score, and never for phone apps. */
  report_data?: ReportRecord[]
}

export type HostMessage =
  | { action: 'loaded'; content: 'ok' }
  | { action: 'uploadScore' | 'finish'; content: Score }
  | { action: 'fullscreen' | 'needToFullscreen' | 'exitTest'; content: Record<string, never> }

/** The staff's test platform, when it's the page around this one. */
export interface GameTester extends Configuration {
  test_mode: number
  test_source: number
  game_orientation: number
  report_data?: ReportRecord[]
  closePlayer(score: number, precision: number): void
}

interface PhoneBridges {
  webkit?: { messageHandlers?: { LMVPlayer?: { postMessage(message: HostMessage): void } } }
  LMVPlayer?: { postMessage(message: string): void }
}

/** The test platform, if it's the page around this one. Pages of other origins aren't: reading them throws an error. */
export function tester(): GameTester | undefined {
  if (parent === window) return
  try {
    return (parent as unknown as { GameTester?: GameTester }).GameTester
  } catch {
    return
  }
}

/** Sends the host a message. A host that can't take it doesn't stop the session. */
export function postMessage(message: HostMessage, source = tester()?.test_source === 5 ? 5 : LMV.source) {
  const phone = window as PhoneBridges
  try {
    if (source === 1) phone.webkit?.messageHandlers?.LMVPlayer?.postMessage(message)
    else if (source === 2) phone.LMVPlayer?.postMessage(JSON.stringify(message))
    else if (source >= 4) parent.postMessage(message, location.origin)
  } catch (error) {
    console.warn('The host did not take a message:', error)
  }
}
