import { expect, test } from 'vitest'
import type { SessionRecord } from '../../core/records.ts'
import { reportOf } from './sessions.ts'

const at = (day: number, hour: number) =>
  ({ starttime: day && new Date(2024, 0, day, hour).getTime() / 1000 }) as SessionRecord

test.each([
  ['the first of two on its day', [at(4, 8), at(5, 8), at(5, 17)], 1, 0],
  ['the second of two on its day', [at(4, 8), at(5, 8), at(5, 17)], 2, 1],
  ['the first of all, with a second on its day', [at(5, 8), at(5, 17)], 0, 0],
  ['the first of all, alone on its day', [at(5, 8), at(6, 8)], 0, 1],
  ['the first of all, before the next was trained', [at(5, 8), at(0, 0)], 0, 1],
])('the report of a session is found: %s', (_, sessions, place, index) => {
  expect(reportOf(sessions, place)).toEqual({ date: '2024-01-05', index })
})
