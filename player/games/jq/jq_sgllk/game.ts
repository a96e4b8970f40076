import { LMVHelper } from '../../../core/helper.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { burst } from '../../shared/burst.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { type Drain, drain } from '../../shared/time.ts'
import { buttons, grid, scores, timeBar, title } from './measures.ts'
import { type Cell, findRoad, isSame } from './road.ts'

const full = 'XXXXXXXXXX'
const square = Array<string>(8).fill(full)

/** By precision: kinds of fruits, and a map with an X for each fruit. The cells all around the map are free. */
const levels = [
  {
    kinds: 18,
    map: [full, 'X..X..X..X', 'X..X.X...X', 'X..XXX...X', 'X..XXX...X', 'X..X..X..X', 'X..X...X.X', full],
  },
  {
    kinds: 21,
    map: [full, 'XX.XXXX.XX', 'XXX.XX.XXX', 'XXXX..XXXX', 'XXXX..XXXX', 'XXXX..XXXX', 'XXXX..XXXX', full],
  },
  {
    kinds: 24,
    map: [full, 'XXXX.XXXXX', 'XXXX.XXXXX', 'XXXX.XXXXX', 'XXXX.XXXXX', 'XXXX.XXXXX', 'XXXX...XXX', full],
  },
  { kinds: 27, map: square },
  { kinds: 30, map: square },
]

const SECONDS = 120
const POINTS = 63
/** How often the patient can mix the fruits in a round. */
const SHUFFLES = 1
/** How often the patient can get more time in a round. */
const EXTRA_TIMES = 3
/** Share of the time bar that an extra time gives back. */
const EXTRA_TIME = 42 / timeBar.width

interface Fruit extends Cell {
  kind: number
  sprite: Sprite
}

/** Two fruits alike vanish if a line with no more than two bends can join them. */
export default class FruitPairs extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private readonly buttons = {} as Record<keyof typeof buttons, Sprite>
  /** Lies behind the fruit under the pointer. */
  private pointedBox!: Sprite
  /** Lies behind the chosen fruit. */
  private chosenBox!: Sprite
  private timeBar!: Sprite

  private fruits: Fruit[] = []
  private chosen?: Fruit
  private clock!: Drain
  private isPaused = false

  override create() {
    this.stagePicture('jq_sgllk_stage')
    this.background('jq_sgllk_bg')
    this.visit.add(this.art('jq_sgllk_top', { ...this.at(...title.middle), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 24, weight: 'bold' })
    for (const name of ['xipai', 'jiashi', 'start'] as const) {
      const [across, down] = buttons[name]
      this.buttons[name] = this.visit.add(this.art(`jq_sgllk_${name}`, { ...this.at(across, down), anchor: 0.5 }))
    }
    this.pointedBox = this.box('over', 54)
    this.chosenBox = this.box('click', 60)
    this.visit.step(() => this.showBoxes())
    super.create()
  }

  private box(name: string, length: number) {
    const size = this.hScale(length)
    return this.visit.add(this.sprite(`jq_sgllk_${name}Box`, { width: size, height: size, anchor: 0.5 }))
  }

  start() {
    const { kinds, map } = this.byPrecision(levels)
    const cells = map.flatMap((line, row) =>
      [...line].flatMap((sign, column) => (sign === 'X' ? { row: row + 1, column: column + 1 } : [])),
    )
    const round = this.openRound({ target: cells.length / 2 })
    this.panel.write({ level: this.precision, score: 0 })
    this.chosen = undefined
    this.layOut(cells, kinds)

    const [width, height] = [this.hScale(timeBar.width), this.hScale(timeBar.height)]
    this.timeBar = round.add(this.art('jq_sgllk_time', { ...this.at(...timeBar.corner), width, height }))
    this.clock = drain(round, this.timeBar, SECONDS * 1000, () => this.end('lose'))
    this.offer('xipai', SHUFFLES, () => this.shuffle())
    this.offer('jiashi', EXTRA_TIMES, () => this.clock.give(EXTRA_TIME * SECONDS * 1000))
    this.pause(false)
    round.press(this.buttons.start, () => this.pause(!this.isPaused), { room: true })
    const choose = (at: Point) => {
      const fruit = this.fruitAt(at)
      if (fruit && !this.isPaused) this.click(fruit)
    }
    round.press(null, choose, { wanted: at => !!this.fruitAt(at) })
  }

  /** Lays out an even number of each kind: the second half of the cells takes what the first half has. */
  private layOut(cells: Cell[], kinds: number) {
    const partners: number[] = []
    this.fruits = []
    for (const cell of cells) {
      if (this.fruits.length < cells.length / 2) {
        const kind = LMVHelper.rnd(0, kinds - 1)
        partners.push(kind)
        this.addFruit(cell, kind)
      } else {
        const fitting = partners.filter(kind => !this.closesCross(cell, kind))
        const kind = LMVHelper.pick(fitting.length ? fitting : partners)
        partners.splice(partners.indexOf(kind), 1)
        this.addFruit(cell, kind)
      }
    }
  }

  /** Whether a fruit would complete two pairs that lie crosswise in a square: they block each other. */
  private closesCross({ row, column }: Cell, kind: number) {
    const kindAt = (cell: Cell) => this.fruits.find(fruit => isSame(fruit, cell))?.kind
    const above = kindAt({ row: row - 1, column })
    const across = kindAt({ row: row - 1, column: column - 1 })
    return across === kind && above !== undefined && above === kindAt({ row, column: column - 1 })
  }

  private addFruit(cell: Cell, kind: number) {
    const size = { width: this.hScale(68), height: this.hScale(66), anchor: 0.5 }
    const frame = this.layer.files.frame('jq_sgllk_fruit', kind)
    const sprite = this.round.add(this.sprite(frame, { ...this.placeOf(cell), ...size }))
    this.fruits.push({ ...cell, kind, sprite })
  }

  private placeOf({ row, column }: Cell) {
    const { x, y } = this.at(grid.left, grid.top)
    return { x: x + column * this.hScale(grid.across), y: y + row * this.hScale(grid.down) }
  }

  /** Fruits reach over the edges of their cells, so the cell under the pointer counts. */
  private fruitAt({ x, y }: Point) {
    const first = this.placeOf({ row: 0, column: 0 })
    const row = Math.round((y - first.y) / this.hScale(grid.down))
    const column = Math.round((x - first.x) / this.hScale(grid.across))
    return this.fruits.find(fruit => isSame(fruit, { row, column }))
  }

  private showBoxes() {
    const { pointed: at } = this.layer.input
    const pointed = at && !this.isPaused ? this.fruitAt(at) : undefined
    for (const [box, fruit] of [
      [this.pointedBox, pointed === this.chosen ? undefined : pointed],
      [this.chosenBox, this.chosen],
    ] as const) {
      box.visible = fruit !== undefined
      if (fruit) Object.assign(box, this.placeOf(fruit))
    }
  }

  private click(fruit: Fruit) {
    const { chosen } = this
    if (fruit === chosen) return
    const road = chosen?.kind === fruit.kind && this.roadBetween(chosen, fruit)
    if (chosen && road) return this.remove([chosen, fruit], road)
    this.sound('jq_sgllk_click')
    if (chosen) this.round.details.wrong++
    this.chosen = fruit
  }

  private roadBetween(from: Fruit, to: Fruit) {
    return findRoad(cell => !this.fruits.some(fruit => isSame(fruit, cell)), from, to)
  }

  private remove(pair: Fruit[], road: Cell[]) {
    this.fruits = this.fruits.filter(fruit => !pair.includes(fruit))
    this.chosen = undefined
    const size = this.hScale(60)
    for (const { sprite } of pair) {
      sprite.remove()
      const pose = { x: sprite.x, y: sprite.y, width: size, height: size, anchor: 0.5 }
      burst(this, this.sprite('jq_sgllk_boom', pose), this.frames('jq_sgllk_boom'), 20)
    }
    for (const [k, to] of road.slice(1).entries()) if (!isSame(road[k], to)) this.drawLine(road[k], to)
    this.sound('jq_sgllk_disappear')

    this.round.details.right++
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    if (!this.fruits.length) this.end('win')
  }

  private drawLine(from: Cell, to: Cell) {
    const [start, end] = [this.placeOf(from), this.placeOf(to)]
    const [dx, dy] = [end.x - start.x, end.y - start.y]
    const angle = (Math.atan2(dy, dx) * 180) / Math.PI
    const pose = { ...start, width: Math.hypot(dx, dy), height: this.hScale(2), angle, anchorY: 0.5 }
    burst(this, this.sprite('jq_sgllk_line', pose), this.frames('jq_sgllk_line'), 40)
  }

  /** Lets a button help `times` times in the round; then its other picture shows that it's used up. */
  private offer(name: 'xipai' | 'jiashi', times: number, help: () => void) {
    const button = this.buttons[name]
    const [ready, usedUp] = this.frames(`jq_sgllk_${name}`)
    let left = times
    button.frame = ready
    const use = () => {
      if (this.isPaused || !left) return
      if (--left === 0) button.frame = usedUp
      help()
    }
    this.round.press(button, use, { room: true })
  }

  /** The fruits that are left change places. Whether two can be joined then is up to chance. */
  private shuffle() {
    const cells = LMVHelper.shuffle(this.fruits.map(({ row, column }) => ({ row, column })))
    for (const [k, fruit] of this.fruits.entries()) {
      Object.assign(fruit, cells[k])
      Object.assign(fruit.sprite, this.placeOf(fruit))
    }
  }

  private pause(paused: boolean) {
    this.isPaused = paused
    this.buttons.start.frame = this.frames('jq_sgllk_start')[paused ? 1 : 0]
    if (paused) this.clock.hold()
    else this.clock.go()
  }

  private end(how: 'win' | 'lose') {
    this.timeBar.remove()
    this.round[how]()
  }
}
