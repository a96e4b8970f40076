import type { Texts } from '../../../core/game-info.ts'

/** The help for games whose dots hide something with a direction. `hidden` names it, and asks which way it points. */
export const whichWayHelp = (hidden: Texts, minutes: Texts): Texts => ({
  cn: `<p>请戴好眼镜，把两片小点<b>看成一片</b>，${hidden.cn}用<b>方向键</b>回答；触屏上朝那边滑动。</p><p>答对了，两片小点就分开一些；答错了就靠拢，还会扣分。${minutes.cn}分钟内分得足够开即可升级。看成两片时请按<b>空格键</b>（触屏：双击），它们会重新合在一起。</p>`,
  tw: `<p>請戴好眼鏡，把兩片小點<b>看成一片</b>，${hidden.tw}用<b>方向鍵</b>回答；觸控螢幕上朝那邊滑動。</p><p>答對了，兩片小點就分開一些；答錯了就靠攏，還會扣分。${minutes.tw}分鐘內分得足夠開即可升級。看成兩片時請按<b>空白鍵</b>（觸控螢幕：點兩下），它們會重新合在一起。</p>`,
  en: `<p>Put on the glasses and see the two fields of dots <b>as one</b>. ${hidden.en} Answer with the <b>arrow keys</b>; on a touch screen, swipe that way.</p><p>A right answer pulls the fields apart; a wrong one lets them come back, and costs points. Get them far enough apart within ${minutes.en} minutes to reach the next level. When you see two, press the <b>space bar</b> (touch screen: tap twice) and they meet again.</p>`,
})

/** The help for an exercise, which is about keeping a shape in sight. `dots` says what is special about its dots. */
export const exerciseHelp = (dots: Texts): Texts => ({
  cn: `<p>请戴好眼镜，把两片小点<b>看成一片</b>，里面会浮现一个图形。两片小点会慢慢分开，再慢慢合拢：请<b>一直看住这个图形</b>。${dots.cn}</p><p>看成两片时请按<b>空格键</b>（触屏：双击），它们会重新合在一起，换一个图形。这里不计分，也没有对错。</p>`,
  tw: `<p>請戴好眼鏡，把兩片小點<b>看成一片</b>，裡面會浮現一個圖形。兩片小點會慢慢分開，再慢慢合攏：請<b>一直看住這個圖形</b>。${dots.tw}</p><p>看成兩片時請按<b>空白鍵</b>（觸控螢幕：點兩下），它們會重新合在一起，換一個圖形。這裡不計分，也沒有對錯。</p>`,
  en: `<p>Put on the glasses and see the two fields of dots <b>as one</b>: a shape appears in them. The fields slowly drift apart and come back. <b>Keep the shape in sight</b> all the time. ${dots.en}</p><p>When you see two, press the <b>space bar</b> (touch screen: tap twice): they meet again, with a new shape. There are no points here, and no mistakes.</p>`,
})
