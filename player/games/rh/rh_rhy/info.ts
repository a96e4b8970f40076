import { sharpness } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '能分开多远', tw: '能分開多遠', en: 'How far apart?' },
  help: {
    cn: '<p>请戴好眼镜，把图片<b>看成一幅</b>。十秒后下方会出现滑块：请慢慢<b>向右拖</b>，两幅图会渐渐分开，请一直看成一幅。</p><p>实在看成两幅时，松开滑块，按<b>空格键</b>（触屏：双击）。这样做三次即可升级。没有对错，也不限时间。</p>',
    tw: '<p>請戴好眼鏡，把圖片<b>看成一幅</b>。十秒後下方會出現滑塊：請慢慢<b>向右拖</b>，兩幅圖會漸漸分開，請一直看成一幅。</p><p>實在看成兩幅時，鬆開滑塊，按<b>空白鍵</b>（觸控螢幕：點兩下）。這樣做三次即可升級。沒有對錯，也不限時間。</p>',
    en: '<p>Put on the glasses and see the picture <b>as one</b>. After ten seconds a slider appears below it: slowly <b>drag it to the right</b>. The picture comes apart; keep seeing one as long as you can.</p><p>When you see two, let go of the slider and press the <b>space bar</b> (touch screen: tap twice). Do this three times to reach the next level. There are no mistakes, and you can take your time.</p>',
  },
  report: { gid: '261', finish: 0, target: 0 },
  assets(files, variant) {
    const { suffix, scale } = sharpness(variant)
    const file = (key: string) => `rh_rhy/${key}${suffix}.png`
    const pictures = [1, 2, 3, 4, 5].flatMap(level => [`rh_rhy_lv${level}_0`, `rh_rhy_lv${level}_1`])
    for (const key of ['rh_rhy_bg', 'rh_rhy_button_bg', ...pictures]) files.image(key, file(key))
    files.packed('rh_rhy_bg')
    files.image('rh_rhy_text', file(`rh_rhy_text_${variant.game_lang}`))
    // Width and height of a frame in the file: touch devices have smaller files.
    const [knob, number] = variant.touchDevice
      ? [
          [98, 56],
          [47, 35],
        ]
      : [
          [136, 78],
          [64, 48],
        ]
    files.sheet('rh_rhy_button', file('rh_rhy_button'), knob[0] * scale, knob[1] * scale, 2, 136 * scale)
    files.sheet('rh_rhy_number', file('rh_rhy_number'), number[0] * scale, number[1] * scale, 10, 64 * scale)
  },
} satisfies GameInfo
