import type { AssetList, Variant } from '../../core/assets.ts'
import type { GameInfo } from '../../core/game-info.ts'

/** For games whose art is as dark as `#660000` and `#000066` through red/blue glasses, and red on black side by side. */
export const darkPage: GameInfo['ground'] = ({ game_3d }) => (game_3d ? '#000000' : '#660066')

/** Two sounds, and two lights where each eye sees the whole layer: what a game on that page answers with. */
export function darkPageAnswers(files: AssetList, game: string, { game_3d }: Variant) {
  if (!game_3d) {
    files.image('rh_right_anim', 'img/rh_common_right_dark.png')
    files.image('rh_wrong_anim', 'img/rh_common_wrong_dark.png')
  }
  files.sound(`${game}_right`)
  files.sound(`${game}_wrong`)
}
