import type { GameInfo } from '../../../core/game-info.ts'
import { answers } from '../answers.info.ts'

export default {
  name: { cn: '一样远', tw: '一樣遠', en: 'Just as far' },
  help: {
    cn: '<p>请戴好眼镜，把每对图片<b>看成一个</b>。请移动右边的图片，让它和左边的<b>一样远</b>：按住<b>←</b>移近，按住<b>→</b>移远，按<b>↑</b>确认。触屏上左右滑动来移动，向上滑动来确认。</p><p>全部对准即可升级。没对准会扣分，再来一次；一组图片超过两分钟，本轮结束。</p>',
    tw: '<p>請戴好眼鏡，把每對圖片<b>看成一個</b>。請移動右邊的圖片，讓它和左邊的<b>一樣遠</b>：按住<b>←</b>移近，按住<b>→</b>移遠，按<b>↑</b>確認。觸控螢幕上左右滑動來移動，向上滑動來確認。</p><p>全部對準即可升級。沒對準會扣分，再來一次；一組圖片超過兩分鐘，本輪結束。</p>',
    en: '<p>Put on the glasses and see each pair of pictures <b>as one</b>. Move the right picture until it is <b>just as far away</b> as the left one: hold <b>←</b> to bring it nearer, <b>→</b> to send it away, and press <b>↑</b> when it fits. On a touch screen, slide left or right to move it, and swipe up when it fits.</p><p>Match them all to reach the next level. A miss costs points, and you try again; the round ends if one match takes longer than two minutes.</p>',
  },
  report: { gid: '119', right: 0, wrong: 0, target: 0 },
  assets(files) {
    files.atlas('rh_tzsd_photos', 'rh_tzsd/rh_tzsd.png')
    files.image('rh_tzsd_rect')
    answers(files, 'rh_tzsd')
  },
} satisfies GameInfo
