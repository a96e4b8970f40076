import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '数字毛毛虫', tw: '數字毛毛蟲', en: 'Number caterpillar' },
  help: {
    cn: '<p>毛毛虫的身体由数字组成，后一个总比前一个大，每次相差一样多。前两个已经在下面了，请按<b>由小到大</b>的顺序点击圆圈，把其余的接上去。</p><p>在时间条走完之前接好全部十二个即可升级。点错会扣 10 分，但可以继续。</p>',
    tw: '<p>毛毛蟲的身體由數字組成，後一個總比前一個大，每次相差一樣多。前兩個已經在下面了，請按<b>由小到大</b>的順序點擊圓圈，把其餘的接上去。</p><p>在時間條走完之前接好全部十二個即可升級。點錯會扣 10 分，但可以繼續。</p>',
    en: '<p>The caterpillar is made of numbers, each larger than the last by the same step. The first two are in place at the bottom. Click the circles <b>from the smallest number to the largest</b> to add the others.</p><p>Add all twelve before the time bar is empty to reach the next level. A wrong circle costs 10 points, but you can go on.</p>',
  },
  report: { gid: '117', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_zsz_bg')
    files.image('jq_zsz_stage', `jq_zsz/jq_zsz_stage_${game_ratio}.jpg`)
    files.image('jq_zsz_timeBar', 'jq_zsz/jq_zsz_time.png')
    files.image('jq_zsz_top', `jq_zsz/jq_zsz_top_${chineseOf(game_lang)}.png`)
    files.sheet('jq_zsz_circle', 'jq_zsz/jq_zsz_circle.png', 232, 216, 16)
    files.sound('jq_zsz_correct')
    files.sound('jq_zsz_wrong')
  },
} satisfies GameInfo
