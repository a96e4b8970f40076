import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '舒尔特方格', tw: '舒爾特方格', en: 'Number table' },
  help: {
    cn: '<p>数字排得乱七八糟。请从 1 开始，<b>由小到大</b>依次点击所有数字，越快越好。</p><p>在时间用完之前全部点完即可升级。时间用完时会换一张新表，每轮有三次机会；最难的一张表只有一次。</p>',
    tw: '<p>數字排得亂七八糟。請從 1 開始，<b>由小到大</b>依次點擊所有數字，越快越好。</p><p>在時間用完之前全部點完即可升級。時間用完時會換一張新表，每輪有三次機會；最難的一張表只有一次。</p>',
    en: '<p>The numbers are all mixed up. Click them <b>in order, starting with 1</b>, as fast as you can.</p><p>Get them all before time runs out to reach the next level. When it has run out, a new table follows; you have three attempts, but only one on the hardest table.</p>',
  },
  report: { gid: '28', right: 0, wrong: 0, target: 0, chance: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.sheet('jq_setb_circle', 'tsa_zcy/tsa_zcy_circle.png', 90, 90, 10)
    files.image('jq_setb_background', `jq_setb/jq_setb_bg_${game_ratio}.png`)
    files.image('jq_setb_board')
    files.image('jq_setb_top', `jq_setb/jq_setb_top_${chineseOf(game_lang)}.png`)
    files.sound('jq_setb_correct', 'jq_setb/jq_setb_click.mp3')
    files.sound('jq_setb_error')
  },
} satisfies GameInfo
