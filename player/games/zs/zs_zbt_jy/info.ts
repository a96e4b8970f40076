import type { GameInfo } from '../../../core/game-info.ts'
import { crossHelp, oddPatchAssets } from '../../shared/odd-patch/odd-patch.info.ts'

export default {
  name: { cn: '细点里的不同条纹', tw: '細點裡的不同條紋', en: 'Odd stripes hidden in speckles' },
  help: crossHelp,
  report: { gid: '196', right: 0, wrong: 0, remain: 0 },
  assets: oddPatchAssets('zs_zbt_jy'),
} satisfies GameInfo
