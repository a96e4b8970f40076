import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '松鼠推坚果', tw: '松鼠推堅果', en: 'Squirrel on ice' },
  help: {
    cn: '<p>松鼠在冰面上推着坚果，一推就会<b>一直滑到障碍物前</b>才停下。请用<b>方向键</b>（触屏：滑动）让坚果滑进插着小旗的洞里。</p><p>前方没有障碍物时，松鼠会滑出冰面，本轮结束。先想好路线，再出发！</p>',
    tw: '<p>松鼠在冰面上推著堅果，一推就會<b>一直滑到障礙物前</b>才停下。請用<b>方向鍵</b>（觸控：滑動）讓堅果滑進插著小旗的洞裡。</p><p>前方沒有障礙物時，松鼠會滑出冰面，本輪結束。先想好路線，再出發！</p>',
    en: '<p>A squirrel pushes its nut over the ice, and <b>slides on until something stands in its way</b>. Use <b>the arrow keys</b> (or swipe) to get the nut into the hole with the flag.</p><p>Where nothing stops it, the squirrel slides off the ice and the round ends. Plan the way first, then go!</p>',
  },
  report: { gid: '112', right: 0, wrong: 0, move: 0 },
  assets(files, { game_lang, game_ratio }) {
    const sheet = (name: string, width: number, height: number, frames: number) =>
      files.sheet(`jq_ssq_${name}`, `jq_ssq/jq_ssq_${name}.png`, width, height, frames)

    files.image('jq_ssq_bg', `jq_ssq/jq_ssq_bg_${game_ratio}.jpg`)
    files.image('jq_ssq_left_Squirrel', 'jq_ssq/jq_ssq_left_squirrel.png')
    files.image('jq_ssq_right_Squirrel', 'jq_ssq/jq_ssq_right_squirrel.png')
    files.image('jq_ssq_roller')
    files.image('jq_ssq_table')
    files.image('jq_ssq_top', `jq_ssq/jq_ssq_top_${chineseOf(game_lang)}.png`)
    sheet('ball', 78, 113, 25)
    sheet('down', 171, 127, 14)
    sheet('hole', 125, 131, 10)
    sheet('left', 225, 136, 26)
    sheet('obstacle', 134, 127, 2)
    sheet('right', 178, 108, 26)
    sheet('up', 134, 121, 14)
    sheet('windmill', 461, 252, 60)
    files.sound('jq_ssq_bump')
    files.sound('jq_ssq_roll')
  },
} satisfies GameInfo
