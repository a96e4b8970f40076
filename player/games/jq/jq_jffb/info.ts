import type { GameInfo } from '../../../core/game-info.ts'

export const animals = ['alpaca', 'giraffe', 'sheep'] as const

export default {
  name: { cn: '空中加法', tw: '空中加法', en: 'Sums from the sky' },
  help: {
    cn: '<p>小动物举着一道加法题从空中落下。请算出<b>两个数的和</b>，在右边的键盘上输入，再点绿色的勾。</p><p>连续答对得分更高，积分足够即可升级：第一级连续答对 5 题就够。答错或让小动物落到地上，共 3 次，本轮结束。</p>',
    tw: '<p>小動物舉著一道加法題從空中落下。請算出<b>兩個數的和</b>，在右邊的鍵盤上輸入，再點綠色的勾。</p><p>連續答對得分更高，積分足夠即可升級：第一級連續答對 5 題就夠。答錯或讓小動物落到地上，共 3 次，本輪結束。</p>',
    en: '<p>Animals fall from the sky, each with a sum. <b>Add the two numbers</b>, type the answer on the keypad at the right and press the green tick.</p><p>Right answers in a row earn more, and with enough points you reach the next level: on the first level five in a row will do. Three mistakes end the round: wrong answers, or animals that land.</p>',
  },
  report: { gid: '217', right: 0, wrong: 0, target: 0, to_ground: 0 },
  assets(files) {
    files.image('jq_jffb_bg')
    files.image('jq_jffb_calculator')
    files.image('jq_jffb_answer', 'jq_jffb/jq_jffb_input.png')
    files.image('jq_jffb_plus', 'jq_jffb/jq_jffb_plus_btn.png')
    files.sheet('jq_jffb_0', 'jq_jffb/jq_jffb_zero.png', 140, 73, 2)
    files.sheet('jq_jffb_clear', 'jq_jffb/jq_jffb_clear_btn.png', 69, 149, 2)
    files.sheet('jq_jffb_submit', 'jq_jffb/jq_jffb_submit.png', 69, 149, 2)
    files.sheet('jq_jffb_number', 'jq_jffb/jq_jffb_number_btn.png', 69, 73, 20)
    for (const animal of animals) {
      files.sheet(`jq_jffb_${animal}`, `jq_jffb/jq_jffb_${animal}.png`, 312, 272, 10)
      files.sheet(`jq_jffb_${animal}_die`, `jq_jffb/jq_jffb_${animal}_die.png`, 312, 272, 10)
    }
    for (const name of ['drop', 'correct']) files.sound(`jq_jffb_${name}`)
  },
} satisfies GameInfo
