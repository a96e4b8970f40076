import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { pictures } from './places.ts'

export default {
  name: { cn: '找字母', tw: '找字母', en: 'Hidden letters' },
  help: {
    cn: '<p>图片上方列出了几个字母。每个字母都<b>藏在图片里</b>的某样东西上，颜色很淡。请找出它们，逐一点击；找到的字母会在上方变灰。</p><p>在两分钟内全部找到即可升级；点错 5 次，本轮结束。</p>',
    tw: '<p>圖片上方列出了幾個字母。每個字母都<b>藏在圖片裡</b>的某樣東西上，顏色很淡。請找出它們，逐一點擊；找到的字母會在上方變灰。</p><p>在兩分鐘內全部找到即可升級；點錯 5 次，本輪結束。</p>',
    en: '<p>The letters above the picture <b>are hidden in it</b>: each is on one of the objects, only a little lighter or darker than what is beneath it. Find them and click them, in any order. Letters that you have found turn grey above.</p><p>Find them all within two minutes to reach the next level. Five wrong clicks end the round.</p>',
  },
  report: { gid: '27', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_zzm_bg', `jq_zzm/jq_zzm_bg_${game_ratio}.png`)
    files.image('jq_zzm_top', `jq_zzm/jq_zzm_top_${chineseOf(game_lang)}.png`)
    files.sheet('jq_zzm_circle', 'jq_zzm/jq_zzm_circle.png', 227, 228, 10)
    files.sheet('jq_zzm_word3', 'jq_zzm/jq_zzm_word3.png', 43, 59, 26)
    files.sheet('jq_zzm_word4', 'jq_zzm/jq_zzm_word4.png', 43, 59, 26)
    for (const { folder } of pictures) {
      for (let k = 0; k <= 10; k++) files.image(`jq_zzm_${folder}${k}`, `jq_zzm/${folder}/${folder}${k}.png`)
      files.packed(`jq_zzm_${folder}0`)
    }
    files.sound('jq_zzm_correct')
    files.sound('jq_zzm_wrong')
  },
} satisfies GameInfo
