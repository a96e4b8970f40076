import type { GameInfo } from '../../../core/game-info.ts'
import { figureAssets, figureHelp } from '../striped-figure/striped-figure.info.ts'

export default {
  name: { cn: '灰色条纹图形', tw: '灰色條紋圖形', en: 'Figure of stripes in grey' },
  help: figureHelp,
  report: { gid: '190', right: 0, wrong: 0, remain: 0 },
  assets: figureAssets('gabor_txrz_hd'),
} satisfies GameInfo
