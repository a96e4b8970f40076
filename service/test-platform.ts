import { Hono } from 'hono'
import { loginPassword } from '../client/core/loginPassword.ts'
import { settings } from '../client/core/settings.ts'
import type { PatternParameters } from '../player/core/lmv.ts'
import { examples } from '../player/patterns/examples.ts'
import { MAGENTA } from '../player/patterns/framework/colours.ts'
import { patterns } from '../player/patterns/index.ts'
import { settings as tester } from '../tester/settings.ts'
import { figureOf } from './patterns.ts'
import { aboutGame, gamesOf } from './prescription.ts'
import reportViewer from './report-viewer.html?raw'

const catalogueOf = (type: number) =>
  Promise.all(
    gamesOf(type).map(async id => {
      const { name, help } = await aboutGame(id)
      return { sname: id, lname: name.cn, help: help.cn }
    }),
  )

const patternOf = (id: string, eye = '', parameters = examples[id]) => ({
  pid: `${id} ${eye}`.trim(),
  sname: id,
  lname: [eye, figureOf(id)?.cn, id].filter(Boolean).join(' '),
  parameter_json: JSON.stringify(parameters),
})

/** Number of the group of patterns for simultaneous vision A. Any other group has all patterns. */
const PARTING = 25

/** Patterns of which the weaker eye would see only a plain disc. */
const unfit = ['hx2', 'hx5', 'hx8']

const rings = (color2: string) => ({
  phase: { section: { time: '60', color1: MAGENTA, color2, color3: MAGENTA } },
})

/** Patterns that don't ask which eye is the weaker one: `color2` is the colour that only the eye to be trained sees. */
const forOneEye: Record<string, (color2: string) => PatternParameters> = {
  gabor1_py: color2 => ({ color1: MAGENTA, color2 }),
  hx1: rings,
  hx4: rings,
  hx7: rings,
}

function partingPatterns(id: string) {
  if (unfit.includes(id)) return []
  const coloured = forOneEye[id]
  if (!coloured) return [patternOf(id)]
  return [
    patternOf(id, '左眼', { ...examples[id], ...coloured('#ff0000') }),
    patternOf(id, '右眼', { ...examples[id], ...coloured('#0000ff') }),
  ]
}

function patternsOf(type: number) {
  const ids = Object.keys(patterns)
  return type === PARTING ? ids.flatMap(partingPatterns) : ids.map(id => patternOf(id))
}

/** The pattern's pace and size by the sixteen steps of eyesight. For the weakest three the size is doubled. */
function ratesOf(pid: string) {
  const [id] = pid.split(' ')
  const { frequency1 = '', frequency2 = '' }: { frequency1?: string; frequency2?: string } = examples[id] ?? {}
  const coarse = frequency2.replace(/\d+/g, size => String(2 * Number(size)))
  return Array.from({ length: 16 }, (_, k) => ({ timerate: frequency1, spatialrate: k < 3 ? coarse : frequency2 }))
}

type Call = (visit: { fields: Record<string, unknown> }) => unknown

/** Calls of the test platform, from staff and from patients who may test. */
export const catalogue: Record<string, Call> = {
  'gamecontent/game': ({ fields }) => catalogueOf(Number(fields.groupid)),
  'gamecontent/pattern': ({ fields }) => patternsOf(Number(fields.groupid)),
  'gamecontent/parameter': ({ fields }) => ratesOf(String(fields.pid)),
}

const calls: Record<string, Call> = { ...catalogue, 'gamecontent/verify_credentials': () => null }

export const testPlatform = new Hono()

testPlatform.get('/hospital/gametest.php/:family/:name', async c => {
  const path = `${c.req.param('family')}/${c.req.param('name')}`
  if (!Object.hasOwn(calls, path)) return c.notFound()
  const fields = c.req.query()
  if (tester.relayedTestService) return relay(path, fields)
  if (!isStaff(fields)) return c.json({ ret: 1, msg: '用户名或密码错误', data: null })
  return c.json({ ret: 0, msg: '', data: await calls[path]({ fields }) })
})

function isStaff({ auth_user, auth_pw }: Record<string, string>) {
  const { demoAccount: staff } = tester
  return staff?.username === auth_user && auth_pw === loginPassword(staff.username, staff.password, settings.salt)
}

async function relay(path: string, fields: Record<string, string>) {
  const address = new URL(`netserver/hospital/gametest.php/${path}`, tester.relayedTestService)
  if (address.protocol !== 'https:') throw new Error('Staff log in over HTTPS only: check VITE_RELAYED_TEST_SERVICE')
  address.search = String(new URLSearchParams(fields))
  const answer = await fetch(address)
  return new Response(await answer.text(), { status: answer.status })
}

testPlatform.get('/demo/report', c => c.html(reportViewer))
