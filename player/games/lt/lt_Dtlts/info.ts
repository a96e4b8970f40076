import type { GameInfo } from '../../../core/game-info.ts'
import { answerFiles } from '../../shared/answers.info.ts'
import { whichWayHelp } from '../dots/dots.info.ts'

export default {
  name: { cn: '闪动小点里的箭头', tw: '閃動小點裡的箭頭', en: 'Arrow in flickering dots' },
  help: whichWayHelp({
    cn: '闪动的小点里浮现出一个<b>箭头</b>。它指向哪边？',
    tw: '閃動的小點裡浮現出一個<b>箭頭</b>。它指向哪邊？',
    en: 'An <b>arrow</b> stands out from the flickering dots. Which way does it point?',
  }),
  report: { gid: '164', right: 0, wrong: 0, target: 0 },
  panel: 'green',
  assets(files, { game_lang }) {
    files.sheet('lt_Dtlts_direct', 'lt_Dtlts/lt_Dtlts_direct.png', 800, 800, 4)
    // The game reads the pixels of these pictures, so they must stay as large as their file.
    files.packed('lt_Dtlts_direct')
    answerFiles(files, 'lt_Dtlts', game_lang)
  },
} satisfies GameInfo
