import type { AssetRow } from '../../core/assets.ts'
import { answerFiles } from './answers.info.ts'

export const letterFiles =
  (id: string): AssetRow =>
  (files, { game_lang }) => {
    answerFiles(files, id, game_lang)
    files.series(`${id}_letter`, `${id}/${id}_letter.png`)
  }
