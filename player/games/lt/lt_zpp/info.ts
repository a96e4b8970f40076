import type { GameInfo } from '../../../core/game-info.ts'
import { copiesAssets } from '../copies/copies.info.ts'

export default {
  name: { cn: '一样远的两个', tw: '一樣遠的兩個', en: 'Equally far' },
  help: {
    cn: '<p>请戴好眼镜。画面上的图案都相同，但远近不同：<b>每两个一样远</b>。</p><p>先点击一个，再点击<b>与它一样远的另一个</b>，它们就会消失。点错会扣分，正确的一对会闪几下。四分钟内全部配对即可升级。</p>',
    tw: '<p>請戴好眼鏡。畫面上的圖案都相同，但遠近不同：<b>每兩個一樣遠</b>。</p><p>先點擊一個，再點擊<b>與它一樣遠的另一個</b>，它們就會消失。點錯會扣分，正確的一對會閃幾下。四分鐘內全部配對即可升級。</p>',
    en: '<p>Put on the glasses. The pictures are alike, but they are near or far: <b>there are two at each distance</b>.</p><p>Click one, then <b>the other one that is just as far away</b>, and both are gone. A wrong click costs points, and the right pair blinks. Find all pairs within four minutes to reach the next level.</p>',
  },
  report: { gid: '63', right: 0, wrong: 0, target: 0 },
  panel: 'green',
  assets: copiesAssets('lt_zpp'),
} satisfies GameInfo
