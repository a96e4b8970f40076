import type { GameInfo } from '../../../core/game-info.ts'
import { oddPatchAssets, oddPatchHelp } from '../../shared/odd-patch/odd-patch.info.ts'

export default {
  name: { cn: '明暗相反的条纹圆斑', tw: '明暗相反的條紋圓斑', en: 'Odd spot with dark and light swapped' },
  help: oddPatchHelp({
    cn: '的明暗条纹正好相反',
    tw: '的明暗條紋正好相反',
    en: 'has its dark and light stripes swapped',
  }),
  report: { gid: '192', right: 0, wrong: 0, remain: 0 },
  assets: oddPatchAssets('gabor_zbt_xw'),
} satisfies GameInfo
