import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '风车采花', tw: '風車採花', en: 'Pinwheel' },
  help: {
    cn: '<p><b>用鼠标</b>：先点一下，小风车就会跟着它走。<b>用手指</b>：按住屏幕拖动，带着小风车走。用它去碰飞过来的<b>花朵和星星</b>；千万<b>别碰黑色的刺球和虫子</b>，一碰本轮就结束。</p><p>接到足够多即可升级，不限时间。</p>',
    tw: '<p><b>用滑鼠</b>：先點一下，小風車就會跟著它走。<b>用手指</b>：按住螢幕拖動，帶著小風車走。用它去碰飛過來的<b>花朵和星星</b>；千萬<b>別碰黑色的刺球和蟲子</b>，一碰本輪就結束。</p><p>接到足夠多即可升級，不限時間。</p>',
    en: '<p><b>With a mouse</b>, click once, and the pinwheel follows it. <b>With a finger</b>, drag anywhere to lead the pinwheel. Touch the <b>flowers and stars</b> with it as they fly past, but <b>never the black spiky balls and bugs</b>: one of them ends the round.</p><p>Catch enough to reach the next level. There is no time limit.</p>',
  },
  report: { gid: '158', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_hfk_bg')
    files.image('jq_hfk_stage', `jq_hfk/jq_hfk_stage_${game_ratio}.jpg`)
    files.image('jq_hfk_top', `jq_hfk/jq_hfk_top_${chineseOf(game_lang)}.png`)
    for (const kind of [1, 2, 3, 4]) files.image(`jq_hfk_fan${kind}`)
    files.image('jq_hfk_pointer')
    for (const name of ['bite', 'crash']) files.sound(`jq_hfk_${name}`)
  },
} satisfies GameInfo
