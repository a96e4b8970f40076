import { setFlagsFromString } from 'node:v8'
import * as canvas from '@napi-rs/canvas'
import { test as base, type Page } from '@playwright/test'
import { Window } from 'happy-dom'
import { bundle } from '../bundle.ts'
import { Clock } from './clock.ts'
import {
  canvasElements,
  contextOf,
  createImageBitmap,
  freePictures,
  OffscreenCanvas,
  shownBy,
  unpack,
} from './pictures.ts'

/** Runs a browser's tests without a browser, many times faster: whole rounds in a fraction of a second. */
export const test = base.extend<{ page: Page }>({
  page: async ({ baseURL, viewport, hasTouch, contextOptions: { screen } }, use) => {
    const page = new PageWithoutBrowser({ baseURL: baseURL!, viewport: viewport!, screen, hasTouch })
    await use(page as unknown as Page)
    await page.close()
    freePictures()
  },
})

// Each page runs the player's code anew, and only for a second or two: code that is there soon beats code that is fast.
const flags = ['--always-sparkplug', '--no-concurrent-marking']
// Optimises code later, as Node does by itself from version 22 on.
if (Number.parseInt(process.versions.node, 10) < 22) flags.push('--interrupt-budget=1000000')
for (const flag of flags) setFlagsFromString(flag)

interface Size {
  width: number
  height: number
}

/** What a page needs to know, under Playwright's names. */
export interface Options {
  baseURL: string
  viewport: Size
  screen?: Size
  hasTouch?: boolean
}

type Listener = (event: unknown) => void

type Button = 'left' | 'middle' | 'right'

/** Values leave a page as copies, functions not at all. */
const copy = (value: unknown) => (typeof value === 'function' ? undefined : structuredClone(value))

/** Files by their addresses: all pages of this process ask for each only once. */
const files = new Map<string, Promise<ArrayBuffer | undefined>>()

function load(address: string) {
  if (!files.has(address)) {
    const ask = () => fetch(address)
    // During a long round the server may have hung up, so a request that fails is made again.
    const loaded = ask()
      .catch(ask)
      .then(response => (response.ok ? response.arrayBuffer() : undefined))
    files.set(address, loaded)
  }
  return files.get(address)!
}

type Start = (...globals: unknown[]) => void

/** The player's code: compiled once, and run anew for each page. */
let start: Start | undefined

/**
 * The player in Node, with as much of a browser around it as it uses: no styles, no layout, no sound. All that tests
 * need of Playwright's page to play is here under the same names. Presses go through to the game even if something lies
 * over it.
 */
export class PageWithoutBrowser {
  private readonly listeners: Record<string, Listener[]> = {}
  private readonly time = new Clock(error => this.tell('pageerror', error))
  private readonly began = Date.UTC(2026, 0, 1, 9)
  private window!: Window
  private run!: (code: string) => unknown
  private pointer = { clientX: 0, clientY: 0 }

  constructor(private readonly options: Options) {}

  readonly clock = {
    install: async () => {},
    pauseAt: async () => {},
    runFor: (ms: number) => this.time.run(ms),
  }

  private get origin() {
    return new URL(this.options.baseURL).origin
  }

  private get now() {
    return this.began + this.time.now
  }

  on(type: 'pageerror' | 'console', listener: Listener) {
    this.listeners[type] ??= []
    this.listeners[type].push(listener)
  }

  private tell(type: string, event: unknown) {
    for (const listener of this.listeners[type] ?? []) listener(event)
  }

  private readonly error = (...texts: unknown[]) => {
    const text = texts.map(text => (text instanceof Error ? text.stack : text)).join(' ')
    this.tell('console', { type: () => 'error', text: () => text })
  }

  viewportSize = () => this.options.viewport
  async route() {}
  async goto() {}
  /** Waits only until files have loaded, not for the time asked: nothing else here goes on by itself. */
  waitForTimeout = () => this.time.run(0)

  close() {
    return this.window.happyDOM.close()
  }

  /** The layers on the page's colour. */
  async screenshot() {
    const { document, getComputedStyle } = this.window
    const { width, height } = this.options.viewport
    const g = canvas.createCanvas(width, height).getContext('2d')
    g.fillStyle = getComputedStyle(document.body).backgroundColor || '#000000'
    g.fillRect(0, 0, width, height)
    for (const layer of document.querySelectorAll('body > :not([hidden]) > canvas')) {
      g.drawImage(contextOf(layer).canvas, 0, 0, width, height)
    }
    return g.canvas.toBuffer('image/png')
  }

  frame = () => ({
    evaluate: async (code: unknown, argument?: unknown) => copy(await this.run(called(code, argument))),
    locator: (selector: string) => ({
      click: async () => this.click(selector),
      check: async () => this.click(selector),
      textContent: async () => this.element(selector)?.textContent,
      isVisible: async () => this.isVisible(selector),
    }),
  })

  /** The page around the player's. */
  private readonly host = {
    messages: [] as object[],
    postMessage: (message: object) => {
      this.host.messages.push({ at: this.now, ...structuredClone(message) })
    },
  }

  async evaluate(code: unknown, argument?: unknown) {
    const frame = {
      contentWindow: { postMessage: (data: unknown) => this.receive(data) },
      addEventListener: (_: 'load', loaded: () => void) => this.open().then(loaded),
    }
    const globals = {
      window: this.host,
      document: { querySelector: () => frame },
      location: { origin: this.origin },
      Date: { now: () => this.now },
    }
    const run = new Function(...Object.keys(globals), `return ${called(code, argument)}`)
    return copy(await run(...Object.values(globals)))
  }

  private receive(data: unknown) {
    const event = new this.window.MessageEvent('message', { data: copy(data), origin: this.origin })
    this.window.dispatchEvent(Object.defineProperty(event, 'source', { value: this.host }))
  }

  private async open() {
    const program = await bundle('player/main.ts')
    const { viewport, hasTouch } = this.options
    this.window = new Window({
      url: `${this.origin}/assets/pcPlayer.html`,
      ...viewport,
      settings: { canvasAdapter: canvasElements },
    })
    const { document, HTMLCanvasElement, Element, PointerEvent } = this.window
    Object.defineProperty(PointerEvent.prototype, 'timeStamp', { configurable: true, get: () => this.time.now })
    if (hasTouch) Object.assign(document, { ontouchend: null })
    HTMLCanvasElement.prototype.getBoundingClientRect = () =>
      new this.window.DOMRect(0, 0, viewport.width, viewport.height)
    Object.assign(Element.prototype, {
      animate: (_: unknown, { duration }: { duration: number }) => {
        const animation: { onfinish?: () => void } = {}
        this.time.set(() => animation.onfinish?.(), duration)
        return animation
      },
    })
    const globals = { ...this.browser(), window: this.window }
    const names = Object.keys(globals)
    const values = Object.values(globals)
    start ??= new Function(...names, program) as Start
    const loaded = new Promise(done => this.window.addEventListener('load', done))
    start(...values)
    this.run = new Function(...names, 'LMV', 'return code => eval(code)')(...values, Reflect.get(this.window, 'LMV'))
    await loaded
  }

  /** Stands in for the parts of a browser that the player uses. */
  private browser() {
    const { window, time } = this
    const { viewport, screen = viewport } = this.options
    const fetched = async (name: string) => {
      const data = await time.wait(load(new URL(name, window.location.href).href))
      if (!data) this.error(`There is no file ${name}`)
      return data
    }
    const pictures = new Map<string, ArrayBuffer>()
    /** Unpacks a game's packed pictures, so that they can be drawn. Others belong to the page, which nobody sees. */
    class Picture extends window.Image {
      override set src(address: string) {
        const file = pictures.get(address)
        const loaded = file ? time.wait(unpack(file)) : fetched(address)
        loaded.then(picture => {
          if (picture instanceof canvas.Image) {
            shownBy.set(this, picture)
            Object.assign(this, { width: picture.width, height: picture.height })
          }
          this.dispatchEvent(new window.Event(picture ? 'load' : 'error'))
        })
      }
    }
    const { document, location, history, navigator, AbortController } = window
    const { HTMLCanvasElement, HTMLImageElement, MouseEvent, KeyboardEvent } = window
    return {
      ...{ document, location, history, navigator, AbortController },
      ...{ HTMLCanvasElement, HTMLImageElement, MouseEvent, KeyboardEvent },
      addEventListener: window.addEventListener.bind(window),
      removeEventListener: window.removeEventListener.bind(window),
      dispatchEvent: window.dispatchEvent.bind(window),
      getComputedStyle: window.getComputedStyle.bind(window),
      globalThis: Object.defineProperty(window, 'screen', { value: screen }),
      parent: this.host,
      screen,
      innerHeight: viewport.height,
      devicePixelRatio: 1,
      focus() {},
      console: { log() {}, warn() {}, error: this.error },

      performance: { now: () => time.now, timeOrigin: this.began },
      Date: { now: () => this.now },
      setTimeout: (then: () => void, ms: number) => time.set(then, ms),
      setInterval: (then: () => void, ms: number) => time.set(then, ms, ms),
      clearTimeout: (id: number) => time.clear(id),
      clearInterval: (id: number) => time.clear(id),
      requestAnimationFrame: (then: (now: number) => void) => time.set(() => then(time.now), 16 - (time.now % 16)),
      cancelAnimationFrame: (id: number) => time.clear(id),
      // Each page has a `Math` of its own, since tests replace `random`.
      Math: Object.defineProperties({}, Object.getOwnPropertyDescriptors(Math)),

      fetch: async (name: string) => {
        const data = await fetched(name)
        const text = () => new TextDecoder().decode(data)
        return {
          ...{ ok: !!data, status: data ? 200 : 404, url: name, headers: new Headers() },
          arrayBuffer: async () => data,
          blob: async () => data,
          json: async () => JSON.parse(text()),
        }
      },
      URL: {
        createObjectURL(file: ArrayBuffer) {
          const address = `blob:${pictures.size}`
          pictures.set(address, file)
          return address
        },
        revokeObjectURL() {},
      },
      ...{ Path2D: canvas.Path2D, ImageData: canvas.ImageData, DOMMatrix: canvas.DOMMatrix },
      ...{ Image: Picture, OffscreenCanvas },
      createImageBitmap: (file: ArrayBuffer) => time.wait(createImageBitmap(file)),
      ...{ AudioContext, AudioBufferSourceNode: Sound, GainNode: Sound },
    }
  }

  private element = (selector: string) =>
    this.window.document.querySelector(selector) as unknown as HTMLElement | undefined

  private isVisible(selector: string) {
    const element = this.element(selector)
    return !!element && !element.closest('[hidden]')
  }

  private click(selector: string) {
    if (!this.isVisible(selector)) throw new Error(`${selector} can't be clicked`)
    this.element(selector)!.click()
  }

  private point(type: 'move' | 'down' | 'up', button: Button = 'left') {
    const { window, pointer } = this
    const buttons: Button[] = ['left', 'middle', 'right']
    const rules = { ...pointer, button: buttons.indexOf(button), pointerId: 1, pointerType: 'mouse', bubbles: true }
    const game = window.document.querySelector('#game canvas')!
    game.dispatchEvent(new window.PointerEvent(`pointer${type}`, rules))
    game.dispatchEvent(new window.MouseEvent(`mouse${type}`, rules))
  }

  readonly mouse = {
    move: async (clientX: number, clientY: number) => {
      this.pointer = { clientX, clientY }
      this.point('move')
    },
    down: async ({ button }: { button?: Button } = {}) => this.point('down', button),
    up: async ({ button }: { button?: Button } = {}) => this.point('up', button),
    click: async (x: number, y: number, { button }: { button?: Button } = {}) => {
      await this.mouse.move(x, y)
      this.point('down', button)
      this.point('up', button)
    },
  }

  private key(type: 'keydown' | 'keyup', code: string) {
    this.window.document.body.dispatchEvent(new this.window.KeyboardEvent(type, { code, bubbles: true }))
  }

  readonly keyboard = {
    down: async (code: string) => this.key('keydown', code),
    up: async (code: string) => this.key('keyup', code),
    press: async (code: string) => {
      this.key('keydown', code)
      this.key('keyup', code)
    },
  }
}

/** As in Playwright, `code` is either a text to run or a function to call. */
const called = (code: unknown, argument: unknown) =>
  typeof code === 'string' ? code : `(${code})(${JSON.stringify(argument)})`

class Sound {
  playbackRate = { value: 1 }
  connect = (to: unknown) => to
  start() {}
  stop() {}
}

class AudioContext {
  state = 'running'
  decodeAudioData = async (data: unknown) => data
  async resume() {}
  async suspend() {}
  async close() {}
}
