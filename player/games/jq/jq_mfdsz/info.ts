import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '蜜蜂叠蜜桶', tw: '蜜蜂疊蜜桶', en: 'Honey tower' },
  help: {
    cn: '<p>蜜蜂提着蜜桶在空中飞来飞去。当蜜桶正好在塔的上方时，<b>点击屏幕任意位置</b>，蜜蜂就会松开它。</p><p>叠满 7 个蜜桶即可升级；放得越正，得分越高。有一个掉到地上，本轮结束。</p>',
    tw: '<p>蜜蜂提著蜜桶在空中飛來飛去。當蜜桶正好在塔的上方時，<b>點擊螢幕任意位置</b>，蜜蜂就會鬆開它。</p><p>疊滿 7 個蜜桶即可升級；放得越正，得分越高。有一個掉到地上，本輪結束。</p>',
    en: '<p>A bee carries honey pots to and fro. When the pot is right above the tower, <b>click anywhere</b>: the bee lets go.</p><p>Stack 7 pots to reach the next level; the straighter, the more points. A pot that falls to the ground ends the round.</p>',
  },
  report: { gid: '109', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_mfdsz_bg', `jq_mfdsz/jq_mfdsz_bg_${game_ratio}.jpg`)
    for (const name of ['cloud1', 'cloud2', 'roller', 'light']) files.image(`jq_mfdsz_${name}`)
    files.image('jq_mfdsz_top', `jq_mfdsz/jq_mfdsz_top_${chineseOf(game_lang)}.png`)
    files.sheet('jq_mfdsz_body', 'jq_mfdsz/jq_mfdsz_body.png', 187, 281, 11)
    files.sheet('jq_mfdsz_wing', 'jq_mfdsz/jq_mfdsz_wing.png', 447, 214, 9)
    files.sheet('jq_mfdsz_star', 'jq_mfdsz/jq_mfdsz_star.png', 238, 241, 5)
    files.sheet('jq_mfdsz_miss', 'jq_mfdsz/jq_mfdsz_miss.png', 390, 274, 14)
    for (const name of ['correct', 'wrong']) files.sound(`jq_mfdsz_${name}`)
  },
} satisfies GameInfo
