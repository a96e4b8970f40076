import { LMV } from '../../core/lmv.ts'
import { STEP } from '../../stage/loop.ts'
import { type Colours, swapped } from './colours.ts'
import { type Context, type Picture, radians } from './paint.ts'

/** Milliseconds since the section began: `wall` goes on during a pause, `running` doesn't. */
export interface Since {
  wall: number
  running: number
}

interface Look {
  /** The figure shows only within a disc as high as the layer. If it fills a half for each eye, each has a disc. */
  disc?: boolean
  /** Soft figures are drawn smoothly, all others pixel by pixel. */
  soft?: boolean
}

export interface Scene extends Look {
  /** Draws around the figure's middle. If the figure fills a half for each eye, the right half gets the `twin`. */
  draw(g: Context, since: Since, twin: boolean): void
  /** Called once a step, before drawing. */
  step?(since: Since): void
  /** When the figure last changed, in milliseconds of `wall`, if its section may only end with a change. */
  changed?: number
}

/** Paints a figure in these colours. A section calls it at most once for each set of colours. */
export type Figure = (colours: Colours) => Picture

interface SingleLook extends Look {
  figure: Figure
  colours: Colours
  /** The colours in the right half, if each half shows the figure; by default `colours` with A and B swapped. */
  twin?: Colours
}

/** Whether a `dichoptic` pattern fills both halves of the layer. If one eye is weaker, only that eye's half has it. */
export const bothHalves = () => LMV.game_3d === 1 && LMV.bad_eye === 0

/** Least width of a line in pixels: 2 if each eye has a half of the layer, which shows only every second column. */
export const hairline = () => (LMV.game_3d ? 2 : 1)

/** The pictures that the last section showed of each figure, by their colours. */
const lastPainted = new WeakMap<Figure, Map<string, Picture>>()

/** Paints a figure when its colours are first needed. Pictures of the last section are used again. */
function painter(figure: Figure) {
  const last = lastPainted.get(figure)
  const painted = new Map<string, Picture>()
  lastPainted.set(figure, painted)
  return (colours: Colours) => {
    const key = colours.join()
    if (!painted.has(key)) painted.set(key, last?.get(key) ?? figure(colours))
    return painted.get(key)!
  }
}

function pair({ figure, colours, twin = swapped(colours) }: SingleLook) {
  const paint = painter(figure)
  const picture = paint(colours)
  return (isTwin: boolean) => (isTwin ? paint(twin) : picture)
}

/** The figure, turned by `angle`, moves along its own axes. `speed` is in pixels a second. */
export function drift(look: SingleLook & { angle?: number; speed: [x: number, y: number] }): Scene {
  const picture = pair(look)
  const [x, y] = look.speed
  return {
    disc: look.disc,
    soft: look.soft,
    draw(g, { running }, twin) {
      g.rotate(radians(look.angle ?? 0))
      picture(twin)(g, (x * running) / 1000, (y * running) / 1000)
    },
  }
}

/** The figure turns about its middle. `speed` is in degrees a second, clockwise if above 0. */
export function turn(look: SingleLook & { speed: number; clock: keyof Since; from?: number }): Scene {
  const picture = pair(look)
  return {
    disc: look.disc,
    soft: look.soft,
    draw(g, since, twin) {
      g.rotate(radians((look.from ?? 0) + (look.speed * since[look.clock]) / 1000))
      picture(twin)(g)
    },
  }
}

/** Whether a change is due. It may come a quarter of a step early: on the next step it would be late by more. */
export const isDue = (elapsed: number, period: number) => elapsed + STEP / 4 >= period

/**
 * When a change that comes `now` was due. The next period is counted from that moment, or steps that come late would
 * add up to too few changes a second. After a pause the rhythm starts anew.
 */
export const dueAt = (last: number, period: number, now: number) => (now - last < 2 * period ? last + period : now)

interface Alternation extends Look {
  angle?: number
  /** Milliseconds from one change to the next. */
  period: number
  sectionEnds: 'on time' | 'with a change'
  /** When the section begins, the first image stays for two periods. */
  firstTwice?: boolean
  /** If there's a half for each eye, images show in only one half at a time: left and right by turns. */
  takeTurns?: boolean
}

interface Swap extends Alternation {
  figure: Figure
  /** One image for each entry, shown in turn. */
  colours: Colours[]
  twins?: Colours[]
}

/** A figure that changes its colours. */
export function swap({ figure, colours, twins = colours.map(swapped), ...look }: Swap) {
  const paint = painter(figure)
  const images = colours.map(paint)
  const period = look.period < FAST && flash(images) && isSolid(colours, paint) ? 0 : look.period
  return alternate(images, { ...look, period }, k => paint(twins[k]))
}

/** More than three changes a second can bring on a seizure if the whole screen takes part in them. */
const FAST = 1000 / 3

/**
 * Whether each image has a single colour, as only a wrong prescription makes it: both colours are the same, or one part
 * of the figure fills the layer. Images of two colours may flash, when a lighter pair of colours follows.
 */
function isSolid(colours: Colours[], paint: Figure) {
  if (colours.every(([a, b]) => a === b)) return true
  // Paints the figure's first colour red and its second one blue, so that each has a channel of its own.
  const look = glance(paint(['#ff0000', '#0000ff', '#000000'].slice(0, colours[0].length)))
  const seen = [0, 2].map(channel => look.filter((value, i) => i % 4 === channel && value > 191).length)
  return Math.min(...seen) < (0.05 * look.length) / 4
}

/** Whether nearly all of the field turns lighter or darker at once. */
function flash(images: Picture[]) {
  const looks = images.map(glance)
  return looks.some((look, k) => {
    const next = looks[(k + 1) % looks.length]
    const lighter = [0, 0, 0, 0]
    for (let i = 0; i < look.length; i++) lighter[i % 4] += Math.sign(next[i] - look[i])
    return lighter.some(pixels => Math.abs(pixels) > (0.9 * look.length) / 4)
  })
}

/** A small copy of a picture's middle, turned: else all its pixels could fall on one colour of a regular figure. */
function glance(picture: Picture) {
  const g = new OffscreenCanvas(64, 64).getContext('2d', { willReadFrequently: true })!
  g.imageSmoothingEnabled = false
  g.translate(32, 32)
  g.scale(1 / 8.5, 1 / 8.5)
  g.rotate(1)
  picture(g)
  return g.getImageData(0, 0, 64, 64).data
}

/** Images take each other's place, one change a step at the most. */
export function alternate(images: Picture[], look: Alternation, twin = (k: number) => images[k]): Scene {
  // A figure that changed with every step would flicker, which is dangerous for photosensitive patients. So it stands
  // still, and its section ends on time.
  const moves = look.period > STEP
  let changes = look.firstTwice ? -1 : 0
  let changed = 0
  return {
    disc: look.disc,
    soft: look.soft,
    step({ wall }) {
      if (!moves || !isDue(wall - changed, look.period)) return
      changes++
      changed = dueAt(changed, look.period, wall)
    },
    get changed() {
      return moves && look.sectionEnds === 'with a change' ? changed : undefined
    },
    draw(g, _, isTwin) {
      g.rotate(radians(look.angle ?? 0))
      const shown = Math.max(0, changes) % images.length
      if (!look.takeTurns || !bothHalves()) (isTwin ? twin(shown) : images[shown])(g)
      else if (isTwin === (shown % 2 === 1)) images[shown](g)
    },
  }
}

/** The period in milliseconds, if `frequency` counts changes a second. */
export const perSecond = (frequency: number) => (frequency > 0 ? 1000 / frequency : Number.POSITIVE_INFINITY)

/** The period in milliseconds, if `frequency` is the time between two changes, in the service's unit of 30/24 s. */
export const secondsEach = (frequency: number) => ((frequency * LMV.pattern_frame_rate) / LMV.fps) * 1000

/** `frequency` counts changes a second in simultaneous-vision training; else it's the time between two changes. */
export const byTraining = (frequency: number) => (LMV.type.pattern === 'split' ? perSecond : secondsEach)(frequency)

/** The speed of figures that move at only 24/30 of the prescribed `frequency`. */
export const slowed = (frequency: number) => (frequency / LMV.pattern_frame_rate) * LMV.fps

/** The speed of figures that move at 30/24 of the prescribed `frequency`. */
export const quickened = (frequency: number) => (frequency * LMV.pattern_frame_rate) / LMV.fps

/** The speed a second of figures whose `frequency` is their speed a frame, at 24 frames a second. */
export const byFrame = (frequency: number) => frequency * LMV.fps

export const sense = (direction: string) => (direction === 'l' ? -1 : 1)

const compass = [
  [1, 0],
  [1, -1],
  [0, -1],
  [-1, -1],
  [-1, 0],
  [-1, 1],
  [0, 1],
  [1, 1],
]

/** The speed along x and y, towards the nearest of eight directions: 0 is right, 90 up, NaN right as well. */
export function towards(degrees: number, speed: number): [x: number, y: number] {
  const [x, y] = compass[((Math.round(degrees / 45) % 8) + 8) % 8 || 0]
  return [x * speed, y * speed]
}
