import type { GameInfo } from '../../../core/game-info.ts'
import { oddEAssets, oddEHelp } from '../../shared/odd-e/odd-e.info.ts'

export default {
  name: { cn: '细点里的反向 E', tw: '細點裡的反向 E', en: 'Odd E hidden in speckles' },
  help: oddEHelp,
  report: { gid: '194', right: 0, wrong: 0, remain: 0 },
  assets: oddEAssets('zs_Ezzbt_jy'),
} satisfies GameInfo
