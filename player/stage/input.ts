import type { Actor, Eye, Point } from './actor.ts'
import type { Layer } from './layer.ts'
import type { Scope } from './scope.ts'

export interface Press extends Point {
  /** The half of the layer in which it happened, where there are halves. */
  eye?: Eye
  button: number
  /** What lies under it and takes presses. */
  actor?: Actor
}

interface Handler {
  scope: Scope
  on: Actor | null
  then: (press: Press) => void
  anyButton: boolean
  always?: boolean
}

export interface DragRules {
  /** The actor's place stays within. */
  within?: { left: number; top: number; right: number; bottom: number }
  /** The middle button drags too. */
  anyButton?: boolean
  start?: (press: Press) => void
  /** Places the actor in the stage's stead, told where the pointer would take it. */
  move?: (to: Point, press: Press) => void
  drop?: (press: Press) => void
  /** The layer paused, or the round ended, before it was dropped. */
  interrupted?: () => void
}

interface Drag extends DragRules {
  scope: Scope
  actor: Actor
}

/** The pointer and the keys, as the games hear them. */
export class Input {
  /** Off between rounds. What is pressed is known all the same, so nothing is stuck afterwards. */
  on = true
  /** Where the pointer is; the middle of the layer until there is one. */
  readonly pointer: Point & { down: boolean }
  readonly keys = new Set<string>()
  /** Keys that went down since the last step. */
  private readonly fresh = new Set<string>()
  /** Those of them that are up again: a quick tap counts too, on the next step. */
  private readonly tapped = new Set<string>()
  private presses: Handler[] = []
  private releases: Handler[] = []
  private drags: Drag[] = []
  private current?: Press & { pointerId: number; heard: boolean; drag?: Drag; dx: number; dy: number }
  private readonly ending = new AbortController()

  constructor(private readonly layer: Layer) {
    this.pointer = { x: layer.width / 2, y: layer.height / 2, down: false }
    const { signal } = this.ending
    layer.canvas.addEventListener('pointerdown', event => this.down(event), { signal })
    addEventListener('pointermove', event => this.move(event), { signal })
    addEventListener('pointerup', event => this.up(event), { signal })
    addEventListener('pointercancel', event => this.up(event), { signal })
    addEventListener('keydown', event => this.keyDown(event), { signal })
    addEventListener('keyup', event => this.keyUp(event), { signal })
    addEventListener('blur', () => this.keys.clear(), { signal })
  }

  press(handler: Handler) {
    this.presses = [...this.presses.filter(alive), handler]
  }

  release(handler: Handler) {
    this.releases = [...this.releases.filter(alive), handler]
  }

  drag(drag: Drag) {
    this.drags = [...this.drags.filter(alive), drag]
  }

  /** What is held ends without a verdict. Its release won't be heard. */
  interrupt() {
    const press = this.current
    if (!press?.heard) return
    press.heard = false
    this.end(press, ({ always }) => always === true)
    const { drag } = press
    press.drag = undefined
    if (drag && alive(drag)) drag.interrupted?.()
  }

  /** Forgets what is pressed. */
  reset() {
    this.current = undefined
    this.pointer.down = false
    this.keys.clear()
  }

  destroy() {
    this.ending.abort()
  }

  /** The games have seen what is pressed. */
  stepped() {
    for (const code of this.tapped) this.keys.delete(code)
    this.tapped.clear()
    this.fresh.clear()
  }

  private get listening() {
    return this.on && !this.layer.paused
  }

  private keyDown({ code }: KeyboardEvent) {
    if (this.listening && !this.keys.has(code)) this.fresh.add(code)
    this.tapped.delete(code)
    this.keys.add(code)
  }

  private keyUp({ code }: KeyboardEvent) {
    if (this.listening && this.fresh.has(code)) this.tapped.add(code)
    else this.keys.delete(code)
  }

  private down(event: PointerEvent) {
    // One pointer plays. If it presses again, its release went missing: it happened outside the window, for example.
    if (this.current?.pointerId === event.pointerId) this.up(event)
    // The right button opens the menu; no game hears of it.
    if (this.current || event.button === 2) return
    const point = this.layer.toScene(event.clientX, event.clientY)
    const button = event.pointerType === 'touch' ? 0 : event.button
    const actor = this.listening ? this.actorAt(point) : undefined
    const press = { ...point, button, actor, pointerId: event.pointerId, heard: this.listening, dx: 0, dy: 0 }
    this.current = press
    Object.assign(this.pointer, { x: point.x, y: point.y, down: true })
    if (!this.listening) return
    const heard = this.presses.filter(answers(press))
    // The layer's own handlers come before those of the actor.
    for (const handler of heard) if (!handler.on && alive(handler)) handler.then(press)
    for (const handler of heard) if (handler.on && within(handler.on, actor) && alive(handler)) handler.then(press)
    // Unless the press has ended the round.
    if (press.heard) this.take(press)
  }

  private take(press: NonNullable<typeof this.current>) {
    const takes = (one: Drag) => alive(one) && (press.button === 0 || one.anyButton)
    const drag = this.drags.filter(one => takes(one) && one.actor.onStage && within(one.actor, press.actor)).at(-1)
    if (!drag) return
    press.drag = drag
    drag.start?.(press)
    press.dx = drag.actor.x - press.x
    press.dy = drag.actor.y - press.y
  }

  private move(event: PointerEvent) {
    // A finger that scrolls in the menu leads nothing in the game. A mouse does: it's still there when the menu closes.
    if (event.pointerType === 'touch' && this.layer.paused) return
    const press = this.current?.pointerId === event.pointerId ? this.current : undefined
    // One pointer plays: a hand that touches the screen beside it leads nothing.
    if (this.current && !press) return
    const point = this.layer.toScene(event.clientX, event.clientY, press?.eye)
    Object.assign(this.pointer, { x: point.x, y: point.y })
    if (!press) return
    Object.assign(press, point)
    const { drag } = press
    if (!drag || !this.listening || !alive(drag) || !drag.actor.onStage) return
    const { left, top, right, bottom } = drag.within ?? everywhere
    const to = {
      x: Math.min(Math.max(press.x + press.dx, left), right),
      y: Math.min(Math.max(press.y + press.dy, top), bottom),
    }
    if (drag.move) drag.move(to, press)
    else Object.assign(drag.actor, to)
  }

  private up(event: PointerEvent) {
    const press = this.current
    if (press?.pointerId !== event.pointerId) return
    this.current = undefined
    this.pointer.down = false
    // A press whose release was cancelled or missed ends where it was last seen.
    if (event.type === 'pointerup') Object.assign(press, this.layer.toScene(event.clientX, event.clientY, press.eye))
    if (!press.heard) return
    this.end(press, () => true)
    if (press.drag && alive(press.drag)) press.drag.drop?.(press)
  }

  private end(press: Press, hears: (handler: Handler) => boolean) {
    for (const handler of this.releases.filter(answers(press)).filter(hears)) {
      if (alive(handler) && (!handler.on || within(handler.on, press.actor))) handler.then(press)
    }
  }

  /** The uppermost that takes presses. */
  actorAt(point: Point & { eye?: Eye }) {
    const answering = new Set([...this.presses, ...this.releases].filter(alive).map(handler => handler.on))
    for (const drag of this.drags) if (alive(drag)) answering.add(drag.actor)
    const takesPresses = (actor?: Actor): boolean =>
      actor !== undefined && (answering.has(actor) || takesPresses(actor.parent))
    return this.layer.scene.at(point, takesPresses, point.eye)
  }
}

const everywhere = {
  left: Number.NEGATIVE_INFINITY,
  top: Number.NEGATIVE_INFINITY,
  right: Number.POSITIVE_INFINITY,
  bottom: Number.POSITIVE_INFINITY,
}

const answers =
  ({ button }: Press) =>
  ({ anyButton }: Handler) =>
    anyButton || button === 0

const alive = ({ scope }: { scope: Scope }) => scope.live

function within(actor: Actor, hit?: Actor) {
  for (let one = hit; one; one = one.parent) if (one === actor) return true
  return false
}
