import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { figures } from './figures.ts'
import { pieces } from './pieces.ts'

export default {
  name: { cn: '七巧板', tw: '七巧板', en: 'Tangram' },
  help: {
    cn: '<p>把右边的七块板<b>拖进左边的图形</b>，正好把它拼满，不能重叠。每块板上有一个圆钮，<b>点一下转 45 度</b>。放对了，它会自动对齐。</p><p>在时间用完之前七块都放对即可升级。放错了可以随时移开。</p>',
    tw: '<p>把右邊的七塊板<b>拖進左邊的圖形</b>，正好把它拼滿，不能重疊。每塊板上有一個圓鈕，<b>點一下轉 45 度</b>。放對了，它會自動對齊。</p><p>在時間用完之前七塊都放對即可升級。放錯了可以隨時移開。</p>',
    en: '<p>Fill the shape on the left with the seven pieces: <b>drag them into it</b>, without overlaps. The round button on a piece <b>turns it</b> by an eighth of a circle. In the right place a piece settles by itself.</p><p>Place all seven before time runs out to reach the next level. Pieces can be moved again at any time.</p>',
  },
  report: { gid: '19', right: 0, remain: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_qqb_background', `jq_qqb/jq_qqb_bg_${game_ratio}.png`)
    files.image('jq_qqb_top', `jq_qqb/jq_qqb_top_${chineseOf(game_lang)}.png`)
    files.image('jq_qqb_button')
    for (let n = 1; n <= pieces.length; n++) files.image(`jq_qqb_type${n}`)
    for (let k = 1; k <= figures.length; k++) files.image(`jq_qqb_geometry${k}`)
    files.sound('jq_qqb_right')
    files.sound('jq_qqb_rotate')
  },
} satisfies GameInfo
