import { parseTime } from '../../core/parseTime.ts'
import type { SessionRecord } from '../../core/records.ts'

export const isTrained = ({ starttime }: SessionRecord) => starttime > 0

/** By its day and its place within it, the service finds the report of a session. */
export function reportOf(sessions: SessionRecord[], place: number) {
  const dayOf = (session?: SessionRecord) =>
    session && isTrained(session) && parseTime(session.starttime, '{y}-{m}-{d}')
  const date = dayOf(sessions[place]) || ''
  const isSecond = place === 0 ? dayOf(sessions[1]) !== date : dayOf(sessions[place - 1]) === date
  return { date, index: isSecond ? 1 : 0 }
}
