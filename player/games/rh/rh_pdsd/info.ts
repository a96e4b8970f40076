import type { GameInfo } from '../../../core/game-info.ts'
import { darkPage, darkPageAnswers } from '../dark-page.info.ts'

export default {
  name: { cn: '谁更近', tw: '誰更近', en: 'Which is nearer?' },
  help: {
    cn: '<p>请戴好眼镜，把两幅图<b>看成一幅</b>：一个图形和围着它的框。哪一个离您更近？</p><p>图形更近，请按<b>←</b>；框更近，请按<b>→</b>。触屏上向左或向右滑动。答对十次即可升级；答错五次，或一题超过三分钟，本轮结束。</p>',
    tw: '<p>請戴好眼鏡，把兩幅圖<b>看成一幅</b>：一個圖形和圍著它的框。哪一個離您更近？</p><p>圖形更近，請按<b>←</b>；框更近，請按<b>→</b>。觸控螢幕上向左或向右滑動。答對十次即可升級；答錯五次，或一題超過三分鐘，本輪結束。</p>',
    en: '<p>Put on the glasses and see the two pictures <b>as one</b>: a figure, and a frame around it. Which of them is nearer to you?</p><p>Press <b>←</b> if the <b>figure</b> is nearer, <b>→</b> if the <b>frame</b> is. On a touch screen, swipe left or right. Ten right answers lead to the next level; five wrong ones end the round, and so does a question that takes longer than three minutes.</p>',
  },
  report: { gid: '96', right: 0, wrong: 0, target: 0 },
  ground: darkPage,
  assets(files, variant) {
    const frames = 'rh_pdsd/rh_pdsd.json'
    files.atlas('rh_pdsd_photos_red', `rh_pdsd/rh_pdsd_red${variant.game_3d ? '1' : ''}.png`, frames)
    files.atlas('rh_pdsd_photos_blue', 'rh_pdsd/rh_pdsd_blue.png', frames)
    darkPageAnswers(files, 'rh_pdsd', variant)
  },
} satisfies GameInfo
