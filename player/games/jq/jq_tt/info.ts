import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '涂色画', tw: '著色畫', en: 'Colouring book' },
  help: {
    cn: '<p>画里的每一块都有一个小记号，记号的颜色就是这一块要涂的颜色。先在左下角<b>选颜色</b>。</p><p><b>点一点</b>：点击颜色相同的小记号，整块就涂满了。<b>画一画</b>：选右边的画笔，按住在同色的块里来回涂，别涂出去。</p><p>在 5 分钟内涂满整张画即可升级。</p>',
    tw: '<p>畫裡的每一塊都有一個小記號，記號的顏色就是這一塊要塗的顏色。先在左下角<b>選顏色</b>。</p><p><b>點一點</b>：點擊顏色相同的小記號，整塊就塗滿了。<b>畫一畫</b>：選右邊的畫筆，按住在同色的塊裡來回塗，別塗出去。</p><p>在 5 分鐘內塗滿整張畫即可升級。</p>',
    en: '<p>Each part of the picture has a small mark, in the colour that the part should have. <b>Choose a colour</b> at the lower left first.</p><p>With the <b>hand</b>, click a mark of that colour, and its whole part is filled. With the <b>brush</b>, choose a pen at the right and rub over parts of that colour; don’t go over the edge.</p><p>Colour the whole picture within 5 minutes to reach the next level.</p>',
  },
  report: { gid: '231', rate: 0 },
  assets(files, { game_lang, game_ratio }) {
    const lang = chineseOf(game_lang)
    files.image('jq_tt_bg', `jq_tt/jq_tt_bg_${game_ratio}.jpg`)
    for (const name of ['stage', 'colorBox', 'colorOption', 'colorOptionBox', 'penBox']) files.image(`jq_tt_${name}`)
    for (const mode of ['clickModel', 'drawModel']) {
      for (const k of [1, 2]) files.image(`jq_tt_${mode}${k}`, `jq_tt/jq_tt_${mode}${k}_${lang}.png`)
    }
    files.sheet('jq_tt_player', 'jq_tt/jq_tt_player.png', 20, 32, 10)
    for (const name of ['pic3', 'pic4']) files.atlas(`jq_tt_${name}`, `jq_tt/jq_tt_${name}.png`)
    files.packed('jq_tt_pic3', 'jq_tt_pic4')
    for (const t of [0, 1, 2, 3, 4]) files.image(`jq_tt_pen${t}`, `jq_tt/jq_tt_pen${t + 1}.png`)
    files.sound('jq_tt_correct', 'jq_tt/jq_tt_right.mp3')
    files.sound('jq_tt_wrong')
  },
} satisfies GameInfo
