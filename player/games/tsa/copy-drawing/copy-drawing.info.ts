import type { AssetRow } from '../../../core/assets.ts'
import type { Texts } from '../../../core/game-info.ts'

/** The files of a game in which a drawing is copied. Both such games have this list, but files of their own. */
export const drawingAssets =
  (id: string, dotFrames: number): AssetRow =>
  files => {
    files.sheet(`${id}_ball`, `${id}/${id}_circle.png`, 120, 120, dotFrames)
    files.sheet(`${id}_ball_1`, `${id}/${id}_circle_1.png`, 120, 120, dotFrames)
    files.image(`${id}_scoreboard`)
    for (const level of [1, 2, 3, 4, 5]) {
      for (const number of [1, 2, 3]) {
        const picture = `${id}_photos${level}_${number}`
        files.image(picture, `${id}/${id}_level${level}_${number}.png`)
        files.packed(picture)
      }
    }
    files.sound(`${id}_right`)
    files.sound(`${id}_wrong`)
  }

export const help: Texts = {
  cn: '<p>请戴好眼镜。左边是一幅小图，请在中间的大格子上<b>把它照样画出来</b>：在一个圆点上按住鼠标（触屏：手指），拖到另一个圆点上再松开，就会画出一条线。</p><p>同一直线上的几条线可以一笔画完。四分钟内画完所有的线即可升级。画错时，左边的线会闪烁，还可能扣分。</p>',
  tw: '<p>請戴好眼鏡。左邊是一幅小圖，請在中間的大格子上<b>把它照樣畫出來</b>：在一個圓點上按住滑鼠（觸控：手指），拖到另一個圓點上再放開，就會畫出一條線。</p><p>同一直線上的幾條線可以一筆畫完。四分鐘內畫完所有的線即可升級。畫錯時，左邊的線會閃爍，還可能扣分。</p>',
  en: '<p>Put on the glasses. <b>Copy the small drawing</b> on the left onto the large grid in the middle: press a dot, drag to another one and let go to draw a line.</p><p>Lines that continue in the same direction can be drawn in one go. Draw all of them within four minutes to reach the next level. After a mistake the small drawing blinks, and you may lose points.</p>',
}
