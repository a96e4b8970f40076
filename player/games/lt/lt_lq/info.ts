import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '立体连球', tw: '立體連球', en: 'Five in depth' },
  help: {
    cn: '<p>请戴好眼镜。小球看起来都一样，但<b>远近不同</b>。</p><p>先点击一个小球，再点击一个空格：中间有路可走，小球就会滚过去。横排或竖排有<b>五个或更多一样远的小球</b>，就会消失并得分。</p><p>每走一步都会多出两个小球。得到 2500 分即可升级；格子放满了，本轮结束。不限时间。</p>',
    tw: '<p>請戴好眼鏡。小球看起來都一樣，但<b>遠近不同</b>。</p><p>先點擊一個小球，再點擊一個空格：中間有路可走，小球就會滾過去。橫排或直排有<b>五個或更多一樣遠的小球</b>，就會消失並得分。</p><p>每走一步都會多出兩個小球。得到 2500 分即可升級；格子放滿了，本輪結束。不限時間。</p>',
    en: '<p>Put on the glasses. The balls look alike, but they are <b>near or far</b>.</p><p>Click a ball, then an empty place: it rolls there if the way is free. <b>Five or more that are equally far away</b> vanish and score when they stand side by side in a row or column.</p><p>After each move two more balls appear. Score 2500 points to reach the next level; a full board ends the round. Take your time: there is no limit.</p>',
  },
  report: { gid: '61', right: 0, target: 0 },
  assets(files) {
    files.image('lt_lq_bg')
    files.packed('lt_lq_bg')
    files.image('lt_lq_ballBlue', 'lt_lq/lt_lq_ball_blue.png')
    files.image('lt_lq_ballRed', 'lt_lq/lt_lq_ball_red.png')
    files.image('lt_lq_ball_normal')
    files.image('lt_lq_alpView', 'lt_lq/lt_lq_alpha.png')
    files.sound('lt_lq_right')
    files.sound('lt_lq_wrong')
  },
} satisfies GameInfo
