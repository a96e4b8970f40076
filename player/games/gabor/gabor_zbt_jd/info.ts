import type { GameInfo } from '../../../core/game-info.ts'
import { oddPatchAssets, oddPatchHelp } from '../../shared/odd-patch/odd-patch.info.ts'

export default {
  name: { cn: '倾斜的条纹圆斑', tw: '傾斜的條紋圓斑', en: 'Odd spot with tilted stripes' },
  help: oddPatchHelp({
    cn: '的条纹方向稍有倾斜',
    tw: '的條紋方向稍有傾斜',
    en: 'has its stripes tilted against those of the others',
  }),
  report: { gid: '191', right: 0, wrong: 0, remain: 0 },
  assets: oddPatchAssets('gabor_zbt_jd'),
} satisfies GameInfo
