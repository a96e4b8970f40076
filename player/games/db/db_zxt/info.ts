import type { GameInfo } from '../../../core/game-info.ts'
import { letterHuntHelp } from '../../shared/letter-hunt/letter-hunt.info.ts'
import { letterFiles } from '../../shared/letters.info.ts'

export default {
  name: { cn: '云纹上的相同字母', tw: '雲紋上的相同字母', en: 'Same letters on clouds' },
  help: letterHuntHelp,
  report: { gid: '204', right: 0, wrong: 0, remain: 0 },
  assets(files, variant) {
    letterFiles('db_zxt')(files, variant)
    files.image('db_zxt_scoreboard')
  },
} satisfies GameInfo
