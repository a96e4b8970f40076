import { LMVHelper } from '../../core/helper.ts'
import { LMV, type PatternParameters } from '../../core/lmv.ts'
import { STEP } from '../../stage/loop.ts'
import type { PatternLayer } from '../../stage/pattern-layer.ts'
import { MAGENTA } from './colours.ts'
import { isDue, type Scene, type Since } from './motion.ts'
import type { Area, Context } from './paint.ts'
import { placesOn, surroundings } from './places.ts'
import { PatternReader, type Section } from './reader.ts'

/** Reads a pattern's sections, which show one after the other, from its prescription for a layer of this size. */
export type PatternRules = (prescription: PatternReader, layer: Area) => Section[]

export interface PatternKind {
  /** In simultaneous vision A the pattern shows each eye something else: by colours on magenta, or in two halves. */
  dichoptic: boolean
  rules: PatternRules
}

export type PatternFamily = Record<string, PatternKind>

const family = (dichoptic: boolean) => (members: Record<string, PatternRules>) =>
  Object.fromEntries(Object.entries(members).map(([id, rules]) => [id, { dichoptic, rules }])) as PatternFamily

export const dichoptic = family(true)
export const plain = family(false)

/** Blames the prescription for any error while a figure is read or painted. */
function blame<T>(id: string, step: () => T) {
  try {
    return step()
  } catch (cause) {
    throw new Error(`${id}模式参数不正确${cause}`, { cause })
  }
}

export const readSections = (id: string, kind: PatternKind, parameters: PatternParameters, layer: Area) =>
  blame(id, () => kind.rules(new PatternReader(parameters), layer))

/** A pattern while it runs. Its sections follow one another without end, and their time goes on during a pause. */
export class LMVPattern {
  scene?: Scene
  since: Since = { wall: 0, running: 0 }
  /** Hides the figure around its discs, in the colour of the ground. */
  private cover?: { ground: string; image: OffscreenCanvas }
  private sections: Section[] = []
  private index = 0
  private begun = 0
  private steps = 0

  constructor(
    readonly id: string,
    readonly kind: PatternKind,
    private readonly layer: PatternLayer,
  ) {}

  init() {
    // Even a pattern that fails leaves its ground: on black, the games' colours would reach the wrong eyes.
    if (LMV.type.pattern === 'split' && this.kind.dichoptic) this.layer.ground = MAGENTA
    this.sections = readSections(this.id, this.kind, LMV.pattern_para[this.id], this.layer)
  }

  create() {
    const from = LMVHelper.msec()
    this.scene = blame(this.id, this.sections[this.index].build)
    LMVHelper.log(`${this.id}->create->${this.index}->${LMVHelper.msec() - from}ms`)
    this.start()
    LMV.pattern_loaded = true
  }

  start() {
    LMV.pattern_paused = false
    this.since = { wall: 0, running: 0 }
    this.begun = performance.now()
    this.steps = 0
  }

  /** Called once a step while the layer runs. Steps are even on every display, so figures move evenly. */
  update(moment: number) {
    if (LMV.pattern_paused) return
    this.steps++
    this.since = { wall: Math.max(0, moment - this.begun), running: this.steps * STEP }
    this.scene?.step?.(this.since)
    const reached = this.scene?.changed ?? this.since.wall
    if (isDue(reached, this.sections[this.index].duration)) this.next()
  }

  draw(g: Context) {
    const { scene, since, layer } = this
    if (!scene) return
    const { height, ground } = layer
    const places = placesOn(layer, this.kind.dichoptic)
    g.imageSmoothingEnabled = scene.soft ?? false
    for (const { from, to, middle, squeeze, twin } of places) {
      g.save()
      g.beginPath()
      g.rect(from, 0, to - from, height)
      g.clip()
      g.translate(middle, height / 2)
      g.scale(squeeze, 1)
      scene.draw(g, since, twin)
      g.restore()
    }
    if (!scene.disc) return
    if (this.cover?.ground !== ground) this.cover = { ground, image: surroundings(layer, ground, places) }
    g.drawImage(this.cover.image, 0, 0)
  }

  /** Starts the next section that has a duration. If there is none, the current section stays. */
  private next() {
    const { length } = this.sections
    for (let k = 1; k <= length; k++) {
      const index = (this.index + k) % length
      if (this.sections[index].duration <= 0) continue
      this.index = index
      this.create()
      return
    }
  }
}
