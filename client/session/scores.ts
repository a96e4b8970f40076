import type { Score } from '../../player/core/host.ts'
import type { Verdict } from '../core/records.ts'
import { ApiClient, HttpError } from '../core/serviceClient.ts'
import { isSameScore, type PendingScore, useStore } from '../core/store.ts'
import { reloadPage } from './home/prescription.ts'

const RETRY = 3000
const LONGEST_RETRY = 60_000

const kept = (): PendingScore[] => useStore.getState().LMVInfo?.last_score ?? []

function keep(last_score: PendingScore[]) {
  const { LMVInfo, setLMVInfo } = useStore.getState()
  setLMVInfo({ ...LMVInfo, last_score })
}

const verdicts = new Map<number | undefined, (verdict: Verdict) => void>()

/** Keeps a session's score until the service has taken it, however long that is, and then gives its verdict. */
export function uploadScore(username: string, { score, precision, report_data = [] }: Score) {
  const finished = Date.now()
  keep([...kept(), { username, finished, score, precision, report_data }])
  sendScores()
  return new Promise<Verdict>(resolve => verdicts.set(finished, resolve))
}

/** The oldest waiting score of the patient who is logged in, but for those in `refused`. None while a session runs. */
function nextScore(refused: PendingScore['finished'][] = []) {
  const { isLogin, training, userInfo } = useStore.getState()
  if (!isLogin || training) return undefined
  return kept().find(({ username, finished }) => username === userInfo.username && !refused.includes(finished))
}

/** Settles once the service has answered every score that was sent during a session. */
let reported: Promise<unknown> = Promise.resolve()

/** Sends the score of a running session. If that fails it's dropped: the next one follows soon. */
export function reportScore({ score, precision }: Score) {
  reported = Promise.allSettled([reported, ApiClient.updateRecipe({ score, rank: precision })])
}

const total = (report: PendingScore['report_data']) =>
  report.flatMap(({ details }) => details ?? []).reduce((sum, { score }) => sum + (score ?? 0), 0)

const nameOf = ({ username, finished }: PendingScore) => `score ${username} ${finished}`

const isAway = (failure: unknown) =>
  failure instanceof TypeError || // no connection
  failure instanceof DOMException || // no answer in time
  (failure instanceof HttpError && failure.isUnreachable)

/**
 * Returns the service's answer, nothing if it can't be reached, or "refused". A score may only be deleted on this
 * machine once the service says that it has taken it. Otherwise:
 * - The service can't be reached: all scores wait, and keep their order.
 * - The login has ended: all scores wait for the patient's next login.
 * - The service refuses, fails, or can't be understood: perhaps only because of this score, so the next one is sent.
 */
async function sendFinal(pending: PendingScore) {
  const { score, precision, report_data: report } = pending
  const form = { score: report.length ? total(report) : score, rank: precision, detail: JSON.stringify(report) }
  try {
    return await ApiClient.updateRecipe(form, { saysOnceOf: nameOf(pending) })
  } catch (failure) {
    return isAway(failure) ? undefined : 'refused'
  }
}

/**
 * Like `sendFinal`, but does nothing if another window is sending this score. Once the service has taken it, other
 * windows stay locked out until this one closes: they may learn late that the score is gone.
 */
function sendAlone(score: PendingScore) {
  if (!navigator.locks) return sendFinal(score) // pages from another computer have none over plain HTTP
  return new Promise<Awaited<ReturnType<typeof sendFinal>>>(resolve => {
    const send = async (lock: Lock | null) => {
      const answer = lock ? await sendFinal(score) : undefined
      resolve(answer)
      if (typeof answer === 'object') await new Promise(() => {})
    }
    // Pages that may store nothing get no locks, either.
    navigator.locks.request(nameOf(score), { ifAvailable: true }, send).catch(() => resolve(sendFinal(score)))
  })
}

let sending: Promise<boolean> | undefined
let retry: ReturnType<typeof setTimeout> | undefined
/** Milliseconds until scores that couldn't be sent are tried again. Doubles each time, up to `LONGEST_RETRY`. */
let patience = RETRY
/** When sending last failed, or else when the page opened. Scores finished before then have had to wait. */
let smoothSince = Date.now()
/** Whether the prescription on the screen is older than a score that had to wait and that the service has now taken. */
let isOutdated = false

/**
 * Sends waiting scores, one after the other, and tries again later if any are left. Then fetches the prescription anew
 * if it's outdated; returns false if that fails.
 */
export function sendScores() {
  sending ??= send()
  return sending
}

async function send() {
  clearTimeout(retry)
  if (useStore.getState().unkept.length) keep(kept()) // the storage may have got room meanwhile
  // A running score that arrived after the final one would open a new session. The wait also lets the code that ends a
  // login or a session finish first.
  await reported
  const refused: PendingScore['finished'][] = []
  for (let score = nextScore(); score; score = nextScore(refused)) {
    const { finished } = score
    const answer = await sendAlone(score)
    if (typeof answer === 'object') {
      keep(kept().filter(other => !isSameScore(other, score)))
      verdicts.get(finished)?.(answer.data)
      verdicts.delete(finished)
      isOutdated ||= !finished || finished <= smoothSince
      continue
    }
    smoothSince = Date.now()
    if (!answer) break
    refused.push(finished) // so that the scores after it get their turn
  }
  sending = undefined
  if (isOutdated) isOutdated = !(await reloadPage())
  // Asks only now: a session may have begun during `reloadPage`, and waiting scores aren't sent while it runs.
  if (nextScore()) {
    retry = setTimeout(sendScores, patience)
    patience = Math.min(2 * patience, LONGEST_RETRY)
  } else patience = RETRY
  return !isOutdated
}

useStore.subscribe((now, before) => {
  const loggedIn = now.isLogin && !before.isLogin
  const trained = before.training && !now.training
  if (loggedIn || trained) sendScores()
})
sendScores()
