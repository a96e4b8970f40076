import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { cats } from './cats.ts'

export default {
  name: { cn: '小猫找影子', tw: '小貓找影子', en: 'Cats and shadows' },
  help: {
    cn: '<p>每只戴着东西的小猫都有一个影子。请把小猫<b>拖到自己的影子上</b>，要<b>正好盖住</b>再松开，它就会笑。</p><p>没盖准会扣分，再拖一次就好。在时间用完之前给每只小猫找到影子即可升级。</p>',
    tw: '<p>每隻戴著東西的小貓都有一個影子。請把小貓<b>拖到自己的影子上</b>，要<b>正好蓋住</b>再鬆開，牠就會笑。</p><p>沒蓋準會扣分，再拖一次就好。在時間用完之前給每隻小貓找到影子即可升級。</p>',
    en: '<p>Each cat wears something, and has a shadow that wears the same. <b>Drag the cat onto its shadow</b> so that it <b>covers it exactly</b>, and let go: then it smiles.</p><p>If you miss, you lose some points; just drag it again. Find all shadows before time runs out to reach the next level.</p>',
  },
  report: { gid: '88', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_txpp_background', 'jq_txpp/jq_txpp_bg.png')
    files.image('jq_txpp_stage', `jq_txpp/jq_txpp_stage_${game_ratio}.png`)
    files.image('jq_txpp_top', `jq_txpp/jq_txpp_top_${chineseOf(game_lang)}.png`)
    for (const k of cats.keys()) {
      files.series(`jq_txpp_colored${k + 1}`, `jq_txpp/catWhite${k + 1}.png`)
      files.series(`jq_txpp_colorless${k + 1}`, `jq_txpp/catBlack${k + 1}.png`)
    }
    files.sound('jq_txpp_correct', 'jq_txpp/jq_txpp_right.mp3')
    files.sound('jq_txpp_wrong')
  },
} satisfies GameInfo
