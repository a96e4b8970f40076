import type { GameInfo } from '../../../core/game-info.ts'
import { letterFiles } from '../../shared/letters.info.ts'
import { oddLetterHelp } from '../../shared/odd-letter/odd-letter.info.ts'

export default {
  name: { cn: '细点里的不同字母', tw: '細點裡的不同字母', en: 'Odd letter hidden in speckles' },
  help: oddLetterHelp,
  report: { gid: '199', right: 0, wrong: 0, remain: 0 },
  assets: letterFiles('zs_zmzbt_jy'),
} satisfies GameInfo
