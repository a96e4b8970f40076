import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '寻找绿圆', tw: '尋找綠圓', en: 'Find the green ball' },
  help: {
    cn: '<p>许多圆球中，藏着一个<b>绿色的球</b>。把鼠标移到球上（触屏：手指按住并滑过），它就会变绿，并出现一颗星星。</p><p>找到后请<b>点击它</b>（触屏：在它上面松开手指）。右边的时间用完，或点了别的球，本轮就结束。</p>',
    tw: '<p>許多圓球中，藏著一個<b>綠色的球</b>。把滑鼠移到球上（觸控：手指按住並滑過），它就會變綠，並出現一顆星星。</p><p>找到後請<b>點擊它</b>（觸控：在它上面鬆開手指）。右邊的時間用完，或點了別的球，本輪就結束。</p>',
    en: '<p>Among many balls hides <b>a green one</b>. Move the mouse over the balls (or slide a finger over them): it turns green and shows a star.</p><p>Then <b>click it</b> (or lift the finger there). If the time on the right runs out, or you click another ball, the round ends.</p>',
  },
  report: { gid: '115', finish: 0, unfinish: 0, u_time: 0 },
  assets(files) {
    files.sheet('jx_xzly_ball', 'jx_xzly/jx_xzly.png', 262, 262, 3)
    files.pointer('jx_xzly')
    for (const name of ['bg', 'blue', 'yellow']) files.image(`jx_xzly_${name}`)
  },
} satisfies GameInfo
