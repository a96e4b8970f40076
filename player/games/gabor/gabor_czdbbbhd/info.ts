import type { GameInfo } from '../../../core/game-info.ts'
import { columnAssets, columnHelp } from '../../shared/vernier/vernier.info.ts'

export default {
  name: { cn: '灰色错位竖列', tw: '灰色錯位直行', en: 'Crooked column in grey' },
  help: columnHelp(),
  report: { gid: '180', right: 0, wrong: 0, remain: 0 },
  assets: columnAssets('gabor_czdbbbhd'),
} satisfies GameInfo
