import { LMVHelper } from '../../../core/helper.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { dragToPlace } from '../../shared/drag-to-place.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { drain } from '../../shared/time.ts'
import { panel, scores, timeBar } from './measures.ts'

/** Seconds, by precision. */
const timeLimit = [80, 72, 60, 52, 40]
const POINTS = 42

const PICTURES = 15
/** How many pictures the patient can choose from. */
const OFFERED = 10
/** How many of the offered pictures have a silhouette. */
const TARGET = 8

/** How far from its silhouette's middle a picture may be dropped, in design pixels: exactly this far still counts. */
const NEAR = 65

interface Title extends Point {
  sprite: Sprite
  index: number
}

/** Pictures are dragged onto their silhouettes. */
export default class WhoseShadow extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private options: { sprite: Sprite; index: number }[] = []
  /** Silhouettes that are still to be filled. */
  private titles: Title[] = []

  override create() {
    this.stagePicture('jq_zlyb_bg', 1.89 * this.designWidth)
    this.visit.add(this.art('jq_zlyb_top', { ...this.at(...panel.middle), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 27 })
    super.create()
  }

  start() {
    this.openRound({ target: TARGET })
    this.panel.write({ level: this.precision, score: 0 })
    const foot = { x: this.at(timeBar.across, 0).x, y: this.height, anchorX: 0.5, anchorY: 1 }
    const bar = this.play.add(this.art('jq_zlyb_time', foot))
    drain(this.play, bar, this.byPrecision(timeLimit) * 1000, () => this.round.lose(), 'top')

    const all = Array.from({ length: PICTURES }, (_, k) => k + 1)
    const offered = LMVHelper.shuffle(all).slice(0, OFFERED)
    this.options = offered.map((index, t) => {
      const place = this.at(-408 + 200 * (t % 5), 84 + 500 * Math.floor(t / 5))
      return { sprite: this.put(`jq_zlyb_option${index}`, place, 124), index }
    })
    // The silhouettes lie over the pictures: a picture that is dragged onto its silhouette mustn't hide it.
    this.titles = LMVHelper.shuffle(offered)
      .slice(0, TARGET)
      .map((index, t) => {
        const place = this.at(-312 + 220 * (t % 4), 252 + 160 * Math.floor(t / 4))
        return { ...place, sprite: this.put(`jq_zlyb_title${index}`, place, 130), index }
      })
    for (const option of this.options) this.makeMovable(option.sprite, option.index)
  }

  private put(key: string, place: Point, side: number) {
    const size = { width: this.hScale(side), height: this.hScale(side) }
    return this.play.add(this.art(key, { ...place, ...size, anchor: 0.5 }))
  }

  private makeMovable(option: Sprite, index: number) {
    dragToPlace(this.play, option, {
      places: () => this.titles.filter(title => title.index === index),
      near: this.hScale(NEAR) + 0.001,
      landed: title => this.fill(title, option),
      missed: () => {
        this.round.details.wrong++
        this.sound('jq_zlyb_died')
      },
    })
  }

  private fill(title: Title, option: Sprite) {
    option.remove()
    title.sprite.frame = this.frames(`jq_zlyb_title${title.index}`)[1]
    this.titles = this.titles.filter(other => other !== title)
    this.round.details.right++
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    this.sound('jq_zlyb_hit')
    if (!this.titles.length) this.round.win()
  }
}
