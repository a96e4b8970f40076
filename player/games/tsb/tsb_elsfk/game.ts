import { LMVHelper } from '../../../core/helper.ts'
import { Label } from '../../../stage/actor.ts'
import { Numbers } from '../../../stage/panel.ts'
import { FallingBlocks, type Look } from '../../shared/falling-blocks/falling-blocks.ts'
import { next, numberEnd, rows } from './measures.ts'

/**
 * Each piece that falls is for one eye only. If each eye has a half of the screen, only the left eye sees the next
 * piece, the level and the score.
 */
export default class BlocksForOneEye extends FallingBlocks {
  protected readonly pace = [900, 700, 500, 300, 200]
  protected readonly topRows = 2
  protected readonly preview = { ...next, eye: 'left' as const }
  private panel!: Numbers<'level' | 'score'>

  override create() {
    const { files, halves } = this.layer
    const ground = halves ? 'tsb_elsfk_bg' : 'tsb_elsfk_bg_hl'
    const { width, height } = files.frame(ground)
    this.backdrop(ground, (width * this.height) / height, this.height)

    this.panel = this.visit.add(new Numbers({ eye: 'left' }))
    const x = this.width / 2 + this.hScale(numberEnd[halves ? 'halves' : 'glasses'])
    for (const slot of ['level', 'score'] as const) {
      const place = { x, y: this.hScale(rows[slot]), anchorX: 1, anchorY: 0.5 }
      this.panel.place(slot, new Label('', { size: this.hScale(26), colour: '#fff' }, place))
    }
    super.create()
  }

  override start() {
    super.start()
    this.panel.write({ level: this.precision, score: 0 })
  }

  override scoreUp(value: number) {
    super.scoreUp(value)
    this.panel.write({ score: this.earned })
  }

  /** Blocks have a look for each eye; on screens with a half for each eye three for the left and two for the right. */
  private get looks(): Look[] {
    const { halves } = this.layer
    const forLeft = halves ? 3 : 1
    return this.frames(halves ? 'tsb_elsfk_square' : 'tsb_elsfk_square_hl').map((picture, k) => ({
      picture,
      eye: k < forLeft ? 'left' : 'right',
    }))
  }

  protected firstLook() {
    return LMVHelper.pick(this.looks)
  }

  /** Red and blue pieces take turns. If each eye has a half of the screen, chance decides. */
  protected lookAfter({ eye }: Look) {
    return this.layer.halves ? this.firstLook() : this.looks.find(look => look.eye !== eye)!
  }
}
