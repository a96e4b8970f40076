import type { GameInfo } from '../../../core/game-info.ts'
import { numberHuntAssets, numberHuntHelp } from '../../shared/number-hunt/number-hunt.info.ts'

export default {
  name: { cn: '云纹上的数字', tw: '雲紋上的數字', en: 'Numbers on clouds' },
  help: numberHuntHelp,
  report: { gid: '211', right: 0, wrong: 0, remain: 0 },
  assets: numberHuntAssets('db_dsz_pl'),
} satisfies GameInfo
