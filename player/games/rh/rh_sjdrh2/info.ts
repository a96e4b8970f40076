import type { GameInfo } from '../../../core/game-info.ts'
import { darkPage, darkPageAnswers } from '../dark-page.info.ts'
import { whichWayHelp } from '../dots/dots.info.ts'

export default {
  name: { cn: '小点里的鸭子', tw: '小點裡的鴨子', en: 'Duck in the dots' },
  help: whichWayHelp(
    {
      cn: '就能看到一只鸭子。它面向左边还是右边？',
      tw: '就能看到一隻鴨子。牠面向左邊還是右邊？',
      en: 'There is a duck in it. Does it look left or right?',
    },
    { cn: '三', tw: '三', en: 'three' },
  ),
  report: { gid: '55', right: 0, wrong: 0 },
  ground: darkPage,
  assets(files, variant) {
    for (const n of [1, 2]) files.image(`rh_sjdrh2_shape${n}`)
    darkPageAnswers(files, 'rh_sjdrh2', variant)
  },
} satisfies GameInfo
