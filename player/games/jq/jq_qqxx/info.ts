import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '气球小熊', tw: '氣球小熊', en: 'Balloon bear' },
  help: {
    cn: '<p>小熊吊着气球慢慢往下沉。每<b>点击一下（任意位置）</b>，它就往上跳一点。别让它掉进海浪里。</p><p>躲开蝙蝠，被撞 3 次本轮结束；碰到飞来的小鱼可以得很多分。大约一分钟后终点飞来，到达即可升级。</p>',
    tw: '<p>小熊吊著氣球慢慢往下沉。每<b>點擊一下（任意位置）</b>，牠就往上跳一點。別讓牠掉進海浪裡。</p><p>躲開蝙蝠，被撞 3 次本輪結束；碰到飛來的小魚可以得很多分。大約一分鐘後終點飛來，到達即可升級。</p>',
    en: '<p>The bear sinks slowly with its balloons. <b>Each click, anywhere</b>, lets it hop up a little. Keep it out of the waves.</p><p>Dodge the bats: the third one ends the round. Fish that float by are worth many points. After about a minute the finish appears: reach it to get to the next level.</p>',
  },
  report: { gid: '85', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang }) {
    files.image('jq_qqxx_background', 'jq_qqxx/jq_qqxx_bg.png')
    files.image('jq_qqxx_box', 'jq_qqxx/jq_qqxx_text.png')
    for (const name of ['border', 'end', 'fish']) files.image(`jq_qqxx_${name}`)
    files.sheet('jq_qqxx_bat', 'jq_qqxx/jq_qqxx_bat.png', 218, 204, 9)
    files.sheet('jq_qqxx_bear', 'jq_qqxx/jq_qqxx_bear.png', 217, 358, 12)
    files.sheet('jq_qqxx_wave', 'jq_qqxx/jq_qqxx_wave.png', 1952, 244, 24)
    files.image('jq_qqxx_top', `jq_qqxx/jq_qqxx_top_${chineseOf(game_lang)}.png`)
    for (const name of ['crash', 'error']) files.sound(`jq_qqxx_${name}`)
    for (const k of [0, 1, 2]) files.image(`jq_qqxx_cloud${k}`, `jq_qqxx/jq_qqxx_cloud${k + 1}.png`)
  },
} satisfies GameInfo
