import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '敲蛋壳', tw: '敲蛋殼', en: 'Hatching eggs' },
  help: {
    cn: '<p>小鸡想从蛋里出来！请逐个<b>点击鸡蛋</b>，帮它们敲开蛋壳。</p><p>在 60 秒内敲开所有鸡蛋即可升级。</p>',
    tw: '<p>小雞想從蛋裡出來！請逐個<b>點擊雞蛋</b>，幫牠們敲開蛋殼。</p><p>在 60 秒內敲開所有雞蛋即可升級。</p>',
    en: '<p>The chicks want to come out! <b>Click each egg</b> to open its shell.</p><p>Open all eggs within 60 seconds to reach the next level.</p>',
  },
  report: { gid: '71', right: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_dcd_background', 'jq_dcd/jq_dcd_bg.png')
    files.image('jq_dcd_stage', `jq_dcd/jq_dcd_stage_${game_ratio}.png`)
    files.image('jq_dcd_egg', 'jq_dcd/jq_dcd_egg1.png')
    files.image('jq_dcd_rangeImg', `jq_dcd/jq_dcd_range_${chineseOf(game_lang)}.png`)
    files.sheet('jq_dcd_explode', 'jq_dcd/jq_dcd.png', 184, 168, 6)
    files.sound('jq_dcd_explodevoice', 'jq_dcd/jq_dcd_explode.mp3')
  },
} satisfies GameInfo
