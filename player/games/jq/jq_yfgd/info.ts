import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { keys } from './keys.ts'

export default {
  name: { cn: '记住旋律', tw: '記住旋律', en: 'Remember the tune' },
  help: {
    cn: '<p>琴键一个接一个亮起，弹出一段旋律。请<b>记住顺序</b>，等它弹完，<b>按同样的顺序点击琴键</b>。</p><p>连续弹对 3 段即可升级；连续弹错 2 段，本轮结束。弹错后会看到正确答案，点黄色按钮继续。</p>',
    tw: '<p>琴鍵一個接一個亮起，彈出一段旋律。請<b>記住順序</b>，等它彈完，<b>按同樣的順序點擊琴鍵</b>。</p><p>連續彈對 3 段即可升級；連續彈錯 2 段，本輪結束。彈錯後會看到正確答案，點黃色按鈕繼續。</p>',
    en: '<p>Keys light up one after the other and play a tune. <b>Remember their order</b>, wait for the end, and <b>press them in the same order</b>.</p><p>Three right tunes in a row take you to the next level, two wrong ones in a row end the round. After a wrong one you see how it goes; press the yellow button to go on.</p>',
  },
  report: { gid: '21', right: 0, wrong: 0, target: 0, c_right: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_yfgd_background', `jq_yfgd/jq_yfgd_bg_${game_ratio}.png`)
    files.image('jq_yfgd_next')
    files.image('jq_yfgd_showAnswer', 'jq_yfgd/jq_yfgd_answer.png')
    files.image('jq_yfgd_top', `jq_yfgd/jq_yfgd_top_${chineseOf(game_lang)}.png`)
    for (const name of ['correct', 'error']) files.sound(`jq_yfgd_${name}`)
    files.sheet('jq_yfgd_keys', 'jq_yfgd/jq_yfgd_keys.png', 300, 254, 7)
    for (const k of keys.keys()) {
      files.image(`jq_yfgd_music${k + 1}`)
      files.image(`jq_yfgd_music_play${k + 1}`, `jq_yfgd/jq_yfgd_music${k + 1}_play.png`)
      files.sound(`jq_yfgd_audio${k + 1}`)
    }
  },
} satisfies GameInfo
