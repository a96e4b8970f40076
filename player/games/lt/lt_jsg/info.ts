import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '水果装箱', tw: '水果裝箱', en: 'Pack the fruit' },
  help: {
    cn: '<p>请戴好眼镜。下方的箱子远近各不相同，每个水果都与其中<b>一个箱子一样远</b>。</p><p>请把水果<b>拖到与它一样远的箱子</b>上。碰到别的箱子，水果会回到原处，并扣分。四分钟内全部装完即可升级。</p>',
    tw: '<p>請戴好眼鏡。下方的箱子遠近各不相同，每個水果都與其中<b>一個箱子一樣遠</b>。</p><p>請把水果<b>拖到與它一樣遠的箱子</b>上。碰到別的箱子，水果會回到原處，並扣分。四分鐘內全部裝完即可升級。</p>',
    en: '<p>Put on the glasses. Each crate below is at a distance of its own, and each fruit is <b>just as far away as one of them</b>.</p><p><b>Drag the fruit onto that crate.</b> If it touches another one, it goes back and costs points. Pack all the fruit within four minutes to reach the next level.</p>',
  },
  report: { gid: '64', right: 0, wrong: 0, target: 0 },
  panel: 'green',
  assets(files, { game_3d }) {
    files.image('lt_jsg_bg', 'lt_jsg/lt_jsg_bg_1.png')
    files.image('lt_jsg_panel')
    files.packed('lt_jsg_bg', 'lt_jsg_panel')
    for (const look of game_3d ? ['normal'] : ['red', 'blue']) {
      files.image(`lt_jsg_frame_${look}`)
      for (let kind = 1; kind <= 10; kind++) files.image(`lt_jsg_fruit_${look}${kind}`)
    }
    files.sound('lt_jsg_right')
    files.sound('lt_jsg_wrong')
  },
} satisfies GameInfo
