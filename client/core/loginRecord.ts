import type { UpdateOffer } from '../session/startup/updates.ts'

export interface Notice {
  nid: number | string
  title: string
  /** Seconds since 1970. */
  addtime: number | string
  /** Rich text from the clinic: show it through RichText only. */
  content: string
}

/** Today's prescription and whether a session may start now. */
export interface Recipe {
  /** 0 and 1 ready, 2 done for today, 3 not yet time, 8 an unfinished session; any other: no session for now. */
  status: number
  msg: string
  next_train_time: number
  content: {
    train_type: number
    train_eye: 'BOTH' | 'RIGHT' | 'LEFT' | 'RIGHT_THEN_LEFT'
    train_count: number
    train_today_serial: number
    train_summary: string
    train_advice: string
    train_advice_id: string
    train_alert: string
    game_precision: number
    game_is_easy: number
    game_fcfk: number
    eyesight_l: number
    eyesight_r: number
    game_filename0: string[]
    game_filename1: string[]
    game_name0: string[]
    game_name1: string[]
    game_help0: string[]
    game_help1: string[]
    game_vedio0: string[]
    game_vedio1: string[]
    pattern_filename0: string[]
    pattern_filename1: string[]
    pattern_para0: string[]
    pattern_para1: string[]
    last_train: { is_normal: boolean; remaining: number }
  }
}

/** The service's record of the patient who is logged in, as far as the client reads it. */
export interface LoginRecord {
  username: string
  verifyKey: string
  realname: string
  /** 0 not given, 1 male, 2 female. */
  gender: number | string
  birthday: string
  address: string
  mobi: string
  phone: string
  email: string
  qq: string
  /** What is treated: 0 and 1 amblyopia, 3 a squint, 4 tired eyes. */
  groupid: number | string
  /** The clinic's name. */
  lname: string
  /** Groups 1 and 2 carry a badge. */
  extgroupid: number | string
  /** Seconds between heartbeats; 0 for none. */
  hearttime: number
  /** Seconds between two uploads of the running score. */
  uploadtime: number
  rh_switch: number
  tsa_pattern_switch: number
  /** Number of the current course period, from 1. */
  period: number | string
  /** One entry for each period, separated by commas. */
  periodgroupid: string
  /** The service's clock when it made the record, in seconds. */
  nowtime: number
  recipe: Recipe
  /** 1 when the patient may open the test platform. */
  can_test_mode: number | string
  /** The page that shows the patient's reports; empty where there is none. */
  report_url: string
  popup_notice: Notice[]
  update?: UpdateOffer
}
