import type { GameInfo } from '../../../core/game-info.ts'
import { answerFiles } from '../../shared/answers.info.ts'

export default {
  name: { cn: '数一数缺了几个', tw: '數一數缺了幾個', en: 'Missing spots' },
  help: {
    cn: '<p>先有三个大圆斑闪烁，接着出现一片排列整齐的小圆斑，闪烁八秒，其中<b>缺了一到五个</b>。请趁闪烁时数清缺了几个：闪烁结束后空位会补上，这时点击答案。</p><p>有些圆斑很淡，它们不算缺。连续答对三次即可升级，答错一次本轮结束。</p>',
    tw: '<p>先有三個大圓斑閃爍，接著出現一片排列整齊的小圓斑，閃爍八秒，其中<b>缺了一到五個</b>。請趁閃爍時數清缺了幾個：閃爍結束後空位會補上，這時點擊答案。</p><p>有些圓斑很淡，它們不算缺。連續答對三次即可升級，答錯一次本輪結束。</p>',
    en: '<p>First three large spots blink. Then neat rows of small ones blink for eight seconds, and <b>one to five of them are missing</b>. Count the gaps while the rows blink. Then the gaps are filled, and you click their number.</p><p>Some spots are faint: they are not missing. Three right answers in a row take you to the next level; a mistake ends the round.</p>',
  },
  report: { gid: '188', right: 0, wrong: 0, remain: 0 },
  assets(files, { game_lang }) {
    answerFiles(files, 'gabor_skq', game_lang)
    files.image('gabor_skq_bg')
    files.image('gabor_skq_gaborBg', 'gabor_skq/gabor_skq_gabor_bg.png')
    files.image('gabor_skq_gradeBg', 'gabor/gabor_grade_bg_px.png')
    files.sheet('gabor_skq_number', 'gabor/gabor_number.png', 130, 130, 15)
  },
} satisfies GameInfo
