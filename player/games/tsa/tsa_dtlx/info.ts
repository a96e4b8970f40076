import type { GameInfo } from '../../../core/game-info.ts'
import { drawingAssets, help } from '../copy-drawing/copy-drawing.info.ts'

export default {
  name: { cn: '双色连点', tw: '雙色連點', en: 'Copy with two colours' },
  help,
  report: { gid: '94', right: 0, wrong: 0, target: 0 },
  assets: drawingAssets('tsa_dtlx', 3),
} satisfies GameInfo
