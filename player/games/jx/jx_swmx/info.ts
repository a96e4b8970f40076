import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '实物描线', tw: '實物描線', en: 'Follow the drawing' },
  help: {
    cn: '<p>屏幕中央有一幅粉红色的线条画。请按住鼠标（触屏：手指），像橡皮一样<b>沿着它涂</b>，把粉红色全部擦掉，露出下面的浅蓝色。</p><p>四分钟内擦干净即可升级。笔一离开图形就会停下，请松开再按住。</p>',
    tw: '<p>螢幕中央有一幅粉紅色的線條畫。請按住滑鼠（觸控：手指），像橡皮一樣<b>沿著它塗</b>，把粉紅色全部擦掉，露出下面的淺藍色。</p><p>四分鐘內擦乾淨即可升級。筆一離開圖形就會停下，請鬆開再按住。</p>',
    en: '<p>In the middle stands a pink line drawing. Hold the mouse button (or a finger) and <b>rub along it</b> until all the pink is gone and the light blue shows.</p><p>Rub it clean within four minutes to reach the next level. When the pen leaves the picture it stops: let go and press again.</p>',
  },
  report: { gid: '111', finish: 0, unfinish: 0, rate: 0 },
  assets(files) {
    for (const level of [1, 2, 3, 4, 5]) files.series(`jx_swmx_photos${level}`, `jx_swmx/jx_swmx_level${level}.png`)
    files.sheet('jx_swmx_pen', 'jx_swmx/pen.png', 128, 128, 2)
  },
} satisfies GameInfo
