import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { board } from './measures.ts'

export default {
  name: { cn: '动物对对碰', tw: '動物對對碰', en: 'Animal match' },
  help: {
    cn: '<p>依次点击<b>两个相邻的动物</b>，交换它们的位置：横排或竖排有<b>三个或更多相同的动物</b>，就会消失并得分。</p><p>左边的时间条走完之前，得分达到 1000 分（每升一级多 100 分）即可升级；每次消除都会加一点时间。灯泡按钮每轮可以帮您走一步。</p>',
    tw: '<p>依次點擊<b>兩個相鄰的動物</b>，交換它們的位置：橫排或直排有<b>三個或更多相同的動物</b>，就會消失並得分。</p><p>左邊的時間條走完之前，得分達到 1000 分（每升一級多 100 分）即可升級；每次消除都會加一點時間。燈泡按鈕每輪可以幫您走一步。</p>',
    en: '<p>Click <b>two animals next to each other</b> to swap them. <b>Three or more alike</b> in a row or column vanish and score.</p><p>Reach 1000 points (100 more with each level) before the bar on the left runs out; every line gives some time back. Once a round the light bulb makes a move for you.</p>',
  },
  report: { gid: '74', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    const lang = chineseOf(game_lang)
    files.image('jq_dwddp_bg')
    files.image('jq_dwddp_stage', `jq_dwddp/jq_dwddp_stage_${game_ratio}.jpg`)
    files.image('jq_dwddp_top', `jq_dwddp/jq_dwddp_${lang}.png`)
    files.image('jq_dwddp_bar', 'jq_dwddp/jq_dwddp_countDown.png')
    for (let kind = 1; kind <= board.kinds; kind++) {
      files.image(`jq_dwddp_ballBlue${kind}`, `jq_dwddp/jq_dwddp_type${kind}.png`)
    }
    files.sheet('jq_dwddp_tips', 'jq_dwddp/jq_dwddp_tips.png', 355, 145)
    files.sheet('jq_dwddp_stop', `jq_dwddp/jq_dwddp_stop_${lang}.png`, 355, 145)
    files.sheet('jq_dwddp_start', `jq_dwddp/jq_dwddp_start_${lang}.png`, 355, 145)
    for (const name of ['success', 'fail', 'click']) files.sound(`jq_dwddp_${name}`)
  },
} satisfies GameInfo
