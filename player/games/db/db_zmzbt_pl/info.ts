import type { GameInfo } from '../../../core/game-info.ts'
import { letterFiles } from '../../shared/letters.info.ts'
import { oddLetterHelp } from '../../shared/odd-letter/odd-letter.info.ts'

export default {
  name: { cn: '云纹上的不同字母', tw: '雲紋上的不同字母', en: 'Odd letter on clouds' },
  help: oddLetterHelp,
  report: { gid: '202', right: 0, wrong: 0, remain: 0 },
  assets: letterFiles('db_zmzbt_pl'),
} satisfies GameInfo
