import type { GameInfo } from '../../../core/game-info.ts'
import { darkPage, darkPageAnswers } from '../dark-page.info.ts'
import { whichWayHelp } from '../dots/dots.info.ts'

export default {
  name: { cn: '小点里的鱼', tw: '小點裡的魚', en: 'Fish in the dots' },
  help: whichWayHelp(
    {
      cn: '就能看到一条鱼。它游向哪边？',
      tw: '就能看到一條魚。牠游向哪邊？',
      en: 'There is a fish in it. Which way does it swim?',
    },
    { cn: '三', tw: '三', en: 'three' },
  ),
  report: { gid: '56', right: 0, wrong: 0 },
  ground: darkPage,
  assets(files, variant) {
    for (const n of [1, 2, 3, 4]) files.image(`rh_sjdrh1_shape${n}`)
    darkPageAnswers(files, 'rh_sjdrh1', variant)
  },
} satisfies GameInfo
