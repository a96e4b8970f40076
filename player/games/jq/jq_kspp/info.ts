import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '和前一张一样吗', tw: '和前一張一樣嗎', en: 'Same as before?' },
  help: {
    cn: '<p>小窗里出现一张图。<b>记住它</b>，点“开始”，新的图就滑进来。</p><p>新图和<b>前一张</b>一样，点“是”（或按右方向键、向右滑）；不一样，点“否”（或按左方向键、向左滑）。连续答对得分更高，积分足够即可升级；答错 8 次，本轮结束。</p>',
    tw: '<p>小窗裡出現一張圖。<b>記住它</b>，點綠色按鈕，新的圖就滑進來。</p><p>新圖和<b>前一張</b>一樣，點「是」（或按右方向鍵、向右滑）；不一樣，點「否」（或按左方向鍵、向左滑）。連續答對得分更高，積分足夠即可升級；答錯 8 次，本輪結束。</p>',
    en: '<p>A picture stands in the small window. <b>Remember it</b> and press the green button: a new one slides in.</p><p>Is it the same as <b>the one before</b>? Press the tick (or the right arrow key, or swipe to the right). If not, press the cross (left arrow key, swipe to the left). Right answers in a row earn more; with enough points you reach the next level. 8 wrong answers end the round.</p>',
  },
  report: { gid: '228', right: 0, wrong: 0, target: 0 },
  assets(files, { game_ratio }) {
    files.image('jq_kspp_bg')
    files.image('jq_kspp_stage', `jq_kspp/jq_kspp_stage_${game_ratio}.jpg`)
    for (const name of ['cross', 'tick']) files.image(`jq_kspp_${name}`)
    files.sheet('jq_kspp_go', 'jq_kspp/jq_kspp_go.png', 226, 84, 4)
    files.sheet('jq_kspp_no', 'jq_kspp/jq_kspp_no.png', 293, 85, 2)
    files.sheet('jq_kspp_yes', 'jq_kspp/jq_kspp_yes.png', 292, 85, 2)
    files.sheet('jq_kspp_pic', 'jq_kspp/jq_kspp_pic.png', 201, 201, 6)
    for (const name of ['wrong', 'correct']) files.sound(`jq_kspp_${name}`)
  },
} satisfies GameInfo
