import type { Shell } from '../client/core/shell.ts'

// The page has no access to this process. It gets an object that looks like the shell and passes its calls on.

type Call = (...args: unknown[]) => unknown

/** What the page is told of the shell: its data, and its calls by name, such as "close" and "passwords.get". */
export interface Outline {
  data: Record<string, unknown>
  calls: string[]
}

/** Lets the page use the shell from afar: `outline` lists its functions, `answer` calls one of them by its name. */
export function expose({ passwords, ...shell }: Omit<Shell, 'on'>) {
  const data: Outline['data'] = {}
  const calls = new Map<string, Call>()
  const add = (members: object, prefix = '') => {
    for (const [name, member] of Object.entries(members)) {
      if (typeof member === 'function') calls.set(prefix + name, member)
      else data[name] = member
    }
  }
  add(shell)
  add(passwords ?? {}, 'passwords.')
  return {
    outline: { data, calls: [...calls.keys()] },
    async answer(name: string, args: unknown[]) {
      const call = calls.get(name)
      if (!call) throw new Error(`There is no call named ${name}`)
      try {
        return await call(...args)
      } catch (error) {
        console.error(error) // the page tells the patient no more than that it failed
        throw error
      }
    },
  }
}

/** Makes the page's copy of the shell: its `data`, and for each of its `calls` a function that passes on to `ask`. */
export function mirror(
  { data, calls }: Outline,
  ask: (name: string, args: unknown[]) => Promise<unknown>,
  on: (name: string, listener: (report: never) => void) => () => void,
) {
  const shell: Record<string, unknown> = { ...data, on }
  for (const name of calls) {
    const [member, inner] = name.split('.')
    const call = (...args: unknown[]) => ask(name, args)
    shell[member] = inner ? { ...(shell[member] as object), [inner]: call } : call
  }
  return shell
}
