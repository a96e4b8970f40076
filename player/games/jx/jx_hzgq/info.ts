import { sharpness } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '猴子过桥', tw: '猴子過橋', en: 'Monkey bridge' },
  help: {
    cn: '<p>按住<b>空格键</b>（触屏：按住屏幕），木板会向右伸长；松开后，猴子就走过去。</p><p>木板的末端要落在<b>右边的柱子</b>上，否则猴子会掉下去。伸得太长时，继续按住，木板会缩回来。末端正好停在柱子中间的<b>星星</b>处，另有加分。</p><p>走到香蕉那里即可升级；掉下去三次，本轮就结束。</p>',
    tw: '<p>按住<b>空白鍵</b>（觸控：按住螢幕），木板會向右伸長；鬆開後，猴子就走過去。</p><p>木板的末端要落在<b>右邊的柱子</b>上，否則猴子會掉下去。伸得太長時，繼續按住，木板會縮回來。末端正好停在柱子中間的<b>星星</b>處，另有加分。</p><p>走到香蕉那裡即可升級；掉下去三次，本輪就結束。</p>',
    en: '<p>Hold <b>the space bar</b> (or a finger on the screen) and a board grows to the right. Let go, and the monkey walks over it.</p><p>The board must end on <b>the next pillar</b>, or the monkey falls. If it has grown too long, hold on: it shrinks again. End it at <b>the star</b> in the pillar’s middle for extra points.</p><p>Get to the bananas to reach the next level. The round ends after three falls.</p>',
  },
  report: { gid: '239', right: 0, wrong: 0, target: 0 },
  assets(files, variant) {
    const { suffix, scale } = sharpness(variant)
    const file = (name: string) => `jx_hzgq/jx_hzgq_${name}${suffix}.png`
    const image = (name: string) => files.image(`jx_hzgq_${name}`, file(name))
    /** Touch devices have smaller frames. */
    const sheet = (name: string, frames: number, desktop: [number, number], touch: [number, number]) => {
      const [width, height] = (variant.touchDevice ? touch : desktop).map(length => length * scale)
      files.sheet(`jx_hzgq_${name}`, file(name), width, height, frames, desktop[0] * scale)
    }
    for (const level of [1, 2, 3, 4, 5]) image(`lv${level}`)
    for (const name of ['panel', 'board_l', 'board_mid', 'board_r']) image(name)
    sheet('stand', 40, [240, 270], [170, 192])
    sheet('walk', 24, [240, 270], [170, 192])
    sheet('dance', 24, [240, 270], [170, 192])
    sheet('fall', 10, [240, 270], [170, 192])
    sheet('award', 20, [200, 200], [142, 142])
    sheet('bling', 20, [340, 180], [242, 128])
    for (const name of ['fall', 'success', 'right', 'bling']) files.sound(`jx_hzgq_${name}`)
  },
} satisfies GameInfo
