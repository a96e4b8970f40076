import type { GameInfo } from '../../../core/game-info.ts'
import { columnAssets, columnHelp } from '../../shared/vernier/vernier.info.ts'

export default {
  name: { cn: '淡灰错位竖列', tw: '淡灰錯位直行', en: 'Faint crooked column in grey' },
  help: columnHelp({ faint: true }),
  report: { gid: '208', right: 0, wrong: 0, remain: 0 },
  assets: columnAssets('db_czdbbbhd'),
} satisfies GameInfo
