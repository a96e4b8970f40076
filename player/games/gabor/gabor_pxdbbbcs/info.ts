import type { GameInfo } from '../../../core/game-info.ts'
import { rowAssets, rowHelp } from '../../shared/vernier/vernier.info.ts'

export default {
  name: { cn: '彩色错位横行', tw: '彩色錯位橫列', en: 'Crooked row in colour' },
  help: rowHelp(),
  report: { gid: '181', right: 0, wrong: 0, remain: 0 },
  assets: rowAssets('gabor_pxdbbbcs'),
} satisfies GameInfo
