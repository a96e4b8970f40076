import type { GameInfo } from '../../../core/game-info.ts'
import { darkPage } from '../dark-page.info.ts'
import { exerciseHelp } from '../dots/dots.info.ts'

export default {
  name: { cn: '小点变，图形不变', tw: '小點變，圖形不變', en: 'New dots, same shape' },
  help: exerciseHelp({
    cn: '小点每两秒换一次；有时会出现轮廓，提示图形在哪里。',
    tw: '小點每兩秒換一次；有時會出現輪廓，提示圖形在哪裡。',
    en: 'New dots come every two seconds; now and then an outline shows where the shape is.',
  }),
  report: { gid: '57', u_time: 0, reset: 0 },
  ground: darkPage,
  assets(files, { game_3d }) {
    files.atlas('rh_sjdktts_shape', 'rh_sjdktts/rh_sjdktts_shape.png')
    // The game reads the pixels of these pictures, so they must stay as large as their file.
    files.packed('rh_sjdktts_shape')
    const tips = game_3d ? 'rh_sjdktts_tips1.png' : 'rh_sjdktts_tips.png'
    files.atlas('rh_sjdktts_tips', `rh_sjdktts/${tips}`, 'rh_sjdktts/rh_sjdktts_tips.json')
  },
} satisfies GameInfo
