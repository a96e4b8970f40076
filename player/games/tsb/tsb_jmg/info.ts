import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '猫咪接蘑菇', tw: '貓咪接蘑菇', en: 'Cat catches mushrooms' },
  help: {
    cn: '<p>请戴好眼镜。小鸟一个接一个丢下蘑菇，请按住 <b>←</b>、<b>→</b> 键移动猫咪，用篮子接住它们（触屏：用手指左右拖动）。蘑菇有三种，落得越快，分数越高。</p><p>每有一个蘑菇落地，就失去一颗心。蘑菇全部落完时还有心，即可升级；五颗心都没有了，本轮结束。</p>',
    tw: '<p>請戴好眼鏡。小鳥一個接一個丟下蘑菇，請按住 <b>←</b>、<b>→</b> 鍵移動貓咪，用籃子接住它們（觸控：用手指左右拖動）。蘑菇有三種，落得越快，分數越高。</p><p>每有一個蘑菇落地，就失去一顆心。蘑菇全部落完時還有心，即可升級；五顆心都沒有了，本輪結束。</p>',
    en: '<p>Put on the glasses. A bird drops one mushroom after the other: catch them in the cat’s basket. Hold <b>←</b> or <b>→</b> to walk, or drag sideways with a finger on a touch screen. There are three kinds: the faster one falls, the more points it brings.</p><p>Each mushroom that reaches the ground costs a heart. If you have a heart left after the last one, you reach the next level. The round is over when all five are gone.</p>',
  },
  report: { gid: '43', right: 0, wrong: 0, target: 0 },
  assets(files, { game_3d }) {
    const sheet = (name: string, width: number, height: number, frames: number, file = name) =>
      files.sheet(`tsb_jmg_${name}`, `tsb_jmg/tsb_jmg_${file}.png`, width, height, frames)

    files.image('tsb_jmg_bg', `tsb_jmg/tsb_jmg_bg_${game_3d}.png`)
    files.image('tsb_jmg_top', 'tsb_jmg/tsb_jmg_panel.png')
    files.sound('tsb_jmg_audio')
    files.sound('tsb_jmg_error')
    sheet('bird_stand', 132, 212, 24)
    sheet('bird_throw', 132, 212, 6)
    sheet('cat_stand', 164, 274, 24)
    sheet('cat_walk', 164, 274, 12)
    sheet('mashroom', 68, 79, 9)
    for (const kind of [0, 1, 2]) sheet(`score${kind}`, 96, 102, 20, `score_${kind}`)
    sheet('guidance', 354, 216, 48)
  },
} satisfies GameInfo
