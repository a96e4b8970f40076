import { LMVHelper } from '../../../core/helper.ts'
import { Drawing, type Point, Sprite } from '../../../stage/actor.ts'
import { resized } from '../../../stage/frame.ts'
import { silhouette } from '../../shared/textures.ts'
import { FindOneGame } from '../find-one-game.ts'
import { board, panel, wanted } from './measures.ts'

/** Squares along a side of the board, by precision. */
const count = [3, 4, 5, 6, 7]
/** Size of an E in design pixels, by precision. */
const size = [70, 55, 40, 25, 10]
/** With fewer pixels nobody can tell how an E is turned. */
const FEWEST = 10

const angle = [0, 45, 90, 135, 180, 225, 270, 315]

/** Two colours of squares, and that of the letters on them. */
const colours = [
  { squares: ['#ffff00', '#0000ff'], letters: '#ff00ff' },
  { squares: ['#000000', '#ffffff'], letters: '#0000ff' },
  { squares: ['#ff0000', '#00ff00'], letters: '#000000' },
]

/** One E of a whole board points the same way as the E beside the board. */
export default class SameE extends FindOneGame {
  protected readonly scoreAdd = [60, 120, 240]
  /** The board's letters. */
  private words: Sprite[] = []
  private targetIndex = 0

  override create() {
    this.backdrop('jq_zezb_stage', this.width, this.height)
    this.background('jq_zezb_bg')
    this.visit.add(this.art('jq_zezb_top', { ...this.at(...panel.middle), anchor: 0.5 }))
    super.create()
  }

  start() {
    this.begin()
    const { squares, letters } = LMVHelper.pick(colours)
    this.addBlocks(LMVHelper.shuffle(squares))
    const [target, ...others] = LMVHelper.shuffle(angle)
    const side = this.hScale(26)
    const pose = { ...this.at(...wanted), width: side, height: side, anchor: 0.5, angle: target }
    this.round.add(this.sprite('jq_zezb_e', pose))
    this.addWords(letters, target, others)
  }

  private get n() {
    return this.byPrecision(count)
  }

  private addBlocks(colours: string[]) {
    const { n } = this
    const side = this.hScale(board.side)
    const paint = (g: Pick<CanvasRenderingContext2D, 'fillStyle' | 'fillRect'>) => {
      for (let h = 0; h < n * n; h++) {
        const [column, row] = [h % n, Math.floor(h / n)]
        g.fillStyle = colours[(column + row) % 2]
        g.fillRect((column * side) / n, (row * side) / n, side / n + 1, side / n + 1)
      }
    }
    const clip = new Path2D()
    clip.rect(0, 0, side, side)
    const blocks = this.round.add(new Drawing(side, side, paint, { ...this.at(board.left, board.top), clip }))
    this.search.press(blocks, press => this.checkWord(blocks.toOwn(press), side / n))
  }

  private addWords(colour: string, target: number, others: number[]) {
    const { n } = this
    const side = Math.max(this.hScale(this.byPrecision(size)), FEWEST)
    const letter = resized(silhouette(this.layer.files.frame('jq_zezb_white'), colour), side, side)
    const block = this.hScale(board.side) / n
    const { x, y } = this.at(board.left, board.top)
    this.targetIndex = LMVHelper.rnd(0, n * n - 1)
    this.words = Array.from({ length: n * n }, (_, h) => {
      const middle = { x: x + ((h % n) + 0.5) * block, y: y + (Math.floor(h / n) + 0.5) * block }
      const angle = h === this.targetIndex ? target : LMVHelper.pick(others)
      return this.round.add(new Sprite(letter, { ...middle, anchor: 0.5, angle }))
    })
  }

  private checkWord({ x, y }: Point, block: number) {
    const clicked = Math.floor(y / block) * this.n + Math.floor(x / block)
    this.choose(clicked === this.targetIndex, this.words[this.targetIndex])
  }
}
