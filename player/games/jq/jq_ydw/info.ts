import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { animals } from './measures.ts'

export default {
  name: { cn: '喂动物', tw: '餵動物', en: 'Feed the animals' },
  help: {
    cn: '<p>食物从三条路上慢慢落下。小狗爱吃骨头、肉和牛奶，猴子爱吃香蕉、玉米和桃子，熊猫爱吃竹子。</p><p><b>点击一样食物</b>，它就和旁边的食物交换位置。请在落下之前，把每样食物换到爱吃它的动物上方。</p><p>喂完所有食物即可升级；喂错 3 次，本轮结束。</p>',
    tw: '<p>食物從三條路上慢慢落下。小狗愛吃骨頭、肉和牛奶，猴子愛吃香蕉、玉米和桃子，熊貓愛吃竹子。</p><p><b>點擊一樣食物</b>，它就和旁邊的食物交換位置。請在落下之前，把每樣食物換到愛吃它的動物上方。</p><p>餵完所有食物即可升級；餵錯 3 次，本輪結束。</p>',
    en: '<p>Food comes down three lanes. The dog likes bones, meat and milk, the monkey bananas, corn and peaches, the panda bamboo.</p><p><b>Click a food</b> to swap it with the one beside it. Bring each above the animal that likes it before it gets there.</p><p>Feed them all to reach the next level. Three wrong meals end the round.</p>',
  },
  report: { gid: '89', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    for (const name of ['change', 'error', 'correct']) files.sound(`jq_ydw_${name}`)
    for (const name of ['error', 'correct', ...animals.flatMap(({ food }) => food)]) files.image(`jq_ydw_${name}`)
    files.image('jq_ydw_background', 'jq_ydw/jq_ydw_bg.png')
    files.image('jq_ydw_stage', `jq_ydw/jq_ydw_stage_${game_ratio}.png`)
    files.image('jq_ydw_left', `jq_ydw/jq_ydw_left_${chineseOf(game_lang)}.png`)
    files.sheet('jq_ydw_dog', 'jq_ydw/jq_ydw_dog.png', 164, 177, 69)
    files.sheet('jq_ydw_monkey', 'jq_ydw/jq_ydw_monkey.png', 158, 218, 36)
    files.sheet('jq_ydw_panda', 'jq_ydw/jq_ydw_panda.png', 181, 217, 97)
    files.sheet('jq_ydw_tail', 'jq_ydw/jq_ydw_tail.png', 124, 172, 61)
  },
} satisfies GameInfo
