import type { GameInfo } from '../../../core/game-info.ts'
import { help } from '../../shared/falling-blocks/falling-blocks.info.ts'

export default {
  name: { cn: '双眼落方块', tw: '雙眼落方塊', en: 'Falling blocks' },
  help,
  report: { gid: '232', right: 0, target: 0 },
  assets(files) {
    files.image('tsa_elsfk_next')
    for (const name of ['bg', 'direct', 'disBlock', 'dropdown', 'rotate']) files.sound(`tsa_elsfk_${name}`)
  },
} satisfies GameInfo
