import type { Configuration } from '../../player/core/host.ts'
import { trainingType, trainingTypes } from '../../player/core/training-types.ts'
import { notice } from './records.ts'
import { isNothing, isRecord, shape } from './shape.ts'

/** Status of a new session: the service must be told when it starts. */
export const NEW = 0
/** Status of an unfinished session: the patient goes on with it, or begins anew. */
export const UNFINISHED = 8
/** Our own status, for a patient without a prescription. */
const NONE = 99

/** Today's prescription, and whether a session may start now. */
export type Recipe = typeof recipe
const recipe = {
  /** 0 and 1 ready, 2 done for today, 3 not yet time, 8 an unfinished session, -1 not sent; others: no session now. */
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
    /** Only the player reads these fields, so they stay as the service sends them. */
    pattern_para0: undefined as Configuration['pattern_para0'],
    pattern_para1: undefined as Configuration['pattern_para1'],
    last_train: { is_normal: false, remaining: 0 },
  },
}

/** The service's record of the patient who is logged in, as far as the client reads it. */
export type LoginRecord = typeof patient & typeof news
const patient = {
  username: '',
  verifyKey: '',
  realname: '',
  /** 0 not given, 1 male, 2 female. */
  gender: 0 as unknown,
  birthday: '' as unknown,
  address: '',
  mobi: '',
  phone: '',
  email: '',
  qq: '',
  /** What is treated: 0 and 1 amblyopia, 3 a squint, 4 tired eyes. */
  groupid: 0,
  /** The clinic's name. */
  lname: '',
  /** Groups 1 and 2 have a badge. */
  extgroupid: 0,
  /** Seconds between heartbeats; 0 for none. */
  hearttime: 0,
  /** Seconds between two uploads of the running score. */
  uploadtime: 0,
  rh_switch: 1,
  tsa_pattern_switch: 1,
  /** Number of the current course of treatment, from 1; 0 if there has been none. */
  period: 0,
  /** One number a course, joined by commas. If it's above 1, the start button doesn't count that course's sessions. */
  periodgroupid: '',
  /** The service's clock when it made the record, in seconds. */
  nowtime: 0,
  /** 1 when the patient may open the test platform. */
  can_test_mode: 0,
  /** The page that shows the patient's reports; empty where there is none. */
  report_url: '',
}

/** An update that the service offers. It may be no newer than what runs here. */
export type UpdateOffer = typeof offer
const offer = {
  /** What can be updated: 1 the program, 2 pictures and sounds; any other: nothing. */
  type: 0,
  current_version: '',
  current_assets_version: '',
  url: '',
  assets_md5: '',
  title: '',
  /** The change notes, separated by "；". */
  message: '',
  /** 0 if the patient may put the update off. */
  status: 0,
}

/** If an answer lacks these fields, their values from earlier answers no longer count. */
const news = { recipe, popup_notice: [notice], update: undefined as UpdateOffer | undefined }

/** Patients can't change these fields here: they go back to the clinic as they came. */
const unchanged = ['gender', 'birthday'] as const

/** 0 and an empty text are values, too. */
const hasCome = (value: unknown) => value === 0 || value === '' || !isNothing(value)

/** Reads the record that the service sends. What it lacks of the patient's data is taken from `known`. */
export function readLoginRecord(data: unknown, known?: Partial<LoginRecord>): LoginRecord {
  const record = shape(data, { ...patient, ...known, ...news })
  if (!isRecord(data) || !record.username) throw new SyntaxError('The login record names nobody')
  for (const field of unchanged) record[field] = [data[field], known?.[field], patient[field]].find(hasCome)
  const { recipe, update } = record
  if (isNothing(data.recipe)) recipe.status = NONE
  // The time that an earlier session had left isn't for a new one.
  if (recipe.status === NEW) recipe.content.last_train.remaining = 0
  // In binocular training no eye is covered, and not every service says so.
  if (trainingType(recipe.content.train_type).binocular) recipe.content.train_eye ||= 'BOTH'
  // Without a count the player would train only one half, and the left eye would go without.
  recipe.content.train_count ||= recipe.content.train_eye === 'RIGHT_THEN_LEFT' ? 2 : 1
  return { ...record, update: isNothing(update) ? undefined : shape(update, offer) }
}

/** Like `readLoginRecord`, but also throws if the record is empty, or if a session may start that lacks data. */
export function readPrescription(data: unknown, known?: Partial<LoginRecord>) {
  const record = readLoginRecord(data, known)
  if (isNothing(data) || !isComplete(record.recipe)) throw new SyntaxError('The prescription is incomplete')
  return record
}

/** Whether the patient finds the start button. If not, the page says why. */
export const mayStart = ({ status }: Recipe) => status <= 1 || status === UNFINISHED

/** False if a session may start, but the client can't prepare it. Games and patterns are checked by the player. */
const isComplete = (recipe: Recipe) =>
  !mayStart(recipe) ||
  (recipe.status >= 0 &&
    recipe.content.train_type in trainingTypes &&
    ['BOTH', 'RIGHT', 'LEFT', 'RIGHT_THEN_LEFT'].includes(recipe.content.train_eye))
