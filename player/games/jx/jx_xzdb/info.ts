import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '旋转果盘', tw: '旋轉果盤', en: 'Fruit wheel' },
  help: {
    cn: '<p>转盘右边的方框里是本轮的<b>目标水果</b>。请在转动的转盘上找出所有相同的水果，逐个<b>点击</b>。</p><p>时间用完之前全部找到，即可升级。点错其他水果会扣分。</p>',
    tw: '<p>轉盤右邊的方框裡是本輪的<b>目標水果</b>。請在轉動的轉盤上找出所有相同的水果，逐個<b>點擊</b>。</p><p>時間用完之前全部找到，即可升級。點錯其他水果會扣分。</p>',
    en: '<p>The box beside the wheel shows <b>the fruit you’re looking for</b>. Find all of its kind on the turning wheel and <b>click</b> them.</p><p>Take them all before time runs out to reach the next level. Any other fruit costs points.</p>',
  },
  report: { gid: '240', right: 0, wrong: 0, target: 0 },
  assets(files, { ratioRoot, touchDevice }) {
    const file = (name: string) => `jx_xzdb/jx_xzdb_${name}${ratioRoot}.png`
    const sheet = (name: string, size: number, touchSize: number, frames: number, from = name) => {
      const side = touchDevice ? 2 * touchSize : size
      files.sheet(`jx_xzdb_${name}`, file(from), side, side, frames, size)
    }

    for (const name of ['scoreboard', 'box', 'circle']) files.image(`jx_xzdb_${name}`, file(name))
    sheet('fruit_1', 160, 57, 10, 'fruit_lv1')
    sheet('fruit_2', 120, 43, 10, 'fruit_lv2')
    sheet('fruit_3', 96, 34, 10, 'fruit_lv3')
    sheet('fruit_4', 72, 26, 10, 'fruit_lv4')
    sheet('fruit_5', 48, 17, 10, 'fruit_lv5')
    sheet('icon', 128, 46, 10, 'icon_fruit')
    sheet('disappear', 480, 170, 25)
    sheet('fail', 480, 170, 25)
    files.sound('jx_xzdb_right')
    files.sound('jx_xzdb_wrong')
  },
} satisfies GameInfo
