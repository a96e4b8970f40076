import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '连线消消看', tw: '連線消消看', en: 'Link the faces' },
  help: {
    cn: '<p>按住鼠标（或手指），从一张脸开始画线，<b>把相同的脸连起来</b>。连到三张或更多时松开，它们就会消失，连得越多分越高。</p><p>线可以经过空格，但<b>碰到不同的脸</b>就断了。</p><p>达到靶心旁边的分数即可升级。下面的时间条每走完一次，就会多出一些脸；格子全满了，本轮结束。</p>',
    tw: '<p>按住滑鼠（或手指），從一張臉開始畫線，<b>把相同的臉連起來</b>。連到三張或更多時鬆開，它們就會消失，連得越多分越高。</p><p>線可以經過空格，但<b>碰到不同的臉</b>就斷了。</p><p>達到靶心旁邊的分數即可升級。下面的時間條每走完一次，就會多出一些臉；格子全滿了，本輪結束。</p>',
    en: '<p>Hold the mouse button (or a finger) down on a face and <b>draw a line through others that look the same</b>. Let go when you have three or more: they vanish, and long lines score most.</p><p>The line may cross empty cells, but it breaks <b>when it touches a different face</b>.</p><p>Reach the score beside the target to get to the next level. Each time the bar below runs out, more faces come. When there is no room for them, the round ends.</p>',
  },
  report: { gid: '173', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_lxxxk_bg')
    files.image('jq_lxxxk_stage', `jq_lxxxk/jq_lxxxk_stage_${game_ratio}.jpg`)
    files.image('jq_lxxxk_time')
    files.image('jq_lxxxk_top', `jq_lxxxk/jq_lxxxk_top_${chineseOf(game_lang)}.png`)
    files.sheet('jq_lxxxk_box', 'jq_lxxxk/jq_lxxxk_box.png', 114, 98, 2)
    files.sheet('jq_lxxxk_eye', 'jq_lxxxk/jq_lxxxk_eye.png', 131, 50, 50)
    files.sheet('jq_lxxxk_head', 'jq_lxxxk/jq_lxxxk_head.png', 96, 96, 8)
    files.sheet('jq_lxxxk_score', 'jq_lxxxk/jq_lxxxk_score.png', 94, 47, 23)
    for (const n of [1, 2, 3, 4, 5]) files.sound(`jq_lxxxk_s${n}`)
  },
} satisfies GameInfo
