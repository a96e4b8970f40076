import type { GameInfo } from '../../../core/game-info.ts'
import { letterFiles } from '../../shared/letters.info.ts'
import { oddLetterHelp } from '../../shared/odd-letter/odd-letter.info.ts'

export default {
  name: { cn: '细点上的不同字母', tw: '細點上的不同字母', en: 'Odd letter on speckles' },
  help: oddLetterHelp,
  report: { gid: '203', right: 0, wrong: 0, remain: 0 },
  assets: letterFiles('db_zmzbt_jy'),
} satisfies GameInfo
