import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export const foods = Array.from({ length: 16 }, (_, k) => k + 1)

export default {
  name: { cn: '食物在哪里', tw: '食物在哪裡', en: 'Where was the food?' },
  help: {
    cn: '<p>桌上有 16 份食物。请在 10 秒内记住它们的位置。快盖上时，右上角会出现<b>小狗想吃的那一种</b>。</p><p>盖上以后，在 10 秒内<b>点开所有藏着这种食物的盖子</b>即可升级。桌上有几份，就要找到几份。点错一个，或者时间用完，本轮结束。</p>',
    tw: '<p>桌上有 16 份食物。請在 10 秒內記住它們的位置。快蓋上時，右上角會出現<b>小狗想吃的那一種</b>。</p><p>蓋上以後，在 10 秒內<b>點開所有藏著這種食物的蓋子</b>即可升級。桌上有幾份，就要找到幾份。點錯一個，或者時間用完，本輪結束。</p>',
    en: '<p>There are 16 plates of food. You have 10 seconds to remember where each one is. Just before they are covered, <b>the food that the dog wants</b> appears at the top right.</p><p>Then <b>click every cover with that food under it</b> within 10 seconds to reach the next level. From level 2 on there is more than one. A wrong cover, or the end of the time, ends the round.</p>',
  },
  report: { gid: '87', right: 0, target: 0 },
  assets(files, { game_lang }) {
    files.sound('jq_scl_correctVoice', 'jq_scl/jq_scl_correct.mp3')
    files.sound('jq_scl_errorVoice', 'jq_scl/jq_scl_error.mp3')
    files.sheet('jq_scl_dog', 'jq_scl/jq_scl_dog.png', 124, 130, 104)
    files.sheet('jq_scl_time', 'jq_scl/jq_scl_countDown.png', 242, 236, 30)
    for (const name of ['error', 'correct']) files.image(`jq_scl_${name}`)
    files.image('jq_scl_rec', 'jq_scl/jq_scl_unknown.png')
    files.image('jq_scl_background', 'jq_scl/jq_scl_bg.png')
    files.image('jq_scl_top', `jq_scl/jq_scl_right_${chineseOf(game_lang)}.png`)
    for (const food of foods) {
      files.image(`jq_scl_food${food}`)
      files.image(`jq_scl_guess${food}`)
    }
  },
} satisfies GameInfo
