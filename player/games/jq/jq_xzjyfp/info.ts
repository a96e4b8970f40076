import type { GameInfo } from '../../../core/game-info.ts'
import { sheetCardFiles } from '../../shared/flashed-cards/flashed-cards.info.ts'

export default {
  name: { cn: '旋转记忆翻牌', tw: '旋轉記憶翻牌', en: 'Flashed cards that turn' },
  help: {
    cn: '<p>看好了：有几张牌会<b>同时翻开一下</b>，露出狮子，又马上盖上。</p><p>接着，所有的牌会一起<b>向左或向右转四分之一圈</b>。等它们停下来，请<b>点击所有有狮子的牌</b>，顺序不限。全部找到即可升级；点错一张，本轮结束。</p>',
    tw: '<p>看好了：有幾張牌會<b>同時翻開一下</b>，露出獅子，又馬上蓋上。</p><p>接著，所有的牌會一起<b>向左或向右轉四分之一圈</b>。等它們停下來，請<b>點擊所有有獅子的牌</b>，順序不限。全部找到即可升級；點錯一張，本輪結束。</p>',
    en: '<p>Watch: some cards <b>turn over for a moment</b>, all at once, and show a lion.</p><p>Then all cards together make <b>a quarter turn</b>, to the left or to the right. When they stand still, <b>click every card with a lion</b>, in any order. Find them all to reach the next level. A wrong card ends the round.</p>',
  },
  report: { gid: '224', right: 0, wrong: 0, target: 0 },
  assets: sheetCardFiles('jq_xzjyfp'),
} satisfies GameInfo
