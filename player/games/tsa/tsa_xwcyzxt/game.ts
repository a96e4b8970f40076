import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import { SamePictureGame } from '../same-picture.ts'

/** How many pictures each family has. Only one family is shown at a time. */
const families = [10, 10, 10, 10, 10, 10, 9, 10, 9, 10]

const grid = [0, 1, 2].flatMap(row => [0, 1, 2].map(column => ({ column, row })))
const corners = grid.filter(({ column, row }) => column !== 1 && row !== 1)
const rows = grid.filter(({ row }) => row !== 1)
const all = grid.filter(({ column, row }) => column !== 1 || row !== 1)
/** By precision: where pictures stand around the middle one. */
const cells = [corners, corners, rows, rows, all]

/** By precision, the picture in the middle: how often it goes out, and for how many milliseconds. */
const flashes = [
  'steady',
  { every: 3000, off: 100 },
  { every: 2000, off: 200 },
  { every: 1000, off: 300 },
  'fading',
] as const
const FADE = 500

/** Design pixels from the middle of a cell to that of the next one. */
const CELL = { width: 210, height: 220 }

export default class FindTheMiddlePicture extends SamePictureGame {
  protected readonly wanted = [10, 12, 10, 12, 15]
  protected readonly seconds = 120
  protected readonly points = [60, 75, 90, 105, 120]
  protected readonly pointsLost = 5

  protected get feedbackAt() {
    return { x: this.hScale(40), y: this.height / 2, anchorY: 0.5 }
  }

  protected layOut() {
    const family = LMVHelper.rnd(0, families.length - 1)
    const places = this.byPrecision(cells)
    const pictures = LMVHelper.shuffle([...Array(families[family]).keys()]).slice(0, places.length)
    const wanted = LMVHelper.pick(pictures)
    const atlas = this.layer.files.atlas('tsa_xwcyzxt_photo')
    const frame = (picture: number) => atlas[`Pic${family + 1} instance 1000${picture}`]

    this.flash(this.addMiddle(frame(wanted), this.cell({ column: 1, row: 1 })))
    for (const [k, picture] of pictures.entries()) {
      this.addChoice(frame(picture), picture === wanted, this.cell(places[k]))
    }
  }

  private cell({ column, row }: (typeof grid)[number]) {
    return {
      x: this.width / 2 + (column - 1) * this.hScale(CELL.width),
      y: this.height / 2 + (row - 1) * this.hScale(CELL.height),
      anchor: 0.5,
    }
  }

  private flash(middle: Sprite) {
    const { set } = this
    const flash = this.byPrecision(flashes)
    if (flash === 'steady') return
    if (flash === 'fading') {
      set.tween(middle, { alpha: 0 }, FADE, { yoyo: true, repeat: Number.POSITIVE_INFINITY })
      return
    }
    set.every(flash.every, () => {
      middle.alpha = 0
      set.after(flash.off, () => (middle.alpha = 1))
    })
  }
}
