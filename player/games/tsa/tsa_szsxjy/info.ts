import type { GameInfo } from '../../../core/game-info.ts'
import { help } from '../../shared/number-places/number-places.info.ts'

export default {
  name: { cn: '数字顺序记忆', tw: '數字順序記憶', en: 'Where were the numbers?' },
  help,
  report: { gid: '222', right: 0, wrong: 0, target: 0 },
  assets(files) {
    files.image('tsa_szsxjy_box1')
    files.image('tsa_szsxjy_box2')
    files.image('tsa_szsxjy_box_1_1', 'tsa_szsxjy/tsa_szsxjy_box1_1.png')
    files.image('tsa_szsxjy_box_1_2', 'tsa_szsxjy/tsa_szsxjy_box2_1.png')
    files.image('tsa_szsxjy_center')
    files.sound('tsa_szsxjy_right')
    files.sound('tsa_szsxjy_wrong')
  },
} satisfies GameInfo
