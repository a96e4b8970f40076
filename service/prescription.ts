import type { Recipe } from '../client/core/loginRecord.ts'
import type { GameInfo, Texts } from '../player/core/game-info.ts'
import type { Language } from '../player/core/languages.ts'
import { type TrainingNumber, trainingType } from '../player/core/training-types.ts'
import { examples } from '../player/patterns/examples.ts'
import { advice } from './advice.ts'
import type { Chart, Prescription } from './chart.ts'
import { now, openSession, sessionSeconds, todaysSessions } from './days.ts'
import type { Patient } from './patients.ts'
import { Refusal, texts } from './texts.ts'

const infos = import.meta.glob<GameInfo>('/player/games/*/*/info.ts', { import: 'default' })
const playable = Object.keys(import.meta.glob('/player/games/*/*/game.ts')).map(path => path.split('/')[4])

const names: Record<TrainingNumber, Texts> = {
  1: texts('精细刺激', 'fine stimulation'),
  2: texts('视觉技巧', 'visual skills'),
  3: texts('同时视A', 'simultaneous vision A'),
  4: texts('同时视B', 'simultaneous vision B'),
  5: texts('融合功能', 'fusion'),
  6: texts('立体视', 'stereo vision'),
  7: texts('Gabor', 'Gabor'),
  8: texts('对比敏感度', 'contrast sensitivity'),
  9: texts('信息提取', 'information extraction'),
}

const eyes = {
  BOTH: texts('双眼', 'both eyes'),
  RIGHT: texts('右眼', 'right eye'),
  LEFT: texts('左眼', 'left eye'),
  RIGHT_THEN_LEFT: texts('先右眼后左眼', 'right eye, then left eye'),
}

/** What the patient is told, by `status`, while no session may start or one was left halfway. */
const messages: Record<number, (minutes: number) => Texts> = {
  2: () =>
    texts('今天的训练全部完成啦，\r\n明天再来吧！', "You have finished all of today's training.\r\nSee you tomorrow!"),
  3: () => texts('眼睛也要休息一下，\r\n时间到了再继续。', 'Your eyes need a rest.\r\nGo on when the time is up.'),
  4: () =>
    texts('医生暂停了您的训练，\r\n请与诊所联系。', 'Your doctor has paused your training.\r\nPlease call the clinic.'),
  8: minutes =>
    texts(
      `上次训练还剩${minutes}分钟，\r\n要接着练，还是重新开始？`,
      `Your last session stopped with ${minutes} minutes left.\r\nGo on, or start again?`,
    ),
}

/** The ids of a training type's games. */
export const gamesOf = (type: number) => playable.filter(id => id.startsWith(`${trainingType(type).family}_`))

/** Says which game or pattern doesn't exist; undefined if all of them do. */
export function misspelt({ games = [], patterns = [] }: Partial<Prescription>) {
  const missing = games.find(id => !playable.includes(id)) ?? patterns.find(id => !(id in examples))
  return missing && texts(`没有名为 ${missing} 的游戏或图案`, `There is no game or pattern named ${missing}`)
}

/** What a game is called, and how it's played. Old charts may name a game that was deleted: only its id is known. */
export const aboutGame = async (id: string): Promise<Pick<GameInfo, 'name' | 'help' | 'report'>> =>
  (await infos[`/player/games/${id.split('_')[0]}/${id}/info.ts`]?.()) ?? {
    name: texts(id, id),
    help: texts('', ''),
    report: { gid: id },
  }

export const trainingOf = ({ train_type }: Prescription) => names[train_type]

/** The ids of all games and patterns in a session. */
export const prescribed = ({ train_type, games, patterns }: Prescription) => ({
  games: games.length ? games : gamesOf(train_type).slice(0, 3),
  patterns: trainingType(train_type).pattern ? patterns : [],
})

function whenRested(patient: Patient, chart: Chart) {
  const last = todaysSessions(chart).at(-1)
  return last?.end ? last.end + patient.rest * 60 : 0
}

/** 0 a session may start, 1 has just begun, 2 all are done, 3 time to rest, 4 paused by the doctor, 8 left halfway. */
function statusOf(patient: Patient, chart: Chart) {
  if (patient.today === 'paused') return 4
  const open = openSession(chart)
  if (open) return open.trained ? 8 : 1
  if (todaysSessions(chart).length >= patient.sessionsPerDay) return 2
  return now() < whenRested(patient, chart) ? 3 : 0
}

export async function recipe(patient: Patient, chart: Chart, language: Language): Promise<Recipe> {
  const fault = misspelt(patient)
  if (fault) throw new Refusal(fault)

  const name = trainingOf(patient)
  const status = statusOf(patient, chart)
  const last = chart.sessions.at(-1)
  // At least a minute is left, even if the patient left the session, went on later and trained longer than planned.
  const left = Math.max(60, sessionSeconds(patient) - (last?.trained ?? 0))
  const serial = todaysSessions(chart).filter(session => session.end).length + 1
  const worn = trainingType(patient.train_type).binocular ? 'glasses' : 'cover'

  const { games, patterns } = prescribed(patient)
  const about = await Promise.all(games.map(aboutGame))
  const names = about.map(game => game.name[language])
  const helps = about.map(game => game.help[language])
  const videos = games.map(id => `video/${id}.mp4`)
  const parameters = patterns.map(id => JSON.stringify(examples[id]))

  const halves = patient.train_eye === 'RIGHT_THEN_LEFT' ? 2 : 1
  const second = (list: string[]) => (halves === 2 ? list : [])
  const summary = texts(
    `今天第${serial}次训练：${name.cn}，${eyes[patient.train_eye].cn}，${15 * halves}分钟`,
    `Session ${serial} today: ${name.en}, ${eyes[patient.train_eye].en}, ${15 * halves} minutes`,
  )

  return {
    status,
    msg: messages[status]?.(Math.ceil(left / 60))[language] ?? '',
    next_train_time: status === 3 ? whenRested(patient, chart) : 0,
    content: {
      train_type: patient.train_type,
      train_eye: patient.train_eye,
      train_count: halves,
      train_today_serial: serial,
      train_summary: summary[language],
      train_advice: advice[worn][language],
      train_advice_id: `${worn}_${language === 'en' ? 'en' : 'cn'}`,
      train_alert: patient.reminder?.[language] ?? '',
      game_precision: patient.precision,
      game_is_easy: 0,
      game_fcfk: 0,
      eyesight_r: patient.eyesight[0],
      eyesight_l: patient.eyesight[1],
      game_filename0: games,
      game_filename1: second(games),
      game_name0: names,
      game_name1: second(names),
      game_help0: helps,
      game_help1: second(helps),
      game_vedio0: videos,
      game_vedio1: second(videos),
      pattern_filename0: patterns,
      pattern_filename1: second(patterns),
      pattern_para0: parameters,
      pattern_para1: second(parameters),
      last_train: last && !last.end ? { is_normal: false, remaining: left } : { is_normal: true, remaining: 0 },
    },
  }
}
