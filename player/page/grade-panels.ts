import { LMVHelper } from '../core/helper.ts'
import { type GradeKind, LMV } from '../core/lmv.ts'
import { stamped } from '../stage/addresses.ts'
import { element, hide, show, write } from './elements.ts'

/** The celebration plays up to frame `LAST`, then again and again from `AGAIN_FROM`. */
const LAST = 46
const AGAIN_FROM = 24
/** The celebration's first frame with the icon. */
const ICON_FROM = 4
/** The celebration's first frame after the words have appeared. */
const WORDS_FROM = 14
/** Milliseconds that each frame of the celebration shows, on any display. */
const FRAME_TIME = 50

const picture = (name: string) => stamped(`${LMV.assetsRoot}/img/sp_enter/${name}.png`)
const number = (frame: number) => String(frame).padStart(5, '0')
const levelUpFrame = (frame: number) => picture(`up_${number(frame)}`)
const iconFrame = (level: number, frame: number) => picture(`${LMV.game_grade_icon}_${level}_${number(frame)}`)

/** Loads pictures one after the other and keeps them, so that they're at hand when they're shown. */
class Preloaded {
  private images: HTMLImageElement[] = []

  load(addresses: string[]) {
    const images: HTMLImageElement[] = []
    this.images = images
    const next = () => {
      if (images !== this.images || images.length === addresses.length) return
      const image = new Image()
      image.onload = next
      image.src = addresses[images.length]
      images.push(image)
    }
    next()
  }
}

const levelUpFrames = new Preloaded()
const iconFrames = new Preloaded()

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i)

export const loadSpecialGradeApng = () => levelUpFrames.load(range(0, 47).map(levelUpFrame))

/** Loads the icon of the level that the patient reaches by winning the next round. */
export function loadNextGradeIcon() {
  const level = Math.min(LMV.game_precision + 1, 5)
  iconFrames.load(range(ICON_FROM, 47).map(frame => iconFrame(level, frame)))
}

export function showGrade(kind: GradeKind) {
  if (kind === 'good') gradeSuperBox()
  else gradeDownBox(kind)
}

function gradeSuperBox() {
  const praise = LMVHelper.rnd(0, 5)
  write('.grade-super-score', LMV.game_grade_score)
  write('.grade-super-txt', LMV.lang[LMV.game_lang].good[praise])
  showFrame('#super-bg', levelUpFrame(0))
  showFrame('#super-icon', picture('00000'))
  // The right eye's copy stands still on the last frame, only the left eye's moves.
  showFrame('#super-bg2', levelUpFrame(LAST))
  showFrame('#super-icon2', iconFrame(LMV.game_precision, LAST))
  element('grade-super').classList.remove('words')
  show('grade-mask')
  show('grade-super')
  LMV.game?.sounds.play(`grade_up_${praise}`)
  addGif()
}

const showFrame = (selector: string, address: string) => document.querySelector(selector)!.setAttribute('src', address)

function addGif() {
  let frame = 0
  const playing = setInterval(() => {
    if (frame >= ICON_FROM) showFrame('#super-icon', iconFrame(LMV.game_precision, frame))
    showFrame('#super-bg', levelUpFrame(frame))
    frame = frame === LAST ? AGAIN_FROM : frame + 1
    if (frame >= WORDS_FROM) element('grade-super').classList.add('words')
  }, FRAME_TIME)
  setTimeout(() => {
    clearInterval(playing)
    hide('grade-mask', 'grade-super')
    loadNextGradeIcon()
  }, LMV.game_grade_time)
}

function gradeDownBox(kind: Exclude<GradeKind, 'good'>) {
  const panel = element('grade-down')
  write('.grade-down-score', LMV.game_grade_score)
  write('.grade-down-txt', LMV.lang[LMV.game_lang][kind])
  show('grade-down')
  const slide = (from: string, to: string, duration: number, easing: string) =>
    panel.animate({ left: [from, to] }, { duration, easing, fill: 'forwards' })
  slide('-50%', '0', 500, QUADRATIC_IN).onfinish = () => {
    panel.classList.add('arrived')
    if (LMV.down_music_switch) LMV.game?.sounds.play(`grade_down_${kind}`)
  }
  setTimeout(() => {
    panel.classList.remove('arrived')
    slide('0', '-50%', 300, QUADRATIC_OUT).onfinish = () => hide('grade-down')
    loadNextGradeIcon()
  }, LMV.game_grade_time)
}

const QUADRATIC_IN = 'cubic-bezier(0.11, 0, 0.5, 0)'
const QUADRATIC_OUT = 'cubic-bezier(0.5, 1, 0.89, 1)'
