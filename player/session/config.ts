import { reportCrash } from '../core/crash-reporter.ts'
import { parameterList, textsOf, whole } from '../core/forms.ts'
import { gradeIconNumber } from '../core/grade-icons.ts'
import type { Configuration } from '../core/host.ts'
import { languageFromCode } from '../core/languages.ts'
import { LMV, type PatternParameters } from '../core/lmv.ts'
import { HALF } from '../core/training-types.ts'
import { readSections } from '../patterns/framework/pattern.ts'
import { patterns } from '../patterns/index.ts'

const yes = (answer?: string) => (!answer || answer === 'yes' ? 1 : 0)

/** Whether staff are testing: they set some values by hand, which for patients are worked out. */
export const isTest = () => LMV.source < 1 || LMV.source === 3

/** Reads what a host has sent: numbers may be texts, and much may be missing. */
export function readConfig(config: Configuration) {
  LMV.source = whole(config.source) || 0
  LMV.train_count = whole(config.train_count) > 1 ? 2 : 1
  LMV.train_type = whole(config.train_type)
  LMV.game_lang = languageFromCode(config.game_lang)
  LMV.game_precision = Math.min(5, Math.max(1, whole(config.game_precision) || 1))
  LMV.game_grade_icon = gradeIconNumber(config.game_grade_icon)
  LMV.game_fcfk = LMV.type.pattern !== 'split' && whole(config.game_fcfk) === 1 ? 1 : 0
  LMV.game_3d = whole(config.game_3d) ? 1 : 0
  LMV.down_music_switch = yes(config.down_music_switch)
  LMV.caringModel = yes(config.caringModel)
  LMV.tsa_pattern_switch = whole(config.tsa_pattern_switch)
  LMV.rh_switch = whole(config.rh_switch)
  LMV.train_uploadtime = whole(config.train_uploadtime) || 10
  LMV.assetsRoot = LMV.touchDevice ? 'mobileAssets' : 'pcAssets'

  const half = whole(config.train_totaltime) || 1000 * HALF
  LMV.train_totaltime = [half, half]
  resume(half, whole(config.train_remaining) || 0)

  LMV.game_filename = [config.game_filename0, config.game_filename1].map(textsOf)
  LMV.game_name = [config.game_name0, config.game_name1].map(textsOf)
  LMV.game_help = [config.game_help0, config.game_help1].map(textsOf)

  if (isTest()) {
    LMV.debug = Boolean(config.debug)
    LMV.bad_eye = whole(config.bad_eye) || 0
    LMV.eyesight_r = LMV.eyesight_l = whole(config.bad_eyesight)
    LMV.game_ratio = LMV.game_3d || whole(config.game_ratio) !== 1 ? 2 : 1
  } else {
    LMV.eyesight_r = whole(config.eyesight_r) || 1
    LMV.eyesight_l = whole(config.eyesight_l) || 1
    LMV.bad_eye = weakerEye()
    LMV.game_ratio = fittingRatio()
  }
  if (!LMV.touchDevice) {
    LMV.game_width = Math.round(1024 * LMV.game_ratio)
    const height = (LMV.sH * LMV.game_width) / LMV.sW
    LMV.game_height = Math.round(LMV.type.fills ? Math.min(height, 0.75 * LMV.game_width) : height)
  }
  // This comes last: which parameters a pattern needs depends on the training, the eyes and the glasses.
  if (LMV.type.pattern) readPatterns(config)
}

/** Each half of the session keeps the patterns that can be shown, with their own parameters. */
function readPatterns({ pattern_filename0, pattern_filename1, pattern_para0, pattern_para1 }: Configuration) {
  const parameters = [pattern_para0, pattern_para1].map(parameterList)
  const halves = [pattern_filename0, pattern_filename1].map((ids, half) =>
    textsOf(ids)
      .map((id, place) => ({ id, parameters: parameters[half][place] ?? {} }))
      .filter(({ id, parameters }) => id && half < LMV.train_count && isReadable(id, parameters)),
  )
  LMV.pattern_filename = halves.map(half => half.map(({ id }) => id))
  LMV.pattern_para_arr = halves.map(half => half.map(({ parameters }) => parameters))
}

/** A pattern prepares pictures for the size of its layer: on a tiny one that takes no time. */
const TINY = { width: 16, height: 9 }

/** A prescription may name patterns that this version doesn't have, or give parameters that the pattern can't read. */
export function isReadable(id: string, parameters: PatternParameters) {
  try {
    if (!patterns[id]) throw new Error(`There is no pattern ${id}`)
    readSections(id, patterns[id], parameters, TINY)
    return true
  } catch (error) {
    reportCrash(error)
    return false
  }
}

/** An interrupted session goes on with the time that it had left. */
function resume(half: number, remaining: number) {
  if (!(remaining > 0 && remaining < half * LMV.train_count)) return
  if (remaining > half) LMV.train_totaltime[0] = remaining - half
  else if (LMV.train_count === 2) {
    LMV.train_totaltime[1] = remaining
    LMV.train_index = 1
  } else LMV.train_totaltime[0] = remaining
}

function weakerEye() {
  if (LMV.eyesight_r === LMV.eyesight_l) return 0
  return LMV.eyesight_r > LMV.eyesight_l ? 1 : 2
}

function fittingRatio() {
  if (!LMV.touchDevice) return devicePixelRatio * LMV.sW > 1024 ? 2 : 1
  const [, major] = navigator.userAgent.match(/OS (\d+)_/) ?? []
  return Number(major) <= 10 ? 1 : 2
}
