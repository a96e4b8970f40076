import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '找方向相同的 E', tw: '找方向相同的 E', en: 'The same E' },
  help: {
    cn: '<p>左边的牌子上有一个字母 E。棋盘上每格也有一个 E，但<b>只有一个和它朝同一个方向</b>。请找到它，点击那一格。</p><p>点对即可升级；点错，本轮结束，正确的 E 会闪动。不用着急，先看清楚再点。</p>',
    tw: '<p>左邊的牌子上有一個字母 E。棋盤上每格也有一個 E，但<b>只有一個和它朝同一個方向</b>。請找到它，點擊那一格。</p><p>點對即可升級；點錯，本輪結束，正確的 E 會閃動。不用著急，先看清楚再點。</p>',
    en: '<p>The board at the left shows a letter E. Each square has an E too, but <b>only one points the same way</b>. Find it and click its square.</p><p>The right one takes you to the next level. A wrong one ends the round, and the right E blinks. Take your time and look before you click.</p>',
  },
  report: { gid: '219', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang }) {
    for (const name of ['stage', 'bg', 'e', 'white']) files.image(`jq_zezb_${name}`)
    files.image('jq_zezb_top', `jq_zezb/jq_zezb_top_${chineseOf(game_lang)}.png`)
    for (const name of ['wrong', 'correct']) files.sound(`jq_zezb_${name}`)
  },
} satisfies GameInfo
