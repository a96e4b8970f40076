import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '转来转去的图案', tw: '轉來轉去的圖案', en: 'Round and round' },
  help: {
    cn: '<p>左上角会停下一个图案。请在右边转动的一组里找到<b>同一个图案</b>，点击它。它可能是歪的、倒的，画法也可能不一样。</p><p>每点对一个，整组就转四分之一圈。在 50 秒内找到 10 个即可升级，每升一级多找 5 个；点错 3 次，本轮结束。</p>',
    tw: '<p>左上角會停下一個圖案。請在右邊轉動的一組裡找到<b>同一個圖案</b>，點擊它。它可能是歪的、倒的，畫法也可能不一樣。</p><p>每點對一個，整組就轉四分之一圈。在 50 秒內找到 10 個即可升級，每升一級多找 5 個；點錯 3 次，本輪結束。</p>',
    en: '<p>A figure stops at the upper left. Find <b>the same one</b> in the group at the right and click it. It may lie on its side or stand on its head, and may be drawn in another way.</p><p>With each right one the group turns by a quarter. Find 10 within 50 seconds to reach the next level, and 5 more at each level after that; 3 wrong ones end the round.</p>',
  },
  report: { gid: '159', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_hykt_bg')
    files.image('jq_hykt_stage', `jq_hykt/jq_hykt_stage_${game_ratio}.jpg`)
    files.image('jq_hykt_top', `jq_hykt/jq_hykt_top_${chineseOf(game_lang)}.png`)
    const sheet = (set: string, width: number, height: number, frames: number) =>
      files.sheet(`jq_hykt_${set}`, `jq_hykt/jq_hykt_${set}.png`, width, height, frames)
    sheet('1', 148, 104, 4)
    sheet('2', 114, 109, 4)
    sheet('3', 116, 119, 4)
    sheet('3_1', 105, 114, 4)
    sheet('4_1', 120, 118, 4)
    sheet('4', 133, 125, 4)
    sheet('5', 147, 184, 5)
    for (const name of ['wrong', 'correct']) files.sound(`jq_hykt_${name}`)
  },
} satisfies GameInfo
