import type { GameInfo } from '../../../core/game-info.ts'
import { dotAssets } from '../dots/dots.info.ts'

export default {
  name: { cn: '消除圆点', tw: '消除圓點', en: 'Clear the dots' },
  help: {
    cn: '<p>请<b>点击每一个圆点</b>，把它们全部消除。</p><p>两分钟内全部消除即可升级。点在空白处会扣分。</p>',
    tw: '<p>請<b>點擊每一個圓點</b>，把它們全部消除。</p><p>兩分鐘內全部消除即可升級。點在空白處會扣分。</p>',
    en: '<p><b>Click every dot</b> until none is left.</p><p>Clear them all within two minutes to reach the next level. A click beside the dots costs points.</p>',
  },
  report: { gid: '92', right: 0, wrong: 0, remain: 0 },
  assets: dotAssets,
} satisfies GameInfo
