import type { AssetList, Variant } from '../../core/assets.ts'
import type { GameInfo } from '../../core/game-info.ts'

/** The page behind dots and pictures in `#660000` and `#000066`. It's black if each eye has a half of the screen. */
export const darkPage: GameInfo['ground'] = ({ game_3d }) => (game_3d ? '#000000' : '#660066')

/** Files that answer the patient on a dark page: two sounds, and for red/blue glasses two lights. */
export function darkPageAnswers(files: AssetList, game: string, { game_3d }: Variant) {
  if (!game_3d) {
    files.image('rh_right_anim', 'img/rh_common_right_dark.png')
    files.image('rh_wrong_anim', 'img/rh_common_wrong_dark.png')
  }
  files.sound(`${game}_right`)
  files.sound(`${game}_wrong`)
}
