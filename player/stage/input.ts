import type { Actor, Eye, Point } from './actor.ts'
import { type Click, Clicks, hears } from './clicks.ts'
import { besideFinger } from './finger.ts'
import type { Layer } from './layer.ts'
import type { Scope } from './scope.ts'

/** A finger hides what is beneath it, can't point without touching, and needs room. A pen counts as a finger. */
type Hand = 'mouse' | 'finger'

/** A place that is pressed or pointed at. */
export interface Place extends Point {
  /** The eye in whose half of the screen the place lies, if each eye has a half. */
  eye?: Eye
  by?: Hand
}

export interface Press extends Place {
  by: Hand
  button: number
  /** The actor that the press is for: see `actorAt`. */
  actor?: Actor
}

/**
 * Many patients click twice where they mean it once, so of a double click a handler hears only the first press. If
 * `wanted` says so, it also hears the later ones, unless it was added after the first: a right answer counts, but not
 * to a question that came up in between.
 */
export interface PressRules {
  /** Whether a press at this point is right at the moment. If so, a finger may also come down beside the actor. */
  wanted?: (at: Point) => boolean
  /**
   * The handler hears every press: for shooting, flapping, steering, typing, turning a piece, and wherever a second
   * press can't spoil anything. Not for things that come up where the patient has just pressed: the rest of a double
   * click would hit them.
   */
  each?: boolean
  /** For buttons: a finger may come down beside them, `wanted` or not. */
  room?: boolean
  /** All buttons of the mouse count, except the right one, which opens the menu. */
  anyButton?: boolean
  /** Only presses that were made by this. */
  by?: Hand
  /** Something follows the pointer from this press on: a finger that moves keeps hold of it. Drags needn't say so. */
  leads?: boolean
}

interface Handler extends PressRules {
  scope: Scope
  on: Actor | null
  then: (press: Press) => void
  always?: boolean
}

export interface DragRules extends PressRules {
  /** The actor's `x` and `y` stay within these. */
  within?: { left: number; top: number; right: number; bottom: number }
  start?: (press: Press) => void
  /** Called in place of moving the actor. `to` is where the pointer would take it. */
  move?: (to: Point, press: Press) => void
  drop?: (press: Press) => void
  /** Called in place of `drop`, while the scope lives, if a pause or another finger, for example, ends the drag. */
  interrupted?: () => void
}

interface Drag extends DragRules {
  scope: Scope
  on: Actor
}

/**
 * Of all fingers and pens on the glass, handlers hear only the one that plays: as a rule that with the highest claim,
 * or the later of two equal ones. The others rest. A resting finger takes over when it really moves, unless the one
 * that plays leads something, or is just tapping a thing.
 */
const claims = {
  /** The finger rested and now moves, without a new press: it may be a palm that shifts. */
  woken: 0,
  /** No handler listened where the finger came down, or its press was cut short. */
  rests: 1,
  /** The finger came down on no actor, but a handler listens everywhere. */
  anywhere: 2,
  onThing: 3,
  /** The finger leads or holds something. Pens begin with this claim: whoever writes lays the hand down, too. */
  leads: 4,
}

/** Fingers that come down less than this apart, in milliseconds, belong to one hand. */
const ONE_HAND = 150

/** A finger that moves less than `pixels` within `ms` only trembles or creeps. */
const REST = { pixels: 30, ms: 1000 }

type Listening<Rules> = Rules & { since: number }

/** A finger or mouse button that is down, whether games hear it or not. */
interface Held extends Press, Click {
  pointerId: number
  pointerType: string
  /** Where in the window the press began. */
  first: Point
  claim: number
  /** When the press began, in milliseconds since the page was opened. */
  since: number
  /** The place in the window, and the time, from which the finger's next movement is measured. */
  lately: Point & { at: number }
  /** Games have heard the press, and not yet its end. */
  heard: boolean
  hasPlayed: boolean
  drag?: Drag
  /** From the pointer to the actor that it drags. */
  dx: number
  dy: number
}

/** The pointer and the keys, as the games hear them. */
export class Input {
  /** Off between rounds. Keys and fingers are followed all the same, so that none is stuck afterwards. */
  on = true
  /** Where the pointer is, and whether it's a mouse or a finger. It begins in the middle of the layer. */
  readonly pointer: Point & { down: boolean; by: Hand }
  readonly keys = new Set<string>()
  /** Keys that went down since the last step. */
  private readonly fresh = new Set<string>()
  /** Keys that went down and up since the last step. They stay in `keys` for the next step: a quick tap counts. */
  private readonly tapped = new Set<string>()
  private presses: Listening<Handler>[] = []
  private releases: Listening<Handler>[] = []
  private drags: Listening<Drag>[] = []
  private readonly held = new Map<number, Held>()
  /** The finger or mouse button in `held` that plays: see `claims`. */
  private current?: Held
  private readonly clicks = new Clicks()
  private readonly ending = new AbortController()

  constructor(private readonly layer: Layer) {
    // On a touch screen the pointer counts as a finger until a mouse is used.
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

  /** Where the patient points, if anywhere: a finger points only while it touches. */
  get pointed() {
    const { pointer } = this
    return pointer.down || pointer.by === 'mouse' ? pointer : undefined
  }

  press(handler: Handler) {
    this.presses = [...this.presses.filter(alive), { ...handler, since: performance.now() }]
  }

  release(handler: Handler) {
    // Handlers with `always` only tidy up, so they hear the end of every press, repeated or not.
    this.releases = [...this.releases.filter(alive), { each: handler.always, ...handler, since: performance.now() }]
  }

  drag(drag: Drag) {
    // The second press of a double click may take hold of a thing: unlike an answer, that decides nothing yet.
    this.drags = [...this.drags.filter(alive), { each: true, ...drag, since: performance.now() }]
  }

  /** Keeps other fingers from taking over: the current press leads or holds something. */
  keep() {
    if (this.current) this.current.claim = claims.leads
  }

  /** Ends the current press without judging it: only handlers with `always` and a drag's `interrupted` are told. */
  interrupt() {
    const press = this.current
    if (!press) return
    if (press.heard) {
      press.heard = false
      this.end(press, ({ always }) => always === true)
      if (press.drag && alive(press.drag)) press.drag.interrupted?.()
    }
    press.claim = claims.rests
  }

  /** Forgets what is pressed. */
  reset() {
    this.interrupt()
    this.current = undefined
    this.held.clear()
    this.pointer.down = false
    this.keys.clear()
  }

  destroy() {
    this.ending.abort()
  }

  /** Forgets keys that were tapped: called after each step, when the games have seen them. */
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

  private down(event: PointerEvent) {
    const { pointerId, clientX: x, clientY: y, timeStamp: at } = event
    // A pointer that presses again was released without our hearing of it: outside the window, for example.
    if (this.current?.pointerId === pointerId) this.up(event)
    const isOnGame = event.target === this.layer.canvas
    // The right button opens the menu; no game hears of it.
    if (!isOnGame || event.button === 2) {
      this.clicks.add({ x, y }, at, isOnGame)
      return
    }
    const press = this.hold(event)
    if (!this.givesWayTo(press)) return
    const { current } = this
    const before = current ? at - current.since : 0
    // Of two thumbs that tap in turn, the second comes down before the first is lifted, so the first tap ends here. A
    // finger that was down for longer only rests.
    if (current && before >= ONE_HAND && before < REST.ms) this.finish(current)
    this.begin(press)
  }

  /** Makes a press the current one, and tells its handlers where it came down, even if it has moved since. */
  private begin(press: Held) {
    const { first, since } = press
    Object.assign(press, this.layer.toScene(first.x, first.y), this.clicks.add(first, since, true))
    this.play(press)
    press.heard = this.listening
    if (!press.heard) return
    const met = this.listeners.filter(answers(press))
    // Nothing was hit, and the patient may correct that at once: the next press is no double click. Handlers that hear
    // each press, wherever it is, can't be hit.
    if (!press.isRepeated && !met.some(({ on, each }) => on || !each)) this.clicks.end()
    const hearing = this.presses.filter(answers(press))
    // Handlers for the whole layer come before those of the actor.
    for (const handler of hearing) if (!handler.on && alive(handler)) handler.then(press)
    for (const handler of hearing) if (handler.on && alive(handler)) handler.then(press)
    // A handler may have ended the round.
    if (press.heard) this.take(press)
  }

  private hold(event: PointerEvent) {
    const { pointerId, pointerType, clientX: x, clientY: y, timeStamp: at } = event
    const by = handOf(event)
    const point = { ...this.layer.toScene(x, y), by }
    const press: Held = {
      ...point,
      button: by === 'finger' ? 0 : event.button,
      actor: this.listening ? this.actorAt(point) : undefined,
      pointerId,
      pointerType,
      first: { x, y },
      claim: claims.rests,
      since: at,
      lately: { x, y, at },
      heard: false,
      hasPlayed: false,
      isRepeated: false,
      began: at,
      dx: 0,
      dy: 0,
    }
    if (this.isMeant(press)) press.claim = press.actor ? claims.onThing : claims.anywhere
    if (pointerType === 'pen') press.claim = claims.leads
    this.held.set(pointerId, press)
    return press
  }

  /** Whether any handler is for this press, even if it's the second of a double click. */
  private isMeant(press: Held) {
    return this.listening && this.listeners.some(concerns(press))
  }

  private givesWayTo({ claim, since }: Held) {
    const { current } = this
    if (!current || claim !== current.claim) return !current || claim > current.claim
    // A finger that aims answers when it's lifted, and may rest until then: only a much later press takes over.
    const aims = !current.actor && this.releases.some(answers(current))
    return since - current.since >= (aims ? REST.ms : ONE_HAND)
  }

  private play(press: Held) {
    this.interrupt()
    this.current = press
    press.hasPlayed = true
    const { x, y, by } = press
    Object.assign(this.pointer, { x, y, by, down: true })
  }

  private take(press: Held) {
    const takes = (drag: Listening<Drag>) => drag.on.onStage && answers(press)(drag)
    const drag = this.drags.filter(takes).at(-1)
    if (!drag) return
    press.drag = drag
    drag.start?.(press)
    press.dx = drag.on.x - press.x
    press.dy = drag.on.y - press.y
  }

  private move(event: PointerEvent) {
    const press = this.held.get(event.pointerId)
    const reallyMoves = press && this.hasMoved(press, event)
    // A finger that scrolls in the menu leads nothing in the game. A mouse does: it's still there when the menu closes.
    if (handOf(event) === 'finger' && this.layer.paused) return
    if (reallyMoves) this.lead(press, event.timeStamp)
    const point = this.layer.toScene(event.clientX, event.clientY, press?.eye)
    if (press) Object.assign(press, point)
    // A touch that began beside the game leads nothing in it.
    if (press !== this.current || (!press && event.pointerType === 'touch')) return
    Object.assign(this.pointer, { x: point.x, y: point.y, by: handOf(event) })
    const drag = press?.heard && press.drag
    if (!drag || !this.listening || !alive(drag) || !drag.on.onStage) return
    const { left, top, right, bottom } = drag.within ?? everywhere
    const to = {
      x: Math.min(Math.max(press.x + press.dx, left), right),
      y: Math.min(Math.max(press.y + press.dy, top), bottom),
    }
    if (drag.move) drag.move(to, press)
    else Object.assign(drag.on, to)
  }

  private hasMoved(press: Held, { clientX: x, clientY: y, timeStamp: at }: PointerEvent) {
    const { lately } = press
    const isFar = Math.hypot(x - lately.x, y - lately.y) >= REST.pixels
    if (isFar || at - lately.at >= REST.ms) press.lately = { x, y, at }
    return isFar
  }

  /** Whether anything may follow the finger. Handlers for releases on an actor don't count: they only wait for taps. */
  private canLead(press: Held) {
    const followers = [...this.releases.filter(({ on }) => !on), ...this.presses.filter(({ leads }) => leads)]
    return !!press.drag || followers.some(concerns(press))
  }

  /** Lets a finger that really moves take over. If it interrupts another hand, handlers hear its press, but only once. */
  private lead(press: Held, now: number) {
    const { current } = this
    // If no handler is for this press, the hand has only settled on the glass.
    if (press.claim < claims.onThing && !this.isMeant(press)) return
    if (press === current) {
      if (press.claim > claims.woken && this.canLead(press)) this.keep()
      return
    }
    // A finger that only grazes the glass, while another taps a thing, doesn't take over.
    const isTap = current?.claim === claims.onThing && now - current.since < REST.ms
    if (current?.claim === claims.leads || (isTap && !press.actor)) return
    if (current && !press.hasPlayed) this.begin(press)
    else this.play(Object.assign(press, { claim: claims.woken }))
  }

  private up(event: PointerEvent) {
    this.held.delete(event.pointerId)
    const press = this.current
    if (press?.pointerId !== event.pointerId) return
    // Only `pointerup` says where a press ended. If the press was cut short, its last known place counts.
    if (event.type === 'pointerup') Object.assign(press, this.layer.toScene(event.clientX, event.clientY, press.eye))
    this.finish(press)
    // Thumbs that tap in turn overlap: the next comes down just before the last is lifted, and its press must count,
    // too. A palm beside a pen mustn't, nor a finger that grazes the glass after a press on an actor.
    const isNext = ({ pointerType, actor, since, hasPlayed }: Held) =>
      pointerType === press.pointerType &&
      (actor || !press.actor) &&
      !hasPlayed &&
      since - press.since >= ONE_HAND &&
      event.timeStamp - since < ONE_HAND
    const next = [...this.held.values()].find(isNext)
    if (next) this.begin(next)
  }

  private finish(press: Held) {
    this.current = undefined
    this.pointer.down = false
    if (!press.heard) return
    press.heard = false
    this.end(press, () => true)
    if (press.drag && alive(press.drag)) press.drag.drop?.(press)
  }

  /** The system has taken the finger away: for a call, or for a swipe from the edge of the screen. */
  private cancel({ pointerId }: PointerEvent) {
    this.held.delete(pointerId)
    if (this.current?.pointerId !== pointerId) return
    this.interrupt()
    this.current = undefined
    this.pointer.down = false
  }

  private end(press: Held, tells: (handler: Handler) => boolean) {
    for (const handler of this.releases.filter(answers(press)).filter(tells)) if (alive(handler)) handler.then(press)
  }

  /** The fingers that came down on the actor, where they are now: for buttons that several hands hold like keys. */
  touching(on: Actor): Point[] {
    const meets = ({ first: { x, y }, eye }: Held) =>
      this.layer.scene.at(this.layer.toScene(x, y), actor => within(on, actor), eye)
    return [...this.held.values()].filter(meets)
  }

  /** The actor that a press at this point is for: the uppermost that takes presses, or one just beside a finger. */
  actorAt(point: Place) {
    const { by: hand = this.pointer.by } = point
    const handlers = this.listeners.filter(({ scope, by }) => scope.live && (!by || by === hand))
    const answering = new Set(handlers.map(({ on }) => on))
    const takesPresses = (actor?: Actor): boolean =>
      actor !== undefined && (answering.has(actor) || takesPresses(actor.parent))
    const met = this.layer.scene.at(point, takesPresses, point.eye)

    const things = handlers.filter(({ on, room, wanted }) => on?.onStage && (room || wanted))
    if (hand === 'mouse' || things.some(({ on }) => within(on!, met))) return met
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

const concerns = (press: Held) => (rules: Handler | Drag) =>
  alive(rules) &&
  (rules.anyButton || press.button === 0) &&
  (!rules.by || rules.by === press.by) &&
  (!rules.on || within(rules.on, press.actor))

const answers = (press: Held) => (rules: Listening<Handler | Drag>) => concerns(press)(rules) && hears(rules, press)

const alive = ({ scope }: { scope: Scope }) => scope.live

function within(actor: Actor, hit?: Actor) {
  for (let one = hit; one; one = one.parent) if (one === actor) return true
  return false
}
