import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '拨开云朵', tw: '撥開雲朵', en: 'Cloud breaker' },
  help: {
    cn: '<p>小球在空中弹来弹去。用键盘的<b>左右方向键</b>，或者按住下面的板子拖动，把小球<b>弹回去</b>，碰散上面的云朵。</p><p>碰散足够多的云朵即可升级；小球从板子旁边漏掉一次，本轮结束。</p>',
    tw: '<p>小球在空中彈來彈去。用鍵盤的<b>左右方向鍵</b>，或者按住下面的板子拖動，把小球<b>彈回去</b>，碰散上面的雲朵。</p><p>碰散足夠多的雲朵即可升級；小球從板子旁邊漏掉一次，本輪結束。</p>',
    en: '<p>A ball flies about. Move the paddle at the bottom with the <b>left and right arrow keys</b>, or hold and drag it, and <b>send the ball back</b> to the clouds.</p><p>Clear enough clouds to reach the next level. If the ball gets past the paddle, the round ends.</p>',
  },
  report: { gid: '106', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_dy_bg')
    files.image('jq_dy_stage', `jq_dy/jq_dy_stage_${game_ratio}.png`)
    for (const name of ['ball', 'player', 'star', 'whitecloud', 'cloud']) files.image(`jq_dy_${name}`)
    files.image('jq_dy_font', `jq_dy/jq_dy_font_${chineseOf(game_lang)}.png`)
    files.sheet('jq_dy_circle', 'jq_dy/jq_dy_circle.png', 488, 488, 29)
    files.sheet('jq_dy_explode', 'jq_dy/jq_dy_explode.png', 225, 94, 6)
    for (const name of ['hit', 'bounce']) files.sound(`jq_dy_${name}`)
  },
} satisfies GameInfo
