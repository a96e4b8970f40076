import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '打苍蝇', tw: '打蒼蠅', en: 'Catch the flies' },
  help: {
    cn: '<p>苍蝇一只接一只从方框<b>左边</b>飞进来，时快时慢，忽上忽下。请点击每一只苍蝇，把它打落。</p><p>打落所有苍蝇就能升级。只要有一只碰到方框<b>右边</b>，本轮就结束。点空不扣分。</p>',
    tw: '<p>蒼蠅一隻接一隻從方框<b>左邊</b>飛進來，時快時慢，忽上忽下。請點擊每一隻蒼蠅，把牠打落。</p><p>打落所有蒼蠅就能升級。只要有一隻碰到方框<b>右邊</b>，本輪就結束。點空不扣分。</p>',
    en: '<p>Flies come in at <b>the left edge</b> of the box, one after the other, now faster, now slower. Click each of them.</p><p>Catch them all to reach the next level. If a single one gets to <b>the right edge</b>, the round ends. A click beside them costs nothing.</p>',
  },
  report: { gid: '105', right: 0, remain: 0 },
  assets(files) {
    files.sheet('jx_dcy_fly', 'jx_dcy/jx_dcy_fly.png', 120, 120, 7)
    files.sheet('jx_dcy_flydrop', 'jx_dcy/jx_dcy_flydrop.png', 100, 200, 12)
    files.sheet('jx_dcy_pointer', 'jx_dcy/jx_dcy_pointer.png', 80, 80, 20)
    files.sheet('jx_dcy_shoot', 'jx_dcy/jx_dcy_shoot.png', 80, 80, 7)
    files.sound('jx_dcy_boomMp3', 'jx_dcy/shoot.wav')
  },
} satisfies GameInfo
