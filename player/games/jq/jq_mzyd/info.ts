import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '帽子里的球', tw: '帽子裡的球', en: 'Under the hat' },
  help: {
    cn: '<p>小球滚进一顶帽子下面，然后帽子很快地换位置。请一直<b>盯住藏着球的帽子</b>，等它们停下来，点击它。</p><p>连续猜对 3 次即可升级；连续猜错 3 次，本轮结束。猜错后点黄色按钮继续。</p>',
    tw: '<p>小球滾進一頂帽子下面，然後帽子很快地換位置。請一直<b>盯住藏著球的帽子</b>，等它們停下來，點擊它。</p><p>連續猜對 3 次即可升級；連續猜錯 3 次，本輪結束。猜錯後點黃色按鈕繼續。</p>',
    en: '<p>A ball rolls under one of three hats, and the hats change places quickly. <b>Keep your eyes on the hat with the ball</b>, and click it when all have stopped.</p><p>Three right answers in a row take you to the next level, three wrong ones in a row end the round. After a wrong one press the yellow button to go on.</p>',
  },
  report: { gid: '24', right: 0, wrong: 0, target: 0, c_right: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_mzyd_board', 'jq_mzyd/jq_mzyd_responce.png')
    files.image('jq_mzyd_background', 'jq_mzyd/jq_mzyd_bg.png')
    files.image('jq_mzyd_stage', `jq_mzyd/jq_mzyd_stage_${game_ratio}.jpg`)
    for (const name of ['next', 'hat', 'ball']) files.image(`jq_mzyd_${name}`)
    files.image('jq_mzyd_top', `jq_mzyd/jq_mzyd_top_${chineseOf(game_lang)}.png`)
    for (const name of ['change', 'correct', 'error']) files.sound(`jq_mzyd_${name}`)
  },
} satisfies GameInfo
