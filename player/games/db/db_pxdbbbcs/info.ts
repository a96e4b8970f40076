import type { GameInfo } from '../../../core/game-info.ts'
import { rowAssets, rowHelp } from '../../shared/vernier/vernier.info.ts'

export default {
  name: { cn: '淡彩错位横行', tw: '淡彩錯位橫列', en: 'Faint crooked row in colour' },
  help: rowHelp({ faint: true }),
  report: { gid: '205', right: 0, wrong: 0, remain: 0 },
  assets: rowAssets('db_pxdbbbcs'),
} satisfies GameInfo
