import type { Dayjs } from 'dayjs'

/** What the service tells about a day: trainings done, and trainings still due. */
export interface DayRecord {
  already: number
  remain: number
}

export interface TrainCalendar {
  /** Golden eggs that the patient owns. */
  score: number
  train_total_days: number
  train_flag_days: number
  train_no_days: number
  /** First and last month of the treatment, such as "202403". */
  begin_month: string
  end_month: string
  today_score: number
  /** By the day, such as "20240307". */
  content: Record<string, DayRecord>
}

export interface Cell extends DayRecord {
  day: Dayjs
  isInMonth: boolean
  isPast: boolean
  doublesEggs: boolean
}

const untrained: DayRecord = { already: 0, remain: 0 }

export const recordOf = (content: TrainCalendar['content'], day: Dayjs) => content[day.format('YYYYMMDD')] ?? untrained

/** The seventh day of the streak that runs, with today as its next day: there the golden eggs are doubled. */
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
        doublesEggs: !!double?.isSame(day, 'day'),
      }
    }),
  )
}
