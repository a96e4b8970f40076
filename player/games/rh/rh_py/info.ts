import type { GameInfo } from '../../../core/game-info.ts'

const sheets = ['rh_py_happy', 'rh_py_jump', 'rh_py_standing']

export default {
  name: { cn: '攀岩', tw: '攀岩', en: 'Rock climbing' },
  help: {
    cn: '<p>请戴好眼镜，看着上方那一排岩石：其中一块和其他的<b>远近不同</b>。</p><p>请<b>点击那一块</b>，小羊就会跳上去。在规定时间内一直爬到山顶即可升级；点错一次小羊就会掉下去，本轮结束。</p>',
    tw: '<p>請戴好眼鏡，看著上方那一排岩石：其中一塊和其他的<b>遠近不同</b>。</p><p>請<b>點擊那一塊</b>，小羊就會跳上去。在規定時間內一直爬到山頂即可升級；點錯一次小羊就會掉下去，本輪結束。</p>',
    en: '<p>Put on the glasses and look at the row of rocks: one of them is at <b>another distance</b> than the rest.</p><p><b>Click that rock</b>, and the ram jumps onto it. Get it to the summit in time to reach the next level. On any other rock it falls, and the round ends.</p>',
  },
  report: { gid: '262', right: 0, wrong: 0, target: 0 },
  assets(files, { game_3d, ratioRoot, touchDevice }) {
    const image = (key: string, name = key) => files.image(key, `rh_py/${name}${ratioRoot}.png`)
    for (const key of ['rh_py_scoreboard', 'rh_py_peak', 'rh_py_platform']) image(key)
    if (game_3d) {
      image('rh_py_rock')
      image('rh_py_surface', 'rh_py_surface1')
    } else {
      image('rh_py_rock_red')
      image('rh_py_rock_blue')
      image('rh_py_surface')
    }
    // Touch devices have smaller files of these sheets.
    const [award, width, height] = touchDevice ? [626, 212, 356] : [880, 300, 500]
    files.sheet('rh_py_award', `rh_py/rh_py_award${ratioRoot}.png`, award, award, 10, 880)
    for (const key of sheets) files.sheet(key, `rh_py/${key}${ratioRoot}.png`, width, height, 30, 300)
    for (const key of ['rh_py_jump', 'rh_py_success', 'rh_py_fail']) files.sound(key)
  },
} satisfies GameInfo
