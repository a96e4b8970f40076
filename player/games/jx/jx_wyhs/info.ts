import { sharpness } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '鸟儿喝水', tw: '鳥兒喝水', en: 'The thirsty bird' },
  help: {
    cn: '<p>瓶子里的水太低，小鸟喝不到。它叼着石头飞来飞去：当<b>石头</b>（不是小鸟）到了瓶口正上方时，请<b>点一下</b>鼠标（触屏：点屏幕），让石头掉进瓶子，水就会升高。</p><p>投进足够多的石头，小鸟喝到水，即可升级。三次没投中，或者两分钟用完，本轮就结束。</p>',
    tw: '<p>瓶子裡的水太低，小鳥喝不到。牠叼著石頭飛來飛去：當<b>石頭</b>（不是小鳥）到了瓶口正上方時，請<b>點一下</b>滑鼠（觸控：點螢幕），讓石頭掉進瓶子，水就會升高。</p><p>投進足夠多的石頭，小鳥喝到水，即可升級。三次沒投中，或者兩分鐘用完，本輪就結束。</p>',
    en: '<p>The bird can’t reach the water in the bottle. It flies to and fro with a stone: <b>click</b> (or tap) when <b>the stone</b>, not the bird, is right over the bottle’s neck. It falls in, and the water rises.</p><p>With enough stones the bird can drink, and you reach the next level. The round ends after three stones that miss, or after two minutes.</p>',
  },
  report: { gid: '237', right: 0, wrong: 0, target: 0 },
  assets(files, variant) {
    const { suffix, scale } = sharpness(variant)
    const file = (name: string) => `jx_wyhs/${name}${suffix}.png`
    const image = (name: string) => files.image(name, file(name))
    /** Touch devices have smaller frames. */
    const sheet = (name: string, frames: number, desktop: [number, number], touch: [number, number]) => {
      const [width, height] = (variant.touchDevice ? touch : desktop).map(length => length * scale)
      files.sheet(`jx_wyhs_${name}`, file(`jx_wyhs_${name}`), width, height, frames, desktop[0] * scale)
    }
    for (const level of [1, 2, 3, 4, 5]) {
      for (const part of ['bottle', 'bottleneck', 'water']) image(`jx_wyhs_${part}${level}`)
    }
    for (const name of ['score_60', 'panel', 'stone']) image(`jx_wyhs_${name}`)
    sheet('water', 20, [250, 36], [178, 20])
    sheet('fly_close', 20, [250, 220], [177.5, 156])
    sheet('fly_open', 20, [250, 220], [177.5, 156])
    sheet('drink', 55, [250, 220], [177, 156])
    sheet('bubble', 20, [79, 67], [56.5, 48])
    for (const name of ['water', 'glasses', 'ground', 'drink']) files.sound(`jx_wyhs_${name}`)
    files.data('jx_wyhs_bottle', 'jx_wyhs/jx_wyhs_bottle.json')
  },
} satisfies GameInfo
