import type { GameInfo } from '../../../core/game-info.ts'
import { drawingAssets, help } from '../copy-drawing/copy-drawing.info.ts'

export default {
  name: { cn: '照图连点', tw: '照圖連點', en: 'Copy the drawing' },
  help,
  report: { gid: '34', right: 0, wrong: 0, target: 0 },
  assets: drawingAssets('tsa_ddlx', 4),
} satisfies GameInfo
