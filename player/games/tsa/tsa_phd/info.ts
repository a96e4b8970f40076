import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '捕蝴蝶', tw: '捕蝴蝶', en: 'Butterfly net' },
  help: {
    cn: '<p>请戴好眼镜。蝴蝶从屏幕两边飞过，移动鼠标，让<b>捕虫网的圆圈</b>套住蝴蝶，点击一下挥网（触屏：按住并拖动，松手就挥网）。一次最多捕到一只。</p><p>飞走的蝴蝶<b>不超过四只</b>就能升级；飞走五只或更多，本轮就结束。</p>',
    tw: '<p>請戴好眼鏡。蝴蝶從螢幕兩邊飛過，移動滑鼠，讓<b>捕蟲網的圓圈</b>套住蝴蝶，點擊一下揮網（觸控：按住並拖動，鬆手就揮網）。一次最多捕到一隻。</p><p>飛走的蝴蝶<b>不超過四隻</b>就能升級；飛走五隻或更多，本輪就結束。</p>',
    en: '<p>Put on the glasses. Butterflies fly across the screen. Move the mouse to get <b>the ring of the net</b> over one, and click to swing it (touch: drag the net, let go to swing it). A swing catches one at most.</p><p>When all have flown by and <b>no more than four</b> have escaped, you reach the next level. With five or more, the round ends.</p>',
  },
  report: { gid: '120', right: 0, wrong: 0, target: 0 },
  assets(files) {
    files.image('tsa_phd_bg')
    files.sheet('tsa_phd_net', 'tsa_phd/tsa_phd_catch.png', 421, 365, 6)
    for (const look of ['bf', 'hl']) {
      for (const kind of [1, 2, 3, 4]) {
        const key = `tsa_phd_bf_${look}${kind}`
        files.sheet(key, `tsa_phd/${key}.png`, 178, 159, 12)
      }
    }
    files.sound('tsa_phd_right')
    files.sound('tsa_phd_wrong')
  },
} satisfies GameInfo
