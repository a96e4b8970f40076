import dayjs from 'dayjs'
import { describe, expect, test } from 'vitest'
import type { DayRecord } from '../../core/records.ts'
import { doubleEggDay, monthGrid } from './days.ts'

const today = dayjs('2024-03-15')
const done: DayRecord = { already: 1, remain: 0 }

/** The records of a patient who trained on these days: 0 is today, 1 yesterday. */
const trainedAgo = (...days: number[]) =>
  Object.fromEntries(days.map(ago => [today.subtract(ago, 'day').format('YYYYMMDD'), done]))

describe('the seventh day of the streak doubles the eggs', () => {
  test.each([
    ['nothing yet', [], undefined],
    ['only today', [0], 6],
    ['two days before today', [1, 2], 4],
    ['two days and today', [0, 1, 2], 4],
    ['a gap yesterday', [2, 3, 4], undefined],
    ['six days', [1, 2, 3, 4, 5, 6], 0],
    ['six days and today', [0, 1, 2, 3, 4, 5, 6], undefined],
    ['seven days', [1, 2, 3, 4, 5, 6, 7], undefined],
    ['seven days and today', [0, 1, 2, 3, 4, 5, 6, 7], undefined],
  ])('its date follows from the days trained so far: %s', (_, days, ahead) => {
    const expected = ahead === undefined ? undefined : today.add(ahead, 'day').format('YYYYMMDD')
    expect(doubleEggDay(trainedAgo(...days), today)?.format('YYYYMMDD')).toBe(expected)
  })
})

test.each([
  ['2024-03-31', 6, 25, 6],
  ['2024-09-01', 5, 1, 5],
  ['2026-02-01', 4, 1, 28],
])('the month of %s is shown in whole weeks, from Sunday to Saturday', (month, weeks, first, last) => {
  const grid = monthGrid(dayjs(month), {}, today)
  expect(grid).toHaveLength(weeks)
  expect(grid[0][0].day.date()).toBe(first)
  expect(grid.at(-1)?.[6].day.date()).toBe(last)
})

test('a day knows its record, its month and whether it is over', () => {
  const cells = monthGrid(today, trainedAgo(1), today).flat()
  const on = (date: string) => cells.find(({ day }) => day.isSame(date, 'day'))
  expect(on('2024-03-14')).toMatchObject({ ...done, isPast: true, hasBegun: true, isInMonth: true })
  expect(on('2024-03-15')).toMatchObject({ already: 0, isPast: false })
  expect(on('2024-02-29')).toMatchObject({ isPast: true, hasBegun: false, isInMonth: false })
})
