import { message } from 'antd'
import { readEnvelope, readList } from '../client/core/answers.ts'
import { PlatformInfo } from '../client/core/platform.ts'
import { settings } from './settings.ts'

type Fields = Record<string, string | number>

type Answer = ReturnType<typeof readEnvelope>

/** Asks the service. Without a good answer it gives nothing, and a message has said why. */
export type Ask = (call: string, fields?: Fields) => Promise<Answer | undefined>

const encode = (fields: Fields) => new URLSearchParams(Object.entries(fields).map(([key, value]) => [key, `${value}`]))

/** Asks the test service as staff, whose login there goes with every request. */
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
      // Without `omit` the browser itself would ask for a login when the service refuses this one.
      credentials: 'omit',
      body: encode(fields),
    })

/** Asks for a list. Services answer with the list itself, or with a record that has it as `content`. */
export async function askList<Entry>(ask: Ask, call: string, fields: Fields) {
  const answer = await ask(call, fields)
  if (!answer) return
  const { ret, data } = answer
  if (ret !== 0 && !data) return sayUnreachable()
  try {
    return readList({} as Entry)(Array.isArray(data) ? { content: data } : data).content
  } catch {
    sayUnreachable()
  }
}

export const sayUnreachable = () => void message.error('网络错误，请重试')

async function send(path: string, request?: RequestInit): Promise<Answer | undefined> {
  const address = new URL(path, location.href)
  try {
    if (address.protocol !== 'https:' && address.origin !== location.origin) throw new Error('Not over HTTPS')
    // The login must not stay behind in the browser's cache.
    const response = await fetch(address, { ...request, cache: 'no-store', signal: AbortSignal.timeout(30_000) })
    const answer = readEnvelope(unwrap(await response.text()))
    if (answer.ret > 0) message.error(answer.msg)
    else if (response.ok) return answer
    else sayUnreachable()
  } catch {
    sayUnreachable()
  }
}

/** The test service writes its answers as calls, for pages that run them as scripts. Here they are only read. */
const unwrap = (text: string) => /{.*}/s.exec(text)?.[0] ?? text
