import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export const breeds = [1, 2, 3, 4]

export default {
  name: { cn: '记忆找小猫', tw: '記憶找小貓', en: 'Cats in turn' },
  help: {
    cn: '<p>看好了：小猫会<b>一只接一只</b>跳出来叫一声。请记住它们的先后顺序。</p><p>看到小手以后，<b>按同样的顺序点击小猫</b>。40 秒内全部点对即可升级；点错一只，本轮结束。</p>',
    tw: '<p>看好了：小貓會<b>一隻接一隻</b>跳出來叫一聲。請記住牠們的先後順序。</p><p>看到小手以後，<b>按同樣的順序點擊小貓</b>。40 秒內全部點對即可升級；點錯一隻，本輪結束。</p>',
    en: '<p>Watch: some cats jump up and miaow, <b>one after the other</b>. Remember their order.</p><p>When the hand appears, <b>click the cats in the same order</b>. Get them all within 40 seconds to reach the next level. A wrong cat ends the round.</p>',
  },
  report: { gid: '77', right: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_jyzxm_background', 'jq_jyzxm/jq_jyzxm_bg.png')
    files.image('jq_jyzxm_stage', `jq_jyzxm/jq_jyzxm_stage_${game_ratio}.jpg`)
    files.image('jq_jyzxm_top', `jq_jyzxm/jq_jyzxm_top_${chineseOf(game_lang)}.png`)
    for (const name of ['correct', 'error']) files.image(`jq_jyzxm_${name}`)
    for (const name of ['scream', 'error', 'correct']) files.sound(`jq_jyzxm_${name}`)
    files.sheet('jq_jyzxm_ready', 'jq_jyzxm/jq_jyzxm_ready.png', 386, 173, 30)
    files.sheet('jq_jyzxm_begin', 'jq_jyzxm/jq_jyzxm_begin.png', 409, 173, 30)
    for (const n of breeds) files.series(`jq_jyzxm_show${n}`, `jq_jyzxm/jq_jyzxm_catsShow${n}.png`)
  },
} satisfies GameInfo
