import type { GameInfo } from '../../../core/game-info.ts'
import { rowAssets, rowHelp } from '../../shared/vernier/vernier.info.ts'

export default {
  name: { cn: '淡灰错位横行', tw: '淡灰錯位橫列', en: 'Faint crooked row in grey' },
  help: rowHelp({ faint: true }),
  report: { gid: '206', right: 0, wrong: 0, remain: 0 },
  assets: rowAssets('db_pxdbbbhd'),
} satisfies GameInfo
