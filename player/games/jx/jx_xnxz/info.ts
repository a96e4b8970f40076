import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '小鸟走钢丝', tw: '小鳥走鋼絲', en: 'Tightrope chick' },
  help: {
    cn: '<p>按<b>空格键</b>（触屏：点小鸟），小鸟就在钢丝上走起来，身体会越来越歪。请按 <b>←</b> 或 <b>→</b> 键（触屏：把设备向左或向右倾斜），让它往另一边回正；按一下就够了。</p><p>坚持 30 秒不掉下来即可升级；歪得太厉害，小鸟掉下去，本轮就结束。</p>',
    tw: '<p>按<b>空白鍵</b>（觸控：點小鳥），小鳥就在鋼絲上走起來，身體會越來越歪。請按 <b>←</b> 或 <b>→</b> 鍵（觸控：把裝置向左或向右傾斜），讓牠往另一邊回正；按一下就夠了。</p><p>堅持 30 秒不掉下來即可升級；歪得太厲害，小鳥掉下去，本輪就結束。</p>',
    en: '<p>Press <b>the space bar</b> (or tap the chick), and it walks on the rope, leaning over more and more. Press <b>←</b> or <b>→</b> (or tilt the device) to make it lean the other way: one press is enough.</p><p>Keep it on the rope for 30 seconds to reach the next level. The round ends when it leans too far and falls.</p>',
  },
  report: { gid: '169', target: 0, u_time: 0 },
  assets(files) {
    files.data('jx_xnxz_ske', 'jx_xnxz/jx_xnxz_ske.json')
    files.atlas('jx_xnxz_img', 'jx_xnxz/jx_xnxz_tex.png')
  },
} satisfies GameInfo
