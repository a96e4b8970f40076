import { type Actor, Sprite, type SpritePose } from '../stage/actor.ts'
import { type Frame, resized } from '../stage/frame.ts'
import type { State } from '../stage/layer.ts'
import { Panel } from '../stage/panel.ts'
import { Scope } from '../stage/scope.ts'
import { type Answer, Feedback } from './feedback.ts'
import type { Counter } from './game-info.ts'
import { LMVHelper } from './helper.ts'
import { type Details, type GradeKind, LMV } from './lmv.ts'
import { closeDetails, noteLevelChange, openDetails } from './report.ts'

/** A round of a game. All but `inPlay` stays on the stage until the next round opens. Only the first grade counts. */
export class Round extends Scope {
  /** Timers and things that end as soon as the round is graded. */
  readonly inPlay = this.part()

  constructor(private readonly game: LMVGame) {
    super(game.layer, game.layer.visit)
  }

  /** The round's counters in the report. */
  get details() {
    return LMV.game_data_details as Record<Counter, number>
  }

  win() {
    this.grade(() => this.game.gradeUp())
  }

  lose() {
    this.grade(() => this.game.gradeDown())
  }

  private grade(grade: () => void) {
    if (!this.live) return
    this.inPlay.end()
    this.close()
    this.layer.input.interrupt()
    grade()
    LMV.game_paused = true
    this.layer.visit.after(LMV.game_grade_time, () => this.game.start())
  }
}

/** In pixels. On phones a scoreboard's numbers would otherwise be too small to read. */
const SMALLEST_TYPE = 10

/**
 * The base of all games. Each game is a state of the game layer: made once for each half of the session that has it,
 * and entered whenever the patient chooses it. The layer calls the methods that `State` names.
 */
export abstract class LMVGame implements State {
  protected round!: Round
  private lastCheck?: Feedback

  constructor(readonly id: string) {}

  /** Builds what stays for the whole visit, then opens the first round. */
  create() {
    this.start()
    LMV.game_loaded = true
  }

  /** Opens a round. */
  abstract start(): void

  get layer() {
    return LMV.game!
  }

  get width() {
    return this.layer.width
  }

  get height() {
    return this.layer.height
  }

  /** The session's level, from 1 to 5. */
  get precision() {
    return LMV.game_precision
  }

  /** The points of this round. */
  get earned() {
    return LMV.game_grade_score
  }

  /** The entry for the current precision. The table has one for each, from 1 to 5. */
  byPrecision<T>(table: readonly T[]): T {
    return table[this.precision - 1]
  }

  /** Timers and things that last until the patient leaves the game. */
  protected get visit() {
    return this.layer.visit
  }

  /** Timers and things that last until the round is graded. */
  protected get play(): Scope {
    return this.round.inPlay
  }

  /** Clears what the last round has left and begins the next, with these counters set in advance. */
  protected openRound(counters: Details = {}) {
    this.round?.end()
    LMV.game_data_details = Object.assign(this.initReportDetail(this.id), counters)
    LMV.game_grade_score = 0
    LMV.game_paused = false
    this.round = this.visit.open(new Round(this))
    return this.round
  }

  /** A picture from the game's files, by its key or as a frame. */
  protected sprite(of: string | Frame, pose?: SpritePose) {
    return new Sprite(typeof of === 'string' ? this.layer.files.frame(of) : of, pose)
  }

  /** A picture in the middle behind the game, as high as the layer if nothing else is said. */
  protected backdrop(key: string, width?: number, height = this.height, scope: Scope = this.visit) {
    const { files, across } = this.layer
    const frame = files.frame(key)
    width ??= (frame.width * height) / frame.height
    // A packed picture may be far larger than it's shown.
    const shown = frame.image instanceof HTMLImageElement ? resized(frame, width / across, height) : frame
    const place = { x: Math.round((this.width - width) / 2), y: Math.round((this.height - height) / 2) }
    return scope.add(this.sprite(shown, { ...place, width, height }))
  }

  /**
   * The scoreboard of many games, hanging from the top edge. Most show level, what is left to do, time or lives, and
   * score. `height` and `type`, the size of the numbers, are design pixels.
   */
  protected scoreboard<Slot extends string>(key: string, slots: Record<Slot, number>, { height = 71, type = 20 } = {}) {
    const look = {
      size: Math.max(this.hScale(type), SMALLEST_TYPE),
      leading: this.hScale(type / 2),
      lower: this.hScale(1),
    }
    const frame = this.layer.files.frame(key)
    return new Panel(frame, { x: this.width / 2, scale: this.hScale(height) / frame.height }, slots, look)
  }

  protected frames(key: string) {
    return this.layer.files.frames(key)
  }

  protected sound(key: string) {
    this.layer.sounds.play(key)
  }

  gradeUp() {
    LMV.game_grade_time = 4000
    LMV.game_precision = Math.min(LMV.game_precision + 1, 5)
    LMV.game_precision_downcount = 0
    LMV.game_precision_firstcount = 0
    LMV.game_grade_lastscore = 0
    this._grade('good')
    noteLevelChange('upgrade')
  }

  gradeDown() {
    const before = LMV.game_precision
    LMV.game_grade_time = 2000
    LMV.game_precision = Math.max(before - 1, 1)
    LMV.game_precision_downcount = (LMV.game_precision_downcount % 4) + 1
    this._grade(before === 1 ? this.atLowestLevel() : (`down${LMV.game_precision_downcount}` as GradeKind))
    if (LMV.game_precision === 1) LMV.game_grade_lastscore = LMV.game_grade_score
    noteLevelChange('downgrade')
  }

  private atLowestLevel(): GradeKind {
    if (LMV.game_precision_firstcount >= 3) {
      LMV.game_precision_firstcount = 0
      return 'bad'
    }
    const improved = LMV.game_grade_score > LMV.game_grade_lastscore && LMV.game_precision_firstcount > 0
    LMV.game_precision_firstcount++
    return improved ? 'improve' : 'down1'
  }

  _grade(kind: GradeKind) {
    LMV.showGrade(kind)
  }

  scoreUp(value: number) {
    if (value < 0) return this.scoreDown(-value)
    LMV.game_score += value
    LMV.game_grade_score += value
  }

  /** Never takes more from the session than the round has earned. */
  scoreDown(value: number) {
    const taken = Math.min(value, LMV.game_grade_score)
    LMV.game_grade_score -= taken
    LMV.game_score = Math.max(LMV.game_score - taken, 0)
  }

  wScale(value: number) {
    return Math.round((value * this.width) / 1024)
  }

  /** Turns design pixels, those of a layer 768 high, into whole pixels of this layer. */
  hScale(value: number) {
    return Math.round((value * this.height) / 768)
  }

  /** For steps of a motion: on low screens a step below a pixel isn't rounded, or things would stand still or race. */
  hStep(value: number) {
    const exact = (value * this.height) / 768
    return this.height < 768 && exact < 1 ? exact : this.hScale(value)
  }

  /** For separations and disparities, which go by the physical screen. Any value above 0 gives at least a pixel. */
  mScale(value: number) {
    // `sW` is the screen's longer side: some phones that lie on their side report it as the height.
    const pixels = Math.round((((value * ((1440 * LMV.sH) / 1080)) / 1024) * this.width) / LMV.sW)
    return value > 0 ? Math.max(pixels, 1) : pixels
  }

  initReportDetail(game: string) {
    closeDetails(LMV.train_elapsed, Math.ceil)
    return openDetails(game)
  }

  /** Answers a move with a tick or a cross at one of three places. `files.check` in `info.ts` loads the pictures. */
  playCheckSpirte(position: 'left' | 'top' | 'right', kind: Answer) {
    const places = {
      left: 'left',
      top: { x: this.width / 2, y: this.hScale(25), anchorX: 0.5 },
      right: 'beside',
    } as const
    this.lastCheck?.hide()
    this.lastCheck = new Feedback(this, places[position], { right: 'check_right', wrong: 'check_wrong0' })
    this.lastCheck.show(kind)
  }

  /** The separations for this precision and for the way in which the eyes turn, cut into groups of `steps` each. */
  fcfkArray(groups: number, steps: number): number[][] {
    const [low, high] = this.byPrecision(LMV.range_fcfk[LMV.game_fcfk]).map(end => this.mScale(end))
    const range = Math.round((high - low) / groups)
    return Array.from({ length: groups }, (_, group) => {
      const start = low + group * range
      // On phones rounding may have used up the whole range: the last group's steps must still differ.
      const end = group === groups - 1 ? Math.max(high, start + steps - 1) : start + range
      const step = Math.round((end - start) / (steps - 1))
      return Array.from({ length: steps }, (_, i) => (i === steps - 1 ? end : start + i * step))
    })
  }

  /** Random places for `count` items, each in a cell of a grid with a gap on both sides. Nothing if they don't fit. */
  getXY(areaWidth: number, areaHeight: number, count: number, gap: number, item: { width: number; height: number }) {
    let cellWidth = item.width + 2 * gap
    if (cellWidth > areaWidth) cellWidth -= gap
    let columns = Math.floor(areaWidth / cellWidth)
    let rows = Math.min(Math.floor(areaHeight / (item.height + this.hScale(10))), count)
    if (columns === 1) rows = count
    if (columns >= count) rows = 1
    if (columns % 2 === 1 && columns !== 1) {
      columns--
      areaWidth -= cellWidth
    }
    if (columns * rows < count + (count % 2)) return

    const left = (this.width - areaWidth) / 2
    const [across, down] = [Math.floor(areaWidth / columns), Math.floor(areaHeight / rows)]
    const first = Math.floor((columns * rows - count) / 2)
    const cells = LMVHelper.shuffle(Array.from({ length: count }, (_, i) => first + i))
    return cells.map(cell => ({
      centerX: Math.floor(left + across / 2 + across * (cell % columns)) + LMVHelper.rnd(-gap / 3, gap / 3),
      centerY: Math.floor(down / 2 + down * Math.floor(cell / columns)) + this.hScale(LMVHelper.rnd(-5, 5)),
    }))
  }

  /** Covers both images of a fused pair, in the group of the first, so that a press anywhere on the pair counts. */
  createRhMask(first: Actor, second: Actor, handler?: (mask: Sprite) => void) {
    const apart = Math.abs(first.centerX - second.centerX)
    const mask = this.sprite('rh_common_mask', {
      x: Math.min(first.centerX, second.centerX) + apart / 2,
      y: first.centerY,
      width: apart + first.width,
      height: first.height,
      anchor: 0.5,
    })
    first.parent?.add(mask)
    if (handler) this.round.press(mask, () => handler(mask))
    return mask
  }
}
