import type { GameInfo } from '../../../core/game-info.ts'
import { contourAssets, ellipseHelp } from '../contour/contour.info.ts'

export default {
  name: { cn: '灰色条纹椭圆', tw: '灰色條紋橢圓', en: 'Hidden oval in grey' },
  help: ellipseHelp,
  report: { gid: '184', right: 0, wrong: 0, remain: 0 },
  assets: contourAssets('gabor_ztyhd'),
} satisfies GameInfo
