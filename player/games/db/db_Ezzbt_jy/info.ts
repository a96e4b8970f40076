import type { GameInfo } from '../../../core/game-info.ts'
import { oddEAssets, oddEHelp } from '../../shared/odd-e/odd-e.info.ts'

export default {
  name: { cn: '细点上的反向 E', tw: '細點上的反向 E', en: 'Odd E on speckles' },
  help: oddEHelp,
  report: { gid: '201', right: 0, wrong: 0, remain: 0 },
  assets: oddEAssets('db_Ezzbt_jy'),
} satisfies GameInfo
