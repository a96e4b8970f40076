import type { GameInfo } from '../../../core/game-info.ts'
import { figureAssets, figureHelp } from '../striped-figure/striped-figure.info.ts'

export default {
  name: { cn: '彩色条纹图形', tw: '彩色條紋圖形', en: 'Figure of stripes in colour' },
  help: figureHelp,
  report: { gid: '189', right: 0, wrong: 0, remain: 0 },
  assets: figureAssets('gabor_txrz_cs'),
} satisfies GameInfo
