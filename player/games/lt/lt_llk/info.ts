import type { GameInfo } from '../../../core/game-info.ts'

const KINDS = 8
export const GROUNDS = 5

export default {
  name: { cn: '立体连连看', tw: '立體連連看', en: 'Three of a kind in depth' },
  help: {
    cn: '<p>请戴好眼镜。小球的图案不同，<b>远近也不同</b>。</p><p>依次点击<b>两个相邻的小球</b>，交换它们的位置：横排或竖排有<b>三个或更多图案相同、并且一样远的小球</b>，就会消失并得分。</p><p>六分钟内得到 1400 分即可升级。</p>',
    tw: '<p>請戴好眼鏡。小球的圖案不同，<b>遠近也不同</b>。</p><p>依次點擊<b>兩個相鄰的小球</b>，交換它們的位置：橫排或直排有<b>三個或更多圖案相同、並且一樣遠的小球</b>，就會消失並得分。</p><p>六分鐘內得到 1400 分即可升級。</p>',
    en: '<p>Put on the glasses. The balls bear different signs, and they are <b>near or far</b>.</p><p>Click <b>two balls next to each other</b> to swap them. Three or more in a row or column vanish and score if they have <b>the same sign and are equally far away</b>.</p><p>Score 1400 points within six minutes to reach the next level.</p>',
  },
  report: { gid: '66', right: 0, wrong: 0, target: 0 },
  assets(files, { game_ratio }) {
    for (let kind = 1; kind <= KINDS; kind++) {
      files.image(`lt_llk_ballRed${kind}`, `lt_llk/lt_llk_ball_red${kind}.png`)
      files.image(`lt_llk_ballBlue${kind}`, `lt_llk/lt_llk_ball_blue${kind}.png`)
      files.image(`lt_llk_ball${kind}`, `lt_llk/lt_llk_ball_q${kind}.png`)
    }
    for (let ground = 1; ground <= GROUNDS; ground++) {
      files.image(`lt_llk_bg${ground}`, `lt_llk/lt_llk_bg_cn${ground}_${game_ratio}.jpg`)
      files.packed(`lt_llk_bg${ground}`)
    }
    files.image('lt_llk_bg')
    files.sound('lt_llk_right')
    files.sound('lt_llk_wrong')
  },
} satisfies GameInfo
