import type { GameInfo } from '../../../core/game-info.ts'
import { columnAssets, columnHelp } from '../../shared/vernier/vernier.info.ts'

export default {
  name: { cn: '淡彩错位竖列', tw: '淡彩錯位直行', en: 'Faint crooked column in colour' },
  help: columnHelp({ faint: true }),
  report: { gid: '207', right: 0, wrong: 0, remain: 0 },
  assets: columnAssets('db_czdbbbcs'),
} satisfies GameInfo
