import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '旋转图形', tw: '旋轉圖形', en: 'Turning shapes' },
  help: {
    cn: '<p>请戴好眼镜。屏幕中央是<b>目标图形</b>，周围有许多旋转的图形。</p><p>请把与目标<b>相同的图形</b>（不论颜色）全部拖到中央的目标上。一分钟内完成即可升级；拖错图形，本轮结束。</p>',
    tw: '<p>請戴好眼鏡。螢幕中央是<b>目標圖形</b>，周圍有許多旋轉的圖形。</p><p>請把與目標<b>相同的圖形</b>（不論顏色）全部拖到中央的目標上。一分鐘內完成即可升級；拖錯圖形，本輪結束。</p>',
    en: '<p>Put on the glasses. In the middle stands <b>the target</b>, around it many shapes are turning.</p><p>Drag all shapes <b>of the same kind</b>, whatever their colour, onto the target within one minute to reach the next level. A wrong shape ends the round.</p>',
  },
  report: { gid: '253', right: 0, wrong: 0, target: 0 },
  assets(files, { touchDevice }) {
    const [icon, shape, burst] = touchDevice ? [100, 148, 284] : [140, 208, 400]
    files.image('tsb_sjxz_scoreboard', 'tsb_sjxz/tsb_sjxz_scoreboard@2x.png')
    files.image('tsb_sjxz_bg', 'tsb_sjxz/tsb_sjxz_bg@2x.png')
    files.sheet('tsb_sjxz_icon', 'tsb_sjxz/tsb_sjxz_icon@2x.png', icon, icon, 10, 140)
    files.sheet('tsb_sjxz_disappear', 'tsb_sjxz/tsb_sjxz_disappear.png', burst, burst, 30, 400)
    files.sheet('tsb_sjxz_shape', 'tsb_sjxz/tsb_sjxz_shape1@2x.png', shape, shape, 20, 208)
    files.sheet('tsb_sjxz_shape0', 'tsb_sjxz/tsb_sjxz_shape00@2x.png', shape, shape, 20, 208)
    files.sheet('tsb_sjxz_shape1', 'tsb_sjxz/tsb_sjxz_shape10@2x.png', shape, shape, 20, 208)
    files.sound('tsb_sjxz_right')
    files.sound('tsb_sjxz_wrong')
  },
} satisfies GameInfo
