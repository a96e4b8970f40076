import type { GameInfo } from '../../../core/game-info.ts'
import { oddEAssets, oddEHelp } from '../../shared/odd-e/odd-e.info.ts'

export default {
  name: { cn: '云纹上的反向 E', tw: '雲紋上的反向 E', en: 'Odd E on clouds' },
  help: oddEHelp,
  report: { gid: '200', right: 0, wrong: 0, remain: 0 },
  assets: oddEAssets('db_Ezzbt_pl'),
} satisfies GameInfo
