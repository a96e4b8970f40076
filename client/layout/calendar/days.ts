import type { Dayjs } from 'dayjs'
import { type DayRecord, dayRecord, type TrainCalendar } from '../../core/records.ts'
import { shape } from '../../core/shape.ts'

export interface Cell extends DayRecord {
  day: Dayjs
  isInMonth: boolean
  isPast: boolean
  /** Whether the treatment had begun by this day. */
  hasBegun: boolean
  doublesEggs: boolean
}

const keyOf = (day: Dayjs) => day.format('YYYYMMDD')

export const recordOf = (content: TrainCalendar['content'], day: Dayjs) => shape(content[keyOf(day)], dayRecord)

/** The day whose golden eggs the current streak will double: its seventh, if no day is missed from today on. */
export function doubleEggDay(content: TrainCalendar['content'], today: Dayjs) {
  const isTrained = (day: Dayjs) => recordOf(content, day).already > 0
  let streak = 0
  while (streak < 7 && isTrained(today.subtract(streak + 1, 'day'))) streak++

  const isOver = isTrained(today) ? streak >= 6 : streak === 0 || streak === 7
  return isOver ? undefined : today.add(6 - streak, 'day')
}

/** The weeks of a month, from Sunday to Saturday, filled up with the days around it. */
export function monthGrid(month: Dayjs, content: TrainCalendar['content'], today: Dayjs): Cell[][] {
  const first = month.startOf('month')
  const begin = Object.keys(content).sort()[0]
  const double = doubleEggDay(content, today)
  const weeks = Math.ceil((first.day() + first.daysInMonth()) / 7)
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const day = first.add(week * 7 + weekday - first.day(), 'day')
      return {
        ...recordOf(content, day),
        day,
        isInMonth: day.isSame(first, 'month'),
        isPast: day.isBefore(today, 'day'),
        hasBegun: keyOf(day) >= begin,
        doublesEggs: !!double?.isSame(day, 'day'),
      }
    }),
  )
}
