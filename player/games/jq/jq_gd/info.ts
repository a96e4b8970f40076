import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export const shapeOf = (level: number) => `Photos${`${level}`.padStart(4, '0')}`

export default {
  name: { cn: '管道迷宫', tw: '管道迷宮', en: 'Pipe maze' },
  help: {
    cn: '<p>点击管道入口的按钮，它会变成一个小球。<b>按住小球</b>，带着它穿过管道，走到星星那里。</p><p><b>别碰到墙</b>，也别碰到管道里滑来滑去的方块；碰到了就从入口重新开始。一轮有 3 次机会，每次 180 秒。到达星星即可升级。</p>',
    tw: '<p>點擊管道入口的按鈕，它會變成一個小球。<b>按住小球</b>，帶著它穿過管道，走到星星那裡。</p><p><b>別碰到牆</b>，也別碰到管道裡滑來滑去的方塊；碰到了就從入口重新開始。一輪有 3 次機會，每次 180 秒。到達星星即可升級。</p>',
    en: '<p>Click the button at the entrance: it turns into a ball. <b>Hold the ball</b> and lead it through the pipes to the star.</p><p><b>Don’t touch the walls</b>, nor the blocks that slide in the pipes, or you begin at the entrance again. You have 3 chances of 180 seconds each. Reach the star for the next level.</p>',
  },
  report: { gid: '29', right: 0, wrong: 0, target: 0, u_time: 0 },
  assets(files, { game_lang }) {
    files.sheet('jq_gd_ball', 'jq_gd/jq_gd_ball.png', 110, 101, 3)
    for (const name of ['bg', 'square', 'star']) files.image(`jq_gd_${name}`)
    for (const name of ['start', 'top']) files.image(`jq_gd_${name}`, `jq_gd/jq_gd_${name}_${chineseOf(game_lang)}.png`)
    for (let level = 1; level <= 18; level++) {
      files.image(`jq_gd_pipeline${level}`, `jq_gd/pipeline2/${shapeOf(level)}.png`)
      files.packed(`jq_gd_pipeline${level}`)
    }
    files.outline('jq_gd_physicsData', 'jq_gd/jq_gd_pipeline2.json', 1 / 1536)
    files.sound('jq_gd_wrong', 'tsa_zcy/tsa_zcy_wrong.mp3')
  },
} satisfies GameInfo
