import type { UpdateOffer } from '../client/core/loginRecord.ts'
import type { Texts } from '../player/core/game-info.ts'
import type { TrainingNumber } from '../player/core/training-types.ts'
import { texts } from './texts.ts'

/** The state of a patient's day before anybody logs in. */
export type Today = 'ready' | 'begun' | 'halfway' | 'resting' | 'done' | 'paused'

export interface Patient {
  username: string
  password: string
  realname: string
  /** 1 male, 2 female */
  gender: 1 | 2
  birthday: string
  address: string
  mobi: string
  phone: string
  email: string
  qq: string
  /** Groups 1 and 2 have a badge. */
  extgroupid: number
  train_type: TrainingNumber
  train_eye: 'BOTH' | 'RIGHT' | 'LEFT' | 'RIGHT_THEN_LEFT'
  /** Right and left eye today, 1 to 16 for 0.1 to 2.0 */
  eyesight: [number, number]
  /** Number of the current course of treatment, from 1 */
  period: number
  /** The patient has just been enrolled: no past is made up for them, and no sessions are planned yet. */
  isNew?: true
  precision: number
  /** Ids of the games to play; without any, the first three of the training type. */
  games: string[]
  /** Ids of the three patterns that run beneath the games, in training types that have any. */
  patterns: string[]
  sessionsPerDay: 1 | 2
  /** Minutes between two sessions of a day */
  rest: number
  today: Today
  /** Shown once after each login. */
  reminder?: Texts
  /** Notices that open by themselves until they have been read. */
  popups: string[]
  /** Points in the golden egg that each session wins. If undefined, only a week without a missed day wins an egg. */
  egg?: number
  /** May open the test platform. */
  mayTest?: true
  /** Orders in the mall with which the demonstration begins. */
  ordered?: { gid: string; daysAgo: number }[]
  /** An update for the desktop program: 'art' is the clinic's own package of pictures. */
  update?: 'art' | UpdateOffer
}

export const usual: Omit<Patient, 'username'> = {
  password: 'demo',
  realname: '小星星',
  gender: 2,
  birthday: '2018-05-20',
  address: '',
  mobi: '13800138000',
  phone: '',
  email: '',
  qq: '',
  extgroupid: 0,
  train_type: 1,
  train_eye: 'LEFT',
  eyesight: [10, 5],
  period: 1,
  precision: 1,
  games: [],
  patterns: ['fbqpg_py', 'fbts_py', 'zxts_py'],
  sessionsPerDay: 2,
  rest: 10,
  today: 'ready',
  popups: [],
}

/** One patient for each training type, one for each state that a day can be in, then some for single features. */
export const patients: (Partial<Patient> & { username: string })[] = [
  {
    username: 'demo',
    realname: '林小满',
    address: '浙江省杭州市西湖区向阳路18号3栋502室',
    phone: '021-55512345',
    train_type: 1,
    train_eye: 'LEFT',
    period: 3,
    mayTest: true,
    ordered: [
      { gid: 'kite', daysAgo: 24 },
      { gid: 'backpack', daysAgo: 1.5 },
    ],
  },
  { username: 'demo2', realname: '周子墨', train_type: 2, train_eye: 'RIGHT', eyesight: [6, 10], gender: 1 },
  {
    username: 'demo3',
    realname: '陈一诺',
    train_type: 3,
    train_eye: 'BOTH',
    eyesight: [8, 8],
    patterns: ['fbqpg_py', 'txwjcj_xz', 'fbts_py'],
  },
  { username: 'demo4', realname: '王浩然', train_type: 4, train_eye: 'BOTH', gender: 1 },
  { username: 'demo5', realname: '赵雨桐', train_type: 5, train_eye: 'BOTH', eyesight: [9, 9] },
  { username: 'demo6', realname: '孙沐阳', train_type: 6, train_eye: 'BOTH', gender: 1, eyesight: [10, 9] },
  {
    username: 'demo7',
    realname: '吴思源',
    train_type: 7,
    train_eye: 'RIGHT_THEN_LEFT',
    eyesight: [7, 7],
    extgroupid: 1,
  },
  { username: 'demo8', realname: '郑可心', train_type: 8, train_eye: 'RIGHT_THEN_LEFT', eyesight: [8, 6] },
  {
    username: 'demo9',
    realname: '李秀英',
    train_type: 9,
    train_eye: 'RIGHT',
    eyesight: [5, 8],
    birthday: '1956-03-08',
  },
  { username: 'begun', realname: '何安然', today: 'begun' },
  {
    username: 'halfway',
    realname: '高乐天',
    gender: 1,
    today: 'halfway',
    popups: ['welcome', 'glasses'],
    reminder: texts(
      '请先戴好平时的眼镜，再遮盖好右眼。',
      'Put on your everyday glasses first, then cover your right eye.',
    ),
  },
  { username: 'resting', realname: '谢知秋', today: 'resting', rest: 90 },
  { username: 'done', realname: '唐果果', today: 'done' },
  { username: 'paused', realname: '许明远', gender: 1, today: 'paused' },
  { username: 'newart', realname: '冯新语', update: 'art' },
  { username: 'forgot', realname: '宋知夏', mobi: '13900139000' },
  { username: 'newcomer', realname: '苏小雨', isNew: true },
]
