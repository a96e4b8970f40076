import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export const colorArr = ['blue', 'green', 'purple', 'red', 'yellow'] as const

export default {
  name: { cn: '消方块', tw: '消方塊', en: 'Clear the blocks' },
  help: {
    cn: '<p>点击<b>连在一起的同色方块</b>（至少两个），它们会一起消失并得分。上面的方块会落下来，空了的一列会由右边的补上。</p><p>在 100 秒内消除足够多的方块即可升级。第一级要消除 50 个，级别越高越多。再也没有相连的同色方块时，本轮结束，所以先想好再点！</p>',
    tw: '<p>點擊<b>連在一起的同色方塊</b>（至少兩個），它們會一起消失並得分。上面的方塊會落下來，空了的一列會由右邊的補上。</p><p>在 100 秒內消除足夠多的方塊即可升級。第一級要消除 50 個，級別越高越多。再也沒有相連的同色方塊時，本輪結束，所以先想好再點！</p>',
    en: '<p>Click <b>blocks of one colour that touch each other</b>, two or more: all of them vanish and score. Those above fall down, and columns close up to the left.</p><p>Clear enough of the 130 blocks within 100 seconds to reach the next level: 50 at first, up to 114 on the highest level. The round ends when no two alike touch any more, so look ahead!</p>',
  },
  report: { gid: '114', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    for (const name of ['bg', 'time', 'clock']) files.image(`jq_xfk_${name}`)
    files.image('jq_xfk_stage', `jq_xfk/jq_xfk_stage_${game_ratio}.png`)
    files.image('jq_xfk_top', `jq_xfk/jq_xfk_top_${chineseOf(game_lang)}.png`)
    files.sheet('jq_xfk_dog', 'jq_xfk/jq_xfk_dog.png', 506, 506, 10)
    files.sheet('jq_xfk_dogEye', 'jq_xfk/jq_xfk_dogEye.png', 25, 11, 152)
    for (const colour of colorArr) {
      files.sheet(`jq_xfk_${colour}`, `jq_xfk/jq_xfk_${colour}.png`, 76, 76, 4)
      files.sheet(`jq_xfk_explode${colour}`, `jq_xfk/jq_xfk_explode${colour}.png`, 203, 202, 23)
    }
    files.sound('jq_xfk_click')
  },
} satisfies GameInfo
