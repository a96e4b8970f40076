import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '躲石块', tw: '躲石塊', en: 'Dodge the rocks' },
  help: {
    cn: '<p>石块一格一格地从上面落下。用键盘的<b>左右方向键</b>把小松鼠移到空的格子里（触屏上用手指拖着它走），别让石块砸到。</p><p>躲过 9 排石块即可升级；被砸到，本轮结束。</p>',
    tw: '<p>石塊一格一格地從上面落下。用鍵盤的<b>左右方向鍵</b>把小松鼠移到空的格子裡（觸控螢幕上用手指拖著牠走），別讓石塊砸到。</p><p>躲過 9 排石塊即可升級；被砸到，本輪結束。</p>',
    en: '<p>Rocks come down step by step. Move the squirrel to a free column with the <b>left and right arrow keys</b> (on a touch screen drag it), so that none hits it.</p><p>Dodge 9 rows of rocks to reach the next level. A hit ends the round.</p>',
  },
  report: { gid: '108', target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_dfk_bg')
    files.image('jq_dfk_stage', `jq_dfk/jq_dfk_stage_${game_ratio}.png`)
    files.image('jq_dfk_top', `jq_dfk/jq_dfk_top_${chineseOf(game_lang)}.png`)
    for (const name of ['drop', 'player', 'circle']) files.image(`jq_dfk_${name}`)
  },
} satisfies GameInfo
