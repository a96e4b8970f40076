import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '智解大锁', tw: '智解大鎖', en: 'Shape lock' },
  help: {
    cn: '<p>小猫被关在门里了！请把下面盒子里的形状，一个一个拖进锁上<b>形状相同的凹槽</b>，<b>对准了</b>再松开。</p><p>每个形状都可以用好几次。时间用完之前填满所有凹槽，锁就会打开，即可升级。</p>',
    tw: '<p>小貓被關在門裡了！請把下面盒子裡的形狀，一個一個拖進鎖上<b>形狀相同的凹槽</b>，<b>對準了</b>再鬆開。</p><p>每個形狀都可以用好幾次。時間用完之前填滿所有凹槽，鎖就會打開，即可升級。</p>',
    en: '<p>The cat is locked in! Drag the shapes from the box into <b>the hollows of the same shape</b>, and let go when they fit <b>exactly</b>.</p><p>Each shape can be used more than once. Fill all hollows before time runs out: the lock opens, and you reach the next level.</p>',
  },
  report: { gid: '236', right: 0, wrong: 0, target: 0 },
  assets(files, { ratioRoot, touchDevice }) {
    const image = (name: string) => files.image(`jx_zjdd_${name}`, `jx_zjdd/jx_zjdd_${name}${ratioRoot}.png`)
    /** Touch devices have smaller frames. */
    const sheet = (name: string, frames: number, desktop: [number, number], touch: [number, number], suffix = '') => {
      const [width, height] = touchDevice ? touch : desktop
      const key = `jx_zjdd_${name}`
      files.sheet(key, `jx_zjdd/${key}${suffix}.png`, width, height, frames, desktop[0])
    }
    sheet('cry', 30, [470, 635], [335, 452])
    sheet('laugh', 30, [470, 635], [335, 452])
    sheet('disappear', 25, [200, 200], [142, 142])
    for (const name of ['hand', 'scoreboard', 'wall', 'fence', 'box']) image(name)
    for (const level of [1, 2, 3, 4, 5]) image(`lock_${level}`)
    for (const kind of [0, 1, 2, 3, 4, 5]) {
      image(`groove_${kind}`)
      sheet(`shape_${kind}`, 2, [128, 320], [92, 228], ratioRoot)
      sheet(`anim_${kind}`, 10, [141, 241], [100, 172])
    }
    for (const name of ['open', 'right', 'wrong']) files.sound(`jx_zjdd_${name}`)
  },
} satisfies GameInfo
