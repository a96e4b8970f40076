import { sharpness } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '图形叠加', tw: '圖形疊加', en: 'Two halves' },
  help: {
    cn: '<p>请戴好眼镜。左边的两个图形各是一半，叠在一起就成为右边框里的图形。</p><p>按住 <b>←</b> 键（触屏：向左拖动），两半互相靠近；按 <b>→</b> 键（触屏：向右拖动），又会分开。完全重合时，按 <b>↑</b> 键（触屏：向上滑动）确认。</p><p>对准三次即可升级；没有对准就确认，本轮结束。</p>',
    tw: '<p>請戴好眼鏡。左邊的兩個圖形各是一半，疊在一起就成為右邊框裡的圖形。</p><p>按住 <b>←</b> 鍵（觸控：向左拖動），兩半互相靠近；按 <b>→</b> 鍵（觸控：向右拖動），又會分開。完全重合時，按 <b>↑</b> 鍵（觸控：向上滑動）確認。</p><p>對準三次即可升級；沒有對準就確認，本輪結束。</p>',
    en: '<p>Put on the glasses. The two figures on the left are halves: laid on each other they make the figure in the frame on the right.</p><p>Hold <b>←</b> (or drag to the left) and they come together; <b>→</b> (or a drag to the right) takes them apart again. When they fit exactly, press <b>↑</b> (or swipe up).</p><p>Three matches take you to the next level. The round is over when you confirm halves that don’t fit.</p>',
  },
  report: { gid: '247', right: 0, wrong: 0, target: 0 },
  assets(files, variant) {
    const { suffix } = sharpness(variant)
    const folder = variant.game_3d ? 'tsa_txdj/3d' : 'tsa_txdj'
    const looks = variant.game_3d ? [''] : ['0', '1']
    for (const level of [1, 2, 3, 4, 5]) {
      for (const look of looks) {
        for (const figure of [0, 1, 2, 3, 4]) {
          for (const part of [0, 1, 2]) {
            const key = `tsa_txdj_level${level}${look}_${figure}${part}`
            files.image(key, `${folder}/${key}${suffix}.png`)
            files.packed(key)
          }
        }
      }
    }
    files.image('tsa_txdj_background', `tsa_txdj/tsa_txdj_bc${suffix}.png`)
    files.packed('tsa_txdj_background')
    files.image('tsa_txdj_box', `${folder}/tsa_txdj_box${suffix}.png`)
    files.image('tsa_txdj_panel', `${folder}/tsa_txdj_panel${suffix}.png`)
    files.image('tsa_txdj_rect', `${folder}/tsa_txdj_rect.png`)
    files.check()
    files.sound('tsa_txdj_right')
    files.sound('tsa_txdj_wrong')
  },
} satisfies GameInfo
