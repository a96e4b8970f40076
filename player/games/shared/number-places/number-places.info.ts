import type { Texts } from '../../../core/game-info.ts'

export const help: Texts = {
  cn: '<p>请戴好眼镜。一些方框里会出现数字，几秒钟后消失。请<b>记住它们的位置</b>。</p><p>数字消失后，按 1、2、3……的顺序点击它们所在的方框。全部点对即可升级；点错一个，本轮结束。</p>',
  tw: '<p>請戴好眼鏡。一些方框裡會出現數字，幾秒鐘後消失。請<b>記住它們的位置</b>。</p><p>數字消失後，按 1、2、3……的順序點擊它們所在的方框。全部點對即可升級；點錯一個，本輪結束。</p>',
  en: '<p>Put on the glasses. Numbers appear in some of the boxes and vanish after a few seconds. <b>Remember where they are.</b></p><p>Then click their boxes in order: 1, 2, 3 and so on. Find them all to reach the next level. The first wrong box ends the round.</p>',
}
