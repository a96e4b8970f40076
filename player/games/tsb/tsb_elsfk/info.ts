import type { GameInfo } from '../../../core/game-info.ts'
import { help } from '../../shared/falling-blocks/falling-blocks.info.ts'

export default {
  name: { cn: '落下的方块', tw: '落下的方塊', en: 'Falling blocks' },
  help,
  report: { gid: '233', right: 0, target: 0 },
  ground: () => '#ff00ff',
  panel: 'green',
  assets(files) {
    files.image('tsb_elsfk_bg')
    files.image('tsb_elsfk_bg_hl')
    files.packed('tsb_elsfk_bg', 'tsb_elsfk_bg_hl')
    files.sheet('tsb_elsfk_square', 'tsb_elsfk/square.png', 43, 43, 5)
    files.sheet('tsb_elsfk_square_hl', 'tsb_elsfk/square_hl.png', 43, 43, 2)
    for (const name of ['bg', 'direct', 'disBlock', 'dropdown', 'rotate']) {
      files.sound(`tsb_elsfk_${name}`, `tsa_elsfk/tsa_elsfk_${name}.mp3`)
    }
  },
} satisfies GameInfo
