import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { fans } from './measures.ts'

export default {
  name: { cn: '躲开大怪', tw: '躲開大怪', en: 'Out of the way' },
  help: {
    cn: '<p><b>按住中间的小黄鸡拖动</b>，四个大怪就开始乱跑。带着小鸡躲开它们，也别碰到墙，一碰本轮就结束。</p><p>坚持到倒计时结束即可升级。</p>',
    tw: '<p><b>按住中間的小黃雞拖動</b>，四個大怪就開始亂跑。帶著小雞躲開牠們，也別碰到牆，一碰本輪就結束。</p><p>堅持到倒數計時結束即可升級。</p>',
    en: '<p><b>Hold the yellow chick in the middle and drag it</b>: now the four monsters run about. Keep the chick away from them and from the walls; one touch ends the round.</p><p>Hold out until the countdown ends to reach the next level.</p>',
  },
  report: { gid: '160', target: 0, u_time: 0 },
  assets(files, { game_lang }) {
    files.image('jq_syxt_bg')
    files.image('jq_syxt_top', `jq_syxt/jq_syxt_top_${chineseOf(game_lang)}.png`)
    for (const k of fans.keys()) files.image(`jq_syxt_fan${k + 1}`)
    files.image('jq_syxt_player')
  },
} satisfies GameInfo
