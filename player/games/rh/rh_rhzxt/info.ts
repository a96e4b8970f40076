import type { GameInfo } from '../../../core/game-info.ts'
import { answers } from '../answers.info.ts'

export default {
  name: { cn: '融合找相同', tw: '融合找相同', en: 'Find it in the ring' },
  help: {
    cn: '<p>请戴好眼镜，把每对图片<b>看成一个</b>。中央的图片忽大忽小，十六个图片绕着它转。</p><p>请在转动的图片中找出<b>与中央相同的</b>那一个并点击。每答对一次就换一组图片，答对足够多次即可升级；点错会扣分。每次请在四分钟内作答。</p>',
    tw: '<p>請戴好眼鏡，把每對圖片<b>看成一個</b>。中央的圖片忽大忽小，十六個圖片繞著它轉。</p><p>請在轉動的圖片中找出<b>與中央相同的</b>那一個並點擊。每答對一次就換一組圖片，答對足夠多次即可升級；點錯會扣分。每次請在四分鐘內作答。</p>',
    en: '<p>Put on the glasses and see each pair of pictures <b>as one</b>. The one in the middle grows and shrinks; sixteen others circle around it.</p><p>Click the circling picture that is <b>the same as the one in the middle</b>. Then new ones come. Find enough of them to reach the next level; a wrong click costs points. You have four minutes for each answer.</p>',
  },
  report: { gid: '54', right: 0, wrong: 0, target: 0 },
  assets(files, { game_3d }) {
    // Both sheets are large, and each mode needs only one.
    if (game_3d) {
      files.sheet('rh_rhzxt_photos1', 'rh_rhzxt/rh_rhzxt_regular.png', 300, 300, 127)
      files.image('rh_rhzxt_bg1')
      files.image('rh_rhzxt_bg2')
      files.packed('rh_rhzxt_bg1')
    } else files.sheet('rh_rhzxt_photos', 'rh_rhzxt/rh_rhzxt_hl.png', 300, 300, 254)
    answers(files, 'rh_rhzxt')
  },
} satisfies GameInfo
