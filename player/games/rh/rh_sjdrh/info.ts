import type { GameInfo } from '../../../core/game-info.ts'
import { answers } from '../answers.info.ts'
import { whichWayHelp } from '../dots/dots.info.ts'

export default {
  name: { cn: '指向左还是右', tw: '指向左還是右', en: 'Pointing left or right' },
  help: whichWayHelp(
    {
      cn: '就能看到一个箭头或一只手。它指向左边还是右边？',
      tw: '就能看到一個箭頭或一隻手。它指向左邊還是右邊？',
      en: 'There is an arrow or a hand in it. Does it point left or right?',
    },
    { cn: '三', tw: '三', en: 'three' },
  ),
  report: { gid: '52', right: 0, wrong: 0 },
  assets(files) {
    for (const n of [1, 2, 3, 4]) files.image(`rh_sjdrh_shape${n}`)
    answers(files, 'rh_sjdrh')
  },
} satisfies GameInfo
