import { sharpness } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '刺猬接水果', tw: '刺蝟接水果', en: 'Hedgehog’s harvest' },
  help: {
    cn: '<p>水果从树上一个一个掉下来。请按住 <b>←</b> 或 <b>→</b> 键（触屏：用手指拖动），让刺猬用背上的<b>篮子</b>接住它们。</p><p>水果掉到地上，或者碰到篮子外面弹开，就会失去一颗心。所有水果掉完时还有心，即可升级；五颗心都没了，本轮就结束。</p>',
    tw: '<p>水果從樹上一個一個掉下來。請按住 <b>←</b> 或 <b>→</b> 鍵（觸控：用手指拖動），讓刺蝟用背上的<b>籃子</b>接住它們。</p><p>水果掉到地上，或者碰到籃子外面彈開，就會失去一顆心。所有水果掉完時還有心，即可升級；五顆心都沒了，本輪就結束。</p>',
    en: '<p>Fruits fall from the tree, one by one. Hold <b>←</b> or <b>→</b> (or drag with a finger), so that the hedgehog catches them in <b>the basket</b> on its back.</p><p>A fruit that falls to the ground, or bounces off beside the basket, costs a heart. Have a heart left after the last fruit to reach the next level. The round ends when all five are gone.</p>',
  },
  report: { gid: '243', right: 0, wrong: 0, target: 0 },
  assets(files, variant) {
    const { suffix, scale } = sharpness(variant)
    const { touchDevice } = variant
    const file = (name: string) => `jx_cwjpg/${name}${suffix}.png`
    const image = (name: string) => files.image(name, file(name))
    /** Touch devices have smaller frames. */
    const sheet = (name: string, frames: number, desktop: [number, number], touch: [number, number]) => {
      const [width, height] = (touchDevice ? touch : desktop).map(length => length * scale)
      files.sheet(name, file(name), width, height, frames, desktop[0] * scale)
    }
    for (const level of [1, 2, 3, 4, 5]) {
      image(`jx_cwjpg_fruit_${level}`)
      image(`jx_cwjpg_apple_score_${10 * level}`)
      sheet(`jx_cwjpg_ hedgehog${level}`, 36, [250, 230], [178, 164])
      files.packed(`jx_cwjpg_ hedgehog${level}`)
    }
    image('jx_cwjpg_panel')
    image('jx_cwjpg_tree')
    sheet('jx_cwjpg_panel_icon', 5, [70, 70], [50, 50])
    for (const name of ['right', 'wrong']) files.sound(`jx_cwjsg_${name}`, `jx_cwjpg/jx_cwjsg_${name}.mp3`)
  },
} satisfies GameInfo
