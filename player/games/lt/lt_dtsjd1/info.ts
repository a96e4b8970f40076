import type { GameInfo } from '../../../core/game-info.ts'
import { answerFiles } from '../../shared/answers.info.ts'
import { whichWayHelp } from '../dots/dots.info.ts'

export default {
  name: { cn: '闪动小点里的字母E', tw: '閃動小點裡的字母E', en: 'E in flickering dots' },
  help: whichWayHelp({
    cn: '闪动的小点里浮现出一个<b>字母E</b>。它的三条腿朝向哪边？',
    tw: '閃動的小點裡浮現出一個<b>字母E</b>。它的三條腿朝向哪邊？',
    en: 'An <b>E</b> stands out from the flickering dots. Which way do its three legs point?',
  }),
  report: { gid: '65', right: 0, wrong: 0, target: 0 },
  panel: 'green',
  assets(files, { game_lang }) {
    const keys = [0, 1, 2, 3].map(k => `lt_dtsjd1_photo_e${k}`)
    for (const [k, key] of keys.entries()) files.image(key, `lt_dtsjd1/lt_dtsjd1_e${k}.png`)
    // The game reads the pixels of these pictures, so they must stay as large as their files.
    files.packed(...keys)
    answerFiles(files, 'lt_dtsjd1', game_lang)
  },
} satisfies GameInfo
