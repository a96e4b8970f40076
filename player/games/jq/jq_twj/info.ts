import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '跳舞机', tw: '跳舞機', en: 'Dance mat' },
  help: {
    cn: '<p>箭头从上面落下。当箭头<b>落到下面的方框里</b>时，按键盘上同方向的<b>方向键</b>（触屏上向箭头的方向滑动）。</p><p>一轮共 50 个箭头。漏掉 5 个，本轮结束；坚持到底即可升级。按早了或按错了不扣分。</p>',
    tw: '<p>箭頭從上面落下。當箭頭<b>落到下面的方框裡</b>時，按鍵盤上同方向的<b>方向鍵</b>（觸控螢幕上向箭頭的方向滑動）。</p><p>一輪共 50 個箭頭。漏掉 5 個，本輪結束；堅持到底即可升級。按早了或按錯了不扣分。</p>',
    en: '<p>Arrows come down. When one <b>is inside the box</b> at the bottom, press the <b>arrow key</b> of the same direction (on a touch screen swipe the way it points).</p><p>A round has 50 arrows. If you miss 5 it ends; hold out to reach the next level. A wrong key, or one too early, does no harm.</p>',
  },
  report: { gid: '174', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_twj_bg', `jq_twj/jq_twj_bg_${game_ratio}.jpg`)
    files.image('jq_twj_top', `jq_twj/jq_twj_top_${chineseOf(game_lang)}.png`)
    for (const direction of ['down', 'up', 'left', 'right']) files.image(`jq_twj_${direction}`)
    files.sheet('jq_twj_good', 'jq_twj/jq_twj_good.png', 167, 271, 16)
    files.sheet('jq_twj_miss', 'jq_twj/jq_twj_miss.png', 150, 271, 16)
    files.sheet('jq_twj_perfect', 'jq_twj/jq_twj_perfect.png', 222, 271, 16)
    for (const name of ['get', 'lose']) files.sound(`jq_twj_${name}`)
  },
} satisfies GameInfo
