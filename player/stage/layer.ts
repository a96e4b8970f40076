import { type Eye, Group, type Point } from './actor.ts'
import { Files } from './files.ts'
import { Input } from './input.ts'
import { Loop } from './loop.ts'
import { Scope } from './scope.ts'
import { Sounds } from './sounds.ts'
import { forgetAll, forgetOthers } from './stills.ts'

/** The loading of files, or a game: the layer runs one at a time. Games are entered again and again. */
export interface State {
  init?(): void
  create?(): void
  update?(): void
  /** Called when the layer is paused, by the game menu for example. */
  paused?(): void
  shutdown?(): void
}

interface Options {
  width: number
  height: number
  /** Pictures are made for a layer this high. On a lower one large pictures are kept smaller, to save memory. */
  artHeight: number
  assetsRoot: string
  /** Each eye has a half of the layer, into which the scene is squeezed. */
  halves: boolean
}

/** The transparent layer of the games: its picture, its time, its sounds, its input. */
export class Layer {
  readonly canvas = document.createElement('canvas')
  readonly width: number
  readonly height: number
  readonly halves: boolean
  readonly sounds = new Sounds()
  readonly files: Files
  readonly input: Input
  /** All that the running state shows. The next state starts with an empty scene. */
  scene = new Group()
  /** The patient's visit to the running state, a game for example. All its timers and actors end with it. */
  visit = new Scope(this)
  private readonly loop = new Loop(
    () => this.step(),
    () => this.draw(),
  )
  private readonly states = new Map<string, State>()
  running?: State
  private readonly g = this.canvas.getContext('2d')!

  constructor(parent: HTMLElement, { width, height, artHeight, assetsRoot, halves }: Options) {
    this.width = width
    this.height = height
    this.halves = halves
    this.files = new Files(assetsRoot, height, height / artHeight, this.sounds)
    this.input = new Input(this)
    // The graphics card has started anew and lost what it held. While the layer is paused, nothing else draws it.
    this.canvas.addEventListener('contextrestored', () => {
      forgetAll()
      this.draw()
    })
    parent.append(this.canvas)
  }

  /** How many pixels of the scene a pixel of the layer is wide: 2 if the scene is squeezed into a half for each eye. */
  get across() {
    return this.halves ? 2 : 1
  }

  get paused() {
    return this.loop.paused
  }

  set cursor(style: string) {
    this.canvas.style.cursor = style
  }

  add(name: string, state: State) {
    this.states.set(name, state)
  }

  /** Ends the running state with its timers and actors, and starts the state of this name. */
  start(name: string) {
    this.running?.shutdown?.()
    this.visit.end()
    this.input.reset()
    this.scene = new Group()
    this.visit = new Scope(this)
    this.running = this.states.get(name)
    this.running?.init?.()
    this.running?.create?.()
  }

  /** The layer stands still until `resume` was called for every reason. */
  pause(reason: string) {
    const ran = !this.paused
    this.loop.pause(reason)
    if (ran) {
      this.input.interrupt()
      this.running?.paused?.()
    }
    this.sounds.holdLoops(true)
  }

  resume(reason: string) {
    this.loop.resume(reason)
    this.sounds.holdLoops(this.paused)
  }

  destroy() {
    this.loop.destroy()
    this.running?.shutdown?.()
    this.visit.end()
    this.input.destroy()
    this.sounds.destroy()
    this.canvas.remove()
  }

  /** How many pixels of the scene a pixel of the window covers. */
  get windowPixel(): Point {
    const { width, height } = this.canvas.getBoundingClientRect()
    return { x: (this.across * this.width) / width, y: this.height / height }
  }

  /** Turns a point of the window into one of the scene. If each eye has a half of the layer, `eye` chooses the half. */
  toScene(clientX: number, clientY: number, eye?: Eye) {
    const box = this.canvas.getBoundingClientRect()
    const x = ((clientX - box.left) * this.width) / box.width
    const y = ((clientY - box.top) * this.height) / box.height
    if (!this.halves) return { x, y }
    const half = eye ?? (x < this.width / 2 ? 'left' : 'right')
    return { x: 2 * (half === 'left' ? x : x - this.width / 2), y, eye: half }
  }

  private step() {
    const { running } = this
    this.visit.tick()
    // If a timer has just started another state, that state takes its first step next time.
    if (running === this.running) running?.update?.()
    this.input.stepped()
  }

  private draw() {
    this.fitCanvas()
    const { width } = this.canvas
    if (this.halves) {
      this.drawScene(0, width / 2, 'left')
      this.drawScene(width / 2, width / 2, 'right')
    } else this.drawScene(0, width)
    forgetOthers()
  }

  /** Gives the canvas as many pixels as it covers on the screen, but no more than the layer has: more would be slow. */
  private fitCanvas() {
    const { canvas, width, height } = this
    const box = canvas.getBoundingClientRect()
    const across = Math.min(Math.round(box.width * devicePixelRatio), width)
    const down = Math.min(Math.round(box.height * devicePixelRatio), height)
    // No column of pixels may belong to both halves.
    const columns = this.halves ? across - (across % 2) : across
    // Setting the size clears a canvas, even if it's the same size.
    if (canvas.width !== columns) canvas.width = columns
    if (canvas.height !== down) canvas.height = down
  }

  /** Draws the scene into these columns of the canvas's pixels. */
  private drawScene(left: number, columns: number, eye?: Eye) {
    const { g, canvas } = this
    g.clearRect(left, 0, columns, canvas.height)
    g.save()
    g.beginPath()
    g.rect(left, 0, columns, canvas.height)
    g.clip()
    g.translate(left, 0)
    g.scale(columns / this.width, canvas.height / this.height)
    this.scene.draw(g, eye)
    g.restore()
  }
}
