import type { GameInfo } from '../../../core/game-info.ts'
import { help } from '../../shared/number-places/number-places.info.ts'

export default {
  name: { cn: '数字顺序记忆', tw: '數字順序記憶', en: 'Where were the numbers?' },
  help,
  report: { gid: '223', right: 0, wrong: 0, target: 0 },
  ground: () => '#ff00ff',
  panel: 'green',
  assets(files) {
    for (const name of ['box1', 'box2', 'center']) files.image(`tsb_szsxjy_${name}`)
    for (const name of ['right', 'wrong']) files.sound(`tsb_szsxjy_${name}`)
  },
} satisfies GameInfo
