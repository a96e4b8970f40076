import type { Texts } from '../../../core/game-info.ts'

export const help: Texts = {
  cn: '<p>请戴好眼镜。方块一组一组地落下来，请用它们<b>填满横行</b>：填满的行会消失，同时消除的行越多，得分越高。</p><p>按 <b>←</b> <b>→</b> 键移动，按 <b>↑</b> 键旋转，按 <b>↓</b> 键加快下落（触屏：向同样的方向滑动）。右边可以看到下一组方块。</p><p>消除 3 行即可升级，级别越高，要消除的行越多。方块堆到顶端，本轮结束。</p>',
  tw: '<p>請戴好眼鏡。方塊一組一組地落下來，請用它們<b>填滿橫排</b>：填滿的橫排會消失，同時消除的越多，得分越高。</p><p>按 <b>←</b> <b>→</b> 鍵移動，按 <b>↑</b> 鍵旋轉，按 <b>↓</b> 鍵加快下落（觸控：向同樣的方向滑動）。右邊可以看到下一組方塊。</p><p>消除 3 排即可升級，級別越高，要消除的越多。方塊堆到頂端，本輪結束。</p>',
  en: '<p>Put on the glasses. Blocks fall down piece by piece. <b>Fill whole rows</b> with them: full rows vanish, and several at once bring more points.</p><p>Move a piece with <b>←</b> and <b>→</b>, turn it with <b>↑</b>, push it down with <b>↓</b> (on touch screens swipe the same way). On the right is the next piece.</p><p>Clear 3 rows to reach the next level; on higher levels it takes more. The round is over when the blocks reach the top.</p>',
}
