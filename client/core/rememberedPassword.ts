import { shell } from './shell.ts'
import { useStore } from './store.ts'

const settings = () => useStore.getState().LMVInfo

/** The password for an automatic login is kept only where the operating system protects it. */
export const canRemember = !!shell?.passwords

let lastStep: Promise<unknown> = Promise.resolve()

/** Waits for earlier steps, since keychains are slow: after a logout the login page mustn't find the old password. */
function inTurn<Result>(step: () => Promise<Result> | undefined) {
  const result = lastStep.then(step)
  lastStep = result.catch(() => {})
  return result
}

export const remember = (username: string, password: string) => inTurn(() => shell?.passwords?.set(username, password))

export async function forget() {
  const { username, password } = settings() ?? {}
  if (password) useStore.getState().setLMVInfo({ ...settings(), password: '' })
  if (username) await inTurn(() => shell?.passwords?.delete(username))
}

export async function rememberedPassword() {
  const { username, password } = settings() ?? {}
  if (!username) return
  if (!password) return inTurn(() => shell?.passwords?.get(username))

  // An older version left the password unprotected in the settings. If it can't be kept safely, it serves only once.
  await remember(username, password).catch(console.warn)
  useStore.getState().setLMVInfo({ ...settings(), password: '' })
  return password
}
