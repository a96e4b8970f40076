import type { AssetRow } from '../../../core/assets.ts'

/** Ten themes, each with the picture that is copied, and its background. */
export const copiesAssets =
  (id: string): AssetRow =>
  (files, { game_3d, game_ratio }) => {
    for (let theme = 1; theme <= 10; theme++) {
      files.image(`${id}_bg_${theme}`, `${id}/${id}${game_3d ? '' : '_ball'}_bg${theme}_${game_ratio}.jpg`)
      files.packed(`${id}_bg_${theme}`)
      for (const look of ['red', 'blue']) files.image(`${id}_${look}${theme}`, `${id}/${id}_ball_${look}${theme}.png`)
      files.image(`${id}_ball${theme}`)
    }
    files.sound(`${id}_right`)
    files.sound(`${id}_wrong`)
  }
