import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Press } from '../../../stage/input.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { grid, panel, scores } from './measures.ts'

/** Blocks of a wave, by precision. */
const rowArr = [2, 3, 4, 5, 6]

/** Waves that have to pass. */
const WAVES = 9
/** Ticks from one wave to the next. */
const TICKS = 3
/** Milliseconds from one tick to the next: on every tick the blocks fall by a row. */
const TICK = 1000
const POINTS = 10

/** The runner stands in the last row. */
const LAST = grid.rows - 1

/** Milliseconds after which a held key moves the runner on every step. */
const RUNS = 400
const keys = { ArrowLeft: -1, ArrowRight: 1 }

/** Blocks fall down a grid, and the runner steps aside. */
export default class DodgeTheRocks extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private player!: Sprite
  private column = 0
  private drops: { sprite: Sprite; column: number; row: number }[] = []
  /** When each key that is down was pressed, in milliseconds of the round. */
  private readonly downSince = new Map<string, number>()

  override create() {
    this.stagePicture('jq_dfk_stage')
    this.background('jq_dfk_bg')
    this.visit.add(this.art('jq_dfk_top', { ...this.at(...panel.middle), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 36 })
    const circle = this.visit.add(this.art('jq_dfk_circle', { anchor: 1, y: this.height }))
    circle.x = (this.width + this.designWidth) / 2
    this.player = this.visit.add(this.sized('player', grid.size, grid.size))
    this.visit.drag(this.player, { by: 'finger', move: (_, press) => this.follow(press) })
    super.create()
  }

  private placeOf(column: number, row: number) {
    const { x, y } = this.at(grid.left, grid.top)
    return { x: x + column * this.hScale(grid.across), y: y + row * this.hScale(grid.down) }
  }

  start() {
    const target = WAVES * POINTS * this.byPrecision(rowArr)
    const round = this.openRound({ target })
    this.panel.write({ level: this.precision, score: 0 })
    this.drops = []
    this.downSince.clear()
    this.moveTo(0)
    let ticks = 0
    round.every(TICK, () => {
      if (ticks++ % TICKS === 0) this.addWave()
      this.dropDown()
    })
    round.step(() => this.goOn())
  }

  private addWave() {
    const columns = LMVHelper.shuffle([...Array(grid.columns).keys()]).slice(0, this.byPrecision(rowArr))
    for (const column of columns) {
      this.drops.push({ sprite: this.round.add(this.sized('drop', grid.size, grid.size)), column, row: 0 })
    }
  }

  private dropDown() {
    for (const drop of this.drops) Object.assign(drop.sprite, this.placeOf(drop.column, ++drop.row))
    const passed = this.drops.filter(({ row }) => row > LAST)
    this.drops = this.drops.filter(({ row }) => row <= LAST)
    for (const { sprite } of passed) sprite.remove()
    this.scoreUp(POINTS * passed.length)
    this.panel.write({ score: this.earned })
  }

  private goOn() {
    this.clickMove()
    if (this.drops.some(({ column, row }) => row === LAST && column === this.column)) this.end('lose')
    else if (this.earned >= this.round.details.target) this.end('win')
  }

  /** An arrow key moves the runner once; if it's held for long, on every step. */
  private clickMove() {
    const { now } = this.round
    for (const [key, way] of Object.entries(keys)) {
      if (!this.layer.input.keys.has(key)) {
        this.downSince.delete(key)
        continue
      }
      const since = this.downSince.get(key)
      if (since === undefined) this.downSince.set(key, now)
      if (since === undefined || now - since >= RUNS) this.moveTo(this.column + way)
    }
  }

  private moveTo(column: number) {
    this.column = Math.min(Math.max(column, 0), grid.columns - 1)
    Object.assign(this.player, this.placeOf(this.column, LAST))
  }

  private follow({ x }: Press) {
    this.moveTo(Math.floor((x - this.placeOf(0, 0).x) / this.hScale(grid.across)))
  }

  private end(how: 'win' | 'lose') {
    for (const { sprite } of this.drops) sprite.remove()
    this.round[how]()
  }
}
