import { games } from './games.ts'
import { type Details, LMV } from './lmv.ts'

const firstHalf = () => (LMV.train_index === 1 ? LMV.train_totaltime[0] / 1000 : 0)

const recordOf = (gid?: string) => LMV.report_data.find(record => record.gid === gid)

/** Opens a record for each game of the session: one, even if both halves have the game. */
export function openReport(ids: string[]) {
  for (const id of ids) {
    const { gid } = games[id].info.report
    if (!recordOf(gid)) LMV.report_data.push({ gid, upgrade: [], downgrade: [], details: [], name: id })
  }
}

/** Opens the record of a round; `time` counts from the start of the session's first half. */
export function openDetails(game: string): Details {
  return {
    ...games[game].info.report,
    time: Math.ceil(LMV.train_elapsed / 1000) + firstHalf(),
    precision: LMV.game_precision,
  }
}

/** Puts the running round into its game's report. `round` rounds its seconds: down at the end of a half, else up. */
export function closeDetails(elapsed: number, round: (seconds: number) => number) {
  const { gid, ...details } = LMV.game_data_details
  if (!gid) return
  const duration = round(elapsed / 1000) - (details.time ?? 0) + firstHalf()
  recordOf(gid)?.details.push({ ...details, duration, score: LMV.game_grade_score })
}

/** Notes the precision before and after a grade. The new precision counts once the grade panel has gone. */
export function noteLevelChange(list: 'upgrade' | 'downgrade') {
  const { gid, precision } = LMV.game_data_details
  const half = LMV.train_totaltime[LMV.train_index] / 1000
  const time = Math.min(Math.ceil(LMV.train_elapsed / 1000) + LMV.game_grade_time / 1000, half)
  recordOf(gid)?.[list].push([time, `${precision}-${LMV.game_precision}`])
}
