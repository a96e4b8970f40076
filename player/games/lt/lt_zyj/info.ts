import type { GameInfo } from '../../../core/game-info.ts'
import { copiesAssets } from '../copies/copies.info.ts'

export default {
  name: { cn: '谁离我最近', tw: '誰離我最近', en: 'Who is nearest?' },
  help: {
    cn: '<p>请戴好眼镜。画面上有几个相同的图案，<b>远近各不相同</b>。</p><p>请从<b>最近的</b>开始，依次点击，直到最远的。点错会扣分，正确的图案会闪几下。四分钟内全部点完即可升级。</p>',
    tw: '<p>請戴好眼鏡。畫面上有幾個相同的圖案，<b>遠近各不相同</b>。</p><p>請從<b>最近的</b>開始，依次點擊，直到最遠的。點錯會扣分，正確的圖案會閃幾下。四分鐘內全部點完即可升級。</p>',
    en: '<p>Put on the glasses. The pictures are alike, but <b>each is at a distance of its own</b>.</p><p>Click <b>the nearest one</b>, then the next, until the farthest is gone. A wrong click costs points, and the right picture blinks. Find them all within four minutes to reach the next level.</p>',
  },
  report: { gid: '62', right: 0, wrong: 0, target: 0 },
  panel: 'green',
  assets: copiesAssets('lt_zyj'),
} satisfies GameInfo
