import type { GameInfo } from '../../../core/game-info.ts'
import { letterHuntHelp } from '../../shared/letter-hunt/letter-hunt.info.ts'
import { letterFiles } from '../../shared/letters.info.ts'

export default {
  name: { cn: '云纹里的相同字母', tw: '雲紋裡的相同字母', en: 'Same letters hidden in clouds' },
  help: letterHuntHelp,
  report: { gid: '197', right: 0, wrong: 0, remain: 0 },
  assets: letterFiles('zs_zxt_pl'),
} satisfies GameInfo
