import type { Frame, Page } from '@playwright/test'
import type { Configuration, HostMessage } from '../player/core/host.ts'
import type { Eye, Point } from '../player/stage/actor.ts'

declare const LMV: typeof import('../player/core/lmv.ts').LMV

const HOST = `<body style="margin:0"><iframe id="player" style="border:0;width:100vw;height:100vh;display:block"></iframe>
  <script>
    window.messages = []
    addEventListener('message', event => messages.push({ at: Date.now(), ...event.data }))
  </script>`

/** Draws the layers only `fps` times a second. All that happens on them goes on as on any display. */
function drawRarely(fps: number) {
  for (const layer of [LMV.game, LMV.pattern] as unknown as { draw(): void }[]) {
    if (!layer) continue
    const draw = layer.draw.bind(layer)
    let next = 0
    layer.draw = () => {
      if (performance.now() < next) return
      next = performance.now() + 1000 / fps
      draw()
    }
  }
}

/** Puts into the page what phone apps put there to hear from it. */
function bePhone() {
  const phone = { handler: false, bridge: false }
  Object.assign(window, {
    phone,
    webkit: {
      messageHandlers: {
        LMVPlayer: {
          postMessage: (message: HostMessage) => {
            phone.handler ||= message.action === 'finish'
          },
        },
      },
    },
    LMVPlayer: {
      postMessage: (message: string) => {
        phone.bridge ||= JSON.parse(message).action === 'finish'
      },
    },
  })
}

/** The same random numbers in each run, so that a round that a test has won once can always be won. */
export const dice = (seed: number) => () => {
  seed = (Math.imul(seed, 1664525) + 1013904223) >>> 0
  return seed / 2 ** 32
}

const defaults: Configuration = {
  source: 4,
  train_type: 1,
  train_count: 1,
  game_precision: 1,
  game_lang: 'cn',
  eyesight_r: 5,
  eyesight_l: 5,
  tsa_pattern_switch: 1,
  rh_switch: 1,
}

/** A running player inside a host page. Its clock is held unless it's told otherwise: time passes only in `run`. */
export class Player {
  startedAt = 0
  /** What plays: on devices with touch a finger, though they may have a mouse as well. */
  by: 'mouse' | 'finger' = 'mouse'

  private constructor(
    readonly page: Page,
    readonly frame: Frame,
    private readonly held: boolean,
  ) {}

  /** Starts a session as the desktop client does, and waits for it to load. A low `fps` saves most of a test's time. */
  static async start(page: Page, config: Partial<Configuration>, { loaded = true, held = true, fps = 60 } = {}) {
    await page.route('**/host', route => route.fulfill({ contentType: 'text/html', body: HOST }))
    if (held) await page.clock.install({ time: new Date('2026-01-01T08:00:00Z') })
    await page.goto('/host')
    await page.evaluate(lang => {
      const frame = document.querySelector('iframe')!
      frame.src = `/assets/pcPlayer.html?lang=${lang}`
      return new Promise(done => frame.addEventListener('load', done, { once: true }))
    }, config.game_lang ?? 'cn')
    const player = new Player(page, page.frame({ url: /pcPlayer/ })!, held)
    if (held) await page.clock.pauseAt(new Date('2026-01-01T09:00:00Z'))
    await player.frame.evaluate(bePhone)
    await player.loadDice()
    if (await player.state(({ touchDevice }) => touchDevice)) player.by = 'finger'
    player.startedAt = await player.send('start', { ...defaults, ...config })
    if (loaded && held) await player.untilFilesAreThere()
    if (loaded) await player.until('loaded')
    if (fps < 60) await player.frame.evaluate(drawRarely, fps)
    return player
  }

  loadDice(seed = 20260101) {
    return this.frame.evaluate(`Math.random = (${dice})(${seed})`)
  }

  /** Sends a message as the host, and tells when. */
  send(action: string, config: unknown = {}) {
    return this.page.evaluate(
      message => {
        document.querySelector('iframe')!.contentWindow!.postMessage(message, location.origin)
        return Date.now()
      },
      { action, config },
    )
  }

  /** Lets time pass, second by second: messages reach the host in between. */
  async run(ms: number) {
    if (!this.held) return this.page.waitForTimeout(ms)
    for (let left = ms; left > 0; left -= 1000) await this.page.clock.runFor(Math.min(left, 1000))
  }

  messages() {
    return this.page.evaluate(() => (window as unknown as { messages: (HostMessage & { at: number })[] }).messages)
  }

  /** Lets time pass until the host gets this message. Files and code take their own time to arrive. */
  async until(action: HostMessage['action']) {
    for (let i = 0; i < 1000; i++) {
      const message = (await this.messages()).find(one => one.action === action)
      if (message) return message
      await this.run(100)
      await this.page.waitForTimeout(50)
    }
    throw new Error(`The player never sent "${action}"`)
  }

  /** The page's time stands still meanwhile: the rounds mustn't depend on how long files take. */
  private async untilFilesAreThere() {
    const percent = () => this.state(({ game }) => (game?.running as { process?: number } | undefined)?.process)
    for (let i = 0; i < 1000 && (await percent()) !== 100; i++) await this.page.waitForTimeout(50)
  }

  /** Hides the pattern through the menu: then there are things for one eye alone. */
  async hidePattern() {
    await this.press({ x: 10, y: 10 }, { button: 'right' })
    await this.frame.locator('[name=game_fcfk][value="1"]').check()
    await this.frame.locator('#start').click()
  }

  /** Starts another of the half's games through the menu. */
  async choose(index: number) {
    await this.press({ x: 10, y: 10 }, { button: 'right' })
    await this.frame.locator(`#game_index${index}`).click()
    await this.frame.locator('#start').click()
  }

  /** Lets time pass until the round is won or lost. */
  async untilGraded() {
    for (let i = 0; i < 3000; i++) {
      if (await this.state(({ game_paused }) => game_paused)) return
      await this.run(100)
    }
    throw new Error('The round goes on and on')
  }

  /** For hosts that aren't told when the player has loaded. */
  async untilPlaying() {
    while (!(await this.state(({ training }) => training))) {
      await this.run(100)
      await this.page.waitForTimeout(50)
    }
  }

  /** Whether a phone app has been told of the end: through its `handler`, and through its `bridge`. */
  phoneMessages() {
    return this.frame.evaluate(() => (window as unknown as { phone: { handler: boolean; bridge: boolean } }).phone)
  }

  /** Looks into the running player's state. */
  state<T>(read: (state: typeof LMV) => T): Promise<T> {
    return this.frame.evaluate(`(${read})(LMV)`) as Promise<T>
  }

  /** Looks at the running game. */
  game<Game, T>(read: (game: Game) => T): Promise<T> {
    return this.frame.evaluate(`(${read})(LMV.game.running)`) as Promise<T>
  }

  /** Where a place on the scene lies in the window; with halves, in the half of `eye`. */
  private async toWindow({ x, y }: Point, eye: Eye) {
    const layer = await this.state(({ game }) => ({ width: game!.width, height: game!.height, halves: game!.halves }))
    const { width, height } = this.page.viewportSize()!
    const across = (x * width) / layer.width
    const shown = layer.halves ? across / 2 + (eye === 'right' ? width / 2 : 0) : across
    return [shown, (y * height) / layer.height] as const
  }

  /** A click, or a tap. */
  async press(at: Point, { eye = 'left' as Eye, button = 'left' as 'left' | 'middle' | 'right' } = {}) {
    // Only a mouse has a middle and a right button.
    if (this.by === 'mouse' || button !== 'left') {
      return this.page.mouse.click(...(await this.toWindow(at, eye)), { button })
    }
    await this.hold(at, eye)
    await this.letGo()
  }

  async hold(at: Point, eye: Eye = 'left') {
    if (this.by === 'finger') return this.lead('down', await this.toWindow(at, eye))
    await this.move(at, eye)
    await this.page.mouse.down()
  }

  async move(to: Point, eye: Eye = 'left') {
    const place = await this.toWindow(to, eye)
    if (this.by === 'finger') await this.lead('move', place)
    else await this.page.mouse.move(...place)
  }

  async letGo() {
    if (this.by === 'finger') await this.lead('up')
    else await this.page.mouse.up()
  }

  async drag(from: Point, to: Point, eye: Eye = 'left') {
    await this.hold(from, eye)
    await this.move(to, eye)
    await this.letGo()
  }

  /** Where the finger was last. */
  private finger = [0, 0] as readonly [number, number]

  private async lead(type: 'down' | 'move' | 'up', place = this.finger) {
    this.finger = place
    const [x, y] = place
    await this.touch(type, { x, y })
  }

  /** Lays one of several hands on the glass, moves it or lifts it, at a place in the window. */
  touch(type: 'down' | 'move' | 'up' | 'cancel', { x, y }: Point, { id = 2, by = 'touch' } = {}) {
    const hand = { pointerType: by, pointerId: id, clientX: x, clientY: y, bubbles: true }
    return this.frame.evaluate(
      ([type, hand]) => {
        document.querySelector('#game canvas')!.dispatchEvent(new window.PointerEvent(type, hand))
      },
      [`pointer${type}`, hand] as const,
    )
  }
}

/** For tests that play: a layer of 1024 × 576 pixels takes a quarter of the time of a large one. */
export const smallScreen = { viewport: { width: 1024, height: 576 }, screen: { width: 1024, height: 576 } }
