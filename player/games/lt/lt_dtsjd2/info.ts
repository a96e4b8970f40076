import type { GameInfo } from '../../../core/game-info.ts'
import { answerFiles } from '../../shared/answers.info.ts'

export default {
  name: { cn: '小点里的成对图案', tw: '小點裡的成對圖案', en: 'Pairs in the dots' },
  help: {
    cn: '<p>请戴好眼镜，用双眼一起看。四片闪动的小点里各藏着一个图案，<b>每两个相同</b>。</p><p>先点击一片，再点击<b>图案相同的另一片</b>，它们就会翻开；选中的第一片不会有变化。选错会扣分，并换上新的四片。</p><p>四片全部翻开算一次，满八次即可升级；选错三次则本轮结束。</p>',
    tw: '<p>請戴好眼鏡，用雙眼一起看。四片閃動的小點裡各藏著一個圖案，<b>每兩個相同</b>。</p><p>先點擊一片，再點擊<b>圖案相同的另一片</b>，它們就會翻開；選中的第一片不會有變化。選錯會扣分，並換上新的四片。</p><p>四片全部翻開算一次，滿八次即可升級；選錯三次則本輪結束。</p>',
    en: '<p>Put on the glasses and look with both eyes. A picture stands out from each of the four flickering squares: <b>there are two of each</b>.</p><p>Click a square, then <b>the other one with the same picture</b>, and both are uncovered. The first one doesn’t change when you click it. A wrong pair costs points, and four new squares come.</p><p>Uncover all four squares eight times to reach the next level; the third wrong pair ends the round.</p>',
  },
  report: { gid: '70', right: 0, wrong: 0, target: 0 },
  panel: 'green',
  assets(files, { game_lang }) {
    files.series('lt_dtsjd2_photos', 'lt_dtsjd2/lt_dtsjd2.png')
    // The game reads the pixels of these pictures, so they must stay as large as their file.
    files.packed('lt_dtsjd2_photos')
    answerFiles(files, 'lt_dtsjd2', game_lang)
  },
} satisfies GameInfo
