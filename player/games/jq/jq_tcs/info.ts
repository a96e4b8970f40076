import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '花园小蛇', tw: '花園小蛇', en: 'Garden snake' },
  help: {
    cn: '<p>小蛇自己往前爬。用键盘的<b>方向键</b>让它转弯（触屏上向要去的方向滑动），去吃草莓。每吃一颗，它就长一节。</p><p>吃完本轮的草莓即可升级；碰到边或者咬到自己，本轮结束。</p>',
    tw: '<p>小蛇自己往前爬。用鍵盤的<b>方向鍵</b>讓牠轉彎（觸控螢幕上向要去的方向滑動），去吃草莓。每吃一顆，牠就長一節。</p><p>吃完本輪的草莓即可升級；碰到邊或者咬到自己，本輪結束。</p>',
    en: '<p>The snake creeps on by itself. Turn it with the <b>arrow keys</b> (on a touch screen swipe the way you want it to go) and lead it to the strawberry. With each one it grows.</p><p>Eat all strawberries of the round to reach the next level. If the snake touches the edge or itself, the round ends.</p>',
  },
  report: { gid: '113', right: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_tcs_bg')
    files.image('jq_tcs_stage', `jq_tcs/jq_tcs_stage_${game_ratio}.png`)
    files.image('jq_tcs_top', `jq_tcs/jq_tcs_top_${chineseOf(game_lang)}.png`)
    for (const name of ['head', 'tail', 'food']) files.image(`jq_tcs_${name}`)
    for (const name of ['ate', 'died']) files.sound(`jq_tcs_${name}`, `jq_tcs/${name}.mp3`)
  },
} satisfies GameInfo
