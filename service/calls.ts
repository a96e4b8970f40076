import type { LoginRecord } from '../client/core/loginRecord.ts'
import type { Language } from '../player/core/assets.ts'
import type { Chart } from './clinic.ts'
import { calendar, diary, now, openSession, type Session } from './days.ts'
import { type Notice, notices } from './notices.ts'
import type { Patient } from './patients.ts'
import { recipe } from './prescription.ts'
import { Refusal, texts } from './texts.ts'
import { updateOffer } from './updates.ts'

export interface Visit {
  patient: Patient
  /** Changed at once or not at all: once a call waits for something, the chart is closed. */
  chart: Chart
  fields: Record<string, unknown>
  language: Language
}

/** What each address answers, below the patients' part of the service. */
export const calls: Record<string, (visit: Visit) => unknown> = {
  'mobilepatient/verify_credentials': loginRecord,
  'mobilepatient/hearttime': () => null,
  'mobilepatient/logout': ({ chart }) => {
    chart.key = ''
  },

  'mobilepatient/start': ({ chart }) => {
    if (!openSession(chart)) beginSession(chart)
  },
  'mobilepatient/update_recipe': visit => (visit.fields.detail === undefined ? keepScore(visit) : finish(visit)),
  'mobilepatient/hit_egg': ({ patient, chart }) => {
    if (!chart.eggWaits) throw new Refusal(texts('没有可以砸的金蛋', 'There is no golden egg to break'))
    chart.eggWaits = false
    const points = patient.egg ?? [10, 5, 20, 0][chart.eggs.length % 4]
    chart.eggs.push({ time: now(), points })
    return { score: points }
  },

  'notice/index': ({ fields, language }) => {
    const [page, count] = [Number(fields.page ?? 1), Number(fields.count)]
    const content = notices.slice((page - 1) * count, page * count).map(notice => noticeRecord(notice, language))
    return { total: notices.length, content }
  },
  'notice/read': ({ chart, fields }) => {
    chart.readNotices.push(String(fields.nid))
  },
  'casehistory/train_calendar': ({ patient, chart }) => calendar(patient, chart),
}

/** The session that a score belongs to. It may have begun before midnight. */
function runningSession(chart: Chart): Session {
  const last = chart.sessions.at(-1)
  return last && !last.end ? last : beginSession(chart)
}

function beginSession(chart: Chart) {
  const session = { start: now(), trained: 0, score: 0, precision: 1, games: [] }
  chart.sessions.push(session)
  return session
}

const uploadtime = 10

function keepScore({ chart, fields }: Visit) {
  const session = runningSession(chart)
  session.score = Number(fields.score)
  session.precision = Number(fields.rank)
  session.trained += uploadtime
}

function finish({ patient, chart, fields }: Visit) {
  const [score, precision] = [Number(fields.score), Number(fields.rank)]
  const report = JSON.parse(String(fields.detail))
  const others = chart.sessions.filter(session => session.end)
  const last = chart.sessions.at(-1)
  const sentAgain = last?.end && last.score === score && JSON.stringify(last.report) === JSON.stringify(report)
  if (!sentAgain) {
    Object.assign(runningSession(chart), { end: now(), score, precision, report })
    chart.changes.precision = precision
    chart.eggWaits = patient.egg !== undefined || diary(patient, chart).at(-1)!.streak >= 7
  }
  const beaten = others.filter(session => session.score < score).length
  return { is_hit_egg: chart.eggWaits ? 1 : 0, win: Math.round((100 * beaten) / Math.max(1, others.length)) }
}

const noticeRecord = ({ nid, daysAgo, title, content }: Notice, language: Language) => ({
  nid,
  title: title[language],
  addtime: now() - daysAgo * 86_400,
  content: content[language],
})

async function loginRecord({ patient, chart, language }: Visit) {
  const popups = notices.filter(({ nid }) => patient.popups.includes(nid) && !chart.readNotices.includes(nid))
  const { username, realname, gender, birthday, extgroupid } = patient
  return {
    username,
    verifyKey: chart.key,
    realname,
    gender,
    birthday,
    extgroupid,
    groupid: 1,
    lname: '',
    address: '',
    mobi: '',
    phone: '',
    email: '',
    qq: '',
    postcode: '',
    hearttime: 60,
    uploadtime,
    rh_switch: 1,
    tsa_pattern_switch: 1,
    period: 1,
    periodgroupid: '1',
    nowtime: now(),
    recipe: await recipe(patient, chart, language),
    update: await updateOffer(patient, language),
    popup_notice: popups.map(notice => noticeRecord(notice, language)),
    report_url: '',
    can_test_mode: 0,
  } satisfies LoginRecord & Record<string, unknown>
}
