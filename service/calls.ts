import dayjs from 'dayjs'
import type { LoginRecord } from '../client/core/loginRecord.ts'
import type { Language } from '../player/core/languages.ts'
import { article, articleList } from './articles.ts'
import { bills } from './bills.ts'
import { caseHistory } from './case-history.ts'
import type { Session, Visit } from './chart.ts'
import { calendar, diary, newSession, now, openSession } from './days.ts'
import { addOrder, eggRecord, eggsOf, goodsList, orderList } from './mall.ts'
import { type Notice, notices } from './notices.ts'
import { keepPicture } from './pictures.ts'
import { recipe } from './prescription.ts'
import { scoreStat, sightStat, trainRecord } from './progress.ts'
import { ask, findQuestions, ownQuestions } from './questions.ts'
import { rankingCalls } from './rankings.ts'
import { dailyReport, stagedReport } from './reports.ts'
import { catalogue } from './test-platform.ts'
import { Refusal, Remark, texts } from './texts.ts'
import { updateOffer } from './updates.ts'

/** The patients' calls, by their addresses below `patient/index.php`. */
export const calls: Record<string, (visit: Visit) => unknown> = {
  'mobilepatient/verify_credentials': loginRecord,
  'mobilepatient/hearttime': () => null,
  'mobilepatient/logout': ({ chart }) => {
    chart.key = ''
  },

  'findpassword/code': checkPhone,
  'findpassword/index': visit => {
    checkPhone(visit)
    if (visit.fields.code !== textMessageCode) throw new Refusal(texts('验证码错误', 'Wrong verification code'))
    visit.chart.changes.password = String(visit.fields.newpassword)
  },

  'mobilepatient/update_info': ({ chart, fields }) => {
    const { mobi, phone, address, email, qq } = fields as Record<string, string>
    Object.assign(chart.changes, { mobi, phone, address, email, qq })
  },
  'mobilepatient/update_password': ({ patient, chart, fields }) => {
    if (fields.oldpassword !== patient.password) throw new Refusal(texts('原密码错误', 'Wrong old password'))
    chart.changes.password = String(fields.newpassword)
  },
  'mobilepatient/bill': bills,
  'mobilepatient/feedback': ({ chart, fields }) => {
    chart.opinions = [...(chart.opinions ?? []), String(fields.content)]
  },

  'mobilepatient/start': visit => {
    if (!openSession(visit.chart)) beginSession(visit)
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
  'baike/index': articleList,
  'baike/content': article,
  'bbs/hot': findQuestions,
  'bbs/my': ownQuestions,
  'bbs/add': ask,
  'uploadimg/index': keepPicture,
  'casehistory/content': caseHistory,
  'casehistory/train_calendar': ({ patient, chart }) => ({
    score: eggsOf(patient, chart),
    ...calendar(patient, chart),
  }),
  'casehistory/train_record': trainRecord,
  'casehistory/sight_up_stat': ({ patient }) => sightStat(patient),
  'casehistory/score_stat': scoreStat,
  'casehistory/daily_report': dailyReport,
  'casehistory/staged_report': stagedReport,

  ...rankingCalls,

  ...catalogue,
  'gamecontent/game': visit => (visit.patient.mayTest ? catalogue['gamecontent/game'](visit) : mayNotTest),

  'mall/goods_list': goodsList,
  'mall/order_list': orderList,
  'mall/order_add': addOrder,
  'mall/patient_scores': eggRecord,
}

const mayNotTest = new Remark(texts('您的帐号没有检验权限', 'Your account isn’t allowed to use the test mode'))

/** Calls that need no login: the field `username` says whose they are. */
export const beforeLogin = ['findpassword/code', 'findpassword/index']

/** The code of text messages, which the demonstration doesn't send. */
export const textMessageCode = '2580'

/** The answer for unknown accounts, too, so that nobody learns which accounts exist. */
export const wrongPhone = new Refusal(texts('手机号与用户名不符', "This isn't the account's mobile number"))

function checkPhone({ patient, fields }: Visit) {
  if (fields.mobile !== patient.mobi) throw wrongPhone
}

/** The session that a score belongs to. It may have begun before midnight. */
function runningSession(visit: Visit): Session {
  const last = visit.chart.sessions.at(-1)
  return last && !last.end ? last : beginSession(visit)
}

function beginSession({ patient, chart }: Visit) {
  const session = newSession(patient)
  chart.sessions.push(session)
  return session
}

const uploadtime = 10

function keepScore(visit: Visit) {
  const session = runningSession(visit)
  const { score, rank } = visit.fields
  session.score = Number(score)
  session.precision = Number(rank)
  session.trained += uploadtime
}

function finish(visit: Visit) {
  const { patient, chart, fields } = visit
  const [score, precision] = [Number(fields.score), Number(fields.rank)]
  const report = JSON.parse(String(fields.detail))
  const others = chart.sessions.filter(session => session.end)
  // Reports may be sent again, even after later sessions. But sessions without a score can have equal reports, so
  // these are compared with the last session's alone.
  const candidates = chart.sessions.slice(score > 0 ? 0 : -1)
  const sentAgain = candidates.some(session => JSON.stringify(session.report) === JSON.stringify(report))
  if (!sentAgain) {
    Object.assign(runningSession(visit), { end: now(), score, precision, report })
    chart.changes.precision = precision
    chart.eggWaits = patient.egg !== undefined || diary(patient, chart).at(-1)!.streak >= 7
  }
  const beaten = others.filter(session => session.score < score).length
  return { is_hit_egg: chart.eggWaits ? 1 : 0, win: Math.round((100 * beaten) / Math.max(1, others.length)) }
}

const noticeRecord = ({ nid, daysAgo, title, content }: Notice, language: Language) => ({
  nid,
  title: title[language],
  addtime: dayjs().startOf('day').subtract(daysAgo, 'day').hour(10).unix(),
  content: content[language],
})

const clinicName = texts('Lumivo示范诊所', 'Lumivo Demonstration Clinic')

export async function loginRecord({ patient, chart, language }: Visit) {
  const popups = notices.filter(({ nid }) => patient.popups.includes(nid) && !chart.readNotices.includes(nid))
  const { username, realname, gender, birthday, address, mobi, phone, email, qq, extgroupid, period } = patient
  return {
    username,
    verifyKey: chart.key,
    realname,
    gender,
    birthday,
    address,
    mobi,
    phone,
    email,
    qq,
    extgroupid,
    groupid: 1,
    lname: clinicName[language],
    postcode: '',
    hearttime: 60,
    uploadtime,
    rh_switch: 1,
    tsa_pattern_switch: 1,
    period,
    periodgroupid: Array(period).fill(1).join(),
    nowtime: now(),
    recipe: await recipe(patient, chart, language),
    update: await updateOffer(patient, language),
    popup_notice: popups.map(notice => noticeRecord(notice, language)),
    report_url: '/netserver/demo/report',
    can_test_mode: patient.mayTest ? 1 : 0,
  } satisfies LoginRecord & Record<string, unknown>
}
