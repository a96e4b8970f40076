import type { Configuration } from '../../player/core/config.ts'
import { trainingType, trainingTypes } from '../../player/core/training-types.ts'
import type { UpdateOffer } from '../session/startup/updates.ts'
import { isNothing, isRecord, shape } from './shape.ts'

export interface Notice {
  nid: number | string
  title: string
  /** Seconds since 1970. */
  addtime: number | string
  /** Rich text from the clinic: show it through RichText only. */
  content: string
}

/** A session that the service has still to be told of when it starts. */
export const NEW = 0
/** An unfinished session: the patient goes on with it, or begins anew. */
export const UNFINISHED = 8
/** Stands for the prescription of a patient who has none. */
const NONE = 99

/** Today's prescription and whether a session may start now, with what stands for a field that hasn't come. */
const recipe = {
  /** 0 and 1 ready, 2 done for today, 3 not yet time, 8 an unfinished session; any other: no session for now. */
  status: -1,
  msg: '',
  next_train_time: 0,
  content: {
    train_type: 0,
    train_eye: '' as 'BOTH' | 'RIGHT' | 'LEFT' | 'RIGHT_THEN_LEFT',
    train_count: 0,
    train_today_serial: 1,
    train_summary: '',
    train_advice: '',
    train_advice_id: '',
    train_alert: '',
    game_precision: 0,
    game_is_easy: 0,
    game_fcfk: 0,
    eyesight_l: 0,
    eyesight_r: 0,
    game_filename0: [''],
    game_filename1: [''],
    game_name0: [''],
    game_name1: [''],
    game_help0: [''],
    game_help1: [''],
    game_vedio0: [''],
    game_vedio1: [''],
    pattern_filename0: [''],
    pattern_filename1: [''],
    last_train: { is_normal: false, remaining: 0 },
  },
}
/** Only the player reads the patterns' parameters, in whatever form the service writes them. */
export type Recipe = typeof recipe & { content: Pick<Configuration, 'pattern_para0' | 'pattern_para1'> }

/** The service's record of the patient who is logged in, as far as the client reads it. */
const loginRecord = {
  username: '',
  verifyKey: '',
  realname: '',
  /** 0 not given, 1 male, 2 female. */
  gender: 0,
  birthday: '',
  address: '',
  mobi: '',
  phone: '',
  email: '',
  qq: '',
  /** What is treated: 0 and 1 amblyopia, 3 a squint, 4 tired eyes. */
  groupid: 0,
  /** The clinic's name. */
  lname: '',
  /** Groups 1 and 2 carry a badge. */
  extgroupid: 0,
  /** Seconds between heartbeats; 0 for none. */
  hearttime: 0,
  /** Seconds between two uploads of the running score. */
  uploadtime: 0,
  rh_switch: 1,
  tsa_pattern_switch: 1,
  /** Number of the current course period, from 1. */
  period: 0,
  /** One entry for each period, separated by commas. */
  periodgroupid: '',
  /** The service's clock when it made the record, in seconds. */
  nowtime: 0,
  recipe: recipe as Recipe,
  /** 1 when the patient may open the test platform. */
  can_test_mode: 0,
  /** The page that shows the patient's reports; empty where there is none. */
  report_url: '',
  popup_notice: [{ nid: '', title: '', addtime: 0, content: '' }] as Notice[],
}
export type LoginRecord = typeof loginRecord & { update?: UpdateOffer }

type Credentials = Pick<LoginRecord, 'username'> & Partial<Pick<LoginRecord, 'verifyKey'>>

const offer: UpdateOffer = {
  type: 0,
  current_version: '',
  current_assets_version: '',
  url: '',
  assets_md5: '',
  title: '',
  message: '',
  status: 0,
}

/** Takes the record as the service sends it, for the patient who has asked. A field that is only shown may be missing. */
export function readLoginRecord(data: unknown, patient?: Credentials): LoginRecord {
  const record: LoginRecord = shape(data, { ...loginRecord, ...patient })
  if (!isRecord(data) || !record.username) throw new SyntaxError('The login record names nobody')
  const { recipe } = record
  if (isNothing(data.recipe)) recipe.status = NONE
  // What the last one left over isn't for a new session.
  if (recipe.status === NEW) recipe.content.last_train.remaining = 0
  // Without a number the player would train one half, and the left eye would go without.
  recipe.content.train_count ||= recipe.content.train_eye === 'RIGHT_THEN_LEFT' ? 2 : 1
  if (record.update) record.update = shape(record.update, offer)
  return record
}

/** The same, with a prescription that says all that a session needs, if one may start. */
export function readPrescription(data: unknown, patient: Credentials) {
  const record = readLoginRecord(data, patient)
  if (!isComplete(record.recipe)) throw new SyntaxError('The prescription is incomplete')
  return record
}

/** Whether the patient finds the start button, or is told why there is none. */
export const mayStart = ({ status }: Recipe) => status <= 1 || status === UNFINISHED

function isComplete(recipe: Recipe) {
  if (recipe.status < 0) return false
  if (!mayStart(recipe)) return true
  const { train_type, train_eye, train_count, ...content } = recipe.content
  const games = [content.game_filename0, content.game_filename1]
  const patterns = [content.pattern_filename0, content.pattern_filename1]
  const needed = trainingType(train_type).pattern ? [games, patterns] : [games]
  return (
    train_type in trainingTypes &&
    ['BOTH', 'RIGHT', 'LEFT', 'RIGHT_THEN_LEFT'].includes(train_eye) &&
    needed.every(halves => halves.slice(0, train_count).every(ids => ids.some(Boolean)))
  )
}
