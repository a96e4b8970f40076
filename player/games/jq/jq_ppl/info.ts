import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '泡泡龙', tw: '泡泡龍', en: 'Bubble shooter' },
  help: {
    cn: '<p>移动鼠标瞄准，<b>点击发射</b>泡泡（触屏：手指按住瞄准，松开发射）。<b>三个或更多相同的泡泡</b>连在一起就会爆开，挂在它们下面的也会掉落，每个 15 分。</p><p>在时间条走完之前达到目标分数即可升级。时间用完，或者泡泡堆到虚线以下，本轮结束。</p>',
    tw: '<p>移動滑鼠瞄準，<b>點擊發射</b>泡泡（觸控：手指按住瞄準，鬆開發射）。<b>三個或更多相同的泡泡</b>連在一起就會爆開，掛在它們下面的也會掉落，每個 15 分。</p><p>在時間條走完之前達到目標分數即可升級。時間用完，或者泡泡堆到虛線以下，本輪結束。</p>',
    en: '<p>Aim with the mouse and <b>click to shoot</b> (on a touch screen hold your finger to aim, and lift it to shoot). <b>Three or more bubbles alike</b> that touch burst, and what hangs from them falls: 15 points for each.</p><p>Reach the target before the time bar is empty to get to the next level. The round also ends when bubbles pile up below the dashed line.</p>',
  },
  report: { gid: '83', right: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.atlas('jq_ppl_ball', 'jq_ppl/jq_ppl.png')
    files.image('jq_ppl_stage', `jq_ppl/jq_ppl_stage_${game_ratio}.jpg`)
    files.image('jq_ppl_textBg', `jq_ppl/jq_ppl_textBg_${chineseOf(game_lang)}.png`)
    for (const name of ['bg', 'battery', 'circle', 'yellow']) files.image(`jq_ppl_${name}`)
    files.sound('jq_ppl_shoot')
    files.sound('jq_ppl_bomb')
  },
} satisfies GameInfo
