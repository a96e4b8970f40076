import type { GameInfo } from '../../../core/game-info.ts'
import { answers } from '../answers.info.ts'

export default {
  name: { cn: '小点到后面去了', tw: '小點到後面去了', en: 'Dots behind' },
  help: {
    cn: '<p>请戴好眼镜，看着中间的图片。周围的小点一会儿在图片<b>前面</b>，一会儿在图片<b>后面</b>。</p><p>小点在图片<b>后面</b>时，请按<b>空格键</b>；触屏上双击。按对八次即可升级；按错三次，本轮结束。不限时间。</p>',
    tw: '<p>請戴好眼鏡，看著中間的圖片。周圍的小點一會兒在圖片<b>前面</b>，一會兒在圖片<b>後面</b>。</p><p>小點在圖片<b>後面</b>時，請按<b>空白鍵</b>；觸控螢幕上點兩下。按對八次即可升級；按錯三次，本輪結束。不限時間。</p>',
    en: '<p>Put on the glasses and look at the picture in the middle. The dots around it come <b>in front</b> of it and go back <b>behind</b> it, again and again.</p><p>Press the <b>space bar</b> while they are <b>behind</b> the picture; on a touch screen, tap twice. Eight right answers lead to the next level; the third wrong one ends the round. Take your time.</p>',
  },
  report: { gid: '215', right: 0, wrong: 0, target: 0 },
  assets(files) {
    files.image('rh_dtscrh_photo')
    answers(files, 'rh_dtscrh')
  },
} satisfies GameInfo
