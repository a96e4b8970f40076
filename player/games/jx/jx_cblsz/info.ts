import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '一笔连数字', tw: '一筆連數字', en: 'One stroke' },
  help: {
    cn: '<p>请按住鼠标（触屏：手指），<b>一笔</b>按顺序穿过所有数字：从 1 开始，下一个会闪烁。</p><p>中途松手，或碰到别的数字，就要重来：先松开，再按住，从 1 开始。四分钟内连到最后一个数字即可升级。</p>',
    tw: '<p>請按住滑鼠（觸控：手指），<b>一筆</b>按順序穿過所有數字：從 1 開始，下一個會閃爍。</p><p>中途鬆手，或碰到別的數字，就要重來：先鬆開，再按住，從 1 開始。四分鐘內連到最後一個數字即可升級。</p>',
    en: '<p>Hold the mouse button (or a finger) and pass through all numbers in order, starting with 1, <b>in one stroke</b>. The next one flashes.</p><p>If you let go too early or touch a wrong number, you start over: let go, press again and begin from 1. Reach the last number within four minutes to get to the next level.</p>',
  },
  report: { gid: '102', right: 0, wrong: 0, remain: 0 },
  assets(files) {
    files.sheet('jx_cblsz_ball', 'jx_cblsz/jx_cblsz_dot.png', 64, 64, 20)
    files.sheet('jx_cblsz_boom', 'jx_cblsz/jx_cblsz_stars.png', 200, 200, 20)
    files.sheet('jx_cblsz_pen', 'jx_cblsz/jx_cblsz_pen.png', 128, 128, 2)
    files.sound('jx_cblsz_boomMp3', 'jx_cblsz/jx_cblsz.mp3')
  },
} satisfies GameInfo
