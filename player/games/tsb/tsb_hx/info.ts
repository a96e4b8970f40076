import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '滑雪', tw: '滑雪', en: 'Ski run' },
  help: {
    cn: '<p>请戴好眼镜。按 <b>↑</b> 键出发，按 <b>←</b>、<b>→</b> 键左右滑行，收集<b>蛋糕</b>，避开石头、木桩等障碍。途中按 <b>↑</b> 键加速，按 <b>↓</b> 键减速。触屏：向上划出发或加速，向下划减速，手指左右拖动滑雪的人。</p><p>收集到所有蛋糕即可升级。撞上障碍会摔倒，失去一颗心，请再按 <b>↑</b> 键出发；三颗心都没有了，本轮结束。</p>',
    tw: '<p>請戴好眼鏡。按 <b>↑</b> 鍵出發，按 <b>←</b>、<b>→</b> 鍵左右滑行，收集<b>蛋糕</b>，避開石頭、木樁等障礙。途中按 <b>↑</b> 鍵加速，按 <b>↓</b> 鍵減速。觸控：向上滑出發或加速，向下滑減速，手指左右拖動滑雪的人。</p><p>收集到所有蛋糕即可升級。撞上障礙會摔倒，失去一顆心，請再按 <b>↑</b> 鍵出發；三顆心都沒有了，本輪結束。</p>',
    en: '<p>Put on the glasses. Press <b>↑</b> to set off. Steer with <b>←</b> and <b>→</b>: collect <b>the cakes</b> and keep away from rocks, logs and whatever else is in the way. On the run <b>↑</b> makes you faster, <b>↓</b> slower. On a touch screen swipe up to set off or go faster, down to go slower, and drag sideways to steer.</p><p>Collect all cakes to reach the next level. Each crash costs a heart, and you set off again with <b>↑</b>. The round is over when all three hearts are gone.</p>',
  },
  report: { gid: '44', right: 0, wrong: 0, target: 0 },
  assets(files, { game_3d, touchDevice }) {
    const image = (name: string, file = name) => files.image(`tsb_hx_${name}`, `tsb_hx/tsb_hx_${file}.png`)
    const sheet = (name: string, width: number, height: number, frames: number, file = name) => {
      files.sheet(`tsb_hx_${name}`, `tsb_hx/tsb_hx_${file}.png`, width, height, frames)
      if (touchDevice) files.halved(`tsb_hx_${name}`)
    }

    files.sound('tsb_hx_ski_bgm', 'tsb_hx/tsb_hx_ski.mp3')
    for (const name of ['cake', 'monkey', 'addRate']) files.sound(`tsb_hx_${name}`)
    image('bg', `bg_${game_3d}`)
    image('panel')
    image('hit')
    if (game_3d) {
      sheet('snow', 1920, 391, 8)
      for (const kind of [1, 2, 3]) image(`balk${kind}`, `balk1_0${kind}`)
      image('balk4', 'cake1')
    } else {
      for (const kind of [1, 2, 3, 4]) image(`balk${kind}`, `balk0_${kind}`)
      for (const kind of [1, 2]) image(`balk${kind + 4}`, `cake0_${kind}`)
    }
    sheet('tree', 1858, 812, 10)
    // Unpacked at full size it would take a quarter of a gigabyte, and most of the time of loading.
    sheet('car', 1920, 1289, 24)
    files.halved('tsb_hx_car')
    sheet('arrow', 136, 248, 16, `arrow_${game_3d}`)
    sheet('chance', 291, 78, 4)
    sheet('tumble', 640, 308, 10)
    sheet('ski', 640, 306, 13)
    sheet('ski_left', 640, 306, 11)
    sheet('ski_right', 640, 306, 10)
    sheet('rate', 448, 148, 5)
  },
} satisfies GameInfo
