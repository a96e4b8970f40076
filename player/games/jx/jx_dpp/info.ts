import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '戳泡泡', tw: '戳泡泡', en: 'Pop the bubbles' },
  help: {
    cn: '<p>泡泡一个接一个从方框<b>底边</b>升起来，越升越快。请点击每一个泡泡，把它戳破。</p><p>戳破所有泡泡就能升级。只要有一个碰到方框<b>顶边</b>，本轮就结束。点空不扣分。</p>',
    tw: '<p>泡泡一個接一個從方框<b>底邊</b>升起來，越升越快。請點擊每一個泡泡，把它戳破。</p><p>戳破所有泡泡就能升級。只要有一個碰到方框<b>頂邊</b>，本輪就結束。點空不扣分。</p>',
    en: '<p>Bubbles rise from <b>the bottom</b> of the box, one after the other, faster and faster. Click each of them.</p><p>Pop them all to reach the next level. If a single one gets to <b>the top</b>, the round ends. A click beside them costs nothing.</p>',
  },
  report: { gid: '72', right: 0, remain: 0 },
  assets(files) {
    files.image('jx_dpp_ball', 'jx_dpp/ball.png')
    files.sheet('jx_dpp_boom', 'jx_dpp/boom.png', 128, 128, 10)
    files.pointer('jx_dpp')
    files.sound('jx_dpp_boomMp3', 'jx_dpp/boom.mp3')
  },
} satisfies GameInfo
