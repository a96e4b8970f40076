import type { AssetRow } from '../../../core/assets.ts'
import type { Texts } from '../../../core/game-info.ts'
import { answerFiles } from '../answers.info.ts'

export const numberHuntHelp: Texts = {
  cn: '<p>十个圆斑上各有一个数字。请<b>从 1 到 10 依次点击</b>，点对的圆斑会消失。</p><p>四分钟内全部找到即可升级，点错一次本轮结束。</p>',
  tw: '<p>十個圓斑上各有一個數字。請<b>從 1 到 10 依次點擊</b>，點對的圓斑會消失。</p><p>四分鐘內全部找到即可升級，點錯一次本輪結束。</p>',
  en: '<p>There is a number on each of ten spots. Click them <b>in order, from 1 to 10</b>: each one that is right disappears.</p><p>Find them all within four minutes to reach the next level; a mistake ends the round.</p>',
}

export const numberHuntAssets =
  (id: string): AssetRow =>
  (files, { game_lang }) => {
    answerFiles(files, id, game_lang)
    files.series(`${id}_num`, `${id}/${id}_num.png`)
  }
