import type { GameInfo } from '../../../core/game-info.ts'
import { darkPage, darkPageAnswers } from '../dark-page.info.ts'

export default {
  name: { cn: '小点里的数字', tw: '小點裡的數字', en: 'Digit in the dots' },
  help: {
    cn: '<p>请戴好眼镜，把两片小点<b>看成一片</b>，就能看到一个数字。请在下方<b>点击这个数字</b>。</p><p>答对了，两片小点就分开一些；答错了就靠拢，还会扣分。三分钟内分得足够开即可升级。看成两片时可以按<b>空格键</b>，它们会重新合在一起。</p>',
    tw: '<p>請戴好眼鏡，把兩片小點<b>看成一片</b>，就能看到一個數字。請在下方<b>點擊這個數字</b>。</p><p>答對了，兩片小點就分開一些；答錯了就靠攏，還會扣分。三分鐘內分得足夠開即可升級。看成兩片時可以按<b>空白鍵</b>，它們會重新合在一起。</p>',
    en: '<p>Put on the glasses and see the two fields of dots <b>as one</b>. There is a digit in it: <b>click the same digit</b> below.</p><p>A right answer pulls the fields apart; a wrong one lets them come back, and costs points. Get them far enough apart within three minutes to reach the next level. When you see two, you can press the <b>space bar</b>, and they meet again.</p>',
  },
  report: { gid: '163', right: 0, wrong: 0 },
  ground: darkPage,
  assets(files, variant) {
    files.atlas('rh_zsz_bgs', 'rh_zsz/rh_zsz_bg.png')
    files.atlas('rh_zsz_nums', 'rh_zsz/rh_zsz_num.png')
    // The game reads the pixels of these pictures, so they must stay as large as their file.
    files.packed('rh_zsz_bgs')
    darkPageAnswers(files, 'rh_zsz', variant)
  },
} satisfies GameInfo
