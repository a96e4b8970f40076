import { LMV, type PatternParameters, type ReportRecord } from './lmv.ts'

type Value = number | string

/** What a host hands over to start a session; the suffix 0 or 1 is the half. */
export interface Configuration {
  source?: Value
  train_type: Value
  train_count: Value
  train_totaltime?: Value
  train_remaining?: Value
  train_uploadtime?: Value
  bad_eye?: Value
  eyesight_r?: Value
  eyesight_l?: Value
  game_lang?: string
  game_precision?: Value
  game_grade_icon?: Value
  game_is_easy?: Value
  game_fcfk?: Value
  game_3d?: Value
  game_orientation?: number
  music_switch?: Value
  down_music_switch?: string
  caringModel?: string
  tsa_pattern_switch?: Value
  rh_switch?: Value
  /** Records, or their texts as hosts send them. */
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
  /** At the end, but not for phone apps. */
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

/** A page of another origin can't be the test platform, and doesn't let us look. */
export function tester(): GameTester | undefined {
  if (parent === window) return
  try {
    return (parent as unknown as { GameTester?: GameTester }).GameTester
  } catch {
    return
  }
}

/** Tells the host; one that isn't there or can't listen misses it. */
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
