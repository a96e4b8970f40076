import type { AssetRow } from '../../../core/assets.ts'
import type { Texts } from '../../../core/game-info.ts'
import { answerFiles } from '../answers.info.ts'

/** The help for a game in which one patch differs. `odd` says how. */
export const oddPatchHelp = (odd: Texts): Texts => ({
  cn: `<p>屏幕上散布着条纹圆斑。它们都一样，只有<b>一个${odd.cn}</b>，请点击它。</p><p>连续找到三次即可升级，点错一次本轮结束。每次限时四分钟。</p>`,
  tw: `<p>螢幕上散布著條紋圓斑。它們都一樣，只有<b>一個${odd.tw}</b>，請點擊它。</p><p>連續找到三次即可升級，點錯一次本輪結束。每次限時四分鐘。</p>`,
  en: `<p>Striped spots lie scattered. All of them look the same, but <b>one ${odd.en}</b>: click it.</p><p>Find it three times in a row to reach the next level; a mistake ends the round. You have four minutes for each search.</p>`,
})

/** The help for games with stripes hidden in noise. */
export const crossHelp = oddPatchHelp({
  cn: '的条纹与其他的垂直',
  tw: '的條紋與其他的垂直',
  en: 'has its stripes lying across those of the others',
})

export const oddPatchAssets =
  (id: string): AssetRow =>
  (files, { game_lang }) =>
    answerFiles(files, id, game_lang)
