/*
 * The service's records, as far as the client reads them. The value of each field says of which type it is, and stands
 * in if the service doesn't send it. What the clinic has written is text, even if it's a number: empty isn't 0.
 */

/** Seconds since 1970. NaN stands for none, since 0 is a time, too. */
const time = Number.NaN

/** A picture that logs in the patient who scans it with a phone. */
export type LoginCode = typeof loginCode
export const loginCode = {
  /** The picture's address. */
  url: '',
  /** The service's id for this picture. */
  scene_id: '',
}

/** What the service says of a finished session. */
export type Verdict = typeof verdict
export const verdict = {
  /** 1 if the session has won a golden egg to break. */
  is_hit_egg: 0,
  /** How many of a hundred patients the session's score beats. */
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
  /** Rich text: what the patient wrote, if it's their own question. */
  content: '',
}

/** Courses of treatment that were booked together. */
export type BillRecord = typeof bill
export const bill = {
  /** How many courses, and in `amount` how many sessions they have. */
  period: '',
  amount: '',
  /** In yuan. */
  totalprice: '',
  /** 0 paid, 1 free. */
  groupid: 0,
  addtime: time,
}

/** The latest eyesight with glasses in a course, as codes that `acuityOf` reads. */
export const sightStat = {
  period: 0,
  l_jzsl: '',
  r_jzsl: '',
}

/** A course's scores, separated by commas, and how many sessions it has, those to come included. */
export const scoreStat = {
  period: 0,
  score: '',
  total: 0,
}

export type SessionRecord = typeof session
export const session = {
  /** What kind of training, as the patient reads it. */
  type: '',
  /** If the eyes train one after the other, the first three games are the right eye's, the others the left one's. */
  game: [{ name: '' }],
  /** Names of the patterns. If each eye has its own, a "；" parts the right eye's from the left one's. */
  pattern: '',
  /** Seconds since 1970; 0 if the session hasn't been trained. */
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
  /** First month of the treatment, such as "202403"; `end_month` is the last one. */
  begin_month: '',
  end_month: '',
  today_score: 0,
  /** A `dayRecord` for each day, under a name such as "20240307". */
  content: {} as Record<string, unknown>,
}

/** Trainings done on a day, and trainings still due. */
export type DayRecord = typeof dayRecord
export const dayRecord = { already: 0, remain: 0 }

/** A ranked patient: by the week's points, by when the day's training began, or by lines gained on the eye chart. */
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

/** A ranking among the patients of the same clinic (`hospital`), and one among all patients. */
export const standings = { hospital: scope, all: scope }

export type Goods = typeof goods
export const goods = {
  gid: '',
  goods_name: '',
  cover_img: '',
  /** Pictures that describe the goods. */
  detail: [''],
  /** In golden eggs. */
  price: 0,
  /** 0 is sold out. If the service doesn't say, there are some. */
  stock: 1,
  /** How many have been ordered so far. */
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
  /** The courier's company, and in `delivery_no` the number of the parcel there. */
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

/** The clinic's findings at an examination: `r_` is the right eye, `l_` the left. Fields may have been left empty. */
export type MedicalRecord = typeof medicalRecord
export const medicalRecord = {
  /** The doctor in charge. */
  dName: '',
  /** The nurse. */
  nName: '',
  addtime_str: '',
  /** The course that the examination belongs to. */
  period: 0,
  /** Acuity without glasses, as a code, and in `r_lyslfj` what the clinic adds to it. */
  r_lysl: '',
  l_lysl: '',
  r_lyslfj: '',
  l_lyslfj: '',
  /** Acuity with glasses, as a code, and in `r_jzslfj` what the clinic adds to it. */
  r_jzsl: '',
  l_jzsl: '',
  r_jzslfj: '',
  l_jzslfj: '',
  /** The drug that widened the pupils, as a code; for code 100 `ygstj2` names it. */
  ygstj: '',
  ygstj2: '',
  /** The glasses: sphere (`qm`), cylinder (`zm`) and axis (`zx`). */
  r_qm: '',
  l_qm: '',
  r_zm: '',
  l_zm: '',
  r_zx: '',
  l_zx: '',
  /** Where the eye fixates, as a code. */
  r_zsxz: '',
  l_zsxz: '',
  /** The result of Worth's four-dot test, as a code, and in `tskjc2` the dominant eye. */
  tskjc1: '',
  tskjc2: '',
  /** Perceptual eye position, in degrees: horizontal, and in `tsypccz` vertical. */
  tsypcsp: '',
  tsypccz: '',
  /** Fusion, in degrees outwards (`fk`) and inwards (`fc`): of lines (`rxt`) and of random dots (`rsjd`). */
  rxtfk: '',
  rxtfc: '',
  rsjdfk: '',
  rsjdfc: '',
  /** Stereopsis, in seconds of arc: with lines, with still random dots (`ljtsjd`), with moving ones (`ldtsjd`). */
  ljtstt: '',
  ljtsjd: '',
  ldtsjd: '',
  /** The kind of amblyopia, squint or tiredness, as a code. */
  r_rsxz: '',
  l_rsxz: '',
  /** Eye position, as a code, and in `ywxq` details. */
  yw: '',
  ywxq: '',
  /** Nystagmus, as a code. */
  yqzc: '',
  /** Cataract, as a code. */
  r_bnz: '',
  l_bnz: '',
  /** The diagnosis. */
  remark: '',
  /** Curves of contrast sensitivity: of both eyes together, of the right (`dbmgdr`) and of the left one (`dbmgdl`). */
  dbmgd: '',
  dbmgdr: '',
  dbmgdl: '',
}
