import { randomUUID } from 'node:crypto'
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { catchUp, type Session, startDayAnew } from './days.ts'
import type { Order } from './mall.ts'
import { type Patient, patients, usual } from './patients.ts'
import type { Asked } from './questions.ts'

export const folder = process.env.LUMIVO_DATA ?? '.data'

/** What the clinic remembers of a patient, one file for each. */
export interface Chart {
  /** What has changed since the patient's row in patients.ts was written. */
  changes: Partial<Patient>
  /** The password of a running login, empty when there is none. */
  key: string
  sessions: Session[]
  /** The last day whose sessions are written down. */
  day: string
  /** A golden egg waits to be broken. */
  eggWaits: boolean
  eggs: { time: number; points: number }[]
  readNotices: string[]
  /** What golden eggs were spent on, oldest first; not there before somebody has asked. */
  orders?: Order[]
  /** What the patient has asked customer service, oldest first. */
  questions?: Asked[]
  /** What the patient thinks of the program. */
  opinions?: string[]
  /** How the service misbehaves towards this patient, by path or '*'. */
  trouble: Record<string, Trouble>
}

/**
 * Answers after so many milliseconds; takes nothing in; takes it in and loses the answer; refuses; ends the login. Fields
 * are said in place of the true ones, or left out where they're null.
 */
export type Trouble = number | 'down' | 'lost' | 'refused' | 'ended' | Record<string, unknown>

const blank: Chart = {
  changes: {},
  key: '',
  sessions: [],
  day: '',
  eggWaits: false,
  eggs: [],
  readNotices: [],
  trouble: {},
}

function readChart(file: string): Chart | undefined {
  try {
    return JSON.parse(readFileSync(file, 'utf8'))
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return undefined
    throw error
  }
}

/**
 * Opens a patient's chart, lets `work` read and change it, and keeps it. All of it happens in one go, so that
 * requests at the same moment can't lose each other's changes. Unknown patients give nothing, unless `enrolled`
 * says what is to be so of them from now on.
 */
export function withChart<T>(
  username: string,
  work: (patient: Patient, chart: Chart) => T,
  enrolled?: Partial<Patient>,
): T | undefined {
  if (!/^\w{1,11}$/.test(username)) return undefined
  const file = join(folder, `${username}.json`)
  const row = patients.find(patient => patient.username === username)
  const chart = readChart(file) ?? (row || enrolled ? structuredClone(blank) : undefined)
  if (!chart) return undefined

  Object.assign(chart.changes, enrolled)
  // In another course, or just enrolled, the patient has another past.
  if (enrolled?.period || enrolled?.isNew !== undefined) Object.assign(chart, { sessions: [], day: '' })
  if (enrolled?.today) startDayAnew(chart)
  const patient = { ...usual, ...row, ...chart.changes, username }
  catchUp(patient, chart)
  const result = work(patient, chart)

  mkdirSync(folder, { recursive: true })
  const draft = `${file}.${randomUUID()}`
  writeFileSync(draft, JSON.stringify(chart, null, 2))
  renameSync(draft, file)
  return result
}
