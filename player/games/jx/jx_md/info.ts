import type { GameInfo } from '../../../core/game-info.ts'
import { dotAssets } from '../dots/dots.info.ts'

export default {
  name: { cn: '追光圆点', tw: '追光圓點', en: 'Flashing dot' },
  help: {
    cn: '<p>圆点落下后，其中一个会不停闪烁。请点击<b>闪烁的圆点</b>，它消失后，另一个圆点开始闪烁。</p><p>两分钟内消除全部圆点即可升级。点错会扣分。</p>',
    tw: '<p>圓點落下後，其中一個會不停閃爍。請點擊<b>閃爍的圓點</b>，它消失後，另一個圓點開始閃爍。</p><p>兩分鐘內消除全部圓點即可升級。點錯會扣分。</p>',
    en: '<p>Dots fall into place and one of them flashes. Click <b>the flashing dot</b>: it vanishes and another one begins to flash.</p><p>Clear all dots within two minutes to reach the next level. A wrong dot costs points.</p>',
  },
  report: { gid: '1', right: 0, wrong: 0, remain: 0 },
  assets: dotAssets,
} satisfies GameInfo
