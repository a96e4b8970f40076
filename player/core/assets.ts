import type { Asset } from '../stage/files.ts'
import type { Language } from './languages.ts'

/** The parts of the player's state by which a game picks variants of its files. */
export interface Variant {
  game_lang: Language
  game_ratio: number
  ratioRoot: string
  game_3d: number
  /** The weaker eye: 1 left, 2 right, 0 neither. */
  bad_eye: number
  touchDevice: boolean
}

/** Lists a game's files under the keys by which the game finds them. Their paths begin at the asset root. */
export type AssetRow = (files: AssetList, variant: Variant) => void

/** `lt_csd_bg` lies in the folder of its game, as `lt_csd/lt_csd_bg`, unless `info.ts` names another file. */
const ownFile = (key: string, ending: string) => `${key.split('_', 2).join('_')}/${key}${ending}`

const descriptionOf = (file: string) => file.replace(/\.png$/, '.json')

export class AssetList {
  readonly assets: Asset[] = []

  image(key: string, file = ownFile(key, '.png')) {
    this.add({ kind: 'image', key, file })
  }

  /**
   * Frames of equal size, row by row; without `frames` as many as fit. `width` and `height` are a frame's in the file,
   * before the file is `halved`. `shown` is its width in the game: touch devices have smaller files of some sheets.
   */
  sheet(key: string, file: string, width: number, height: number, frames?: number, shown = width) {
    this.add({ kind: 'sheet', key, file, width, height, frames, shown })
  }

  sound(key: string, file = ownFile(key, '.mp3')) {
    this.add({ kind: 'sound', key, file })
  }

  /** Frames that the game finds by their names; a data file describes them. */
  atlas(key: string, file: string, data = descriptionOf(file)) {
    this.add({ kind: 'atlas', key, file, data })
  }

  /** An atlas whose frames the game finds by number: they come in the order of their names. */
  series(key: string, file: string) {
    this.add({ kind: 'series', key, file, data: descriptionOf(file) })
  }

  data(key: string, file: string) {
    this.add({ kind: 'data', key, file })
  }

  /** Outlines of figures. Every coordinate is multiplied by the layer's height and `scale`. */
  outline(key: string, file: string, scale: number) {
    this.add({ kind: 'outline', key, file, scale })
  }

  /**
   * These pictures stay packed until they're drawn, and are then unpacked in full size: draw what a round shows into a
   * picture of its own, with `resized`. `backdrop` does so by itself.
   */
  packed(...keys: string[]) {
    for (const asset of this.assets) if (keys.includes(asset.key)) asset.packed = true
  }

  /** Our files of these sheets are half as wide and high, to save memory. An asset package may have full-sized ones. */
  halved(...keys: string[]) {
    for (const asset of this.assets) if (asset.kind === 'sheet' && keys.includes(asset.key)) asset.halved = true
  }

  /** The pen that some games show in place of the cursor. */
  pointer(game: string) {
    this.sheet(`${game}_pointer`, 'img/pointer.png', 64, 64, 2)
  }

  /** The shared pictures that answer a right and a wrong move. */
  feedback(game: string, lang: Language, { wrong = true } = {}) {
    this.sheet(`${game}_click_right_0`, 'img/right_0.png', 300, 300, 20)
    this.sheet(`${game}_click_right_1`, 'img/right_1.png', 300, 300, 20)
    this.sheet(`${game}_click_right_2`, `img/right_2_${lang}.png`, 300, 300, 20)
    if (wrong) this.sheet(`${game}_click_wrong`, 'img/wrong.png', 300, 300, 20)
  }

  check() {
    for (const k of [0, 1, 2]) this.sheet(`check_right${k}`, `style/check/check_right${k}.png`, 300, 300, 20)
    this.sheet('check_wrong0', 'style/check/check_wrong.png', 300, 300, 20)
  }

  /** Several games may list the same file. A sound may have the same key as a picture. */
  private add(asset: Asset) {
    const isSound = (one: Asset) => one.kind === 'sound'
    const same = (one: Asset) => one.key === asset.key && isSound(one) === isSound(asset)
    if (!this.assets.some(same)) this.assets.push(asset)
  }
}

/** Some art comes in two sizes. Gives the suffix of this session's files, and their scale against the small ones. */
export const sharpness = ({ game_3d, game_ratio }: Variant) =>
  game_3d || game_ratio === 2 ? { suffix: '@2x', scale: 2 } : { suffix: '', scale: 1 }

/** Games' own pictures with words exist only in the two Chinese scripts. In English the simplified one stands in. */
export const chineseOf = (lang: Language) => (lang === 'tw' ? 'tw' : 'cn')
