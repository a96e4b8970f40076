import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

/** Width and height of a frame of each animal's silhouette. File names call the silhouettes titles. */
const titles = [
  [130, 126],
  [127, 126],
  [127, 126],
  [127, 126],
  [127, 126],
  [128, 126],
  [127, 126],
  [131, 126],
  [127, 126],
  [134, 126],
  [127, 126],
  [130, 126],
  [127, 115],
  [128, 126],
  [127, 126],
]

export default {
  name: { cn: '图形找影子', tw: '圖形找影子', en: 'Whose shadow?' },
  help: {
    cn: '<p>上下两排是动物，中间两排是影子。请把每只动物<b>拖到它自己的影子上</b>，再松开。放错了，它会回到原来的地方。</p><p>有两只动物没有影子，不用管。在左边的时间条用完之前放满 8 个影子即可升级。</p>',
    tw: '<p>上下兩排是動物，中間兩排是影子。請把每隻動物<b>拖到牠自己的影子上</b>，再鬆開。放錯了，牠會回到原來的地方。</p><p>有兩隻動物沒有影子，不用管。在左邊的時間條用完之前放滿 8 個影子即可升級。</p>',
    en: '<p>Animals stand at the top and at the bottom, shadows between them. <b>Drag each animal onto its own shadow</b> and let go. In the wrong place it goes home again.</p><p>Two animals have no shadow: leave them. Fill all 8 shadows before the time bar at the left is empty to reach the next level.</p>',
  },
  report: { gid: '116', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_zlyb_bg', `jq_zlyb/jq_zlyb_bg_${game_ratio}.jpg`)
    files.image('jq_zlyb_top', `jq_zlyb/jq_zlyb_top_${chineseOf(game_lang)}.png`)
    files.image('jq_zlyb_time')
    for (const [k, [width, height]] of titles.entries()) {
      files.image(`jq_zlyb_option${k + 1}`)
      files.sheet(`jq_zlyb_title${k + 1}`, `jq_zlyb/jq_zlyb_title${k + 1}.png`, width, height, 2)
    }
    for (const name of ['hit', 'died']) files.sound(`jq_zlyb_${name}`, `jq_zlyb/${name}.mp3`)
  },
} satisfies GameInfo
