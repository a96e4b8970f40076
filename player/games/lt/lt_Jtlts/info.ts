import type { GameInfo } from '../../../core/game-info.ts'
import { answerFiles } from '../../shared/answers.info.ts'
import { whichWayHelp } from '../dots/dots.info.ts'

export default {
  name: { cn: '静止小点里的箭头', tw: '靜止小點裡的箭頭', en: 'Arrow in still dots' },
  help: whichWayHelp({
    cn: '看着这片小点，过一会儿，里面会浮现出一个<b>箭头</b>。它指向哪边？',
    tw: '看著這片小點，過一會兒，裡面會浮現出一個<b>箭頭</b>。它指向哪邊？',
    en: 'Look at the dots for a while, and an <b>arrow</b> stands out from them. Which way does it point?',
  }),
  report: { gid: '165', right: 0, wrong: 0, target: 0 },
  ground: () => '#ff00ff',
  panel: 'green',
  assets(files, { game_lang }) {
    files.sheet('lt_Jtlts_direct', 'lt_Jtlts/lt_Jtlts_direct.png', 601, 600, 4)
    // The game reads the pixels of these pictures, so they must stay as large as their file.
    files.packed('lt_Jtlts_direct')
    answerFiles(files, 'lt_Jtlts', game_lang)
  },
} satisfies GameInfo
