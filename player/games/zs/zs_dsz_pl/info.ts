import type { GameInfo } from '../../../core/game-info.ts'
import { numberHuntAssets, numberHuntHelp } from '../../shared/number-hunt/number-hunt.info.ts'

export default {
  name: { cn: '云纹里的数字', tw: '雲紋裡的數字', en: 'Numbers hidden in clouds' },
  help: numberHuntHelp,
  report: { gid: '209', right: 0, wrong: 0, remain: 0 },
  assets: numberHuntAssets('zs_dsz_pl'),
} satisfies GameInfo
