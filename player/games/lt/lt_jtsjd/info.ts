import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '小点里的拼图', tw: '小點裡的拼圖', en: 'Puzzle in the dots' },
  help: {
    cn: '<p>请戴好眼镜，用双眼一起看。右边的小点里藏着左边的一个图案：<b>点击左边的这个图案</b>。</p><p>选对了，小点会被切成四块并打乱：先点击一块，再点击另一块，它们就<b>交换位置</b>；选中的第一块不会有变化。拼好后就能看清图案。</p><p>选错会扣分，正确的图案会闪几下。选对并拼好八次即可升级，选错三次则本轮结束。</p>',
    tw: '<p>請戴好眼鏡，用雙眼一起看。右邊的小點裡藏著左邊的一個圖案：<b>點擊左邊的這個圖案</b>。</p><p>選對了，小點會被切成四塊並打亂：先點擊一塊，再點擊另一塊，它們就<b>交換位置</b>；選中的第一塊不會有變化。拼好後就能看清圖案。</p><p>選錯會扣分，正確的圖案會閃幾下。選對並拼好八次即可升級，選錯三次則本輪結束。</p>',
    en: '<p>Put on the glasses and look with both eyes. The dots on the right hide one of the pictures on the left: <b>click that picture</b>.</p><p>If you are right, the dots are cut into four pieces and mixed up. Click one piece, then another, and they <b>change places</b>; the first one doesn’t change when you click it. When all are where they belong, you see the picture plainly.</p><p>A wrong picture costs points, and the right one blinks. Find and put together eight pictures to reach the next level; the third wrong one ends the round.</p>',
  },
  report: { gid: '69', right: 0, wrong: 0, target: 0 },
  panel: 'green',
  assets(files) {
    for (const kind of ['l', 'r']) files.atlas(`lt_jtsjd_photo_${kind}`, `lt_jtsjd/lt_jtsjd_${kind}.png`)
    // Saves memory, since a trial shows few of these pictures. Packed atlases also keep the size of their files, which
    // the game needs where it reads pixels.
    files.packed('lt_jtsjd_photo_l', 'lt_jtsjd_photo_r')
    for (const answer of ['right', 'wrong']) files.sound(`lt_jtsjd_${answer}`)
  },
} satisfies GameInfo
