import type { GameInfo } from '../../../core/game-info.ts'
import { crossHelp, oddPatchAssets } from '../../shared/odd-patch/odd-patch.info.ts'

export default {
  name: { cn: '云纹里的不同条纹', tw: '雲紋裡的不同條紋', en: 'Odd stripes hidden in clouds' },
  help: crossHelp,
  report: { gid: '195', right: 0, wrong: 0, remain: 0 },
  assets: oddPatchAssets('zs_zbt_pl'),
} satisfies GameInfo
