import { sharpness } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '火眼金睛', tw: '火眼金睛', en: 'Sharp eyes' },
  help: {
    cn: '<p>每轮开始时会出现一张<b>目标图片</b>，请在三秒倒计时内记住它。</p><p>接着，图片会一张一张地出现在不同的地方。看到目标图片，就在它消失之前<b>点击</b>它；其他图片不要点。</p><p>点错或错过目标，都会失去一颗心，共有三颗。图片全部出现后还有心，即可升级。</p>',
    tw: '<p>每輪開始時會出現一張<b>目標圖片</b>，請在三秒倒數內記住它。</p><p>接著，圖片會一張一張地出現在不同的地方。看到目標圖片，就在它消失之前<b>點擊</b>它；其他圖片不要點。</p><p>點錯或錯過目標，都會失去一顆心，共有三顆。圖片全部出現後還有心，即可升級。</p>',
    en: '<p>Each round begins with <b>a picture to look out for</b>: remember it while the countdown runs.</p><p>Then pictures appear one by one, each in another place. <b>Click</b> the one you remember before it vanishes, and leave all others alone.</p><p>A wrong click or a missed picture costs one of three hearts. To reach the next level, have a heart left when all pictures have been shown.</p>',
  },
  report: { gid: '242', right: 0, wrong: 0, target: 0 },
  assets(files, variant) {
    const { suffix, scale } = sharpness(variant)
    const image = (name: string) => files.image(`jx_hyjj_${name}`, `jx_hyjj/jx_hyjj_${name}${suffix}.png`)
    for (let k = 0; k < 15; k++) image(`item${k}`)
    for (const second of [1, 2, 3]) image(`countdown_${second}`)
    image('panel')
    const size = scale * (variant.touchDevice ? 107 : 150)
    for (const answer of ['right', 'wrong']) {
      const key = `jx_hyjj_${answer}`
      files.sheet(key, `jx_hyjj/${key}${suffix}.png`, size, size, 10, scale * 150)
      files.sound(key, `jx_hyjj/${key}.m4a`)
    }
  },
} satisfies GameInfo
