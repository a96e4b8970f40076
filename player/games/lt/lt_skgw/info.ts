import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '方块入框', tw: '方塊入框', en: 'Blocks and frames' },
  help: {
    cn: '<p>请戴好眼镜。中间的方块慢慢转动，两边是空框。方块和空框<b>远近各不相同</b>。</p><p>请把方块<b>拖到与它一样远的空框正中</b>再松手。放错或没放准，会失去一次机会，共有三次。一分钟内全部放好即可升级。</p>',
    tw: '<p>請戴好眼鏡。中間的方塊慢慢轉動，兩邊是空框。方塊和空框<b>遠近各不相同</b>。</p><p>請把方塊<b>拖到與它一樣遠的空框正中</b>再鬆手。放錯或沒放準，會失去一次機會，共有三次。一分鐘內全部放好即可升級。</p>',
    en: '<p>Put on the glasses. Blocks turn in the middle, and empty frames stand on both sides. They are <b>near or far</b>.</p><p><b>Drag each block into the middle of a frame that is just as far away</b>, and let go. A wrong frame, or a block beside it, costs one of three chances. Fill all frames within a minute to reach the next level.</p>',
  },
  report: { gid: '256', right: 0, wrong: 0, target: 0 },
  assets(files, { game_3d, ratioRoot, touchDevice }) {
    const image = (key: string, name: string) => files.image(`lt_skgw_${key}`, `lt_skgw/lt_skgw_${name}.png`)
    image('bg', `bg${ratioRoot}`)
    image('board', `board${ratioRoot}`)
    files.packed('lt_skgw_bg', 'lt_skgw_board')
    for (const [k, colour] of ['red', 'blue'].entries()) {
      image(`block${k + 1}`, `${colour}_block${game_3d ? '_1' : ratioRoot}`)
      image(`frame${k + 1}`, `${colour}_frame${game_3d ? '_1' : ''}${ratioRoot}`)
    }
    const size = touchDevice ? 426 : 600
    files.sheet('lt_skgw_disappear', `lt_skgw/lt_skgw_disappear${ratioRoot}.png`, size, size, 20)
    files.sound('lt_skgw_right')
    files.sound('lt_skgw_wrong')
  },
} satisfies GameInfo
