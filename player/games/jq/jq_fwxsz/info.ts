import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '旋转蜂窝', tw: '旋轉蜂窩', en: 'Turning honeycomb' },
  help: {
    cn: '<p>蜂窝慢慢旋转，每个格子里有一个数字。请从 1 开始，<b>由小到大</b>依次点击。倒过来会认错的数字，脚下有一个小点，例如“6.”。找到的数字会消失，格子还在，不要再点它。</p><p>全部找到即可升级；点错一格，本轮结束。不用着急，时间很充裕。</p>',
    tw: '<p>蜂窩慢慢旋轉，每個格子裡有一個數字。請從 1 開始，<b>由小到大</b>依次點擊。倒過來會認錯的數字，腳下有一個小點，例如“6.”。找到的數字會消失，格子還在，不要再點它。</p><p>全部找到即可升級；點錯一格，本輪結束。不用著急，時間很充裕。</p>',
    en: '<p>The honeycomb turns slowly, with a number in each cell. Click them <b>in order, starting with 1</b>. Those that can be misread upside down, such as “6.”, have a dot at their foot. A number that you’ve found fades. Its cell stays: don’t click it again.</p><p>Find them all to reach the next level. One wrong cell ends the round. Take your time, there is plenty.</p>',
  },
  report: { gid: '220', right: 0, wrong: 0, target: 0 },
  assets(files, { game_ratio }) {
    files.image('jq_fwxsz_bg')
    files.image('jq_fwxsz_stage', `jq_fwxsz/jq_fwxsz_stage_${game_ratio}.jpg`)
    files.sound('jq_fwxsz_get')
  },
} satisfies GameInfo
