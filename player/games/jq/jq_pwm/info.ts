import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export const people = [1, 2, 3, 4]

export default {
  name: { cn: '送外卖', tw: '外送到窗口', en: 'Takeaway' },
  help: {
    cn: '<p>大楼里只有一扇窗开着，窗里的客人在等外卖。<b>点击打开的窗户</b>，外卖员就会把餐盒扔过去。窗户过几秒就换一个地方。</p><p>60 秒内送到足够多份即可升级：第一级 5 份，每升一级多 2 份。扔偏 5 次，本轮结束。</p>',
    tw: '<p>大樓裡只有一扇窗開著，窗裡的客人在等外送。<b>點擊打開的窗戶</b>，外送員就會把餐盒扔過去。窗戶過幾秒就換一個地方。</p><p>60 秒內送到足夠多份即可升級：第一級 5 份，每升一級多 2 份。扔偏 5 次，本輪結束。</p>',
    en: '<p>One window is open, and somebody in it waits for a meal. <b>Click the open window</b>, and the box is thrown there. After some seconds another window opens.</p><p>Deliver enough meals within 60 seconds to reach the next level: 5 on the first level, and 2 more on each that follows. Five throws that miss end the round.</p>',
  },
  report: { gid: '82', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    for (const name of ['hit', 'ding']) files.sound(`jq_pwm_${name}`)
    files.image('jq_pwm_background', 'jq_pwm/jq_pwm_bg.png')
    files.image('jq_pwm_stage', `jq_pwm/jq_pwm_stage_${game_ratio}.jpg`)
    for (const name of ['open', 'close', 'food', 'request']) files.image(`jq_pwm_${name}`)
    files.image('jq_pwm_top', `jq_pwm/jq_pwm_top_${chineseOf(game_lang)}.png`)
    files.sheet('jq_pwm_addScore', 'jq_pwm/jq_pwm_scoreAdd.png', 188, 192, 13)
    files.sheet('jq_pwm_explode', 'jq_pwm/jq_pwm_explode.png', 355, 355, 4)
    files.sheet('jq_pwm_deliver', 'jq_pwm/jq_pwm_deliver.png', 570, 453, 5)
    for (const n of people) files.series(`jq_pwm_person${n}`, `jq_pwm/jq_pwm_person${n}.png`)
  },
} satisfies GameInfo
