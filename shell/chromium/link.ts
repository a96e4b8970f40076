import type { Report, Shell } from '../../client/core/shell.ts'
import { expose, mirror, type Outline } from '../mirror.ts'
import type { Page } from './browser.ts'

type Task = (...args: never[]) => unknown

/** Functions that run in the page are sent there as text. The compiler may have put `__name` into them. */
const prelude = 'const __name = run => run;'

/** Lets the client's page call functions of this process, and this process run functions in the page. */
export class Link {
  /** The context in which the scripts of the client's page run; undefined while another page is open. */
  private client?: number

  private constructor(
    private readonly page: Page,
    readonly home: string,
  ) {}

  static async to(page: Page, home: string) {
    const link = new Link(page, home)
    page.on('Runtime.executionContextCreated', ({ context: { id, origin, auxData } }) => {
      if (auxData.isDefault && auxData.frameId === page.targetId) link.client = origin === home ? id : undefined
    })
    await page.send('Runtime.enable')
    return link
  }

  /** The page gets the shell when it's loaded the next time. */
  async connect(shell: Omit<Shell, 'on'>) {
    const { outline, answer } = expose(shell)
    this.page.on('Runtime.bindingCalled', async ({ payload, executionContextId }) => {
      if (executionContextId !== this.client) return
      const { id, name, args } = JSON.parse(payload)
      const reply = await answer(name, args).then(
        value => ({ value }),
        error => ({ error: String(error) }),
      )
      this.tell(`answer ${id}`, reply)
    })
    await this.page.send('Runtime.addBinding', { name: 'askShell' })
    await this.page.send('Page.enable')
    await this.page.send('Page.addScriptToEvaluateOnNewDocument', {
      source: `{ ${prelude} (${receiveShell})(${JSON.stringify(outline)}, ${JSON.stringify(this.home)}, ${mirror}) }`,
    })
  }

  readonly report: Report = (name, report) => this.tell(name, report)

  private tell(name: string, detail: unknown) {
    const send = (type: string, detail: unknown) => void dispatchEvent(new CustomEvent(type, { detail }))
    this.run(send, `shell ${name}`, detail).catch(() => {}) // the page has just gone
  }

  /** Runs a function in the page. */
  run<T extends Task>(task: T, ...args: Parameters<T>) {
    return this.call({ executionContextId: this.client }, task, args)
  }

  /** Runs a function in the page on an object that an earlier function has returned. */
  runOn<T extends Task>(objectId: string, task: T, ...args: Parameters<T>) {
    return this.call({ objectId }, task, args)
  }

  private async call(place: { executionContextId?: number; objectId?: string }, task: Task, args: unknown[]) {
    const { result, exceptionDetails } = await this.page.send('Runtime.callFunctionOn', {
      ...place,
      functionDeclaration: `function (...args) { ${prelude} return (${task}).apply(this, args) }`,
      arguments: args.map(value => ({ value })),
      awaitPromise: true,
      // Dialogs open only when the patient has just clicked; this counts as a click.
      userGesture: true,
    })
    if (exceptionDetails) throw new Error(exceptionDetails.exception?.description ?? exceptionDetails.text)
    return result
  }
}

/** Runs in every document of the window before its own scripts. Only the client's page gets a shell, no frame in it. */
function receiveShell(outline: Outline, home: string, makeShell: typeof mirror) {
  const page = window as { askShell?(question: string): void }
  const ask = page.askShell!
  delete page.askShell
  if (window !== top || origin !== home) return

  const on = <T>(name: string, listener: (report: T) => void) => {
    const hear = (event: Event) => listener((event as CustomEvent<T>).detail)
    addEventListener(`shell ${name}`, hear)
    return () => removeEventListener(`shell ${name}`, hear)
  }
  let count = 0
  const call = (name: string, args: unknown[]) =>
    new Promise((resolve, reject) => {
      const id = ++count
      const stop = on<{ value?: unknown; error?: string }>(`answer ${id}`, ({ value, error }) => {
        stop()
        error === undefined ? resolve(value) : reject(new Error(error))
      })
      ask(JSON.stringify({ id, name, args }))
    })
  window.shell = makeShell(outline, call, on)
}
