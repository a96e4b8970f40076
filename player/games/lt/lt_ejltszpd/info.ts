import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '圆环配对', tw: '圓環配對', en: 'Ring pairs' },
  help: {
    cn: '<p>请戴好眼镜。左边和右边各有五个圆环，远近不同。左边的每个圆环，右边都有一个<b>与它一样远</b>。</p><p>点击一个圆环，再点击另一边<b>与它一样远的圆环</b>，它们就会消失。再点一次可以取消选择。点错时，正确的一对会闪几下。</p><p>共有五组，每组限时五分钟。全部配对即可升级，超时则本轮结束。</p>',
    tw: '<p>請戴好眼鏡。左邊和右邊各有五個圓環，遠近不同。左邊的每個圓環，右邊都有一個<b>與它一樣遠</b>。</p><p>點擊一個圓環，再點擊另一邊<b>與它一樣遠的圓環</b>，它們就會消失。再點一次可以取消選擇。點錯時，正確的一對會閃幾下。</p><p>共有五組，每組限時五分鐘。全部配對即可升級，逾時則本輪結束。</p>',
    en: '<p>Put on the glasses. Five rings are on the left and five on the right, near or far. Each ring has a partner on the other side that is <b>just as far away</b>.</p><p>Click a ring, then <b>its partner</b>, and both are gone. Click a ring again to let go of it. After a wrong click the right pair blinks.</p><p>There are five boards, with five minutes for each. Clear them all to reach the next level; when time runs out, the round ends.</p>',
  },
  report: { gid: '218', right: 0, wrong: 0, target: 0 },
  panel: 'green',
  assets(files, { game_3d }) {
    for (const name of game_3d ? ['bg_red', 'bg_blue'] : ['bg']) {
      const file = name.replace('bg_', '')
      for (let k = 0; k < 20; k++) files.image(`lt_ejltszpd_${name}${k}`, `lt_ejltszpd/lt_ejltszpd_${file}${k}.png`)
    }
    for (const colour of ['red', 'blue']) {
      files.image(`lt_ejltszpd_${colour}`, `lt_ejltszpd/lt_ejltszpd_${colour}circle.png`)
    }
    files.sound('lt_ejltszpd_right')
    files.sound('lt_ejltszpd_wrong')
  },
} satisfies GameInfo
