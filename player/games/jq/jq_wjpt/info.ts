import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { pieces } from './pieces.ts'

export default {
  name: { cn: '旋转拼图', tw: '旋轉拼圖', en: 'Turned jigsaw' },
  help: {
    cn: '<p>左边是一幅被灰色拼块盖住的图，右边堆着它的十六块，有些转了方向。<b>点一下</b>，拼块会转四分之一圈；转正后，把它<b>拖到形状相同的灰色拼块上</b>。</p><p>在四分钟内全部放好即可升级。</p>',
    tw: '<p>左邊是一幅被灰色拼塊蓋住的圖，右邊堆著它的十六塊，有些轉了方向。<b>點一下</b>，拼塊會轉四分之一圈；轉正後，把它<b>拖到形狀相同的灰色拼塊上</b>。</p><p>在四分鐘內全部放好即可升級。</p>',
    en: '<p>A picture lies under sixteen grey pieces. Its own pieces lie in a heap on the right, some of them turned. <b>Click</b> a piece to turn it by a quarter. When it’s upright, <b>drag it onto the grey piece</b> of the same shape.</p><p>Place all of them within four minutes to reach the next level.</p>',
  },
  report: { gid: '84', right: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_wjpt_background', `jq_wjpt/jq_wjpt_bg_${chineseOf(game_lang)}.png`)
    files.image('jq_wjpt_stage', `jq_wjpt/jq_wjpt_stage_${game_ratio}.png`)
    files.sheet('jq_wjpt_level', 'jq_wjpt/jq_wjpt_bg.jpg', 1477.2, 1390, 5)
    files.packed('jq_wjpt_level')
    for (const kind of ['grey', 'black', 'mask']) {
      for (let n = 1; n <= pieces.length; n++) files.image(`jq_wjpt_${kind}${n}`)
    }
    files.sound('jq_wjpt_right')
  },
} satisfies GameInfo
