import type { Texts } from '../../../core/game-info.ts'

/** The help for games that ask which way a thing points. `hidden` names the thing and asks the question. */
export const whichWayHelp = (hidden: Texts): Texts => ({
  cn: `<p>请戴好眼镜，用双眼一起看：${hidden.cn}</p><p>用<b>方向键</b>回答；触屏上朝那边滑动。答错会扣分。答对八次即可升级，答错三次则本轮结束。</p>`,
  tw: `<p>請戴好眼鏡，用雙眼一起看：${hidden.tw}</p><p>用<b>方向鍵</b>回答；觸控螢幕上朝那邊滑動。答錯會扣分。答對八次即可升級，答錯三次則本輪結束。</p>`,
  en: `<p>Put on the glasses and look with both eyes. ${hidden.en}</p><p>Answer with the <b>arrow keys</b>; on a touch screen, swipe that way. A wrong answer costs points. Eight right answers take you to the next level; the third wrong one ends the round.</p>`,
})
