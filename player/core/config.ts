import { all, element, show } from '../page/elements.ts'
import { loadNextGradeIcon, loadSpecialGradeApng } from '../page/grade-panels.ts'
import { init3d, initLang } from '../page/page.ts'
import { Layer } from '../stage/layer.ts'
import { reportCrash } from './crash-reporter.ts'
import { parameterList, textsOf, whole } from './forms.ts'
import { LMVHelper } from './helper.ts'
import { LMV, type PatternParameters } from './lmv.ts'
import { isReadable } from './patterns.ts'
import { sayWhyNot, start } from './session.ts'
import { HALF } from './training-types.ts'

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

const yes = (answer?: string) => (!answer || answer === 'yes' ? 1 : 0)

/** Starts the session, or says why there is none. */
export async function initConfig(config: Configuration) {
  try {
    await begin(config)
  } catch (error) {
    reportCrash(error)
    sayWhyNot(LMV.lang[LMV.game_lang].failed)
  }
}

async function begin(config: Configuration) {
  readConfig(config)
  LMV.game = new Layer(element('game'), {
    width: LMV.game_width,
    height: LMV.game_height,
    // Small displays of computers have smaller files.
    artHeight: LMV.touchDevice ? 1536 : 768 * LMV.game_ratio,
    assetsRoot: LMV.assetsRoot,
    halves: LMV.game_3d === 1 && LMV.type.binocular === true,
  })
  preparePage()
  await start()
}

/** On the test platform staff set themselves what is worked out for patients. */
const isTest = () => LMV.source < 1 || LMV.source === 3

/** Whatever forms the host's values have: nobody behind this asks again. */
export function readConfig(config: Configuration) {
  LMV.source = whole(config.source) || 0
  LMV.train_count = whole(config.train_count) > 1 ? 2 : 1
  LMV.train_type = whole(config.train_type)
  LMV.game_lang = config.game_lang === 'tw' || config.game_lang === 'en' ? config.game_lang : 'cn'
  LMV.game_precision = Math.min(5, Math.max(1, whole(config.game_precision) || 1))
  LMV.game_grade_icon = whole(config.game_grade_icon) || 0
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
  // The last: which parameters a pattern needs depends on the training, the eyes and the glasses.
  if (LMV.type.pattern) readPatterns(config)
}

/** Each half keeps the patterns that can be shown, with their own parameters. */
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

function preparePage() {
  initLang()
  initColourChoice()
  init3d()
  show('pattern', LMVHelper.isP(LMV.train_type))
  show('log', LMV.debug)
  show('debug', isTest())
  element('debug').classList.toggle('visible', LMV.debug)
  loadSpecialGradeApng()
  loadNextGradeIcon()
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

function initColourChoice() {
  const { choice } = LMV.type
  for (const one of all('.colour-choice')) one.hidden = !choice || LMV[choice] === 0
  for (const input of all<HTMLInputElement>('.colour-choice input')) {
    input.checked = Number(input.value) === LMV.game_fcfk
  }
}
