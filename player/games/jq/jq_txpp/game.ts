import { LMVHelper } from '../../../core/helper.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { countdown } from '../../shared/time.ts'
import { smile } from './cats.ts'
import { corner, scores } from './measures.ts'

/** How many cats there are, by precision. */
const catNums = [5, 8, 10, 13, 15]
/** Seconds of a round, by precision. */
const countDown = [60, 100, 110, 120, 130]

const scoreAdd = 85
const scoreSub = 10

/** How near to its silhouette a cat must be laid, in design pixels. */
const NEAR = 5
/** How far apart silhouettes stand at least, in design pixels. */
const APART = 80
/** A finger covers both the cat and its silhouette, so it may miss by this many pixels of the layer. */
const FINGER = 10

interface Cat {
  /** The cat's number, from 1. */
  t: number
  white: Sprite
  black: Sprite
}

/** Cats are laid exactly on their silhouettes. */
export default class CatsAndShadows extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  /** Cats whose silhouettes are still to be covered. */
  private cats: Cat[] = []

  override create() {
    this.stagePicture('jq_txpp_stage')
    this.background('jq_txpp_background')
    this.visit.add(this.art('jq_txpp_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30 })
    super.create()
  }

  start() {
    const count = this.byPrecision(catNums)
    this.openRound({ target: count })
    this.panel.write({ score: 0 })
    this.cats = []
    for (let t = 1; t <= count; t++) this.createCat(t)
    for (const { white } of this.cats) white.toFront()
    const tell = (time: number) => this.panel.write({ time })
    countdown(this.play, this.byPrecision(countDown), tell, () => this.round.lose())
  }

  /** Cat and silhouette move in step, so that one can cover the other. */
  private createCat(t: number) {
    const add = (atlas: string, place: Point) => {
      const frames = this.layer.files.series(`jq_txpp_${atlas}${t}`).slice(0, -smile)
      const sprite = this.play.add(this.art(frames[0], { ...place, anchor: 0.5, onlyWhereOpaque: true }))
      const first = t % frames.length
      this.play.animate(sprite, [...frames.slice(first), ...frames.slice(0, first)], 12, { loop: true })
      return sprite
    }
    const black = add('colorless', this.getLocation())
    const white = add('colored', this.at(LMVHelper.rnd(705, 950) - 512, LMVHelper.rnd(258, 650)))
    const cat = { t, white, black }
    this.cats.push(cat)
    const within = { left: 0, top: 0, right: this.width, bottom: this.height }
    this.play.drag(white, { within, start: () => white.toFront(), drop: () => this.checkPosition(cat) })
  }

  private getLocation(): Point {
    const apart = this.hScale(APART)
    for (;;) {
      const place = this.at(LMVHelper.rnd(-462, 68), LMVHelper.rnd(180, 630))
      const isNear = ({ black: { x, y } }: Cat) => Math.abs(x - place.x) < apart && Math.abs(y - place.y) < apart
      if (!this.cats.some(isNear)) return place
    }
  }

  private checkPosition(cat: Cat) {
    const near = Math.max(this.hScale(NEAR), this.layer.input.pointer.by === 'finger' ? FINGER : 0)
    const [dx, dy] = [cat.white.x - cat.black.x, cat.white.y - cat.black.y].map(Math.abs)
    if (dx < near && dy < near) this.cover(cat)
    else this.miss()
    this.panel.write({ score: this.earned })
    if (!this.cats.length) this.round.win()
  }

  private cover({ t, white, black }: Cat) {
    this.cats = this.cats.filter(cat => cat.t !== t)
    black.remove()
    // The cat stays in sight, as a new picture that can't be dragged.
    const { frame, x, y } = white
    white.remove()
    const happy = this.play.add(this.art(frame, { x, y, anchor: 0.5 }))
    this.play.animate(happy, this.layer.files.series(`jq_txpp_colored${t}`).slice(-smile), 12)
    this.round.details.right++
    this.scoreUp(scoreAdd)
    this.sound('jq_txpp_correct')
  }

  private miss() {
    this.round.details.wrong++
    this.scoreDown(scoreSub)
    this.sound('jq_txpp_wrong')
  }
}
