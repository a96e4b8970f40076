import type { Texts } from '../../../core/game-info.ts'

export const oddLetterHelp: Texts = {
  cn: '<p>每个圆斑上都有一个字母。它们都一样，只有<b>一个不同</b>，请点击它。</p><p>连续找到三次即可升级，点错一次本轮结束。每次限时四分钟。</p>',
  tw: '<p>每個圓斑上都有一個字母。它們都一樣，只有<b>一個不同</b>，請點擊它。</p><p>連續找到三次即可升級，點錯一次本輪結束。每次限時四分鐘。</p>',
  en: '<p>There is a letter on each spot. All of them are the same, but <b>one is different</b>: click it.</p><p>Find it three times in a row to reach the next level; a mistake ends the round. You have four minutes for each search.</p>',
}
