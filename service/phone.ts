import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { renderSVG } from 'uqr'
import { loginRecord, textMessageCode } from './calls.ts'
import { withChart } from './clinic.ts'
import { languageFromTag, texts } from './texts.ts'

const LIFETIME = 120_000

/** The QR codes that login pages show now, and who has scanned them. Each code begins with the page's language. */
const codes = new Map<string, { username?: string }>()

const outdated = texts('二维码已过期', 'The code has expired')

/** Logins with a code that a phone scans. No phone reaches the demonstration, so a button stands in for the phone. */
export const phone = new Hono()

phone.post('/patient/api/qrcode.php', async c => {
  const { language } = await c.req.parseBody()
  const scene_id = `${language}:${randomUUID()}`
  codes.set(scene_id, {})
  setTimeout(() => codes.delete(scene_id), LIFETIME).unref()
  const url = `data:image/svg+xml,${encodeURIComponent(renderSVG(`lumivo-demonstration:${scene_id}`))}`
  return c.json({ ret: 0, msg: '', data: { url, scene_id } })
})

phone.post('/patient/index.php/mobilepatient/verify_qrcode', async c => {
  const fields = await c.req.parseBody()
  const scene_id = String(fields.scene_id)
  const language = languageFromTag(scene_id.split(':')[0])
  const code = codes.get(scene_id)
  if (!code) return c.json({ ret: 311, msg: outdated[language], data: null })
  if (!code.username) return c.json({ ret: 1, msg: '', data: null })
  const login = withChart(code.username, (patient, chart) => {
    chart.key ||= randomUUID()
    return { record: loginRecord({ patient, chart, fields, language }) }
  })
  return c.json({ ret: 0, msg: '', data: await login!.record })
})

phone.post('/demo/scan/:scene', c => {
  const code = codes.get(c.req.param('scene'))
  const username = withChart(c.req.query('username') ?? 'demo', patient => patient.username)
  if (!code || !username) return c.body(null, 404)
  code.username = username
  return c.body(null, 204)
})

/** The passwords and codes that the login page tells visitors, as they are at the moment. */
phone.get('/demo/ways-in', c => {
  const account = withChart('demo', ({ username, password }) => ({ username, password }))
  const reset = withChart('forgot', ({ username, mobi }) => ({ username, mobile: mobi, code: textMessageCode }))
  return c.json({ account, reset })
})
