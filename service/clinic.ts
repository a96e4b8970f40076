import { randomUUID } from 'node:crypto'
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Chart } from './chart.ts'
import { catchUp, startDayAnew } from './days.ts'
import { type Patient, patients, usual } from './patients.ts'

export const folder = process.env.LUMIVO_DATA ?? '.data'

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
 * Opens a patient's chart, lets `work` read and change it, and saves it. All of that happens in one go, so that
 * requests at the same moment can't lose each other's changes. `enrolled` changes the patient's data, or adds a new
 * patient. Without it the result for unknown patients is undefined.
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
  // A patient who is new, or gets another course, begins without earlier sessions.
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
