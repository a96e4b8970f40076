import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '重叠图形', tw: '重疊圖形', en: 'Picture pile' },
  help: {
    cn: '<p>最上方的框里，几幅线条图<b>叠在一起</b>。请在下面九个框中找出它们，逐一点击。</p><p>全部找到即可升级；<b>点错一次</b>，本轮结束。没有时间限制，请仔细看。</p>',
    tw: '<p>最上方的框裡，幾幅線條圖<b>疊在一起</b>。請在下面九個框中找出它們，逐一點擊。</p><p>全部找到即可升級；<b>點錯一次</b>，本輪結束。沒有時間限制，請仔細看。</p>',
    en: '<p>In the box at the top, several line drawings lie <b>on top of each other</b>. Find them among the nine boxes below and click each.</p><p>Find them all to reach the next level. <b>One wrong click</b> ends the round. There is no time limit: look closely.</p>',
  },
  report: { gid: '230', right: 0, wrong: 0, target: 0 },
  assets(files) {
    files.image('jq_cdfj_stage')
    files.image('jq_cdfj_bg')
    files.sheet('jq_cdfj_front', 'jq_cdfj/jq_cdfj_front.png', 162, 162, 62)
    files.sheet('jq_cdfj_box', 'jq_cdfj/jq_cdfj_box.png', 522, 322, 2)
    files.sound('jq_cdfj_wrong')
    files.sound('jq_cdfj_correct')
  },
} satisfies GameInfo
