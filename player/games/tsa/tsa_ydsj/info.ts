import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '给动物拍照', tw: '給動物拍照', en: 'Animal photographer' },
  help: {
    cn: '<p>请戴好眼镜。移动鼠标，把<b>取景框</b>的十字对准小动物，点击拍照（触屏：拖动取景框，松手就拍照）。取景框会不停晃动，动一动鼠标就能把它拉回来。</p><p>越靠近小动物的中心，得分越高：70、40 或 12 分。60 秒内得到足够的分数即可升级：第一级 400 分，最高级 900 分。</p>',
    tw: '<p>請戴好眼鏡。移動滑鼠，把<b>取景框</b>的十字對準小動物，點擊拍照（觸控：拖動取景框，鬆手就拍照）。取景框會不停晃動，動一動滑鼠就能把它拉回來。</p><p>越靠近小動物的中心，得分越高：70、40 或 12 分。60 秒內得到足夠的分數即可升級：第一級 400 分，最高級 900 分。</p>',
    en: '<p>Put on the glasses. Move the mouse to get the cross of <b>the viewfinder</b> onto the animal, and click to take its picture (touch: drag the viewfinder, let go to take the picture). The viewfinder won’t keep still: move the mouse, and it comes back.</p><p>The nearer to the middle of the animal, the more points: 70, 40 or 12. Get enough of them within 60 seconds to reach the next level: 400 at the first level, 900 at the last.</p>',
  },
  report: { gid: '100', right: 0, wrong: 0, target: 0 },
  assets(files) {
    files.image('tsa_ydsj_aim')
    files.image('tsa_ydsj_aim_1')
    files.sheet('tsa_ydsj_animal', 'tsa_ydsj/tsa_ydsj_animal_green.png', 120, 120, 10)
    files.sheet('tsa_ydsj_animal_1', 'tsa_ydsj/tsa_ydsj_animal_blue.png', 120, 120, 10)
    files.sound('tsa_ydsj_click', 'tsa_ydsj/tsa_ydsj_gunk.mp3')
  },
} satisfies GameInfo
