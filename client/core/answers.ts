import type { TrainCalendar } from '../layout/calendar/days.ts'
import type { Standings } from '../pages/rank/Ranking.tsx'
import { isNothing, isRecord } from './shape.ts'

/** A part of a longer list. */
export interface List<Entry> {
  /** Of the whole list. */
  total: number | string
  content: Entry[]
}

/** What is null has no value: a record is without that field then, and a list without that entry. */
function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter(entry => entry !== null).map(withoutNulls)
  if (!isRecord(value)) return value ?? undefined
  const fields = Object.entries(value).filter(([, field]) => field !== null)
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutNulls(field)]))
}

/** Takes an answer that has at least what nothing can be shown without. */
export const readIf =
  <Data>(isWhole: (answer: Data) => boolean) =>
  (data: unknown) => {
    const answer = withoutNulls(data) as Data
    if (!isWhole(answer)) throw new SyntaxError('The answer is incomplete')
    return answer
  }

/** Services leave out a list without entries. */
export const readEntries = <Entry>(data: unknown) => readIf<Entry[]>(Array.isArray)(data ?? [])

/** So they do with the record around it. */
const readRecord = (data: unknown) => readIf<Record<string, unknown>>(isRecord)(isNothing(data) ? {} : data)

export function readList<Data extends Partial<List<unknown>>>(data: unknown) {
  const list = readRecord(data)
  const content = readEntries(list.content)
  if (content.length) return { ...list, content } as Data
  // One that counts entries and has none at all isn't empty: something went wrong.
  if (!list.content && Number(list.total)) throw new SyntaxError('The answer has lost its list')
  return { total: 0, ...list, content } as unknown as Data
}

export function readStandings(data: unknown) {
  const { hospital, all } = readRecord(data)
  const [own, every] = [hospital, all].map(readRecord).map(scope => ({ ...scope, list: readEntries(scope.list) }))
  return { hospital: own, all: every } as Standings
}

/** Before the first session there are no days. */
export const readCalendar = readIf<TrainCalendar>(
  answer => isRecord(answer) && typeof (answer.content ?? {}) === 'object',
)
