import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { board } from './measures.ts'

export default {
  name: { cn: '水果对对碰', tw: '水果對對碰', en: 'Fruit match' },
  help: {
    cn: '<p>依次点击<b>两个相邻的水果</b>，交换它们的位置：横排或竖排有<b>三个或更多相同的水果</b>，就会消失并得分。</p><p>上面的“剩余”是还要得到的分数。在时间用完之前让它变成 0，即可升级。</p>',
    tw: '<p>依次點擊<b>兩個相鄰的水果</b>，交換它們的位置：橫排或直排有<b>三個或更多相同的水果</b>，就會消失並得分。</p><p>上面的「剩餘」是還要得到的分數。在時間用完之前讓它變成 0，即可升級。</p>',
    en: '<p>Click <b>two fruits next to each other</b> to swap them. <b>Three or more alike</b> in a row or column vanish and score.</p><p>The number beside the hourglass tells how many points are still to be won. Bring it to 0 before the seconds beside the clock run out to reach the next level.</p>',
  },
  report: { gid: '20', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_llk_bg')
    files.image('jq_llk_stage', `jq_llk/jq_llk_stage_${game_ratio}.png`)
    files.image('jq_llk_top', `jq_llk/jq_llk_top_${chineseOf(game_lang)}.png`)
    for (let kind = 1; kind <= board.kinds; kind++) {
      files.image(`jq_llk_ballBlue${kind}`, `jq_llk/jq_llk_fruit${kind}.png`)
    }
    files.sound('jq_llk_right', 'jq_llk/jq_llk_success.mp3')
  },
} satisfies GameInfo
