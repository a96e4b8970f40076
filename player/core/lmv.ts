import { released, version } from '../../package.json' with { type: 'json' }
import type { Layer } from '../stage/layer.ts'
import type { PatternLayer } from '../stage/pattern-layer.ts'
import type { Counter } from './game-info.ts'
import type { Language } from './languages.ts'
import { texts } from './texts.ts'
import { HALF, trainingType } from './training-types.ts'

/** A round in the report: the game's counters, when it was played, how well. It has a `gid` only while it runs. */
export type Details = Partial<Record<Counter, number | string>> & {
  gid?: string
  time?: number
  precision?: number
  duration?: number
  score?: number
}

/** When the precision changed, in seconds since the half of the session began, and how: "2-3". */
export type LevelChange = [number, string]

export interface ReportRecord {
  gid: string
  upgrade: LevelChange[]
  downgrade: LevelChange[]
  details: Details[]
  name?: string
}

/** What the patient is told of a round: praise, or one of the comforts. */
export type GradeKind = 'good' | 'bad' | 'improve' | 'down1' | 'down2' | 'down3' | 'down4'

/** How a prescription sets a pattern up; each pattern reads what it needs. */
export type PatternParameters = Record<string, unknown>

const { width, height } = globalThis.screen ?? { width: 1024, height: 768 }
const sW = Math.max(width, height)
const sH = Math.min(width, height)
const evenHeight = height - (height % 2)

/** The running player's state. Each session gets a new page, so nothing here is reset for it. */
export const LMV = {
  version: version.replace(/\d+$/, released.replaceAll('-', '')),
  source: 0,
  touchDevice: 'ontouchend' in (globalThis.document ?? {}),
  sW,
  sH,
  debug: false,
  loading_t: undefined as ReturnType<typeof setInterval> | undefined,
  load_time: 0,
  fps: 24,

  bad_eye: 0,
  eyesight_r: 1,
  eyesight_l: 1,
  down_music_switch: 1,
  caringModel: 1,
  tsa_pattern_switch: 1,
  rh_switch: 1,

  training: false,
  train_type: 1,
  /** The training type's row in `trainingTypes`. */
  get type() {
    return trainingType(this.train_type)
  },
  train_count: 1,
  train_index: 0,
  train_totaltime: [1000 * HALF, 1000 * HALF],
  train_starttime: 0,
  train_elapsed: 0,
  train_uploadtime: 0,
  train_uploadlasttime: 0,

  game: undefined as Layer | undefined,
  game_width: 2 * Math.round((512 * evenHeight) / 768),
  game_height: evenHeight,
  game_ratio: 2,
  ratioRoot: '@2x',
  assetsRoot: 'pcAssets',
  game_index: 0,
  game_filename: [[], []] as string[][],
  game_name: [[], []] as string[][],
  game_help: [[], []] as string[][],
  game_loaded: false,
  game_paused: false,
  game_lang: 'cn' as Language,
  game_orientation: 0,

  game_precision: 1,
  game_precision_downcount: 0,
  game_precision_firstcount: 0,
  game_score: 0,
  game_grade_score: 0,
  game_grade_lastscore: 0,
  game_grade_time: 3000,
  game_grade_icon: 0,
  /** Shows the patient the grade. The session puts the page's function here. */
  showGrade: (_kind: GradeKind) => {},
  game_data_details: {} as Details,
  report_data: [] as ReportRecord[],
  /** Lowest and highest separation in fusion games, by the patient's choice (converge, separate) and the precision. */
  range_fcfk: [
    [
      [0, 128],
      [64, 192],
      [128, 256],
      [192, 320],
      [256, 384],
    ],
    [
      [0, 64],
      [32, 96],
      [64, 128],
      [96, 160],
      [128, 192],
    ],
  ],
  range_lts: [5, 4, 3, 2, 1],

  game_3d: 0,
  game_fcfk: 0,
  game_color_mode: 0,

  pattern: undefined as PatternLayer | undefined,
  pattern_index: 0,
  pattern_filename: [[], []] as string[][],
  pattern_para_arr: [[], []] as PatternParameters[][],
  pattern_para: {} as Record<string, PatternParameters>,
  pattern_paused: false,
  pattern_loaded: false,
  pattern_frame_rate: 30,

  lang: texts,
}
