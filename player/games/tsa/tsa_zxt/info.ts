import type { GameInfo } from '../../../core/game-info.ts'
import { answerFiles } from '../../shared/answers.info.ts'

export default {
  name: { cn: '转圈找相同', tw: '轉圈找相同', en: 'Catch it in the ring' },
  help: {
    cn: '<p>请戴好眼镜。十六张图片绕着中间的图片转圈，其中一张和中间的<b>一模一样</b>（颜色可能不同）。找到它，点击它。</p><p>找对之后会出现新的图片，点错会扣分。60 秒内找对足够多次即可升级：第一级 5 次，每升一级多 5 次。</p>',
    tw: '<p>請戴好眼鏡。十六張圖片繞著中間的圖片轉圈，其中一張和中間的<b>一模一樣</b>（顏色可能不同）。找到它，點擊它。</p><p>找對之後會出現新的圖片，點錯會扣分。60 秒內找對足夠多次即可升級：第一級 5 次，每升一級多 5 次。</p>',
    en: '<p>Put on the glasses. Sixteen pictures circle around the one in the middle. One of them is <b>the same</b>, though perhaps in another colour: click it.</p><p>Then new ones come. A wrong click costs points. Find enough of them within 60 seconds to reach the next level: 5 at the first level, 5 more at each of the others.</p>',
  },
  report: { gid: '98', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang }) {
    files.series('tsa_zxt_photos', 'tsa_zxt/tsa_zxt.png')
    answerFiles(files, 'tsa_zxt', game_lang)
  },
} satisfies GameInfo
