import type { GameInfo } from '../../../core/game-info.ts'
import { answerFiles } from '../../shared/answers.info.ts'

export default {
  name: { cn: '闪烁的条纹圆斑', tw: '閃爍的條紋圓斑', en: 'Blinking spot' },
  help: {
    cn: '<p>条纹圆斑中<b>有一个时隐时现</b>，请点击它，它就会消失，接着轮到另一个。</p><p>在时限内全部找到即可升级；圆斑越多，时间越长。点错一次扣 5 分。</p>',
    tw: '<p>條紋圓斑中<b>有一個時隱時現</b>，請點擊它，它就會消失，接著輪到另一個。</p><p>在時限內全部找到即可升級；圓斑越多，時間越長。點錯一次扣 5 分。</p>',
    en: '<p>One of the striped spots <b>fades and comes back</b>. Click it, and it disappears: then it’s another one’s turn.</p><p>Find them all in time to reach the next level. The more spots there are, the more time you have. A mistake costs 5 points.</p>',
  },
  report: { gid: '186', right: 0, wrong: 0, remain: 0 },
  assets: (files, { game_lang }) => answerFiles(files, 'gabor_ssjd', game_lang),
} satisfies GameInfo
