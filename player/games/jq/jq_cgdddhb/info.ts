import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export const penColours = ['blue', 'green', 'indigo', 'pink', 'purple', 'red', 'silver', 'yellow']

export default {
  name: { cn: '拿走最上面的笔', tw: '拿走最上面的筆', en: 'The pen on top' },
  help: {
    cn: '<p>彩色铅笔叠成一堆。请找到没有被别的笔压住的那一支，也就是<b>最上面的一支</b>，点击拿走它；然后再找下一支。</p><p>在时间条走完之前全部拿走即可升级。点错了没关系，只是浪费时间。</p>',
    tw: '<p>彩色鉛筆疊成一堆。請找到沒有被別的筆壓住的那一支，也就是<b>最上面的一支</b>，點擊拿走它；然後再找下一支。</p><p>在時間條走完之前全部拿走即可升級。點錯了沒關係，只是浪費時間。</p>',
    en: '<p>Pencils lie in a heap. Find the one that no other pencil covers, <b>the one on top</b>, and click it to take it away. Then find the next.</p><p>Clear the heap before the time bar is empty to reach the next level. A wrong click only costs time.</p>',
  },
  report: { gid: '103', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.sound('jq_cgdddhb_click')
    files.image('jq_cgdddhb_bar', 'jq_cgdddhb/jq_cgdddhb_range1.png')
    files.image('jq_cgdddhb_stage', `jq_cgdddhb/jq_cgdddhb_stage_${game_ratio}.png`)
    files.image('jq_cgdddhb_bg')
    files.sheet('jq_cgdddhb_car', 'jq_cgdddhb/jq_cgdddhb_car.png', 75, 73, 3)
    files.image('jq_cgdddhb_top', `jq_cgdddhb/jq_cgdddhb_top_${chineseOf(game_lang)}.png`)
    for (const [k, colour] of penColours.entries()) {
      files.image(`jq_cgdddhb_pen_${k}`, `jq_cgdddhb/jq_cgdddhb_pen_${colour}.png`)
    }
  },
} satisfies GameInfo
