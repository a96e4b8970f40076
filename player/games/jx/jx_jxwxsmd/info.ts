import type { GameInfo } from '../../../core/game-info.ts'
import { dotAssets } from '../dots/dots.info.ts'

export default {
  name: { cn: '闪现圆点', tw: '閃現圓點', en: 'Blinking dots' },
  help: {
    cn: '<p>圆点落下后，一会儿出现，一会儿消失。请等它们全部落下，再<b>在圆点出现时点击它们</b>，把它们全部消除。</p><p>两分钟内全部消除即可升级。点在空白处会扣分。</p>',
    tw: '<p>圓點落下後，一會兒出現，一會兒消失。請等它們全部落下，再<b>在圓點出現時點擊它們</b>，把它們全部消除。</p><p>兩分鐘內全部消除即可升級。點在空白處會扣分。</p>',
    en: '<p>Once all dots have fallen, they come and go together. From then on <b>click them while you see them</b>, until none is left.</p><p>Clear them all within two minutes to reach the next level. A click beside the dots costs points.</p>',
  },
  report: { gid: '93', right: 0, wrong: 0, remain: 0 },
  assets: dotAssets,
} satisfies GameInfo
