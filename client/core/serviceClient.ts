import { message } from 'antd'
import { languages } from '../../player/core/languages.ts'
import { read, readEnvelope, readList } from './answers.ts'
import { loginPassword } from './loginPassword.ts'
import { readLoginRecord, readPrescription } from './loginRecord.ts'
import { PlatformInfo } from './platform.ts'
import * as records from './records.ts'
import { forget } from './rememberedPassword.ts'
import { settings } from './settings.ts'
import { shape } from './shape.ts'
import { useStore } from './store.ts'
import { currentTexts } from './texts/index.ts'
import { VersionConfig } from './version.ts'
import { loadingOverlay } from './view.ts'

/** The service's answer to a request that succeeded. */
export interface Envelope<Data> {
  ret: 0
  msg: string
  data: Data
}

/** The service has understood a request and says no. */
export class Refusal extends Error {}

/** HTTP errors from a proxy, or from the desktop's window, that can't reach the service. */
const UNREACHABLE = [502, 503, 504]

/** The answer is an HTTP error, from the service itself or from a proxy in front of it. */
export class HttpError extends Error {
  readonly isUnreachable: boolean

  constructor(status: number) {
    const { netError } = currentTexts()
    const isUnreachable = UNREACHABLE.includes(status)
    super(isUnreachable ? netError : `${netError} (${status})`)
    this.isUnreachable = isUnreachable
  }
}

type Fields = Record<string, unknown>
type Credentials = { username: string; password: string }

interface Manner<Data> {
  /** Reads the answer's data; `fields` are those of the request. Throws if the data can't be used. */
  read?(data: unknown, fields: Fields): Data
  /** Never shows the loading overlay. */
  quiet?: boolean
  /** Shows neither the loading overlay nor a failure. Only if the login has ended, the patient is told. */
  silent?: boolean
  /** A name for a request that is repeated: the patient is told of each kind of failure only once. */
  saysOnceOf?: string
  /** The answer counts even when the login has ended meanwhile. */
  outlivesLogin?: boolean
}

const LOGIN_ENDED = 3

/** Aborted when a login begins, ends or is given up: that drops all requests but those with `outlivesLogin`. */
let login = new AbortController()

/** Drops the requests of an earlier login, or of an attempt to log in that the patient has given up. */
export function dropLogin() {
  login.abort()
  login = new AbortController()
}

useStore.subscribe((now, before) => {
  if (now.isLogin !== before.isLogin) dropLogin()
})

/** The service has ended the login. A session that runs is played to its end first, so that its score is kept. */
function endLogin(reason: string) {
  login.abort()
  const leave = () => {
    forget()
    useStore.getState().setUserInfo('')
    message.error(reason, 5)
  }
  if (!useStore.getState().training) return leave()
  const stop = useStore.subscribe(({ training }) => {
    if (training) return
    stop()
    leave()
  })
}

let pending = false

function showOverlayWhenSlow() {
  pending = true
  setTimeout(() => pending && loadingOverlay.show(), 100)
}

function hideOverlay() {
  pending = false
  loadingOverlay.hide()
}

/** A form's fields, as names and values. What lies within records and lists has a name such as a[b][0]. */
function* pairs(value: unknown, name = ''): Generator<[string, string]> {
  if (value === undefined || value === null) yield [name, '']
  else if (typeof value !== 'object') yield [name, String(value)]
  else for (const [key, member] of Object.entries(value)) yield* pairs(member, name ? `${name}[${key}]` : key)
}

/** The header that says who asks. Other modules need it, too, for requests that they send themselves. */
export const make_base_auth = (user: string, pass: string) =>
  `Basic ${btoa(String.fromCharCode(...new TextEncoder().encode(`${user}:${pass}`)))}`

function currentCredentials(): Credentials | undefined {
  const { auth, isLogin, userInfo } = useStore.getState()
  if (auth) return auth
  if (isLogin) return { username: userInfo.username, password: userInfo.verifyKey }
}

/** Stands in for `AbortSignal.any`, which not every patient's browser has. */
function firstOf(signals: AbortSignal[]) {
  const first = new AbortController()
  for (const signal of signals) {
    const abort = () => first.abort(signal.reason)
    if (signal.aborted) abort()
    signal.addEventListener('abort', abort, { signal: first.signal })
  }
  return first.signal
}

async function send(path: string, fields: Fields, credentials: Credentials | undefined, signals: AbortSignal[]) {
  const { game_lang } = useStore.getState()
  const body = new URLSearchParams([
    ...pairs({
      ...fields,
      source: PlatformInfo.source,
      language: languages[game_lang],
      local_version: VersionConfig.version,
      time: Math.trunc(Date.now() / 1000),
      os: await PlatformInfo.os,
    }),
  ])
  const response = await fetch(PlatformInfo.api + path, {
    method: 'POST',
    body,
    headers: credentials && { Authorization: make_base_auth(credentials.username, credentials.password) },
    // Without `omit` the browser itself would ask for a login when the service refuses this one.
    credentials: credentials && 'omit',
    signal: firstOf([AbortSignal.timeout(30_000), ...signals]),
  })
  // This status means success without data. Any other empty answer may be a failure.
  if (response.status === 204) return { ret: 0, msg: '', data: undefined }
  const answer = async () => readEnvelope(await response.text())
  if (response.ok) {
    const envelope = await answer()
    if (Number.isNaN(envelope.ret)) throw new SyntaxError('The answer says neither yes nor no')
    return envelope
  }
  // Some services also refuse with an HTTP error.
  const refusal = response.status < 500 && (await answer().catch(() => undefined))
  if (refusal && refusal.ret > 0) return refusal
  throw new HttpError(response.status)
}

const failureText = (failure: unknown) => {
  if (failure instanceof DOMException && failure.name === 'TimeoutError') return currentTexts().netTimeout
  // Without a connection `fetch` throws a TypeError. An answer that can't be read gives a SyntaxError.
  if (failure instanceof TypeError || failure instanceof SyntaxError) return currentTexts().netError
  return failure instanceof Error ? failure.message : String(failure)
}

/** Failures of repeated requests that the patient has already been told of. */
const said = new Set<string>()

/** Asks the service. A failure is thrown, and shown here unless `silent`: callers add no message of their own. */
async function ask<Data>(
  path: string,
  fields: Fields = {},
  { read, quiet, silent, saysOnceOf, outlivesLogin }: Manner<Data> = {},
  credentials = currentCredentials(),
): Promise<Envelope<Data>> {
  const { signal } = login
  if (!quiet && !silent) showOverlayWhenSlow()
  const say = (text: string, seconds: number) => {
    const reason = `${saysOnceOf}: ${text}`
    if (silent || said.has(reason)) return
    if (saysOnceOf) said.add(reason)
    message.error(text, seconds)
  }

  const answer = await send(path, fields, credentials, outlivesLogin ? [] : [signal])
    .then(answer => (answer.ret === 0 && read ? { ...answer, data: read(answer.data, fields) } : answer))
    .catch(failure => {
      if (!signal.aborted) say(failureText(failure), 1)
      throw failure
    })
    .finally(hideOverlay)
  if (answer.ret === 0) return answer as Envelope<Data>

  const text = answer.msg || 'Error'
  if (!signal.aborted) {
    if (answer.ret === LOGIN_ENDED && useStore.getState().isLogin) endLogin(text)
    else say(text, 5)
  }
  throw new Refusal(text)
}

const call =
  <Data = unknown>(path: string, manner?: Manner<Data>) =>
  (fields?: Fields, more?: Pick<Manner<Data>, 'silent' | 'saysOnceOf'>) =>
    ask<Data>(path, fields, { ...manner, ...more })

const versions = () => {
  const { game_3d, current_assets_version } = useStore.getState()
  return { game3d: game_3d, local_assets_version: current_assets_version }
}

export const ApiClient = {
  /** Logs in. Unless the service refuses the credentials, they serve for later requests, too. */
  async verifyCredentials({ username, password }: Credentials) {
    dropLogin()
    const auth = { username, password: loginPassword(username, password, settings.salt) }
    const fields = { login: 1, ignore_exception: 0, screen: PlatformInfo.screenSize, agree_agreement: 1, ...versions() }
    const read = (data: unknown) => readLoginRecord(data, { username })
    const answer = await ask('mobilepatient/verify_credentials', fields, { read }, auth)
    useStore.getState().setAuth(auth)
    return answer
  },
  /** Fetches the login record anew. With `toTrain` it throws if the prescription can't be understood. */
  refreshCredentials({ silent = false, toTrain = false } = {}) {
    const { userInfo } = useStore.getState()
    const read = (data: unknown) => (toTrain ? readPrescription : readLoginRecord)(data, userInfo)
    return ask('mobilepatient/verify_credentials', { login: 0, ...versions() }, { read, silent })
  },

  heartTime: call('mobilepatient/hearttime', { quiet: true }),
  startTraining: call('mobilepatient/start', { quiet: true }),
  updateRecipe: call('mobilepatient/update_recipe', {
    // Odd data mustn't count as a failure: the service has taken the score all the same.
    read: data => shape(data, records.verdict),
    quiet: true,
    outlivesLogin: true,
  }),
  hitEgg: call('mobilepatient/hit_egg', { read: data => shape(data, { score: 0 }) }),
  logout: call('mobilepatient/logout'),
  getLoginQrCode: call('../api/qrcode.php', { read: read(records.loginCode), quiet: true }),
  getResetCode: call('findpassword/code'),
  submitPasswordReset: call('findpassword/index'),

  updateInfo: call('mobilepatient/update_info'),
  updatePassword: call('mobilepatient/update_password'),
  getBill: call('mobilepatient/bill', { read: read([records.bill]) }),
  sendFeedback: call('mobilepatient/feedback'),
  getGameContent: call('gamecontent/game'),

  getCaseHistory: call('casehistory/content', { read: readList(records.medicalRecord) }),
  getTrainRecord: call('casehistory/train_record', { read: readList(records.session) }),
  getSightUpStat: call('casehistory/sight_up_stat', { read: read([records.sightStat]) }),
  getScoreStat: call('casehistory/score_stat', { read: read([records.scoreStat]) }),
  getTrainCalendar: call('casehistory/train_calendar', { read: read(records.calendar) }),

  getNotices: call('notice/index', { read: readList(records.notice) }),
  readNotice: call('notice/read'),
  getBaikeList: call('baike/index', { read: readList(records.articleEntry) }),
  getBaikeContent: call('baike/content', { read: read(records.article) }),
  getTopDiligent: call('top/diligent', { read: read(records.standings) }),
  getTopWeekScore: call('top/week_score', { read: read(records.standings) }),
  getTopSightUp: call('top/sight_up', { read: read(records.standings) }),
  addQuestion: call('bbs/add'),
  getHotQuestions: (fields: Fields = {}, more?: Pick<Manner<unknown>, 'silent'>) =>
    ask('bbs/hot', fields, { read: readList(records.question), quiet: !!fields.q, ...more }),
  getMyQuestions: call('bbs/my', { read: readList(records.question) }),

  getPatientScores: call('mall/patient_scores', { read: readList(records.eggRecord, { score: 0 }) }),
  getGoodsList: call('mall/goods_list', { read: readList(records.goods, { score: 0 }) }),
  getOrderList: call('mall/order_list', { read: readList(records.order) }),
  addOrder: call('mall/order_add'),
}
