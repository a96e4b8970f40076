import { message } from 'antd'
import { readJson } from '../client/core/answers.ts'
import { PlatformInfo } from '../client/core/platform.ts'
import { isNothing, isRecord } from '../client/core/shape.ts'
import { settings } from './settings.ts'

type Fields = Record<string, string | number>

interface Answer {
  data: unknown
}

/** Asks the service. Without a good answer there is none: whoever asked has seen why by then. */
export type Ask = (call: string, fields?: Fields) => Promise<Answer | undefined>

const encode = (fields: Fields) => new URLSearchParams(Object.entries(fields).map(([key, value]) => [key, `${value}`]))

/** Staff have a login of their own at the test service, which goes with every question. */
export const asStaff =
  (auth_user: string, auth_pw: string): Ask =>
  (call, fields) =>
    send(
      `${settings.testService}netserver/hospital/gametest.php/gamecontent/${call}?` +
        encode({ ...fields, auth_user, auth_pw }),
    )

/** A patient who may test is known by the login of the client. */
export const asPatient =
  (auth = ''): Ask =>
  (call, fields = {}) =>
    send(`${PlatformInfo.api}gamecontent/${call}`, {
      method: 'POST',
      headers: { Authorization: `Basic ${auth}` },
      // Else the browser would ask for another login itself when this one is refused.
      credentials: 'omit',
      body: encode(fields),
    })

/** Asks for a list, which may lie in a record of its own. Services write in many ways that there is nothing. */
export async function askList<Entry>(ask: Ask, call: string, fields: Fields) {
  const answer = await ask(call, fields)
  if (!answer) return
  const { data } = answer
  const list = isRecord(data) && 'content' in data ? data.content : data
  if (isNothing(list)) return []
  if (Array.isArray(list)) return list.filter(isRecord) as Entry[]
  sayUnreachable()
}

export const sayUnreachable = () => void message.error('网络错误，请重试')

async function send(path: string, request?: RequestInit): Promise<Answer | undefined> {
  const address = new URL(path, location.href)
  try {
    if (address.protocol !== 'https:' && address.origin !== location.origin) throw new Error('Not over HTTPS')
    // The login must not stay behind in the browser's cache.
    const response = await fetch(address, { ...request, cache: 'no-store', signal: AbortSignal.timeout(30_000) })
    const answer = unwrap(await response.text())
    if (!(answer.ret > 0)) return answer
    message.error(answer.msg)
  } catch {
    sayUnreachable()
  }
}

/** The test service writes its answers as calls, for pages that run them as scripts. Here they are only read. */
const unwrap = (text: string) => readJson(text.slice(text.indexOf('{'), text.lastIndexOf('}') + 1))
