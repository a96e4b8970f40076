import type { AssetRow } from '../../../core/assets.ts'
import type { Texts } from '../../../core/game-info.ts'
import { fieldFiles } from '../../shared/trials/trials.info.ts'

export const figureHelp: Texts = {
  cn: '<p>方框里有许多条纹小圆斑。它们的条纹连起来，组成<b>一个大图形</b>。请在右边的三个图形中点击它。</p><p>连续答对三次即可升级，答错一次本轮结束。图形会时隐时现；级别高时，有些圆斑很淡或方向不对，请看整体。</p>',
  tw: '<p>方框裡有許多條紋小圓斑。它們的條紋連起來，組成<b>一個大圖形</b>。請在右邊的三個圖形中點擊它。</p><p>連續答對三次即可升級，答錯一次本輪結束。圖形會時隱時現；級別高時，有些圓斑很淡或方向不對，請看整體。</p>',
  en: '<p>The stripes of many small spots join up to form <b>one large figure</b>. Which one? Click it among the three on the right.</p><p>Three right answers in a row take you to the next level; a mistake ends the round. The figure comes and goes, and at higher levels some spots are faint or lie the wrong way: look at the whole.</p>',
}

export const figureAssets =
  (id: string): AssetRow =>
  (files, variant) => {
    fieldFiles(id, 'tall', 'gabor_txrz_cs')(files, variant)
    files.sheet(`${id}_button`, 'gabor_txrz_cs/gabor_txrz_cs_button.png', 180, 180, 18)
  }
