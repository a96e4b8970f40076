import type { GameInfo } from '../../../core/game-info.ts'
import { oddEAssets, oddEHelp } from '../../shared/odd-e/odd-e.info.ts'

export default {
  name: { cn: '云纹里的反向 E', tw: '雲紋裡的反向 E', en: 'Odd E hidden in clouds' },
  help: oddEHelp,
  report: { gid: '193', right: 0, wrong: 0, remain: 0 },
  assets: oddEAssets('zs_Ezzbt_pl'),
} satisfies GameInfo
