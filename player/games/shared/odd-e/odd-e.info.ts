import type { AssetRow } from '../../../core/assets.ts'
import type { Texts } from '../../../core/game-info.ts'
import { answerFiles } from '../answers.info.ts'

export const oddEHelp: Texts = {
  cn: '<p>每个圆斑上都有一个字母 E。它们都朝着同一个方向，只有<b>一个正好相反</b>，请点击它。</p><p>连续找到三次即可升级，点错一次本轮结束。每次限时四分钟。</p>',
  tw: '<p>每個圓斑上都有一個字母 E。它們都朝著同一個方向，只有<b>一個正好相反</b>，請點擊它。</p><p>連續找到三次即可升級，點錯一次本輪結束。每次限時四分鐘。</p>',
  en: '<p>There is a letter E on each spot. All of them point the same way, but <b>one points the opposite way</b>: click it.</p><p>Find it three times in a row to reach the next level; a mistake ends the round. You have four minutes for each search.</p>',
}

export const oddEAssets =
  (id: string): AssetRow =>
  (files, { game_lang }) => {
    answerFiles(files, id, game_lang)
    files.image(`${id}_photoE`, `${id}/${id}_e.png`)
  }
