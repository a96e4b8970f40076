import type { GameInfo } from '../../../core/game-info.ts'
import { contourAssets, contourHelp } from '../contour/contour.info.ts'

export default {
  name: { cn: '灰色条纹圆形', tw: '灰色條紋圓形', en: 'Hidden circle in grey' },
  help: contourHelp({ cn: '圆', tw: '圓', en: 'a circle' }),
  report: { gid: '185', right: 0, wrong: 0, remain: 0 },
  assets: contourAssets('gabor_zyxhd'),
} satisfies GameInfo
