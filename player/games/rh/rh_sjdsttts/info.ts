import type { GameInfo } from '../../../core/game-info.ts'
import { darkPage } from '../dark-page.info.ts'
import { exerciseHelp } from '../dots/dots.info.ts'

export default {
  name: { cn: '闪动小点里的图形', tw: '閃動小點裡的圖形', en: 'Shape in flickering dots' },
  help: exerciseHelp({
    cn: '小点换得很快；有时会出现轮廓，提示图形在哪里。',
    tw: '小點換得很快；有時會出現輪廓，提示圖形在哪裡。',
    en: 'New dots come quickly; now and then an outline shows where the shape is.',
  }),
  report: { gid: '58', u_time: 0, reset: 0 },
  ground: darkPage,
  assets(files) {
    files.atlas('rh_sjdsttts_shape', 'rh_sjdsttts/rh_sjdsttts_shape.png')
    files.atlas('rh_sjdsttts_tips', 'rh_sjdsttts/rh_sjdsttts_tips.png')
    // The game reads the pixels of these pictures, so they must stay as large as their file.
    files.packed('rh_sjdsttts_shape')
  },
} satisfies GameInfo
