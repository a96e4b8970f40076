import type { GameInfo } from '../../../core/game-info.ts'
import { numberHuntAssets, numberHuntHelp } from '../../shared/number-hunt/number-hunt.info.ts'

export default {
  name: { cn: '细点里的数字', tw: '細點裡的數字', en: 'Numbers hidden in speckles' },
  help: numberHuntHelp,
  report: { gid: '210', right: 0, wrong: 0, remain: 0 },
  assets: numberHuntAssets('zs_dsz_jy'),
} satisfies GameInfo
