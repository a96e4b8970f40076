import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '飞向大奖杯', tw: '飛向大獎盃', en: 'Flight to the cup' },
  help: {
    cn: '<p>小猪飞起来啦！每<b>点击</b>一次鼠标（触屏：点一下屏幕），它就拍拍翅膀，往上飞一点；不点，它就慢慢往下落。</p><p>请带它穿过砖柱之间的空隙，路上的<b>金币</b>可以加分。飞到最后的<b>奖杯</b>即可升级；撞到砖柱或地面，本轮就结束。</p>',
    tw: '<p>小豬飛起來啦！每<b>點擊</b>一次滑鼠（觸控：點一下螢幕），牠就拍拍翅膀，往上飛一點；不點，牠就慢慢往下落。</p><p>請帶牠穿過磚柱之間的空隙，路上的<b>金幣</b>可以加分。飛到最後的<b>獎盃</b>即可升級；撞到磚柱或地面，本輪就結束。</p>',
    en: '<p>The piglet can fly! With each <b>click</b> (or tap) it beats its wings and rises a little; otherwise it slowly sinks.</p><p>Take it through the gaps between the brick towers. <b>Coins</b> on the way earn points. Reach <b>the cup</b> behind the last tower for the next level. The round ends when the piglet hits a tower or the ground.</p>',
  },
  report: { gid: '244', right: 0, wrong: 0, target: 0 },
  assets(files, { ratioRoot, touchDevice }) {
    const file = (name: string) => `jx_fxddd/jx_fxddd_${name}${ratioRoot}.png`
    const image = (name: string) => files.image(`jx_fxddd_${name}`, file(name))
    /** Touch devices have smaller frames. */
    const sheet = (name: string, frames: number, desktop: [number, number], touch: [number, number]) => {
      const [width, height] = touchDevice ? touch.map(length => 2 * length) : desktop
      files.sheet(`jx_fxddd_${name}`, file(name), width, height, frames, desktop[0])
    }
    sheet('fly', 25, [576, 540], [205, 193])
    sheet('fall', 25, [576, 540], [205, 193])
    sheet('coin', 20, [160, 160], [57, 57])
    sheet('light', 10, [400, 400], [143, 143])
    sheet('award', 25, [440, 440], [156, 156])
    for (const name of ['land', 'pipe_down', 'pipe_up']) image(name)
    for (const name of ['fly', 'right', 'wrong', 'success']) files.sound(`jx_fxddd_${name}`)
    files.outline('jx_fxddd_physicsData', 'jx_fxddd/jx_fxddd_fly.json', 1 / 2160)
  },
} satisfies GameInfo
