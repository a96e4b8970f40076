/*
 * The service's records, as far as the client reads them. Each is a form: its values say of which type a field is, and
 * stand for one that hasn't come. Text shows what the clinic has written, also where that is a number: empty isn't 0.
 */

/** Seconds since 1970. 0 is a time, too: none is no number. */
const time = Number.NaN

/** Stands in for a login: whoever scans it with a phone is logged in. */
export type LoginCode = typeof loginCode
export const loginCode = {
  /** Of the picture. */
  url: '',
  /** By this the service knows it. */
  scene_id: '',
}

/** The service's word on a session. */
export type Verdict = typeof verdict
export const verdict = {
  /** 1 when it won a golden egg. */
  is_hit_egg: 0,
  /** How many of a hundred patients it beat. */
  win: 0,
}

export type Notice = typeof notice
export const notice = {
  nid: '',
  title: '',
  addtime: time,
  /** Rich text from the clinic: show it through RichText only. */
  content: '',
}

/** An article in the list of its theme. */
export type ArticleEntry = typeof articleEntry
export const articleEntry = {
  aid: '',
  /** An address, or empty. */
  image: '',
  title: '',
  addtime: time,
}

export type ArticleRecord = typeof article
export const article = {
  title: '',
  /** Rich text. */
  content: '',
  addtime: time,
}

export type Question = typeof question
export const question = {
  /** Plain text. */
  question: '',
  /** Rich text; empty while it's unanswered. */
  answer: '',
  /** Rich text: what the patient wrote, when it's their own. */
  content: '',
}

/** Courses of treatment that were booked together. */
export type BillRecord = typeof bill
export const bill = {
  /** How many courses, and how many sessions they have. */
  period: '',
  amount: '',
  /** In yuan. */
  totalprice: '',
  /** 0 paid, 1 free. */
  groupid: 0,
  addtime: time,
}

/** The corrected eyesight after a course, in codes. */
export const sightStat = {
  period: 0,
  l_jzsl: '',
  r_jzsl: '',
}

/** A course's scores, separated by commas, and how many sessions it had. */
export const scoreStat = {
  period: 0,
  score: '',
  total: 0,
}

export type SessionRecord = typeof session
export const session = {
  /** What kind of training, as the patient reads it. */
  type: '',
  /** The first three for the right eye, or for the only one that is trained; the others for the left. */
  game: [{ name: '' }],
  /** Names, those for the left eye after a "；". */
  pattern: '',
  /** Seconds since 1970; 0 when it hasn't been trained. */
  starttime: 0,
  score: 0,
  grade: 0,
  remark: '',
}

export type TrainCalendar = typeof calendar
export const calendar = {
  /** Golden eggs that the patient owns. */
  score: 0,
  train_total_days: 0,
  train_flag_days: 0,
  train_no_days: 0,
  /** First and last month of the treatment, such as "202403". */
  begin_month: '',
  end_month: '',
  today_score: 0,
  /** A dayRecord for each day, by the day, such as "20240307". */
  content: {} as Record<string, unknown>,
}

/** Trainings done on a day, and trainings still due. */
export type DayRecord = typeof dayRecord
export const dayRecord = { already: 0, remain: 0 }

/** Points of the week, when the day's training began, or lines gained on the eye chart: by ranking. */
const ranked = {
  realname: '',
  avatar: '',
  score: '',
  traintime: '',
  sightup: '',
}

export type Scope = typeof scope
const scope = {
  list: [ranked],
  /** `rank` is 0 while the patient isn't ranked. */
  my: { ...ranked, rank: 0 },
}

/** Among the patients of the same clinic, and among all. */
export const standings = { hospital: scope, all: scope }

/** What the mall offers. */
export type Goods = typeof goods
export const goods = {
  gid: '',
  goods_name: '',
  cover_img: '',
  /** Pictures that describe it. */
  detail: [''],
  /** In golden eggs. */
  price: 0,
  /** Only 0 says that there are none. */
  stock: 1,
  /** How many were exchanged so far. */
  count_sold: 0,
}

export type OrderRecord = typeof order
export const order = {
  goods_name: '',
  addtime: time,
  status: '',
  /** 2 on its way, 3 delivered. */
  status_id: 0,
  /** Golden eggs. */
  payment: 0,
  order_sn: '',
  contact_name: '',
  contact_number: '',
  province: '',
  city: '',
  county: '',
  contact_addr: '',
  /** The courier's company, and the number of the parcel there. */
  delivery_id: '',
  delivery_no: '',
  /** Rich text: where the parcel has been. */
  delivery_detail: '',
}

/** Golden eggs that were earned or spent. */
export type EggRecord = typeof eggRecord
export const eggRecord = {
  remark: '',
  addtime: time,
  /** 1 earned, 2 spent. */
  score_type: 0,
  score: 0,
}

/** What the clinic finds at an examination; `r_` and `l_` are the right and the left eye's. Empty is what it hasn't entered. */
export type MedicalRecord = typeof medicalRecord
export const medicalRecord = {
  dName: '',
  nName: '',
  addtime_str: '',
  /** The course that it belongs to. */
  period: 0,
  r_lysl: '',
  l_lysl: '',
  r_lyslfj: '',
  l_lyslfj: '',
  r_jzsl: '',
  l_jzsl: '',
  r_jzslfj: '',
  l_jzslfj: '',
  ygstj: '',
  ygstj2: '',
  r_qm: '',
  l_qm: '',
  r_zm: '',
  l_zm: '',
  r_zx: '',
  l_zx: '',
  r_zsxz: '',
  l_zsxz: '',
  tskjc1: '',
  tskjc2: '',
  tsypcsp: '',
  tsypccz: '',
  rxtfk: '',
  rxtfc: '',
  rsjdfk: '',
  rsjdfc: '',
  ljtstt: '',
  ljtsjd: '',
  ldtsjd: '',
  r_rsxz: '',
  l_rsxz: '',
  yw: '',
  ywxq: '',
  yqzc: '',
  r_bnz: '',
  l_bnz: '',
  remark: '',
  /** A curve of contrast sensitivity for both eyes, the right and the left one. */
  dbmgd: '',
  dbmgdr: '',
  dbmgdl: '',
}
