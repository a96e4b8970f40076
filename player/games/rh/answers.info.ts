import type { AssetList } from '../../core/assets.ts'

/** Files that answer the patient on a bright page: two lights for the corner, and two sounds. */
export function answers(files: AssetList, game: string) {
  files.image('rh_cjdy_right_anim', 'img/rh_common_right_light.png')
  files.image('rh_cjdy_wrong_anim', 'img/rh_common_wrong_light.png')
  files.sound(`${game}_right`)
  files.sound(`${game}_wrong`)
}
