import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import type { Numbers } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { countdown } from '../../shared/time.ts'
import { breeds } from './info.ts'
import { banner, cats, corner, jump, scores } from './measures.ts'

/** How many cats pop up, by precision. */
const showTime = [2, 3, 4, 5, 6]

const SECONDS = 40
const POINTS = 40
/** Milliseconds that the last answer is seen before the round ends. */
const ANSWER_SHOWN = 1000

interface Cat {
  picture: Sprite
  /** They show the cat from its hiding place up to its cry. */
  frames: readonly Frame[]
}

/** Cats pop up one after the other, and are clicked in the same order. */
export default class CatsInTurn extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  /** The part of the round in which cats can be clicked. */
  private guess!: Scope
  private cats: Cat[] = []
  private order: Cat[] = []

  override create() {
    this.stagePicture('jq_jyzxm_stage')
    this.background('jq_jyzxm_background')
    this.visit.add(this.art('jq_jyzxm_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30 })
    super.create()
  }

  start() {
    const { game_precision: level } = LMV
    const count = showTime[level - 1]
    this.openRound({ target: count })
    this.panel.write({ level, time: SECONDS, score: 0 })
    this.cats = cats.map(place => this.addCat(place))
    this.order = LMVHelper.shuffle(this.cats).slice(0, count)
    const ready = this.addBanner('ready')
    this.play.after(1000, () =>
      this.showCats(this.order, () => {
        ready.remove()
        this.startGuess()
      }),
    )
  }

  private addCat([across, down]: readonly [number, number]): Cat {
    const frames = this.layer.files.series(`jq_jyzxm_show${LMVHelper.pick(breeds)}`).slice(0, jump)
    const picture = this.play.add(this.art(frames[0], { ...this.at(across, down), anchor: 0.5 }))
    return { picture, frames }
  }

  private addBanner(name: 'ready' | 'begin', done?: () => void) {
    const sprite = this.play.add(this.art(`jq_jyzxm_${name}`, { ...this.at(...banner), anchor: 0.5 }))
    this.play.animate(sprite, this.frames(`jq_jyzxm_${name}`), 24, { done })
    return sprite
  }

  private showCats([cat, ...others]: Cat[], done: () => void) {
    if (!cat) return done()
    this.sound('jq_jyzxm_scream')
    const { picture, frames } = cat
    const thereAndBack = [...frames, ...frames.slice(0, -1).reverse()]
    this.play.animate(picture, thereAndBack, 20, { done: () => this.showCats(others, done) })
  }

  private startGuess() {
    const begin = this.addBanner('begin', () => begin.remove())
    const tell = (time: number) => this.panel.write({ time })
    countdown(this.play, SECONDS, tell, () => this.round.lose())
    this.guess = this.play.part()
    for (const cat of this.cats) this.guess.press(cat.picture, () => this.clickCat(cat))
  }

  private clickCat(cat: Cat) {
    const { details } = this.round
    if (this.order.slice(0, details.right).includes(cat)) return
    if (cat !== this.order[details.right]) {
      this.mark('error', cat)
      return this.finish('lose')
    }
    this.mark('correct', cat)
    details.right++
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    if (details.right === details.target) this.finish('win')
  }

  private mark(name: 'correct' | 'error', { picture: { x, y } }: Cat) {
    this.sound(`jq_jyzxm_${name}`)
    this.play.add(this.art(`jq_jyzxm_${name}`, { x, y, anchor: 0.5 }))
  }

  /** Shows the last answer for a moment. Time runs on meanwhile, and may still lose the round. */
  private finish(how: 'win' | 'lose') {
    this.guess.end()
    this.play.after(ANSWER_SHOWN, () => this.round[how]())
  }
}
