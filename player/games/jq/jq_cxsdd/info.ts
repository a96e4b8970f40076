import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '由小到大点数字', tw: '由小到大點數字', en: 'Small to large' },
  help: {
    cn: '<p>每张卡片上有一个数字，请<b>记住它们的位置</b>。下方的时间条走完后，数字会藏起来。</p><p>然后从最小的数字开始，<b>由小到大</b>依次点击卡片。在时间条再次走完之前全部点对即可升级；点错一张，本轮结束。</p>',
    tw: '<p>每張卡片上有一個數字，請<b>記住它們的位置</b>。下方的時間條走完後，數字會藏起來。</p><p>然後從最小的數字開始，<b>由小到大</b>依次點擊卡片。在時間條再次走完之前全部點對即可升級；點錯一張，本輪結束。</p>',
    en: '<p>Each card shows a number. <b>Remember where they are</b>: when the bar at the bottom has run out, the numbers hide.</p><p>Then click the cards <b>from the smallest number to the largest</b>. Get them all before the bar has run out again to reach the next level. One wrong card ends the round.</p>',
  },
  report: { gid: '104', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang }) {
    files.image('jq_cxsdd_bg')
    files.image('jq_cxsdd_stage', 'jq_cxsdd/jq_cxsdd_stage.jpg')
    files.image('jq_cxsdd_top', `jq_cxsdd/jq_cxsdd_top_${chineseOf(game_lang)}.png`)
    files.image('jq_cxsdd_timeBar')
    files.image('jq_cxsdd_back')
    files.sheet('jq_cxsdd_front', 'jq_cxsdd/jq_cxsdd_front.png', 190, 176, 22)
  },
} satisfies GameInfo
