import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '立体泡泡龙', tw: '立體泡泡龍', en: 'Apple shooter in depth' },
  help: {
    cn: '<p>请戴好眼镜。苹果看起来都一样，但<b>远近不同</b>。把下面的苹果射向<b>和它一样远的苹果</b>：三个或更多连在一起就会爆开，挂在它们下面的也会掉落。</p><p>用 <b>← →</b> 瞄准，用 <b>↑</b> 或点击下面的苹果发射。触屏：快速左右滑动来瞄准，点苹果发射。小圆点表示路线，它们和要发射的苹果一样远。</p><p>清空所有苹果即可升级；苹果堆到虚线以下，本轮结束。</p>',
    tw: '<p>請戴好眼鏡。蘋果看起來都一樣，但<b>遠近不同</b>。把下面的蘋果射向<b>和它一樣遠的蘋果</b>：三個或更多連在一起就會爆開，掛在它們下面的也會掉落。</p><p>用 <b>← →</b> 瞄準，用 <b>↑</b> 或點擊下面的蘋果發射。觸控：快速左右滑動來瞄準，點蘋果發射。小圓點表示路線，它們和要發射的蘋果一樣遠。</p><p>清空所有蘋果即可升級；蘋果堆到虛線以下，本輪結束。</p>',
    en: '<p>Put on the glasses. The apples look alike, but they are <b>near or far</b>. Shoot the one at the bottom at apples <b>as far away as itself</b>: three or more that touch burst, and what hangs from them falls.</p><p>Aim with <b>← →</b>, shoot with <b>↑</b> or a click on the apple. On a touch screen swipe quickly left and right to aim, and tap the apple. Dots show its way; they are as far away as it is.</p><p>Clear all apples to reach the next level. The round ends when they pile up below the dashed line.</p>',
  },
  panel: 'green',
  report: { gid: '68', right: 0, remain: 0 },
  assets(files) {
    for (const [key, file] of [
      ['red', 'r'],
      ['blue', 'b'],
      ['normal', 'n'],
    ]) {
      files.sheet(`lt_ppl_apple_${key}`, `lt_ppl/lt_ppl_apple_boom_${file}.png`, 160, 156, 5)
      files.image(`lt_ppl_${key}_point`)
    }
    for (const name of ['normal_apple', 'bg', 'panel', 'send_top', 'send_bottom']) files.image(`lt_ppl_${name}`)
    files.sound('lt_ppl_shoot')
    files.sound('lt_ppl_bomb')
  },
} satisfies GameInfo
