import { randomUUID } from 'node:crypto'
import { setTimeout } from 'node:timers/promises'
import { Hono } from 'hono'
import { loginPassword } from '../client/core/loginPassword.ts'
import { settings } from '../client/core/settings.ts'
import { beforeLogin, calls, wrongPhone } from './calls.ts'
import type { Chart } from './chart.ts'
import { withChart } from './clinic.ts'
import { demo } from './demo.ts'
import type { Patient } from './patients.ts'
import { phone } from './phone.ts'
import { pictures } from './pictures.ts'
import { testPlatform } from './test-platform.ts'
import { languageFromTag, Refusal, Remark, texts } from './texts.ts'
import { updates } from './updates.ts'

const refusals = {
  wrongLogin: new Refusal(texts('用户名或密码错误', 'Wrong account name or password')),
  loginEnded: new Refusal(texts('登录已失效，请重新登录', 'Your login has ended, please log in again'), 3),
  busy: new Refusal(texts('服务繁忙，请稍后再试', 'The service is busy, please try again later')),
}

export const app = new Hono()
  .basePath('/netserver')
  .route('/demo', demo)
  .route('/pictures', pictures)
  .route('/updates', updates)
  .route('/', phone)
  .route('/', testPlatform)

app.post('/patient/index.php/:family/:name', async c => {
  const path = `${c.req.param('family')}/${c.req.param('name')}`
  const call = calls[path]
  if (!call) return c.notFound()
  const fields = await c.req.parseBody()
  const language = languageFromTag(fields.language)
  const needsLogin = !beforeLogin.includes(path)
  const { username, password } = needsLogin
    ? credentials(c.req.header('authorization'))
    : { username: String(fields.username), password: '' }

  const trouble = withChart(username, (_, chart) => meetTrouble(chart, path))
  if (typeof trouble === 'number') await setTimeout(trouble)
  if (trouble === 'down') return c.text('The clinic is closed', 503)
  try {
    const data = withChart(username, (patient, chart) => {
      if (needsLogin) admit(patient, chart, password, fields.login === '1')
      if (trouble === 'refused') throw refusals.busy
      return { answer: call({ patient, chart, fields, language }) }
    })
    if (!data) throw needsLogin ? refusals.wrongLogin : wrongPhone
    const answer = await data.answer
    if (trouble === 'lost') return c.text('The answer got lost', 504)
    if (answer instanceof Remark) return c.json({ ret: 0, msg: answer.texts[language], data: null })
    return c.json({ ret: 0, msg: '', data: typeof trouble === 'object' ? patch(answer, trouble) : (answer ?? null) })
  } catch (error) {
    if (!(error instanceof Refusal)) throw error
    return c.json({ ret: error.ret, msg: error.texts[language], data: null })
  }
})

function credentials(authorization = '') {
  const pair = Buffer.from(authorization.replace(/^Basic /, ''), 'base64').toString()
  const colon = pair.indexOf(':')
  return { username: pair.slice(0, colon), password: pair.slice(colon + 1) }
}

/** A login needs the patient's password; later calls may also use the key that the login gave out. */
function admit(patient: Patient, chart: Chart, password: string, isLogin: boolean) {
  const own = password === loginPassword(patient.username, patient.password, settings.salt)
  if (isLogin && !own) throw refusals.wrongLogin
  if (isLogin) chart.key ||= randomUUID()
  else if (!chart.key || !(own || password === chart.key)) throw refusals.loginEnded
}

function meetTrouble(chart: Chart, path: string) {
  const trouble = chart.trouble[path] ?? chart.trouble['*']
  if (trouble === 'ended') {
    chart.key = ''
    chart.trouble = {}
  }
  return trouble
}

/** Applies `changes` as a JSON merge patch: null leaves a field out. */
function patch(value: unknown, changes: unknown): unknown {
  if (typeof changes !== 'object' || !changes || Array.isArray(changes)) return changes
  const record: Record<string, unknown> = { ...(value as object) }
  for (const [name, change] of Object.entries(changes)) {
    if (change === null) delete record[name]
    else record[name] = patch(record[name], change)
  }
  return record
}
