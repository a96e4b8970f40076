import { LMVHelper } from '../../../core/helper.ts'
import { type Point, Sprite } from '../../../stage/actor.ts'
import { resized } from '../../../stage/frame.ts'
import type { Scope } from '../../../stage/scope.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { silhouette, tinted } from '../../shared/textures.ts'
import { board, box, lineW, palette, pictures } from './measures.ts'
import { Picture, type Region } from './picture.ts'

const timeLimit = 300_000
/** A round is won when no more than this share of the picture is white. */
const leveRatio = 0.005
/** The white part must also be below this share of the smallest region, or the patient could leave that region out. */
const SMALLEST = 0.8

/** Points for the first, second, third and every further region that is filled without a fault in between. */
const scoreAdd = [10, 20, 30, 40]
/** Points for a stroke of the brush. */
const STROKE = 10
/** Points that a fault costs. */
const scoreSub = 5

type Mode = 'clickModel' | 'drawModel'

interface Choice {
  sprite: Sprite
  frame: Sprite
}

/** A picture is coloured, region by region or with a brush. */
export default class ColouringBook extends StagePictureGame {
  /** The part of the round in which the picture can be coloured. */
  private view!: Scope
  private picture!: Picture
  private modes!: Record<Mode, Sprite>
  private mode: Mode = 'clickModel'
  private colours: Choice[] = []
  private currColor = 0
  private pens: Choice[] = []
  private currPen = lineW.length - 1
  private streak = 0
  /** A stroke's last point, in pixels of the picture. */
  private stroke?: Point
  private hasMoved = false

  override create() {
    this.stagePicture('jq_tt_bg', 1.9 * this.designWidth)
    this.visit.add(this.art('jq_tt_stage', { ...this.at(0, 384 - 50), anchor: 0.5 }))
    this.visit.add(this.art('jq_tt_colorBox', { ...this.at(...board.middle), anchor: 0.5 }))
    this.modes = { clickModel: this.addMode('clickModel', -62), drawModel: this.addMode('drawModel', 68) }
    this.colours = palette.map(({ colour, at: [x, y] }, k) => {
      const place = { ...this.fromLeft(x, y), anchor: 0.5 }
      const around = silhouette(this.layer.files.frame('jq_tt_colorOptionBox'), colour)
      const swatch = tinted(this.layer.files.frame('jq_tt_colorOption'), colour)
      return this.addChoice(this.art(around, place), this.art(swatch, place), () => {
        this.currColor = k
      })
    })
    this.pens = lineW.map((_, t) => {
      const place = { ...this.at(288 + (t - 1) * 24, 568 + (t - 1) * 4), anchor: 0.5 }
      return this.addChoice(this.art('jq_tt_penBox', place), this.art(`jq_tt_pen${t}`, place), () => {
        this.currPen = t
      })
    })
    this.visit.step(() => this.showChoices())
    super.create()
  }

  private addMode(mode: Mode, across: number) {
    const size = { width: this.hScale(75), height: this.hScale(30) }
    const button = this.visit.add(this.art(`jq_tt_${mode}1`, { ...this.at(across, 620), ...size, anchor: 0.5 }))
    this.visit.press(button, () => this.choose(mode), { room: true, each: true })
    return button
  }

  private choose(mode: Mode) {
    this.mode = mode
    for (const each of ['clickModel', 'drawModel'] as const) {
      this.modes[each].frame = this.layer.files.frame(`jq_tt_${each}${each === mode ? 2 : 1}`)
    }
  }

  private addChoice(frame: Sprite, sprite: Sprite, choose: () => void): Choice {
    this.visit.add(frame)
    this.visit.press(this.visit.add(sprite), choose, { room: true, each: true })
    return { frame, sprite }
  }

  /** Shows frames around the chosen colour and pen, and around what is pointed at. */
  private showChoices() {
    const { input } = this.layer
    const under = input.pointed && input.actorAt(input.pointed)
    for (const [choices, chosen] of [
      [this.colours, this.currColor],
      [this.pens, this.currPen],
    ] as const) {
      for (const [k, { frame, sprite }] of choices.entries()) frame.visible = k === chosen || sprite === under
    }
  }

  start() {
    const round = this.openRound()
    this.choose('clickModel')
    this.currColor = 0
    this.currPen = lineW.length - 1
    this.streak = 0
    this.stroke = undefined
    this.view = round.part()
    this.view.after(timeLimit, () => this.end('lose'))
    this.addPicture(LMVHelper.pick(this.byPrecision(pictures)))
    this.view.press(null, press => this.press(this.within(press)), { each: true })
    this.view.step(() => this.stroke && this.draw(this.within(this.layer.input.pointer)))
    // The end of a stroke always counts. A tap is a fault, but of two quick taps only the first is.
    this.view.release(null, press => this.lift(this.within(press)), { wanted: () => this.hasMoved })
    this.view.release(null, () => (this.stroke = undefined), { always: true })
  }

  /** Turns a point of the layer into one in pixels of the picture. */
  private within({ x, y }: Point): Point {
    const corner = this.at(box.left, box.top)
    const unit = this.hScale(box.side) / box.side
    return { x: (x - corner.x) / unit, y: (y - corner.y) / unit }
  }

  private addPicture(name: string) {
    const { files } = this.layer
    const lines = files.atlas('jq_tt_pic4')[name]
    this.picture = new Picture(files.atlas('jq_tt_pic3')[name], lines)
    const corner = this.at(box.left, box.top)
    const side = this.hScale(box.side)
    for (const layer of [this.picture.colours, this.picture.cover, resized(lines, side, side)]) {
      this.view.add(new Sprite(layer, { ...corner, width: side, height: side }))
    }
    const unit = side / box.side
    for (const region of this.picture.regions) {
      const look = this.frames('jq_tt_player')[this.precision - 1 + LMVHelper.pick([0, 5])]
      const place = { x: corner.x + region.middle.x * unit, y: corner.y + region.middle.y * unit, anchor: 0.5 }
      const marker = this.view.add(this.art(tinted(look, region.colour), place))
      const isWanted = () => this.mode === 'clickModel' && region.colour === palette[this.currColor].colour
      this.view.press(marker, () => this.sprayView(region, marker), { wanted: isWanted })
    }
  }

  private press(at: Point) {
    const region = this.picture.regionOf(at)
    if (this.mode === 'clickModel' || !region || region.isFilled) return
    this.stroke = at
    this.hasMoved = false
  }

  private sprayView(region: Region, marker: Sprite) {
    if (this.mode === 'drawModel') return
    if (region.colour !== palette[this.currColor].colour) return this.fault()
    marker.remove()
    this.picture.fill(region)
    this.scoreUp(scoreAdd[this.streak])
    this.streak = Math.min(this.streak + 1, scoreAdd.length - 1)
    this.isDown()
  }

  private fault() {
    this.scoreDown(scoreSub)
    this.streak = 0
  }

  /** Leads the stroke on. Where the region isn't of the chosen colour, it ends with a fault. */
  private draw(to: Point) {
    const from = this.stroke!
    if (to.x === from.x && to.y === from.y) return
    if (this.picture.regionOf(to)?.colour === palette[this.currColor].colour) {
      this.picture.stroke(from, to, lineW[this.currPen])
      this.stroke = to
      this.hasMoved = true
    } else {
      this.stroke = undefined
      this.fault()
      // The picture may be finished: before the stroke left its region it may have coloured the last white.
      this.isDown()
    }
  }

  private lift(at: Point) {
    if (this.stroke) this.draw(at)
    if (!this.stroke) return
    this.stroke = undefined
    if (this.hasMoved) this.scoreUp(STROKE)
    else this.fault()
    this.isDown()
  }

  private isDown() {
    const { white, smallest } = this.picture
    this.round.details.rate = Math.round(1000 * (1 - white)) / 1000
    if (white <= Math.min(leveRatio, SMALLEST * smallest)) this.end('win')
  }

  /** Ends the round, but leaves its picture in sight until the next one. */
  private end(how: 'win' | 'lose') {
    this.view.close()
    this.round[how]()
  }
}
