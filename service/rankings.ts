import dayjs from 'dayjs'
import type { Visit } from './chart.ts'
import { now, todaysSessions } from './days.ts'
import { examinations } from './examinations.ts'
import { pictureOf } from './pictures.ts'

/** Other patients: masked names, and the animals that they have chosen. Every third patient comes to this clinic. */
const others = Object.entries({
  '王*涵': 'panda',
  '李*': 'fox',
  '张*轩': 'tiger-face',
  '刘*彤': 'rabbit-face',
  '陈*': 'owl',
  '杨*宇': 'lion',
  '黄*妍': 'koala',
  '赵*': 'penguin',
  '吴*辰': 'frog',
  '周*琪': 'unicorn',
  '徐*': 'monkey-face',
  '孙*航': 'wolf',
  '马*萱': 'cat-face',
  '朱*': 'dog-face',
  '胡*睿': 'bear',
  '郭*菲': 'hamster',
  '何*': 'octopus',
  '林*杰': 'dolphin',
  '罗*雯': 'butterfly',
  '高*': 'elephant',
  '梁*浩': 'giraffe',
  '宋*颖': 'flamingo',
  '郑*': 'turtle',
  '谢*霖': 'whale',
  '韩*娜': 'hedgehog',
  '唐*': 'sloth',
  '冯*然': 'otter',
  '于*欣': 'parrot',
  '董*': 'zebra',
  '萧*博': 'kangaroo',
}).map(([realname, animal], k) => ({ realname, avatar: pictureOf(animal), isNear: k % 3 === 0 }))

interface Entry {
  realname: string
  avatar: string
  worth: number
}

interface Ranking {
  field: 'score' | 'traintime' | 'sightup'
  /** Mixes `others` differently in each ranking. Sharing a divisor with `others.length`, it would repeat people. */
  stride: number
  /** The value of the person at `place`, from 0; more is better. */
  at(place: number): number
  /** The value of the patient who asks; undefined if there is none yet. */
  own(visit: Visit): number | undefined
  show?(worth: number): number | string
}

/** Minutes since midnight. The ranking makes them negative, so that those who begin early stand first. */
const minutes = (time: dayjs.Dayjs) => time.hour() * 60 + time.minute()

const rankings: Record<string, Ranking> = {
  'top/week_score': {
    field: 'score',
    stride: 7,
    at: place => 4300 - 90 * place,
    own: ({ chart }) => {
      const week = chart.sessions.filter(({ start, end }) => end && start > now() - 7 * 86_400)
      return week.reduce((sum, { score }) => sum + score, 0) || undefined
    },
  },
  'top/diligent': {
    field: 'traintime',
    stride: 11,
    at: place => -(6 * 60 + 10 + 26 * place),
    own: ({ chart }) => {
      const [first] = todaysSessions(chart)
      return first && -minutes(dayjs.unix(first.start))
    },
    show: worth => dayjs().startOf('day').subtract(worth, 'minute').format('HH:mm'),
  },
  'top/sight_up': {
    field: 'sightup',
    stride: 13,
    at: place => 10 - Math.floor(place / 3),
    own: ({ patient }) => {
      const [first, ...later] = examinations(patient).map(({ right, left }) => Math.min(right, left))
      return first && later.at(-1)! - first
    },
  },
}

function standings({ field, stride, at, own, show = worth => worth }: Ranking, visit: Visit) {
  const { realname } = visit.patient
  const avatar = pictureOf('t-rex')
  const worth = own(visit)
  const mine = worth === undefined ? [] : [{ realname: mask(realname), avatar, worth }]
  const rivals = others
    .map((other, k) => ({ ...other, worth: at(((k + 1) * stride) % others.length) }))
    .filter(({ worth }) => worth >= -minutes(dayjs())) // leaves out patients who only begin later today

  const among = (rivals: Entry[]) => {
    const all = [...rivals, ...mine].sort((a, b) => b.worth - a.worth)
    const list = all.slice(0, 20).map(({ realname, avatar, worth }) => ({ realname, avatar, [field]: show(worth) }))
    const value = worth === undefined ? 0 : show(worth)
    return { list, my: { realname, avatar, [field]: value, rank: all.indexOf(mine[0]) + 1 } }
  }
  return { hospital: among(rivals.filter(({ isNear }) => isNear)), all: among(rivals) }
}

/** 林小满 becomes 林*满. */
const mask = (name: string) => `${name[0]}*${name.slice(2)}`

export const rankingCalls = Object.fromEntries(
  Object.entries(rankings).map(([path, ranking]) => [path, (visit: Visit) => standings(ranking, visit)]),
)
