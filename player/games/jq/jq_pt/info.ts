import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '拼图', tw: '拼圖', en: 'Photo jigsaw' },
  help: {
    cn: '<p>先选一张图片，它会被切成若干块，堆在右边。把任意一块<b>拖到左边的空白处</b>，它就留在那里；再把其他各块<b>拖到已拼好的旁边</b>，位置对了就会自动拼上。</p><p>右上方的样图可以参考。在时间用完之前全部拼好即可升级。</p>',
    tw: '<p>先選一張圖片，它會被切成若干塊，堆在右邊。把任意一塊<b>拖到左邊的空白處</b>，它就留在那裡；再把其他各塊<b>拖到已拼好的旁邊</b>，位置對了就會自動拼上。</p><p>右上方的樣圖可以參考。在時間用完之前全部拼好即可升級。</p>',
    en: '<p>Choose a picture first. It’s cut into pieces, which lie in a heap on the right. <b>Drag any piece onto the board</b>: it stays there. Then drag the others <b>to their place beside it</b>; each that fits joins by itself.</p><p>The small picture shows what it will be. Join all pieces before time runs out to reach the next level.</p>',
  },
  report: { gid: '26', right: 0, target: 0 },
  assets(files, { game_lang }) {
    for (const precision of [1, 2, 3, 4, 5]) {
      for (let n = 0; n < (precision + 1) ** 2; n++) files.image(`jq_pt_type${precision}_${n}`)
    }
    for (const [k, photos] of [6, 6, 5].entries()) {
      files.sheet(`jq_pt_photos${k}`, `jq_pt/jq_pt_photos${k + 1}.jpg`, 1280, 960, photos)
      files.packed(`jq_pt_photos${k}`)
    }
    files.image('jq_pt_bg')
    files.image('jq_pt_stage')
    files.image('jq_pt_alpha')
    for (const name of ['text', 'show', 'select1', 'select2']) {
      files.image(`jq_pt_${name}`, `jq_pt/jq_pt_${name}_${chineseOf(game_lang)}.png`)
    }
    files.sound('jq_pt_right')
    files.sound('jq_pt_wrong')
  },
} satisfies GameInfo
