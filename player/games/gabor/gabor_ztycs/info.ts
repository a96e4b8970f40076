import type { GameInfo } from '../../../core/game-info.ts'
import { contourAssets, ellipseHelp } from '../contour/contour.info.ts'

export default {
  name: { cn: '彩色条纹椭圆', tw: '彩色條紋橢圓', en: 'Hidden oval in colour' },
  help: ellipseHelp,
  report: { gid: '183', right: 0, wrong: 0, remain: 0 },
  assets: contourAssets('gabor_ztycs'),
} satisfies GameInfo
