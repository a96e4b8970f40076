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
