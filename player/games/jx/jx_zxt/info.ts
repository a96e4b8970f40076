import type { GameInfo } from '../../../core/game-info.ts'

/** How many pictures each level has. */
export const PICTURES = 19

export default {
  name: { cn: '圆点找相同', tw: '圓點找相同', en: 'Hidden pairs' },
  help: {
    cn: '<p>每个小圆点后面都藏着一张图片，图片<b>两两相同</b>。请一次点开两个圆点：图片相同就消失，不同则重新盖上。</p><p>请记住看过的图片！四分钟内消除全部圆点即可升级。两张都看过还点错，会扣分。</p>',
    tw: '<p>每個小圓點後面都藏著一張圖片，圖片<b>兩兩相同</b>。請一次點開兩個圓點：圖片相同就消失，不同則重新蓋上。</p><p>請記住看過的圖片！四分鐘內消除全部圓點即可升級。兩張都看過還點錯，會扣分。</p>',
    en: '<p>Behind each dot hides a picture, and the pictures come <b>in pairs</b>. Open two dots at a time: pictures alike vanish, others are covered again.</p><p>Remember what you have seen! Clear all dots within four minutes to reach the next level. A wrong pair costs points if you had seen both pictures before.</p>',
  },
  report: { gid: '3', right: 0, wrong: 0, remain: 0 },
  assets(files) {
    files.atlas('jx_zxt_photos', 'jx_zxt/jx_zxt.png')
    files.pointer('jx_zxt')
    files.sound('jx_zxt_right')
    files.sound('jx_zxt_wrong')
  },
} satisfies GameInfo
