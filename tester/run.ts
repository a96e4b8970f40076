import type { PatternParameters } from '../player/core/lmv.ts'
import { HALF } from '../player/core/training-types.ts'
import type { Settings } from './choices.ts'
import { GameTester } from './host.ts'

/** The games and patterns of a half of the session. */
export interface Half {
  game_filename: string[]
  game_name: string[]
  game_help: string[]
  pattern_filename: string[]
  pattern_para: PatternParameters[]
}

export interface Run extends Half {
  bad_eyesight: number
  debug: boolean
}

/** Writes down what the player is to do. With a `train_count` of 2 both halves are the same. */
export function prepare(settings: Settings, { bad_eyesight, debug, ...half }: Run) {
  const lists = Object.entries(half)
  Object.assign(GameTester, settings, {
    debug,
    bad_eyesight,
    down_music_switch: settings.grade_down_music === '0' ? 'no' : 'yes',
    caringModel: settings.care_mode === '0' ? 'no' : 'yes',
    train_totaltime: 1000 * HALF,
    ...Object.fromEntries(lists.map(([name, list]) => [`${name}0`, list])),
    ...Object.fromEntries(lists.map(([name, list]) => [`${name}1`, settings.train_count === 2 ? list : []])),
  })
}
