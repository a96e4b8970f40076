import { sharpness } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '螃蟹接星星', tw: '螃蟹接星星', en: 'Crab catches stars' },
  help: {
    cn: '<p>请戴好眼镜。星星从上面落下来，请按住 <b>←</b>、<b>→</b> 键移动螃蟹，用<b>钳子</b>接住它们（触屏：用手指左右拖动）。</p><p>每漏掉一颗星星，就失去一颗心。星星全部落完时还有心，即可升级；五颗心都没有了，本轮结束。</p>',
    tw: '<p>請戴好眼鏡。星星從上面落下來，請按住 <b>←</b>、<b>→</b> 鍵移動螃蟹，用<b>鉗子</b>接住它們（觸控：用手指左右拖動）。</p><p>每漏掉一顆星星，就失去一顆心。星星全部落完時還有心，即可升級；五顆心都沒有了，本輪結束。</p>',
    en: '<p>Put on the glasses. Stars are falling: catch them with the crab’s <b>claws</b>. Hold <b>←</b> or <b>→</b> to walk, or drag sideways with a finger on a touch screen.</p><p>Each star that you miss costs a heart. If you have a heart left after the last star, you reach the next level. The round is over when all five are gone.</p>',
  },
  report: { gid: '252', right: 0, wrong: 0, target: 0 },
  assets(files, variant) {
    const { game_3d, bad_eye, touchDevice } = variant
    const { suffix, scale } = sharpness(variant)
    const ownFolder = game_3d ? 'tsb_pxzhx/3d' : 'tsb_pxzhx'
    const image = (name: string, folder = ownFolder) =>
      files.image(`tsb_pxzhx_${name}`, `${folder}/tsb_pxzhx_${name}${suffix}.png`)
    /** Touch devices have smaller frames. */
    const sheet = (name: string, frames: number, touchSize = 171, folder = 'tsb_pxzhx') => {
      const size = (touchDevice ? touchSize : 240) * scale
      const file = `${folder}/tsb_pxzhx_${name}${suffix}.png`
      files.sheet(`tsb_pxzhx_${name}`, file, size, size, frames, 240 * scale)
    }

    image('bg')
    image('panel', 'tsb_pxzhx')
    sheet('bling', 20, 170, ownFolder)
    const crab = game_3d ? '' : ['', '1', '0'][bad_eye]
    sheet(`stand${crab}`, 30)
    sheet(`walk${crab}`, 30)
    sheet(`clip${crab}`, 20)
    for (const star of game_3d ? ['star'] : ['star0', 'star1']) image(star)
    for (const name of ['right', 'wrong']) files.sound(`tsb_pxzhx_${name}`)
  },
} satisfies GameInfo
