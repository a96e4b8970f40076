import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '缝隙看图', tw: '縫隙看圖', en: 'Through the slit' },
  help: {
    cn: '<p>黑板上藏着动物，只有一条<b>移动的缝隙</b>让您看见它们。请记住看到的是什么。</p><p>然后在六只动物中点击刚才<b>藏着的那些</b>（可能不止一只），再点击<b>✓</b>。连续答对五次即可升级；一共答错五次，本轮结束。</p>',
    tw: '<p>黑板上藏著動物，只有一條<b>移動的縫隙</b>讓您看見牠們。請記住看到的是什麼。</p><p>然後在六隻動物中點擊剛才<b>藏著的那些</b>（可能不止一隻），再點擊<b>✓</b>。連續答對五次即可升級；一共答錯五次，本輪結束。</p>',
    en: '<p>Animals hide on the board. You see them only through <b>a slit that moves</b> across. Remember what you see.</p><p>Then click those that <b>were hidden there</b> among six animals, one or more, and click <b>✓</b>. Five right answers in a row take you to the next level; five wrong ones end the round.</p>',
  },
  report: { gid: '23', right: 0, wrong: 0, target: 0, c_right: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_jbgz_background', 'jq_jbgz/jq_jbgz_bg.png')
    files.image('jq_jbgz_stage', `jq_jbgz/jq_jbgz_stage_${game_ratio}.png`)
    files.image('jq_jbgz_blank')
    files.image('jq_jbgz_sure')
    files.image('jq_jbgz_next')
    files.image('jq_jbgz_showAnswer')
    files.image('jq_jbgz_showblank', 'jq_jbgz/jq_jbgz_showBlank.png')
    files.image('jq_jbgz_top', `jq_jbgz/jq_jbgz_top_${chineseOf(game_lang)}.png`)
    files.sheet('jq_jbgz_animal', 'jq_jbgz/jq_jbgz_animals.png', 604, 538, 50)
    files.sound('jq_jbgz_success')
    files.sound('jq_jbgz_default')
  },
} satisfies GameInfo
