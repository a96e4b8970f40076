import type { Language } from '../player/core/languages.ts'
import type { Chart, Prescription, Visit } from './chart.ts'
import { examinations } from './examinations.ts'
import type { Patient } from './patients.ts'
import { figureOf } from './patterns.ts'
import { aboutGame, prescribed, trainingOf } from './prescription.ts'
import { texts } from './texts.ts'

/** Sessions that are planned at a time. */
const block = 20

const best = texts('本疗程最高分', 'Best score of the course')

/** The sessions of a course that were trained to their end, oldest first. */
export const trainedIn = (period: number, patient: Patient, chart: Chart) =>
  chart.sessions.filter(session => session.end && (session.period ?? patient.period) === period)

/** The patient's eyesight at the last examination of each course. */
export const sightStat = (patient: Patient) =>
  examinations(patient)
    .filter(({ period }, k, all) => period !== all[k + 1]?.period)
    .map(({ period, right, left }) => ({ period, r_jzsl: right, l_jzsl: left }))

export const scoreStat = ({ patient, chart }: Visit) =>
  Array.from({ length: patient.period }, (_, k) => {
    const sessions = trainedIn(k + 1, patient, chart)
    return { period: k + 1, score: sessions.map(({ score }) => score).join(), total: sessions.length }
  }).filter(({ total }) => total)

/** The sessions of a course: those trained, then those that are planned. */
export async function trainRecord({ patient, chart, fields, language }: Visit) {
  const period = Number(fields.period)
  const trained = trainedIn(period, patient, chart)
  const planned = patient.isNew || period !== patient.period ? 0 : block - (trained.length % block)
  const highest = Math.max(...trained.map(({ score }) => score))

  const prescriptions = [patient, ...trained.map(session => ({ ...patient, ...session }))]
  const [next, ...contents] = await Promise.all(prescriptions.map(one => contentOf(one, language)))
  const rows = trained.map((session, k) => ({
    ...contents[k],
    starttime: session.start,
    score: session.score,
    grade: session.precision,
    remark: session.score === highest ? best[language] : '',
  }))
  const toCome = { ...next, starttime: 0, score: 0, grade: 0, remark: '' }
  return { content: [...rows, ...Array(planned).fill(toCome)] }
}

/** What a session trains, in words. If the eyes train in turn, the first three games are the right eye's. */
async function contentOf(prescription: Prescription, language: Language) {
  const { games, patterns } = prescribed(prescription)
  const names = await Promise.all(games.map(async id => ({ name: (await aboutGame(id)).name[language] })))
  const figures = patterns.map(id => figureOf(id)?.[language] ?? id).join(language === 'en' ? ', ' : '，')
  const eachEye = prescription.train_eye === 'RIGHT_THEN_LEFT'
  return {
    type: trainingOf(prescription)[language],
    pattern: eachEye ? `${figures}；${figures}` : figures,
    game: eachEye ? [0, 1, 2, 0, 1, 2].map(place => names[place % names.length]) : names,
  }
}
