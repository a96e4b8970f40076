import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { burst } from '../../shared/burst.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { drain } from '../../shared/time.ts'
import { colorArr } from './info.ts'
import { clock, dog, scores, timeBar, title, wall } from './measures.ts'

/** Points that win the round, by precision. */
const score = [350, 466, 583, 700, 793]
const POINTS = 7
const TIME_LIMIT = 100_000

/** Frames a second of an explosion. */
const FPS = 30
/** Milliseconds that an explosion takes. */
const EXPLOSION = (23 / FPS) * 1000

type Block = Sprite & { colour: (typeof colorArr)[number] }

/** Blocks of one colour that touch each other vanish together, and the gaps close. */
export default class ClearTheBlocks extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  /** From the left, each from its lowest block up. Exploded blocks stay in their column until the gaps close. */
  private columns: Block[][] = []
  /** The block that was pressed last, until the pointer leaves it. */
  private pressed?: Block

  override create() {
    this.stagePicture('jq_xfk_stage')
    this.background('jq_xfk_bg')
    this.visit.add(this.art('jq_xfk_top', { ...this.at(...title.middle), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 28 })
    this.animate('dog', dog.middle)
    this.animate('dogEye', dog.eyes)
    super.create()
  }

  private animate(name: string, [across, down]: readonly [number, number]) {
    const sprite = this.visit.add(this.art(`jq_xfk_${name}`, { ...this.at(across, down), anchor: 0.5 }))
    this.visit.animate(sprite, this.frames(`jq_xfk_${name}`), 20, { loop: true })
  }

  start() {
    const points = this.byPrecision(score)
    const round = this.openRound({ target: Math.ceil(points / POINTS) })
    this.panel.write({ level: this.precision, score: 0 })
    const bar = round.add(this.art('jq_xfk_time', this.at(...timeBar.corner)))
    round.add(this.art('jq_xfk_clock', { ...this.at(...clock), anchor: 0.5 }))
    drain(round, bar, TIME_LIMIT, () => round.lose())

    const size = { width: this.hScale(wall.size), height: this.hScale(wall.size) }
    this.columns = Array.from({ length: wall.columns }, () =>
      Array.from({ length: wall.rows }, () => {
        const colour = LMVHelper.pick(colorArr)
        const block = Object.assign(this.art(`jq_xfk_${colour}`, size), { colour })
        round.press(block, () => this.click(block), { wanted: () => this.groupOf(block).length > 1 })
        return round.add(block)
      }),
    )
    this.place()
    round.step(() => this.showPointed())
  }

  private place() {
    const pitch = this.hScale(wall.pitch)
    const { x } = this.at(wall.left, 0)
    for (const [column, blocks] of this.columns.entries()) {
      for (const [row, block] of blocks.entries()) {
        block.x = x + column * pitch
        block.y = this.height - this.hScale(wall.bottom) - row * pitch
      }
    }
  }

  private get exploding() {
    return this.columns.flat().some(block => !block.onStage)
  }

  private showPointed() {
    const { input } = this.layer
    const { down } = input.pointer
    const under = input.pointed && !this.exploding ? input.actorAt(input.pointed) : undefined
    if (under !== this.pressed) this.pressed = undefined
    for (const block of this.columns.flat()) {
      const [rest, pointed, pressed, released] = this.frames(`jq_xfk_${block.colour}`)
      block.frame = block !== under ? rest : block !== this.pressed ? pointed : down ? pressed : released
    }
  }

  private click(block: Block) {
    this.pressed = block
    if (this.exploding) return
    const group = this.groupOf(block)
    const { details } = this.round
    if (group.length === 1) {
      details.wrong++
      return
    }
    for (const one of group) this.explode(one)
    this.visit.after(EXPLOSION, () => this.closeGaps())
    this.layer.sounds.play('jq_xfk_click', { volume: 0.7 })
    details.right += group.length
    this.scoreUp(POINTS * group.length)
    this.panel.write({ score: this.earned })
    if (this.earned >= this.byPrecision(score)) this.round.win()
  }

  /** The block, and all others of its colour that are joined to it by their sides, not only by corners. */
  private groupOf(block: Block) {
    const group = [block]
    for (const one of group) {
      group.push(...this.around(one).filter(next => next.colour === block.colour && !group.includes(next)))
    }
    return group
  }

  private around(block: Block) {
    const { columns } = this
    const column = columns.findIndex(blocks => blocks.includes(block))
    const row = columns[column].indexOf(block)
    const beside = [columns[column - 1]?.[row], columns[column + 1]?.[row]]
    return [...beside, columns[column][row - 1], columns[column][row + 1]].filter(next => next !== undefined)
  }

  private explode(block: Block) {
    block.remove()
    const size = this.hScale(150)
    const place = { x: block.centerX, y: block.centerY, width: size, height: size, anchor: 0.5 }
    const frames = this.frames(`jq_xfk_explode${block.colour}`)
    burst(this, this.art(frames[0], place), frames, FPS)
  }

  /** Blocks fall, and columns move to the left. The round is lost when nothing more can vanish. */
  private closeGaps() {
    const left = this.columns.map(blocks => blocks.filter(block => block.onStage))
    this.columns = left.filter(blocks => blocks.length > 0)
    this.place()
    if (this.columns.flat().every(block => this.groupOf(block).length === 1)) this.round.lose()
  }
}
