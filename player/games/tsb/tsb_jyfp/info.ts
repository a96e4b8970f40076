import type { GameInfo } from '../../../core/game-info.ts'
import { eyeCardFiles } from '../../shared/flashed-cards/flashed-cards.info.ts'

export default {
  name: { cn: '记忆翻牌', tw: '記憶翻牌', en: 'Flashed cards' },
  help: {
    cn: '<p>请戴好眼镜，看好了：有几张牌会<b>同时翻开一下</b>，露出小兔子，又马上盖上。每只眼睛只看得到其中一些。</p><p>请记住它们的位置，然后<b>点击所有有兔子的牌</b>，顺序不限。全部找到即可升级；点错一张，本轮结束。</p>',
    tw: '<p>請戴好眼鏡，看好了：有幾張牌會<b>同時翻開一下</b>，露出小兔子，又馬上蓋上。每隻眼睛只看得到其中一些。</p><p>請記住它們的位置，然後<b>點擊所有有兔子的牌</b>，順序不限。全部找到即可升級；點錯一張，本輪結束。</p>',
    en: '<p>Put on the glasses and watch: some cards <b>turn over for a moment</b>, all at once, and show a rabbit. Each eye sees only some of them.</p><p>Remember where they are, then <b>click every card with a rabbit</b>, in any order. Find them all to reach the next level. A wrong card ends the round.</p>',
  },
  report: { gid: '227', right: 0, wrong: 0, target: 0 },
  assets: eyeCardFiles('tsb_jyfp'),
} satisfies GameInfo
