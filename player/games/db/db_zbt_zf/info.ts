import type { GameInfo } from '../../../core/game-info.ts'
import { oddPatchAssets, oddPatchHelp } from '../../shared/odd-patch/odd-patch.info.ts'

export default {
  name: { cn: '对比更强的圆斑', tw: '對比更強的圓斑', en: 'Odd spot with bolder stripes' },
  help: oddPatchHelp({ cn: '的条纹更浓', tw: '的條紋更濃', en: 'has bolder stripes' }),
  report: { gid: '213', right: 0, wrong: 0, remain: 0 },
  assets: oddPatchAssets('db_zbt_zf'),
} satisfies GameInfo
