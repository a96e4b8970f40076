import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '找不同的字', tw: '找不同的字', en: 'The other character' },
  help: {
    cn: '<p>许多相同的字里，<b>只有一个不一样</b>：上面放大镜旁边就是它。请找到它，点击它。</p><p>点对即可升级；点错，本轮结束，要找的字会闪动。不用着急，先看清楚再点。</p>',
    tw: '<p>許多相同的字裡，<b>只有一個不一樣</b>：上面放大鏡旁邊就是它。請找到它，點擊它。</p><p>點對即可升級；點錯，本輪結束，要找的字會閃動。不用著急，先看清楚再點。</p>',
    en: '<p>Among many identical characters <b>one is different</b>: you see it at the top, beside the magnifying glass. Find it and click it.</p><p>The right one takes you to the next level. A wrong one ends the round, and the one you looked for blinks. Take your time and look before you click.</p>',
  },
  report: { gid: '221', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang }) {
    files.image('jq_zbtzf_stage', 'jq_zbtzf/jq_zbtzf_stage.jpg')
    files.image('jq_zbtzf_bg')
    files.image('jq_zbtzf_top', `jq_zbtzf/jq_zbtzf_top_${chineseOf(game_lang)}.png`)
    files.sheet('jq_zbtzf_word', 'jq_zbtzf/jq_zbtzf_word.png', 100, 140, 20)
    for (const name of ['wrong', 'correct']) files.sound(`jq_zbtzf_${name}`)
  },
} satisfies GameInfo
