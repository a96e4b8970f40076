import type { GameInfo } from '../../../core/game-info.ts'
import { darkPage, darkPageAnswers } from '../dark-page.info.ts'
import { whichWayHelp } from '../dots/dots.info.ts'

export default {
  name: { cn: '小点里的箭头', tw: '小點裡的箭頭', en: 'Arrow in the dots' },
  help: whichWayHelp(
    {
      cn: '就能看到一个箭头。它指向哪边？',
      tw: '就能看到一個箭頭。它指向哪邊？',
      en: 'There is an arrow in it. Which way does it point?',
    },
    { cn: '四', tw: '四', en: 'four' },
  ),
  report: { gid: '95', right: 0, wrong: 0 },
  ground: darkPage,
  assets(files, variant) {
    for (const n of [1, 2, 3, 4]) files.image(`rh_pdfx_shape${n}`)
    darkPageAnswers(files, 'rh_pdfx', variant)
  },
} satisfies GameInfo
