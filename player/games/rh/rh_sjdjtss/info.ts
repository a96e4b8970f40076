import type { GameInfo } from '../../../core/game-info.ts'
import { exerciseHelp } from '../dots/dots.info.ts'

export default {
  name: { cn: '看住图形', tw: '看住圖形', en: 'Keep the shape in sight' },
  help: exerciseHelp({ cn: '', tw: '', en: '' }),
  report: { gid: '53', u_time: 0, reset: 0 },
  assets(files) {
    for (const n of [1, 2]) files.image(`rh_sjdjtss_shape${n}`)
  },
} satisfies GameInfo
