import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '砸击企鹅墙', tw: '砸擊企鵝牆', en: 'Ice wall' },
  help: {
    cn: '<p>请戴好眼镜。冰墙挡住了企鹅的路。大多数冰块是平的，有几块<b>凸了出来，离您更近</b>。</p><p>请用锤子<b>敲平所有凸出的冰块</b>，锤子敲在小圆圈的位置。冰墙打开后，企鹅就能走过去。敲错三次或超过一分钟，本轮结束。</p>',
    tw: '<p>請戴好眼鏡。冰牆擋住了企鵝的路。大多數冰塊是平的，有幾塊<b>凸了出來，離您更近</b>。</p><p>請用鎚子<b>敲平所有凸出的冰塊</b>，鎚子敲在小圓圈的位置。冰牆打開後，企鵝就能走過去。敲錯三次或超過一分鐘，本輪結束。</p>',
    en: '<p>Put on the glasses. An ice wall is in the penguin’s way. Most of its blocks are level, but some <b>stand out towards you</b>.</p><p><b>Knock all of those flat</b> with the hammer, which strikes where the small ring is. Then the wall opens and lets the penguin through. Three wrong knocks end the round, and so does a minute without finishing.</p>',
  },
  report: { gid: '258', right: 0, wrong: 0, target: 0 },
  clock: 'black',
  assets(files, { game_3d, ratioRoot, touchDevice }) {
    const image = (key: string, name = key) => files.image(`lt_zjqe_${key}`, `lt_zjqe/lt_zjqe_${name}${ratioRoot}.png`)
    const sheet = (name: string, desktop: [number, number], touch: [number, number], frames: number) => {
      const [width, height] = touchDevice ? touch : desktop
      files.sheet(`lt_zjqe_${name}`, `lt_zjqe/lt_zjqe_${name}${ratioRoot}.png`, width, height, frames, desktop[0])
    }

    image('bg')
    image('gap')
    files.packed('lt_zjqe_bg', 'lt_zjqe_gap')
    if (game_3d) image('ice')
    else {
      image('ice_r', 'ice_red')
      image('ice_b', 'ice_blue')
    }
    sheet('flip', [500, 500], [356, 356], 5)
    sheet('hammer', [400, 400], [284, 284], 10)
    sheet('standing', [320, 360], [228, 256], 40)
    sheet('walking', [320, 360], [228, 256], 20)
    sheet('happy', [320, 360], [228, 256], 40)
    for (const name of ['right', 'wrong', 'bling', 'walk']) files.sound(`lt_zjqe_${name}`)
  },
} satisfies GameInfo
