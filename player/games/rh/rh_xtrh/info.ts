import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '看住图片', tw: '看住圖片', en: 'Hold the picture' },
  help: {
    cn: '<p>请戴好眼镜。大图片会慢慢分成两幅：请<b>一直把它看成一幅</b>，能坚持多久就坚持多久。</p><p>看成两幅时请按<b>空格键</b>（触屏：双击），换一幅图片重新开始。<b>↑</b>缩小图片，<b>↓</b>放大图片（触屏：上下滑动）。这里不计分，也没有对错。</p>',
    tw: '<p>請戴好眼鏡。大圖片會慢慢分成兩幅：請<b>一直把它看成一幅</b>，能堅持多久就堅持多久。</p><p>看成兩幅時請按<b>空白鍵</b>（觸控螢幕：點兩下），換一幅圖片重新開始。<b>↑</b>縮小圖片，<b>↓</b>放大圖片（觸控螢幕：上下滑動）。這裡不計分，也沒有對錯。</p>',
    en: '<p>Put on the glasses. The large picture slowly comes apart: keep seeing it <b>as one</b> for as long as you can.</p><p>When you see two, press the <b>space bar</b> (touch screen: tap twice), and a new picture begins. <b>↑</b> makes the picture smaller, <b>↓</b> makes it larger (touch screen: swipe up or down). There are no points here, and no mistakes.</p>',
  },
  report: { gid: '51', reset: 0, big: 0, small: 0 },
  ground: ({ game_3d }) => (game_3d ? '#000000' : '#ff00ff'),
  assets(files) {
    files.atlas('rh_xtrh_photos', 'rh_xtrh/rh_xtrh.png')
    files.atlas('rh_xtrh_photos_blue', 'rh_xtrh/rh_xtrh_blue.png', 'rh_xtrh/rh_xtrh.json')
    files.packed('rh_xtrh_photos', 'rh_xtrh_photos_blue')
  },
} satisfies GameInfo
