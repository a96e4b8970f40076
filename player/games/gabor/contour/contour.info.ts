import type { AssetRow } from '../../../core/assets.ts'
import type { Texts } from '../../../core/game-info.ts'
import { fieldFiles } from '../../shared/trials/trials.info.ts'

/** The help for a game in which patches form this shape. */
export const contourHelp = (shape: Texts): Texts => ({
  cn: `<p>方框里散布着许多条纹小圆斑，方向杂乱。其中有几个首尾相接，围成<b>一个${shape.cn}</b>。请点击它的里面。</p><p>连续找到三次即可升级，点错一次本轮结束。从第三级起，圆斑每隔一秒隐去一秒，隐去时点击无效。</p>`,
  tw: `<p>方框裡散布著許多條紋小圓斑，方向雜亂。其中有幾個首尾相接，圍成<b>一個${shape.tw}</b>。請點擊它的裡面。</p><p>連續找到三次即可升級，點錯一次本輪結束。從第三級起，圓斑每隔一秒隱去一秒，隱去時點擊無效。</p>`,
  en: `<p>Many small striped spots lie every which way. But the stripes of a few join up to form <b>${shape.en}</b>: click inside it.</p><p>Find it three times in a row to reach the next level; a mistake ends the round. From level 3 on the spots are hidden every other second; clicks don’t count then.</p>`,
})

export const ellipseHelp = contourHelp({ cn: '椭圆', tw: '橢圓', en: 'an oval' })

export const contourAssets = (id: string): AssetRow => fieldFiles(id, 'wide', 'gabor_ztycs')
