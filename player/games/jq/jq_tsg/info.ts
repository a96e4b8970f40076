import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '水果足球', tw: '水果足球', en: 'Fruit football' },
  help: {
    cn: '<p>用<b>方向键</b>踢球（触屏：滑动）。球会<b>一直滚到水果前</b>才停下。请让它滚进球门。</p><p>球<b>只能从球门开口的一面</b>滚进去；从别的方向来，它会停在球门旁边。前方什么都没有时，球会滚出球场，本轮结束。不限时间，先想好路线再踢！</p>',
    tw: '<p>用<b>方向鍵</b>踢球（觸控：滑動）。球會<b>一直滾到水果前</b>才停下。請讓它滾進球門。</p><p>球<b>只能從球門開口的一面</b>滾進去；從別的方向來，它會停在球門旁邊。前方什麼都沒有時，球會滾出球場，本輪結束。不限時間，先想好路線再踢！</p>',
    en: '<p>Kick the ball with <b>the arrow keys</b> (or swipe). It <b>rolls on until fruit stops it</b>. Get it into the goal.</p><p>It goes in <b>only from the open side</b>; from any other it stops beside the goal. Where nothing stops it, it rolls off the pitch and the round ends. There is no time limit: plan the way first, then kick!</p>',
  },
  report: { gid: '162', right: 0, wrong: 0, move: 0 },
  assets(files, { game_lang, game_ratio }) {
    for (const name of ['bg', 'hole', 'lemon', 'watermelon', 'strawberry', 'apple']) files.image(`jq_tsg_${name}`)
    files.image('jq_tsg_stage', `jq_tsg/jq_tsg_stage_${game_ratio}.png`)
    files.image('jq_tsg_top', `jq_tsg/jq_tsg_top_${chineseOf(game_lang)}.png`)
    files.sheet('jq_tsg_ball', 'jq_tsg/jq_tsg_ball.png', 61, 65, 7)
    files.sound('jq_tsg_bounce')
    files.sound('jq_tsg_fly')
  },
} satisfies GameInfo
