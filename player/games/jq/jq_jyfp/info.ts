import type { GameInfo } from '../../../core/game-info.ts'
import { sheetCardFiles } from '../../shared/flashed-cards/flashed-cards.info.ts'

export default {
  name: { cn: '记忆翻牌', tw: '記憶翻牌', en: 'Flashed cards' },
  help: {
    cn: '<p>看好了：有几张牌会<b>同时翻开一下</b>，露出小猫，又马上盖上。</p><p>请记住它们的位置，然后<b>点击所有有小猫的牌</b>，顺序不限。全部找到即可升级；点错一张，本轮结束。</p>',
    tw: '<p>看好了：有幾張牌會<b>同時翻開一下</b>，露出小貓，又馬上蓋上。</p><p>請記住它們的位置，然後<b>點擊所有有小貓的牌</b>，順序不限。全部找到即可升級；點錯一張，本輪結束。</p>',
    en: '<p>Watch: some cards <b>turn over for a moment</b>, all at once, and show a cat.</p><p>Remember where they are, then <b>click every card with a cat</b>, in any order. Find them all to reach the next level. A wrong card ends the round.</p>',
  },
  report: { gid: '225', right: 0, wrong: 0, target: 0 },
  assets: sheetCardFiles('jq_jyfp'),
} satisfies GameInfo
