import type { GameInfo } from '../../../core/game-info.ts'
import { answerFiles } from '../../shared/answers.info.ts'

export default {
  name: { cn: '找中间的图片', tw: '找中間的圖片', en: 'Find the middle picture' },
  help: {
    cn: '<p>请戴好眼镜。中间有一张图片，周围还有几张，其中一张和中间的<b>一模一样</b>（颜色可能不同）。找到它，点击它。从第二级开始，中间的图片会闪烁。</p><p>找对之后会出现新的图片，点错会扣分。两分钟内找对足够多次即可升级：第一级 10 次，最高级 15 次。</p>',
    tw: '<p>請戴好眼鏡。中間有一張圖片，周圍還有幾張，其中一張和中間的<b>一模一樣</b>（顏色可能不同）。找到它，點擊它。從第二級開始，中間的圖片會閃爍。</p><p>找對之後會出現新的圖片，點錯會扣分。兩分鐘內找對足夠多次即可升級：第一級 10 次，最高級 15 次。</p>',
    en: '<p>Put on the glasses. Around the picture in the middle are some others. One of them is <b>the same</b>, though perhaps in another colour: click it. From the second level on, the picture in the middle flashes.</p><p>Then new ones come. A wrong click costs points. Find enough of them within two minutes to reach the next level: 10 at the first level, 15 at the last.</p>',
  },
  report: { gid: '99', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang }) {
    files.atlas('tsa_xwcyzxt_photo', 'tsa_xwcyzxt/tsa_xwcyzxt.png')
    answerFiles(files, 'tsa_xwcyzxt', game_lang)
  },
} satisfies GameInfo
