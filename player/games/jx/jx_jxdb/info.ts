import { sharpness } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '火箭穿门', tw: '火箭穿門', en: 'Rocket gate' },
  help: {
    cn: '<p>屏幕下方闪烁的<b>箭头</b>，指出三支火箭将从哪里升起。请按住并左右拖动，把上面的<b>门</b>移到它们的正上方。</p><p>火箭经过时，门的<b>两条腿</b>要正好落在火箭之间的<b>空隙</b>里。让足够多的火箭穿过，即可升级。</p><p>碰到火箭会失去一颗心；心用完了，本轮就结束。</p>',
    tw: '<p>螢幕下方閃爍的<b>箭頭</b>，指出三支火箭將從哪裡升起。請按住並左右拖動，把上面的<b>門</b>移到它們的正上方。</p><p>火箭經過時，門的<b>兩條腿</b>要正好落在火箭之間的<b>空隙</b>裡。讓足夠多的火箭穿過，即可升級。</p><p>碰到火箭會失去一顆心；心用完了，本輪就結束。</p>',
    en: '<p>A blinking <b>arrow</b> shows where three rockets will rise. Press anywhere and drag <b>the gate</b> to the left or right, until it hangs right above them.</p><p>As the rockets pass, the gate’s <b>two legs</b> must fit into <b>the gaps</b> between them. Let enough of them through to reach the next level.</p><p>Touching a rocket costs a heart. The round ends when none is left.</p>',
  },
  report: { gid: '241', right: 0, wrong: 0, target: 0 },
  assets(files, variant) {
    const { suffix, scale } = sharpness(variant)
    const { touchDevice } = variant
    const file = (name: string) => `jx_jxdb/jx_jxdb_${name}${suffix}.png`
    const images = ['arrow', 'door', 'long', 'short', 'panel', ...(touchDevice ? [] : ['left_wall', 'right_wall'])]
    for (const name of images) files.image(`jx_jxdb_${name}`, file(name))
    // Touch devices have smaller frames.
    const [width, height] = touchDevice ? [171, 57] : [240, 80]
    files.sheet('jx_jxdb_light', file('light'), scale * width, scale * height, 20, scale * 240)
    files.sound('jx_jxdb_wrong')
    files.sound('jx_jxdb_right')
  },
} satisfies GameInfo
