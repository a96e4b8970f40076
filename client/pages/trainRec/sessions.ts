import { parseTime } from '../../core/parseTime.ts'

export interface SessionRecord {
  /** What kind of training, as the patient reads it. */
  type: string
  /** The first three for the right eye, or for the only one that is trained; the others for the left. */
  game: { name: string }[]
  /** Names, those for the left eye after a "；". */
  pattern: string
  /** Seconds since 1970; 0 when it hasn't been trained. */
  starttime: number | string
  score: number | string
  grade: number | string
  remark: string
}

export const isTrained = ({ starttime }: SessionRecord) => Number(starttime) > 0

/** By its day and its place within it, the service finds the report of a session. */
export function reportOf(sessions: SessionRecord[], place: number) {
  const dayOf = (session?: SessionRecord) =>
    session && isTrained(session) && parseTime(session.starttime, '{y}-{m}-{d}')
  const date = dayOf(sessions[place]) || ''
  const isSecond = place === 0 ? dayOf(sessions[1]) !== date : dayOf(sessions[place - 1]) === date
  return { date, index: isSecond ? 1 : 0 }
}
