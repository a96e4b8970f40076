import type { GameInfo } from '../../../core/game-info.ts'
import { numberHuntAssets, numberHuntHelp } from '../../shared/number-hunt/number-hunt.info.ts'

export default {
  name: { cn: '细点上的数字', tw: '細點上的數字', en: 'Numbers on speckles' },
  help: numberHuntHelp,
  report: { gid: '212', right: 0, wrong: 0, remain: 0 },
  assets: numberHuntAssets('db_dsz_jy'),
} satisfies GameInfo
