import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '长大的小泡泡', tw: '長大的小泡泡', en: 'Grow, little blob' },
  help: {
    cn: '<p>先用<b>鼠标（或手指）</b>碰一下中间的黄色小泡泡，它就会跟着走。去吃<b>绿色的小家伙</b>，每吃一个就长大一点；<b>别碰红色带刺的大家伙</b>，一碰本轮就结束。</p><p>长到 100% 即可升级，不限时间。</p>',
    tw: '<p>先用<b>滑鼠（或手指）</b>碰一下中間的黃色小泡泡，它就會跟著走。去吃<b>綠色的小傢伙</b>，每吃一個就長大一點；<b>別碰紅色帶刺的大傢伙</b>，一碰本輪就結束。</p><p>長到 100% 即可升級，不限時間。</p>',
    en: '<p>Touch the yellow blob in the middle with your <b>mouse (or finger)</b>, and it follows you. Eat the <b>small green ones</b>: each makes it grow. <b>Never touch the large red ones with spikes</b>: that ends the round.</p><p>Grow to 100% to reach the next level. There is no time limit.</p>',
  },
  report: { gid: '172', right: 0, wrong: 0, rate: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_fkcfk_bg')
    files.image('jq_fkcfk_stage', `jq_fkcfk/jq_fkcfk_stage_${game_ratio}.png`)
    files.image('jq_fkcfk_top', `jq_fkcfk/jq_fkcfk_top_${chineseOf(game_lang)}.png`)
    for (const name of ['player', 'green', 'red', 'redeye1']) files.image(`jq_fkcfk_${name}`)
    files.sheet('jq_fkcfk_playereye', 'jq_fkcfk/jq_fkcfk_playereye.png', 85, 39, 42)
    files.sheet('jq_fkcfk_playermouth', 'jq_fkcfk/jq_fkcfk_playermouth.png', 104, 43, 7)
    files.sheet('jq_fkcfk_redeye', 'jq_fkcfk/jq_fkcfk_redeye.png', 78, 39, 34)
    files.sheet('jq_fkcfk_redeyebrow', 'jq_fkcfk/jq_fkcfk_redeyebrow.png', 52, 22, 31)
    files.sheet('jq_fkcfk_greeneye', 'jq_fkcfk/jq_fkcfk_greeneye.png', 80, 45, 11)
    for (const name of ['bite', 'crash']) files.sound(`jq_fkcfk_${name}`)
  },
} satisfies GameInfo
