import type { AssetRow } from '../../../core/assets.ts'
import type { Texts } from '../../../core/game-info.ts'
import { fieldFiles } from '../trials/trials.info.ts'

const columns = {
  cn: '<p>屏幕上有几列条纹圆斑，每列分为上下两段。其中<b>一列的上下两段没有对齐</b>，请点击它上方的数字。</p>',
  tw: '<p>條紋圓斑排成幾個直行，每行分為上下兩段。其中<b>一行的上下兩段沒有對齊</b>，請點擊它上方的數字。</p>',
  en: '<p>Striped spots stand in columns, each with an upper and a lower half. In one column <b>the halves are not in line</b>: click the number above it.</p>',
}
const rows = {
  cn: '<p>屏幕上有几行条纹圆斑，每行分为左右两段。其中<b>一行的左右两段没有对齐</b>，请点击它左边的数字。</p>',
  tw: '<p>條紋圓斑排成幾個橫列，每列分為左右兩段。其中<b>一列的左右兩段沒有對齊</b>，請點擊它左邊的數字。</p>',
  en: '<p>Striped spots lie in rows, each with a left and a right half. In one row <b>the halves are not in line</b>: click the number beside it.</p>',
}
const rules = {
  cn: '连续答对三次即可升级，答错一次本轮结束。从第三级起，圆斑会忽隐忽现。',
  tw: '連續答對三次即可升級，答錯一次本輪結束。從第三級起，圓斑會忽隱忽現。',
  en: 'Three right answers in a row take you to the next level; a mistake ends the round. From level 3 on the spots come and go.',
}
const fading = {
  cn: '每答对一次，条纹就更淡一些。',
  tw: '每答對一次，條紋就更淡一些。',
  en: ' The stripes get fainter with each right answer.',
}

const help = (task: Texts, faint: boolean): Texts => {
  const joined = (lang: keyof Texts) => `${task[lang]}<p>${rules[lang]}${faint ? fading[lang] : ''}</p>`
  return { cn: joined('cn'), tw: joined('tw'), en: joined('en') }
}

export const columnHelp = ({ faint = false } = {}) => help(columns, faint)
export const rowHelp = ({ faint = false } = {}) => help(rows, faint)

const assets =
  (id: string, board: 'tall' | 'wide', folder: string): AssetRow =>
  (files, variant) => {
    fieldFiles(id, board, folder)(files, variant)
    files.sheet(`${id}_number`, 'gabor/gabor_number.png', 130, 130, 15)
  }

export const columnAssets = (id: string) => assets(id, 'tall', 'gabor_czdbbbcs')
export const rowAssets = (id: string) => assets(id, 'wide', 'gabor_pxdbbbcs')
