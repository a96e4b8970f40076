import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { pictures } from './places.ts'

export default {
  name: { cn: '找差异', tw: '找差異', en: 'Spot the differences' },
  help: {
    cn: '<p>左右两幅图几乎一样，只有几处<b>不同</b>：颜色变了，或者朝向反了。找到后点击它，点左图或右图都可以。</p><p>在两分钟内全部找到即可升级；点错 5 次，本轮结束。圈出来的地方不用再点。</p>',
    tw: '<p>左右兩幅圖幾乎一樣，只有幾處<b>不同</b>：顏色變了，或者朝向反了。找到後點擊它，點左圖或右圖都可以。</p><p>在兩分鐘內全部找到即可升級；點錯 5 次，本輪結束。圈出來的地方不用再點。</p>',
    en: '<p>The two pictures are nearly the same, but a few things <b>differ</b>: a colour has changed, or something looks the other way. Click each of them, in either picture.</p><p>Find them all within two minutes to reach the next level. Five wrong clicks end the round. What has a circle around it is done: don’t click it again.</p>',
  },
  report: { gid: '22', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_zcy_background', `jq_zcy/jq_zcy_bg_${game_ratio}.png`)
    files.image('jq_zcy_top', `jq_zcy/jq_zcy_top_${chineseOf(game_lang)}.png`)
    files.sheet('jq_zcy_circle', 'jq_zcy/jq_zcy_circle.png', 83, 87, 12)
    for (let n = 1; n <= pictures.length; n++) {
      files.image(`jq_zcy_type${n}`)
      files.series(`jq_zcy_type${n}_1`, `jq_zcy/jq_zcy_type${n}_1.png`)
      files.packed(`jq_zcy_type${n}`, `jq_zcy_type${n}_1`)
    }
    files.sound('jq_zcy_draw')
    files.sound('jq_zcy_error')
  },
} satisfies GameInfo
