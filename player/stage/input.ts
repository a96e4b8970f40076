import type { Actor, Eye, Point } from './actor.ts'
import { type Click, Clicks, hears } from './clicks.ts'
import { besideFinger } from './finger.ts'
import type { Layer } from './layer.ts'
import type { Scope } from './scope.ts'

/** A finger hides what is beneath it, can't point without touching and needs room. On tablets a pen does what fingers do. */
type Hand = 'mouse' | 'finger'

export interface Press extends Point {
  /** The half of the layer in which it happened, where there are halves. */
  eye?: Eye
  by: Hand
  button: number
  /** What lies under it and takes presses. */
  actor?: Actor
}

/**
 * Many click twice where they mean it once, so of a double click only the first press is heard. What is `wanted` hears all of
 * it if it was there before: a right answer counts, but not to a question that nobody has seen yet. What acts on `each` press
 * hears every one.
 */
export interface PressRules {
  /** Whether it's right to press there now. Then a finger may come down beside it, too. */
  wanted?: (at: Point) => boolean
  /**
   * For shooting, flapping, steering, typing, turning a piece, and where a second press can't spoil anything. Not for what
   * comes up where one has just pressed: the rest of a double click would meet it.
   */
  each?: boolean
  /** A finger may come down beside it, wanted or not: for buttons. */
  room?: boolean
  /** The middle button counts too. */
  anyButton?: boolean
  /** Only with that. */
  by?: Hand
}

interface Handler extends PressRules {
  scope: Scope
  on: Actor | null
  then: (press: Press) => void
  always?: boolean
}

export interface DragRules extends PressRules {
  /** The actor's place stays within. */
  within?: { left: number; top: number; right: number; bottom: number }
  start?: (press: Press) => void
  /** Places the actor in the stage's stead, told where the pointer would take it. */
  move?: (to: Point, press: Press) => void
  drop?: (press: Press) => void
  /** The layer paused, or the round ended, before it was dropped. */
  interrupted?: () => void
}

interface Drag extends DragRules {
  scope: Scope
  on: Actor
}

/** A hand that moves no further, in pixels, within so many milliseconds only rests, and gives way to any other. */
const REST = { pixels: 20, ms: 1000 }

type Listening<Rules> = Rules & { since: number }

/** A press that goes on. */
interface Current extends Press, Click {
  pointerId: number
  /** When it came down. */
  downAt: number
  /** Where in the window it was lately, and when: a palm creeps. */
  lately: Point & { at: number }
  heard: boolean
  /** It has met something that takes presses. */
  met: boolean
  /** It leads or holds something, though it lies on nothing. */
  keeps: boolean
  drag?: Drag
  dx: number
  dy: number
}

/** The pointer and the keys, as the games hear them. */
export class Input {
  /** Off between rounds. What is pressed is known all the same, so nothing is stuck afterwards. */
  on = true
  /** Where the pointer is, and what; the middle of the layer until there is one. */
  readonly pointer: Point & { down: boolean; by: Hand }
  readonly keys = new Set<string>()
  /** Keys that went down since the last step. */
  private readonly fresh = new Set<string>()
  /** Those of them that are up again: a quick tap counts too, on the next step. */
  private readonly tapped = new Set<string>()
  private presses: Listening<Handler>[] = []
  private releases: Listening<Handler>[] = []
  private drags: Listening<Drag>[] = []
  private current?: Current
  private readonly clicks = new Clicks()
  private readonly ending = new AbortController()

  constructor(private readonly layer: Layer) {
    // Where there may be fingers, a mouse is one that has moved.
    const by = 'ontouchend' in document ? 'finger' : 'mouse'
    this.pointer = { x: layer.width / 2, y: layer.height / 2, down: false, by }
    const { signal } = this.ending
    addEventListener('pointerdown', event => this.down(event), { signal, capture: true })
    addEventListener('pointermove', event => this.move(event), { signal })
    addEventListener('pointerup', event => this.up(event), { signal })
    addEventListener('pointercancel', event => this.cancel(event), { signal })
    addEventListener('keydown', event => this.keyDown(event), { signal })
    addEventListener('keyup', event => this.keyUp(event), { signal })
    addEventListener('blur', () => this.keys.clear(), { signal })
  }

  /** What it points at: a finger does only while it touches. */
  get pointed() {
    const { pointer } = this
    return pointer.down || pointer.by === 'mouse' ? pointer : undefined
  }

  press(handler: Handler) {
    this.presses = [...this.presses.filter(alive), { ...handler, since: performance.now() }]
  }

  release(handler: Handler) {
    // What only tidies up must, whichever press it was.
    this.releases = [...this.releases.filter(alive), { each: handler.always, ...handler, since: performance.now() }]
  }

  drag(drag: Drag) {
    // Taking hold of something is no answer yet.
    this.drags = [...this.drags.filter(alive), { each: true, ...drag, since: performance.now() }]
  }

  /** Something is led or held by what is pressed now, though that lies on nothing: no other hand takes it over. */
  keep() {
    if (this.current) this.current.keeps = true
  }

  /** What is held ends without a verdict. Its release won't be heard. */
  interrupt() {
    const press = this.current
    if (!press) return
    if (press.heard) {
      press.heard = false
      this.end(press, ({ always }) => always === true)
      const { drag } = press
      press.drag = undefined
      if (drag && alive(drag)) drag.interrupted?.()
    }
    // From now on it only rests there.
    press.met = press.keeps = false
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

  private get listeners() {
    return [...this.presses, ...this.releases, ...this.drags]
  }

  /** One pointer plays. A hand that only rests there leaves that to another. */
  private isTaken({ pointerId, clientX, clientY }: PointerEvent) {
    const { current } = this
    if (!current || current.pointerId === pointerId) return false
    if (current.keeps) return true
    if (!current.met || performance.now() - current.downAt >= REST.ms) return false
    // Even if it has just come down, one on nothing gives way to one on something.
    return !!current.actor || !this.actorAt(this.layer.toScene(clientX, clientY))
  }

  private down(event: PointerEvent) {
    const { pointerId, clientX: x, clientY: y } = event
    // If it presses again, its release went missing: it happened outside the window, for example.
    if (this.current?.pointerId === pointerId) this.up(event)
    if (this.isTaken(event)) return
    const isOnGame = event.target === this.layer.canvas
    const click = this.clicks.add({ x, y }, isOnGame)
    // The right button opens the menu; no game hears of it.
    if (!isOnGame || event.button === 2) return
    this.interrupt()
    const point = this.layer.toScene(x, y)
    const by = handOf(event)
    const button = by === 'finger' ? 0 : event.button
    Object.assign(this.pointer, { x: point.x, y: point.y, down: true, by })
    const actor = this.listening ? this.actorAt(point) : undefined
    const downAt = performance.now()
    const begun = {
      downAt,
      lately: { x, y, at: downAt },
      heard: this.listening,
      met: false,
      keeps: false,
      dx: 0,
      dy: 0,
    }
    const press = { ...point, ...click, ...begun, by, button, actor, pointerId }
    this.current = press
    if (!press.heard) return
    const met = this.listeners.filter(answers(press))
    press.met = met.length > 0
    press.keeps = !!actor && this.releases.some(answers(press))
    // Whoever has missed may correct that at once. What acts wherever one presses is no target.
    if (!press.isRepeated && !met.some(({ on, each }) => on || !each)) this.clicks.end()
    const hearing = this.presses.filter(answers(press))
    // The layer's own handlers come before those of the actor.
    for (const handler of hearing) if (!handler.on && alive(handler)) handler.then(press)
    for (const handler of hearing) if (handler.on && alive(handler)) handler.then(press)
    // Unless the press has ended the round.
    if (press.heard) this.take(press)
  }

  private take(press: Current) {
    const takes = (drag: Listening<Drag>) => drag.on.onStage && answers(press)(drag)
    const drag = this.drags.filter(takes).at(-1)
    if (!drag) return
    press.drag = drag
    press.keeps = true
    drag.start?.(press)
    press.dx = drag.on.x - press.x
    press.dy = drag.on.y - press.y
  }

  private move(event: PointerEvent) {
    // A finger that scrolls in the menu leads nothing in the game. A mouse does: it's still there when the menu closes.
    if (handOf(event) === 'finger' && this.layer.paused) return
    const press = this.current?.pointerId === event.pointerId ? this.current : undefined
    // One pointer plays: a hand that touches the screen beside it leads nothing, nor does what is left of it there.
    if (!press && (this.current || event.pointerType === 'touch')) return
    const point = this.layer.toScene(event.clientX, event.clientY, press?.eye)
    Object.assign(this.pointer, { x: point.x, y: point.y, by: handOf(event) })
    if (!press) return
    Object.assign(press, point)
    const { drag, lately } = press
    press.keeps ||= press.met && Math.hypot(event.clientX - lately.x, event.clientY - lately.y) >= REST.pixels
    const now = performance.now()
    if (now - lately.at >= REST.ms) press.lately = { x: event.clientX, y: event.clientY, at: now }
    if (!drag || !this.listening || !alive(drag) || !drag.on.onStage) return
    const { left, top, right, bottom } = drag.within ?? everywhere
    const to = {
      x: Math.min(Math.max(press.x + press.dx, left), right),
      y: Math.min(Math.max(press.y + press.dy, top), bottom),
    }
    if (drag.move) drag.move(to, press)
    else Object.assign(drag.on, to)
  }

  private up(event: PointerEvent) {
    const press = this.current
    if (press?.pointerId !== event.pointerId) return
    this.current = undefined
    this.pointer.down = false
    // A press whose release was missed ends where it was last seen.
    if (event.type === 'pointerup') Object.assign(press, this.layer.toScene(event.clientX, event.clientY, press.eye))
    if (!press.heard) return
    this.end(press, () => true)
    if (press.drag && alive(press.drag)) press.drag.drop?.(press)
  }

  /** The system has taken the finger away: for a call, or for a swipe from the edge of the screen. */
  private cancel({ pointerId }: PointerEvent) {
    if (this.current?.pointerId !== pointerId) return
    this.interrupt()
    this.current = undefined
    this.pointer.down = false
  }

  private end(press: Current, tells: (handler: Handler) => boolean) {
    for (const handler of this.releases.filter(answers(press)).filter(tells)) if (alive(handler)) handler.then(press)
  }

  /** What a press there means: the uppermost that takes presses, or what a finger has come down beside. */
  actorAt(point: Point & { eye?: Eye }) {
    const handlers = this.listeners.filter(({ scope, by }) => scope.live && (!by || by === this.pointer.by))
    const answering = new Set(handlers.map(({ on }) => on))
    const takesPresses = (actor?: Actor): boolean =>
      actor !== undefined && (answering.has(actor) || takesPresses(actor.parent))
    const met = this.layer.scene.at(point, takesPresses, point.eye)

    const things = handlers.filter(({ on, room, wanted }) => on?.onStage && (room || wanted))
    if (this.pointer.by === 'mouse' || things.some(({ on }) => within(on!, met))) return met
    const roomy = things.filter(({ room, wanted }) => room || wanted!(point)).map(({ on }) => on!)
    return besideFinger(this.layer, point, roomy) ?? met
  }
}

const everywhere = {
  left: Number.NEGATIVE_INFINITY,
  top: Number.NEGATIVE_INFINITY,
  right: Number.POSITIVE_INFINITY,
  bottom: Number.POSITIVE_INFINITY,
}

const handOf = ({ pointerType }: PointerEvent): Hand =>
  pointerType === 'touch' || pointerType === 'pen' ? 'finger' : 'mouse'

const answers = (press: Current) => (rules: Listening<Handler | Drag>) =>
  alive(rules) &&
  (rules.anyButton || press.button === 0) &&
  (!rules.by || rules.by === press.by) &&
  (!rules.on || within(rules.on, press.actor)) &&
  hears(rules, press)

const alive = ({ scope }: { scope: Scope }) => scope.live

function within(actor: Actor, hit?: Actor) {
  for (let one = hit; one; one = one.parent) if (one === actor) return true
  return false
}
