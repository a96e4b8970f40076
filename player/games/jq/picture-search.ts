import { Group, type Sprite, type SpritePose } from '../../stage/actor.ts'
import { type Frame, resized } from '../../stage/frame.ts'
import type { Numbers } from '../../stage/panel.ts'
import { StagePictureGame } from '../shared/stage-picture.ts'
import { countdown } from '../shared/time.ts'

const SECONDS = 120
const CHANCES = 5

/** Small things are looked for in a crowded picture. Five wrong clicks, or no time left, lose the round. */
export abstract class PictureSearch extends StagePictureGame {
  protected panel!: Numbers<'level' | 'rest' | 'chances' | 'time' | 'score'>
  /** The picture, and all that is shown or hidden with it. */
  protected scene!: Group

  protected abstract readonly points: number
  protected abstract readonly sounds: { found: string; missed: string }

  protected openSearch(target: number) {
    const round = this.openRound({ target })
    this.scene = round.add(new Group())
    this.panel.write({ level: this.precision, rest: target, chances: CHANCES, score: 0 })
    countdown(
      round,
      SECONDS,
      time => this.panel.write({ time }),
      () => this.end(() => round.lose()),
    )
  }

  /** Adds a picture to the scene. Its file stays packed until then, to save memory. */
  protected unpacked(packed: Frame, pose: SpritePose) {
    const [width, height] = [packed.width, packed.height].map(length => this.hScale(length / 2))
    return this.scene.add(this.sprite(resized(packed, width, height), pose))
  }

  protected find() {
    const { details } = this.round
    details.right++
    this.scoreUp(this.points)
    this.panel.write({ rest: details.target - details.right, score: this.earned })
    this.sound(this.sounds.found)
    if (details.right === details.target) this.end(() => this.round.win())
  }

  protected miss() {
    const { details } = this.round
    details.wrong++
    this.panel.write({ chances: CHANCES - details.wrong })
    this.sound(this.sounds.missed)
    if (details.wrong === CHANCES) this.end(() => this.round.lose())
  }

  /** Draws a circle around what was found. */
  protected circle({ left, top, width, height }: Sprite, key: string, fps: number) {
    const circle = this.scene.add(this.sprite(key, { x: left, y: top, width, height }))
    this.round.animate(circle, this.frames(key), fps)
  }

  protected end(grade: () => void) {
    grade()
  }
}
