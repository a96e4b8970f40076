import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '保护花朵', tw: '保護花朵', en: 'Save the flower' },
  help: {
    cn: '<p>一群苍蝇从上面飞向花朵。请在它们<b>碰到花朵之前</b>，逐个点击赶走。</p><p>最多只能让 2 只碰到花朵；第 3 只碰到时，本轮结束。全部赶走即可升级。</p>',
    tw: '<p>一群蒼蠅從上面飛向花朵。請在牠們<b>碰到花朵之前</b>，逐個點擊趕走。</p><p>最多只能讓 2 隻碰到花朵；第 3 隻碰到時，本輪結束。全部趕走即可升級。</p>',
    en: '<p>Flies come down towards the flower. Click each of them <b>before it reaches the flower</b>.</p><p>Two may get there; the third ends the round. When all flies are gone you reach the next level.</p>',
  },
  report: { gid: '76', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_fkmc_background', 'jq_fkmc/jq_fkmc_bg.png')
    files.image('jq_fkmc_stage', `jq_fkmc/jq_fkmc_stage_${game_ratio}.png`)
    files.image('jq_fkmc_flower')
    files.image('jq_fkmc_top', `jq_fkmc/jq_fkmc_top_${chineseOf(game_lang)}.png`)
    files.sheet('jq_fkmc_fly', 'jq_fkmc/jq_fkmc_flyer.png', 148, 105, 2)
    files.sound('jq_fkmc_noise', 'jq_fkmc/jq_fkmc_wengweng.mp3')
    files.sound('jq_fkmc_hit')
  },
} satisfies GameInfo
