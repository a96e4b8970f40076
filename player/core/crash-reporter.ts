type MetaData = Record<string, unknown>

const { VITE_CRASH_REPORT_URL: address, VITE_CRASH_REPORT_KEY: apiKey } = import.meta.env

let metaData: MetaData = {}

/** From now on every report includes `data`: what is running. */
export function startCrashReporter(data: MetaData) {
  metaData = data
}

/** Reports an error that has been caught. Uncaught errors are reported without a call. */
export function reportCrash(error: unknown) {
  console.error(error)
  send(error)
}

/** An error that comes up on every step is reported once, not sixty times a second. */
const reported = new Set<string>()

function send(error: unknown) {
  const { name, message, stack = message } = error instanceof Error ? error : new Error(String(error))
  if (!address || reported.has(stack)) return
  reported.add(stack)
  const body = JSON.stringify({ apiKey, metaData, name, message, stack })
  const headers = { 'content-type': 'application/json' }
  fetch(address, { method: 'POST', headers, body, keepalive: true }).catch(() => {})
}

addEventListener('error', event => send(event.error ?? event.message))
addEventListener('unhandledrejection', event => send(event.reason))
