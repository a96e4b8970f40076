import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '水果连连看', tw: '水果連連看', en: 'Fruit pairs' },
  help: {
    cn: '<p>依次点击<b>两个相同的水果</b>。如果能用一条<b>最多拐两个弯</b>的线，从空着的地方把它们连起来，它们就会消失。线也可以从水果外面绕过去。</p><p>在时间条走完之前清空所有水果即可升级。</p><p>左边的按钮：重新洗牌（每轮一次）、加一点时间（每轮三次）、暂停。</p>',
    tw: '<p>依次點擊<b>兩個相同的水果</b>。如果能用一條<b>最多拐兩個彎</b>的線，從空著的地方把它們連起來，它們就會消失。線也可以從水果外面繞過去。</p><p>在時間條走完之前清空所有水果即可升級。</p><p>左邊的按鈕：重新洗牌（每輪一次）、加一點時間（每輪三次）、暫停。</p>',
    en: '<p>Click <b>two fruits that are alike</b>. They vanish if a line can join them that runs over free places only and has <b>no more than two bends</b>. It may also go round the outside.</p><p>Clear all fruits before the time bar is empty to reach the next level.</p><p>The buttons on the left mix the fruits (once a round), give some time back (three times) and pause.</p>',
  },
  report: { gid: '80', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    const lang = chineseOf(game_lang)
    for (const name of ['bg', 'clickBox', 'overBox', 'time']) files.image(`jq_sgllk_${name}`)
    files.image('jq_sgllk_stage', `jq_sgllk/jq_sgllk_stage_${game_ratio}.jpg`)
    files.image('jq_sgllk_top', `jq_sgllk/jq_sgllk_top_${lang}.png`)
    files.sheet('jq_sgllk_xipai', `jq_sgllk/jq_sgllk_xipai_${lang}.png`, 110, 58, 2)
    files.sheet('jq_sgllk_jiashi', `jq_sgllk/jq_sgllk_jiashi_${lang}.png`, 110, 56, 2)
    files.sheet('jq_sgllk_start', `jq_sgllk/jq_sgllk_start_${lang}.png`, 109, 60, 2)
    files.sheet('jq_sgllk_fruit', 'jq_sgllk/jq_sgllk_fruit.png', 118, 116, 30)
    files.sheet('jq_sgllk_boom', 'jq_sgllk/jq_sgllk_boom.png', 142, 141, 19)
    files.sheet('jq_sgllk_line', 'jq_sgllk/jq_sgllk_line.png', 92, 4, 30)
    files.sound('jq_sgllk_click')
    files.sound('jq_sgllk_disappear')
  },
} satisfies GameInfo
