import type { AssetRow } from '../../../core/assets.ts'

const boardFiles = { tall: 'gabor/gabor_grade_bg_cz.png', wide: 'gabor/gabor_grade_bg_px.png' }

/** The files of a game with a framed field. Games that look alike share one `folder`, but each has its own keys. */
export const fieldFiles =
  (id: string, board: keyof typeof boardFiles, folder = id): AssetRow =>
  (files, { game_lang }) => {
    const file = (name: string) => `${folder}/${folder}_${name}`
    files.feedback(id, game_lang)
    files.image(`${id}_bg`, file('bg.jpg'))
    files.image(`${id}_gaborBg`, file('gabor_bg.png'))
    files.image(`${id}_gradeBg`, boardFiles[board])
    files.sound(`${id}_right`, file('right.mp3'))
    files.sound(`${id}_wrong`, file('wrong.mp3'))
  }
