import type { AssetRow } from '../../../core/assets.ts'

/** The two games have files of the same kinds, but each its own. */
export const drawingAssets =
  (id: string, dotFrames: number): AssetRow =>
  files => {
    files.sheet(`${id}_ball`, `${id}/${id}_circle.png`, 120, 120, dotFrames)
    files.sheet(`${id}_ball_1`, `${id}/${id}_circle_1.png`, 120, 120, dotFrames)
    files.image(`${id}_scoreboard`)
    for (const level of [1, 2, 3, 4, 5]) {
      for (const number of [1, 2, 3]) {
        const picture = `${id}_photos${level}_${number}`
        files.image(picture, `${id}/${id}_level${level}_${number}.png`)
        files.packed(picture)
      }
    }
    files.sound(`${id}_right`)
    files.sound(`${id}_wrong`)
  }
