import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '动物翻牌', tw: '動物翻牌', en: 'Animal pairs' },
  help: {
    cn: '<p>每种动物都藏在<b>两张牌</b>下面。请每次翻开两张：动物相同，就留在桌上；不同，马上又会盖上，请记住它们的位置。</p><p>在时间条走完之前找到全部<b>十对</b>，即可升级。翻错不扣分。</p>',
    tw: '<p>每種動物都藏在<b>兩張牌</b>下面。請每次翻開兩張：動物相同，就留在桌上；不同，馬上又會蓋上，請記住它們的位置。</p><p>在時間條走完之前找到全部<b>十對</b>，即可升級。翻錯不扣分。</p>',
    en: '<p>Each animal hides under <b>two cards</b>. Click two of them at a time: if the animals are the same, they stay. If not, they are covered again at once, so remember where they are.</p><p>Find all <b>ten pairs</b> before the time bar is empty to reach the next level. Mistakes cost no points.</p>',
  },
  report: { gid: '75', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_fp_background', 'jq_fp/jq_fp_bg.png')
    files.image('jq_fp_stage', `jq_fp/jq_fp_stage_${game_ratio}.png`)
    files.image('jq_fp_top', `jq_fp/jq_fp_top_${chineseOf(game_lang)}.png`)
    for (const name of ['right', 'kite', 'countDown', 'cloud', 'cover']) files.image(`jq_fp_${name}`)
    files.sheet('jq_fp_car', 'jq_fp/jq_fp_car.png', 262, 168, 3)
    for (let k = 1; k <= 10; k++) files.image(`jq_fp_animal${k}`)
    files.sound('jq_fp_change')
    files.sound('jq_fp_correct')
  },
} satisfies GameInfo
