import type { GameInfo } from '../../../core/game-info.ts'
import { rowAssets, rowHelp } from '../../shared/vernier/vernier.info.ts'

export default {
  name: { cn: '灰色错位横行', tw: '灰色錯位橫列', en: 'Crooked row in grey' },
  help: rowHelp(),
  report: { gid: '182', right: 0, wrong: 0, remain: 0 },
  assets: rowAssets('gabor_pxdbbbhd'),
} satisfies GameInfo
