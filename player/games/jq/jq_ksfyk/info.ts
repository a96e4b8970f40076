import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export const cows = [1, 2, 3]

export default {
  name: { cn: '哄小牛睡觉', tw: '哄小牛睡覺', en: 'Sleepy cows' },
  help: {
    cn: '<p>牛群在安静地吃草。突然会有一头牛向右跑走！请<b>立刻点击下面的瞌睡按钮</b>，让它睡着。</p><p>按得越快，得分越高。没有牛跑时按了也算一次。5 次用完时积分达到目标即可升级；跑掉 5 头牛，本轮结束。</p>',
    tw: '<p>牛群在安靜地吃草。突然會有一頭牛向右跑走！請<b>立刻點擊下面的瞌睡按鈕</b>，讓牠睡著。</p><p>按得越快，得分越高。沒有牛跑時按了也算一次。5 次用完時積分達到目標即可升級；跑掉 5 頭牛，本輪結束。</p>',
    en: '<p>Cows graze quietly. Suddenly one runs off to the right! <b>Press the sleep button below at once</b>, and it falls asleep.</p><p>The sooner you press, the more points. You can press 5 times; a press while no cow runs is wasted. Reach the target score with them to get to the next level. If 5 cows get away the round ends.</p>',
  },
  report: { gid: '78', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_ksfyk_background', `jq_ksfyk/jq_ksfyk_bg_${game_ratio}.jpg`)
    files.image('jq_ksfyk_arrow', 'jq_ksfyk/jq_ksfyk_btn.png')
    files.image('jq_ksfyk_top', `jq_ksfyk/jq_ksfyk_top_${chineseOf(game_lang)}.png`)
    files.sheet('jq_ksfyk_sleep', 'jq_ksfyk/jq_ksfyk_sleepCow.png', 251, 259, 79)
    for (const n of cows) files.series(`jq_ksfyk_cow${n}`, `jq_ksfyk/jq_ksfyk_cow${n}.png`)
  },
} satisfies GameInfo
