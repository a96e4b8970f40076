import { ApiClient } from '../core/serviceClient.ts'
import { type PendingScore, useStore } from '../core/store.ts'
import { reloadPage } from './home/prescription.ts'

/** What the player says at the end of a session. */
export interface FinishContent {
  score: number
  precision: number
  report_data: { details?: { score?: number }[] }[]
}

/** The service's word on a session: whether it won an egg, and how many of a hundred patients it beat. */
export interface Verdict {
  is_hit_egg: number
  win: number
}

/** A kept score, known by the moment its session ended. */
type KeptScore = PendingScore & { finished?: number }

const RETRY = 3000

const kept = (): KeptScore[] => useStore.getState().LMVInfo?.last_score ?? []

function keep(last_score: KeptScore[]) {
  const { LMVInfo, setLMVInfo } = useStore.getState()
  setLMVInfo({ ...LMVInfo, last_score })
}

const verdicts = new Map<number | undefined, (verdict: Verdict) => void>()

/** Keeps a session's score until the service has taken it, however long that is, and then gives its verdict. */
export function uploadScore({ score, precision, report_data }: FinishContent) {
  const finished = Date.now()
  keep([...kept(), { username: useStore.getState().userInfo.username, finished, score, precision, report_data }])
  sendScores()
  return new Promise<Verdict>(resolve => verdicts.set(finished, resolve))
}

/** The oldest score of the patient who is logged in. While a session runs, the others wait. */
function nextScore() {
  const { isLogin, training, userInfo } = useStore.getState()
  return isLogin && !training ? kept().find(({ username }) => username === userInfo.username) : undefined
}

/** Running scores that the service may still be busy with. */
let reported: Promise<unknown> = Promise.resolve()

/** Tells the service how the session goes. One that fails is dropped: the next follows soon. */
export function reportScore({ score, precision }: Pick<FinishContent, 'score' | 'precision'>) {
  reported = Promise.allSettled([reported, ApiClient.updateRecipe({ score, rank: precision })])
}

const total = (report: FinishContent['report_data']) =>
  report.flatMap(({ details }) => details ?? []).reduce((sum, { score }) => sum + (score ?? 0), 0)

let sending: Promise<void> | undefined
let retry: ReturnType<typeof setTimeout> | undefined
/** A score that is no younger than this has had to wait. */
let smoothSince = Date.now()

/** Sends what waits, one after the other, up to the first failure; after a while it tries again. */
export function sendScores() {
  sending ??= send()
  return sending
}

/**
 * What the service answers, unless it fails or another of the patient's windows is at the same score. After an answer
 * the others stay locked out for as long as this window is open: they may learn late that the score is gone.
 */
function alone<Answer>(name: string, ask: () => Promise<Answer>) {
  const attempt = () => ask().catch(() => undefined)
  if (!navigator.locks) return attempt() // browsers have them over HTTPS only
  return new Promise<Answer | undefined>(resolve => {
    navigator.locks.request(name, { ifAvailable: true }, async lock => {
      const answer = lock ? await attempt() : undefined
      resolve(answer)
      if (answer) await new Promise(() => {})
    })
  })
}

async function send() {
  clearTimeout(retry)
  // A running score that arrived after the final one would open a new session. Meanwhile, whoever ends a login or a
  // session finishes doing so.
  await reported
  let isLate = false
  for (let score = nextScore(); score; score = nextScore()) {
    const { finished, username, precision, report_data } = score
    const report = report_data as FinishContent['report_data']
    const form = {
      score: report.length ? total(report) : score.score,
      rank: precision,
      detail: JSON.stringify(report),
    }
    const answer = await alone(`score ${username} ${finished}`, () => ApiClient.updateRecipe(form))
    if (!answer) {
      smoothSince = Date.now()
      retry = setTimeout(sendScores, RETRY)
      break
    }
    keep(kept().filter(other => other.finished !== finished || other.username !== username))
    verdicts.get(finished)?.(answer.data)
    verdicts.delete(finished)
    isLate ||= !finished || finished <= smoothSince
  }
  sending = undefined
  if (isLate) reloadPage()
}

useStore.subscribe((now, before) => {
  const loggedIn = now.isLogin && !before.isLogin
  const trained = before.training && !now.training
  if (loggedIn || trained) sendScores()
})
sendScores()
