import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { colourWords, ground } from './colour-words.ts'

const legend = colourWords
  .map(({ word, ink, en }) => `<b style="padding:0 0.3em;background:${ground};color:${ink}">${word}</b> ${en}`)
  .join(', ')

export default {
  name: { cn: '颜色对不对', tw: '顏色對不對', en: 'Word and colour' },
  help: {
    cn: '<p>左边的字说的是什么颜色？右边的字是<b>用什么颜色写的</b>？（右边写的是什么字，不用管。）</p><p>两个颜色一样，点“是”（或按右方向键、向右滑）；不一样，点“否”（或按左方向键、向左滑）。连续答对得分更高。在 60 秒内积分足够即可升级；答错 3 次，本轮结束。</p>',
    tw: '<p>左邊的字說的是什麼顏色？右邊的字是<b>用什麼顏色寫的</b>？（右邊寫的是什麼字，不用管。）</p><p>兩個顏色一樣，點「是」（或按右方向鍵、向右滑）；不一樣，點「否」（或按左方向鍵、向左滑）。連續答對得分更高。在 60 秒內積分足夠即可升級；答錯 3 次，本輪結束。</p>',
    en: `<p>Which colour does the word on the left mean? And <b>in which colour is the right one written</b>? What the right one says doesn't matter.</p><p>${legend}</p><p>If it's the same colour, press the tick (or the right arrow key, or swipe to the right), else the cross (left arrow key, swipe to the left). Right answers in a row earn more. Earn enough within 60 seconds to reach the next level; 3 wrong answers end the round.</p>`,
  },
  report: { gid: '216', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_yspp_bg', `jq_yspp/jq_yspp_bg_${game_ratio}.png`)
    files.image('jq_yspp_board', `jq_yspp/jq_yspp_board_${chineseOf(game_lang)}.png`)
    for (const name of ['time', 'cross', 'tick', 'dot']) files.image(`jq_yspp_${name}`)
    files.image('jq_yspp_ArrowLeft', 'jq_yspp/jq_yspp_left.png')
    files.image('jq_yspp_ArrowRight', 'jq_yspp/jq_yspp_right.png')
    for (const name of ['yes', 'no']) files.sheet(`jq_yspp_${name}`, `jq_yspp/jq_yspp_${name}.png`, 293, 85, 2)
    for (const name of ['wrong', 'correct']) files.sound(`jq_yspp_${name}`)
  },
} satisfies GameInfo
