import type { GameInfo } from '../../../core/game-info.ts'
import { columnAssets, columnHelp } from '../../shared/vernier/vernier.info.ts'

export default {
  name: { cn: '彩色错位竖列', tw: '彩色錯位直行', en: 'Crooked column in colour' },
  help: columnHelp(),
  report: { gid: '179', right: 0, wrong: 0, remain: 0 },
  assets: columnAssets('gabor_czdbbbcs'),
} satisfies GameInfo
