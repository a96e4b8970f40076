import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { renderSVG } from 'uqr'
import type { Language } from '../player/core/assets.ts'
import { loginRecord, textMessageCode } from './calls.ts'
import { withChart } from './clinic.ts'
import { languageOf } from './texts.ts'

const LIFETIME = 120_000

/** The codes that login pages show now, in the patient's language, and who has scanned them. */
const codes = new Map<string, { language: Language; username?: string }>()

/** What patients do with their phones: no phone reaches the demonstration, so the login page has buttons instead. */
export const phone = new Hono()

phone.post('/patient/api/qrcode.php', async c => {
  const { language } = await c.req.parseBody()
  const scene_id = randomUUID()
  codes.set(scene_id, { language: languageOf(language) })
  setTimeout(() => codes.delete(scene_id), LIFETIME).unref()
  const url = `data:image/svg+xml,${encodeURIComponent(renderSVG(`lumivo-demonstration:${scene_id}`))}`
  return c.json({ ret: 0, msg: '', data: { url, scene_id } })
})

phone.post('/patient/index.php/mobilepatient/verify_qrcode', async c => {
  const fields = await c.req.parseBody()
  const code = codes.get(String(fields.scene_id))
  if (!code) return c.json({ ret: 311, msg: '二维码已过期', data: null })
  if (!code.username) return c.json({ ret: 1, msg: '', data: null })
  const login = withChart(code.username, (patient, chart) => {
    chart.key ||= randomUUID()
    return { record: loginRecord({ patient, chart, fields, language: code.language }) }
  })
  return c.json({ ret: 0, msg: '', data: await login!.record })
})

phone.post('/demo/scan/:scene', c => {
  const code = codes.get(c.req.param('scene'))
  if (code) code.username = 'demo'
  return c.body(null, code ? 204 : 404)
})

/** What the demonstration tells people who want to get in, as it is at the moment. */
phone.get('/demo/ways-in', c => {
  const account = withChart('demo', ({ username, password }) => ({ username, password }))
  const reset = withChart('forgot', ({ username, mobi }) => ({ username, mobile: mobi, code: textMessageCode }))
  return c.json({ account, reset })
})
