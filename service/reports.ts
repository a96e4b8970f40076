import dayjs from 'dayjs'
import { acuityOf } from '../client/core/acuity.ts'
import type { Language } from '../player/core/languages.ts'
import type { ReportRecord } from '../player/core/lmv.ts'
import type { Session, Visit } from './chart.ts'
import { examinations } from './examinations.ts'
import { aboutGame, gamesOf, prescribed, trainingOf } from './prescription.ts'
import { trainedIn } from './progress.ts'
import { texts } from './texts.ts'

/** What the clinic's report page shows. */
interface Report {
  title: string
  facts: [label: string, value: string | number][]
  tables: { title: string; head: string[]; rows: (string | number)[][] }[]
}

const words = {
  score: texts('得分', 'Score'),
  precision: texts('精度', 'Precision'),
  minutes: texts('分钟', 'Minutes'),
  round: texts('局', 'Round'),
  begins: texts('开始', 'Start'),
  lasts: texts('用时', 'Duration'),
  course: texts('疗程', 'Treatment'),
  sessions: texts('训练次数', 'Sessions'),
  days: texts('训练天数', 'Days trained'),
  rightEye: texts('右眼视力', 'Right eye'),
  leftEye: texts('左眼视力', 'Left eye'),
  weeks: texts('每周进步', 'Week by week'),
  week: texts('起始日', 'Week of'),
  average: texts('平均得分', 'Average score'),
  best: texts('最高得分', 'Best score'),
}

const inLanguage = (language: Language) =>
  Object.fromEntries(Object.entries(words).map(([key, text]) => [key, text[language]])) as Record<
    keyof typeof words,
    string
  >

const dayOf = ({ start }: Session) => dayjs.unix(start).format('YYYY-MM-DD')
const weekOf = ({ start }: Session) => dayjs.unix(start).startOf('week').format('YYYY-MM-DD')
const clock = (seconds: number) => dayjs(0).startOf('day').add(seconds, 'second').format('mm:ss')

/** The session of a `date` with this `index`. If either isn't given, the last one counts. */
export async function dailyReport({ patient, chart, fields, language }: Visit): Promise<Report | null> {
  const trained = chart.sessions.filter(session => session.end)
  const sessions = trained.filter(session => dayOf(session) === (fields.date || dayOf(trained.at(-1)!)))
  const session = sessions[Number(fields.index ?? -1)] ?? sessions.at(-1)
  if (!session) return null

  const say = inLanguage(language)
  const prescription = { ...patient, ...session }
  const games = await Promise.all(gamesOf(prescription.train_type).map(aboutGame))
  const played = await Promise.all(prescribed(prescription).games.map(aboutGame))
  const report = (session.report as ReportRecord[]) ?? imagined(session, played)
  return {
    title: `${dayjs.unix(session.start).format('YYYY-MM-DD HH:mm')} ${trainingOf(prescription)[language]}`,
    facts: [
      [say.score, session.score],
      [say.precision, session.precision],
      [say.minutes, Math.round(session.trained / 60)],
    ],
    tables: report.map(({ gid, details }) => ({
      title: games.find(game => game.report.gid === gid)?.name[language] ?? gid,
      head: [say.round, say.begins, say.lasts, say.precision, say.score],
      rows: details.map(({ time = 0, duration = 0, precision = session.precision, score = 0 }, k) => [
        k + 1,
        clock(time),
        clock(duration),
        precision,
        score,
      ]),
    })),
  }
}

const rounds = 4

/** Stands in for what the player would have recorded on a day that nobody played: a few rounds of each game. */
function imagined({ score, precision, trained }: Session, games: { report: { gid: string } }[]): ReportRecord[] {
  const duration = Math.floor(trained / games.length / rounds)
  let left = score
  return games.map(({ report }, game) => ({
    gid: report.gid,
    upgrade: [],
    downgrade: [],
    details: Array.from({ length: rounds }, (_, round) => {
      const place = game * rounds + round
      const share = Math.round(left / (games.length * rounds - place))
      left -= share
      return { time: place * duration, duration: duration - 6, precision, score: share }
    }),
  }))
}

/** The current course, week by week. */
export function stagedReport({ patient, chart, language }: Visit): Report | null {
  const sessions = trainedIn(patient.period, patient, chart)
  if (!sessions.length) return null

  const say = inLanguage(language)
  const examined = examinations(patient).filter(({ period }) => period === patient.period)
  const [first, last] = [examined.at(0), examined.at(-1)]
  const change = (eye: 'right' | 'left') => first && last && `${acuityOf(first[eye])} → ${acuityOf(last[eye])}`
  return {
    title: `${say.course} ${patient.period}`,
    facts: [
      [say.sessions, sessions.length],
      [say.days, new Set(sessions.map(dayOf)).size],
      [say.rightEye, change('right') ?? '—'],
      [say.leftEye, change('left') ?? '—'],
    ],
    tables: [
      {
        title: say.weeks,
        head: [say.week, say.sessions, say.average, say.best, say.precision],
        rows: [...new Set(sessions.map(weekOf))].map(week => {
          const ofWeek = sessions.filter(session => weekOf(session) === week)
          const scores = ofWeek.map(({ score }) => score)
          return [
            week,
            ofWeek.length,
            Math.round(scores.reduce((sum, score) => sum + score) / scores.length),
            Math.max(...scores),
            Math.max(...ofWeek.map(({ precision }) => precision)),
          ]
        }),
      },
    ],
  }
}
