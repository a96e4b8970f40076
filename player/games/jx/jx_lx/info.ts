import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '连点成画', tw: '連點成畫', en: 'Dot-to-dot pictures' },
  help: {
    cn: '<p>每次有<b>两个圆点闪烁</b>。在其中一个上按住鼠标（触屏：手指），拖到另一个上再松开，就会连成一条线。</p><p>把所有的线都连好，就会出现一幅图画，并升到下一级。限时四分钟。连错会扣分。</p>',
    tw: '<p>每次有<b>兩個圓點閃爍</b>。在其中一個上按住滑鼠（觸控：手指），拖到另一個上再放開，就會連成一條線。</p><p>把所有的線都連好，就會出現一幅圖畫，並升到下一級。限時四分鐘。連錯會扣分。</p>',
    en: '<p><b>Two dots flash</b> at a time. Press one of them, drag to the other and let go: a line joins them.</p><p>When all lines are drawn, the picture appears and you reach the next level. You have four minutes. Joining the wrong dots costs points.</p>',
  },
  report: { gid: '4', right: 0, wrong: 0, remain: 0 },
  assets(files) {
    files.sheet('jx_lx_ball', 'jx_lx/jx_lx_circle.png', 120, 120, 4)
    files.sheet('jx_lx_photos', 'jx_lx/jx_lx.png', 600, 600, 16)
    files.pointer('jx_lx')
    files.sound('jx_lx_right', 'jx_lx/right.mp3')
    files.sound('jx_lx_wrong', 'jx_lx/wrong.mp3')
  },
} satisfies GameInfo
