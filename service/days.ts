import dayjs from 'dayjs'
import { HALF } from '../player/core/training-types.ts'
import type { Chart, Prescription, Session } from './chart.ts'
import type { Patient, Today } from './patients.ts'

/** A day of the treatment, trained or not. */
export interface Day {
  /** Such as 20240110 */
  key: string
  /** Sessions done, counted up to 2 */
  already: number
  /** Sessions left */
  remain: number
  /** Days trained in a row up to this one */
  streak: number
  /** Golden eggs earned */
  points: number
  /** When the day's last session was over, in seconds since 1970; 0 if none was finished. */
  end: number
}

/** Days made up for each earlier course of treatment, and for the current one before the first login. */
const courseDays = 40

export const sessionSeconds = (patient: Patient) => HALF * (patient.train_eye === 'RIGHT_THEN_LEFT' ? 2 : 1)

/** Seconds since 1970 */
export const now = () => Math.floor(Date.now() / 1000)

/** In places where summer time begins at midnight that day begins at one o'clock, but the next day must not. */
const dayAfter = (day: dayjs.Dayjs) => day.add(1, 'day').startOf('day')

const keyOf = (day: dayjs.Dayjs) => day.format('YYYYMMDD')

export const todaysSessions = (chart: Chart) =>
  chart.sessions.filter(session => dayjs.unix(session.start).isSame(dayjs(), 'day'))

export const openSession = (chart: Chart) => todaysSessions(chart).find(session => !session.end)

/** Makes up sessions for the days since the chart was last opened, unless the patient `isNew`. */
export function catchUp(patient: Patient, chart: Chart) {
  const today = dayjs().startOf('day')
  if (chart.day === keyOf(today)) return
  if (!patient.isNew) {
    if (!chart.day) chart.sessions.push(...earlierCourses(patient, today))
    const first = chart.day ? dayAfter(dayjs(chart.day)) : today.subtract(courseDays, 'day')
    chart.sessions.push(...pastDays(patient, first, today))
  }
  chart.sessions.push(...scenes[patient.today](patient))
  chart.day = keyOf(today)
}

const earlierCourses = (patient: Patient, today: dayjs.Dayjs) =>
  Array.from({ length: patient.period - 1 }, (_, k) => {
    const end = today.subtract((patient.period - 1 - k) * courseDays, 'day')
    const sessions = pastDays(patient, end.subtract(courseDays, 'day'), end)
    return sessions.map(session => ({ ...session, period: k + 1 }))
  }).flat()

function pastDays(patient: Patient, first: dayjs.Dayjs, end: dayjs.Dayjs) {
  const sessions: Session[] = []
  for (let day = first; day.isBefore(end); day = dayAfter(day)) {
    sessions.push(...pastDay(patient, day, end.diff(day, 'day')))
  }
  return sessions
}

export function startDayAnew(chart: Chart) {
  const today = todaysSessions(chart)
  chart.sessions = chart.sessions.filter(session => !today.includes(session))
  if (chart.day) chart.day = keyOf(dayjs().subtract(1, 'day'))
}

const prescriptionOf = ({ train_type, train_eye, games, patterns }: Patient): Prescription => ({
  train_type,
  train_eye,
  games,
  patterns,
})

export const newSession = (patient: Patient): Session => ({
  ...prescriptionOf(patient),
  start: now(),
  trained: 0,
  score: 0,
  precision: 1,
})

function trained(patient: Patient, start: dayjs.Dayjs, ago: number): Session {
  const seconds = sessionSeconds(patient)
  return {
    ...prescriptionOf(patient),
    start: start.unix(),
    end: start.unix() + seconds,
    trained: seconds,
    score: 260 - 4 * ago + ((ago * 37 + start.hour() * 5) % 23),
    precision: Math.max(1, patient.precision - Math.floor(ago / 14)),
  }
}

/** Now and then a day is missed, the last time a week ago, so that today can be the seventh day in a row. */
function pastDay(patient: Patient, day: dayjs.Dayjs, ago: number) {
  if (ago % 9 === 7) return []
  const times = ago % 7 === 3 ? 1 : patient.sessionsPerDay
  return [17, 19].slice(0, times).map(hour => trained(patient, day.hour(hour), ago))
}

const justTrained = (patient: Patient) => ({ ...trained(patient, dayjs(), 0), end: now() })

const started = (patient: Patient, minutes: number): Session => ({
  ...newSession(patient),
  trained: minutes * 60,
  score: minutes * 12,
})

const scenes: Record<Today, (patient: Patient) => Session[]> = {
  ready: () => [],
  paused: () => [],
  begun: patient => [started(patient, 0)],
  halfway: patient => [started(patient, 8)],
  resting: patient => [justTrained(patient)],
  done: patient => Array.from({ length: patient.sessionsPerDay }, () => justTrained(patient)),
}

/**
 * Each day since the first session. If all its sessions are done it earns 5 golden eggs, twice as many on Wednesdays
 * and on the seventh day in a row.
 */
export function diary(patient: Patient, chart: Chart): Day[] {
  const finished = new Map<string, number[]>()
  for (const { start, end } of chart.sessions) {
    const key = keyOf(dayjs.unix(start))
    if (end) finished.set(key, [...(finished.get(key) ?? []), end])
  }
  const days: Day[] = []
  const today = dayjs().startOf('day')
  const first = chart.sessions.length ? dayjs.unix(chart.sessions[0].start).startOf('day') : today
  for (let day = first; !day.isAfter(today); day = dayAfter(day)) {
    const ends = finished.get(keyOf(day)) ?? []
    const already = Math.min(2, ends.length)
    const remain = Math.max(0, patient.sessionsPerDay - already)
    const streak = already ? (days.at(-1)?.streak ?? 0) + 1 : 0
    const points = already && !remain ? 5 * (day.day() === 3 ? 2 : 1) * (streak === 7 ? 2 : 1) : 0
    days.push({ key: keyOf(day), already, remain, streak, points, end: ends.at(-1) ?? 0 })
  }
  return days
}

export function calendar(patient: Patient, chart: Chart) {
  const days = diary(patient, chart)
  const today = days.at(-1)!
  const thisMonth = days.slice(0, -1).filter(day => day.key.startsWith(today.key.slice(0, 6)))
  return {
    train_total_days: days.filter(day => day.already).length,
    train_flag_days: today.streak || (days.at(-2)?.streak ?? 0),
    train_no_days: thisMonth.filter(day => !day.already).length,
    begin_month: days[0].key.slice(0, 6),
    end_month: dayjs(today.key).add(2, 'month').format('YYYYMM'),
    today_score: today.points,
    content: Object.fromEntries(days.map(({ key, already, remain }) => [key, { already, remain }])),
  }
}
