import { parseTime } from '../../core/parseTime.ts'
import type { SessionRecord } from '../../core/records.ts'

export const isTrained = ({ starttime }: SessionRecord) => starttime > 0

/** The service finds a session's report by its day, and its place among that day's sessions. */
export function reportOf(sessions: SessionRecord[], place: number) {
  const dayOf = (session?: SessionRecord) =>
    session && isTrained(session) && parseTime(session.starttime, '{y}-{m}-{d}')
  const date = dayOf(sessions[place]) || ''
  // Services take the very first session of a course for the second of its day, unless another follows on that day.
  const isSecond = place === 0 ? dayOf(sessions[1]) !== date : dayOf(sessions[place - 1]) === date
  return { date, index: isSecond ? 1 : 0 }
}
