import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '方格拼图', tw: '方格拼圖', en: 'Copy the colours' },
  help: {
    cn: '<p>左边是一幅彩色方格图。请把下面的颜色<b>拖到右边的空格里</b>，拼出一模一样的图。放错了，再拖一个颜色上去就能换掉；点<b>扫帚</b>清空全部。</p><p>拼好后点<b>对勾</b>交卷。每一格都对才能升级；时间用完，本轮也会结束。</p>',
    tw: '<p>左邊是一幅彩色方格圖。請把下面的顏色<b>拖到右邊的空格裡</b>，拼出一模一樣的圖。放錯了，再拖一個顏色上去就能換掉；點<b>掃把</b>清空全部。</p><p>拼好後點<b>勾勾</b>交卷。每一格都對才能升級；時間用完，本輪也會結束。</p>',
    en: '<p>On the left there is a picture of coloured squares. <b>Drag colours into the empty squares on the right</b> until both are the same. To change a square, drag another colour onto it; the <b>broom</b> empties them all.</p><p>Then press the <b>tick</b>. If every square is right, you reach the next level. A wrong or empty square ends the round, and so does running out of time.</p>',
  },
  report: { gid: '214', right: 0, target: 0 },
  assets(files, { game_lang }) {
    const language = chineseOf(game_lang)
    for (const name of ['bg', 'timebar']) files.image(`jq_fgpt_${name}`)
    files.image('jq_fgpt_time', `jq_fgpt/jq_fgpt_time_${language}.png`)
    for (const name of ['submit', 'clear']) {
      files.sheet(`jq_fgpt_${name}`, `jq_fgpt/jq_fgpt_${name}_${language}.png`, 178, 80, 4)
    }
    files.sheet('jq_fgpt_square', 'jq_fgpt/jq_fgpt_square.png', 100, 100, 7)
  },
} satisfies GameInfo
