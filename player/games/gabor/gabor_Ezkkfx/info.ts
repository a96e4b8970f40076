import type { GameInfo } from '../../../core/game-info.ts'
import { fieldFiles } from '../../shared/trials/trials.info.ts'

export default {
  name: { cn: '条纹里的 E', tw: '條紋裡的 E', en: 'E of stripes' },
  help: {
    cn: '<p>方框里排满条纹小圆斑。其中条纹方向一致的，组成<b>一个大大的 E</b>。它的开口朝哪边，就按哪个<b>方向键</b>；在触摸屏上，请朝那个方向滑动。</p><p>连续答对三次即可升级，答错一次本轮结束。同一轮里，三个 E 的方向各不相同。</p>',
    tw: '<p>方框裡排滿條紋小圓斑。其中條紋方向一致的，組成<b>一個大大的 E</b>。它的開口朝哪邊，就按哪個<b>方向鍵</b>；在觸控螢幕上，請朝那個方向滑動。</p><p>連續答對三次即可升級，答錯一次本輪結束。同一輪裡，三個 E 的方向各不相同。</p>',
    en: '<p>Small striped spots fill the field. Those whose stripes all lie the same way form <b>a large E</b>. Press the <b>arrow key</b> for the side on which it is open; on a touch screen, swipe that way.</p><p>Three right answers in a row take you to the next level; a mistake ends the round. No two Es of a round point the same way.</p>',
  },
  report: { gid: '178', right: 0, wrong: 0, remain: 0 },
  assets: fieldFiles('gabor_Ezkkfx', 'tall'),
} satisfies GameInfo
