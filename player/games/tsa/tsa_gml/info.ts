import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '过马路', tw: '過馬路', en: 'Cross the road' },
  help: {
    cn: '<p>请戴好眼镜，带小鸡穿过一条条马路：按<b>↑</b> 键（触屏：向上滑动）前进一步，按 <b>←</b> <b>→</b> 键（触屏：左右滑动）向旁边走。不能后退。</p><p>车道之间的绿化带是安全的，但<b>灌木丛</b>会挡路，请绕过去。</p><p>走完所有步数即可升级。被车撞到，会失去一颗心，回到起点；撞到三次，本轮就结束。</p>',
    tw: '<p>請戴好眼鏡，帶小雞穿過一條條馬路：按<b>↑</b> 鍵（觸控：向上滑動）前進一步，按 <b>←</b> <b>→</b> 鍵（觸控：左右滑動）向旁邊走。不能後退。</p><p>車道之間的分隔島是安全的，但<b>灌木叢</b>會擋路，請繞過去。</p><p>走完所有步數即可升級。被車撞到，會失去一顆心，回到起點；撞到三次，本輪就結束。</p>',
    en: '<p>Put on the glasses and take the chicken across the roads: <b>↑</b> (or a swipe up) is a step forward, <b>←</b> and <b>→</b> (or swipes) are steps to the side. There is no way back.</p><p>It’s safe on the strips between the roads, but <b>bushes</b> stand in the way: walk around them.</p><p>Take all steps to reach the next level. A car that hits the chicken costs a heart and sends it back to the start. The third one ends the round.</p>',
  },
  report: { gid: '251', right: 0, wrong: 0, target: 0 },
  ground: ({ game_3d, game_color_mode }) => {
    if (!game_color_mode) return '#ff00ff'
    return game_3d ? '#525866' : '#ffffff'
  },
  assets(files, { game_3d, ratioRoot, touchDevice }) {
    const image = (name: string, file = name) =>
      files.image(`tsa_gml_${name}`, `tsa_gml/tsa_gml_${file}${ratioRoot}.png`)
    /** Touch devices have smaller frames. */
    const sheet = (name: string, frames: number, desktop: [number, number], touch: [number, number]) => {
      const [width, height] = touchDevice ? touch : desktop
      files.sheet(`tsa_gml_${name}`, `tsa_gml/tsa_gml_${name}${ratioRoot}.png`, width, height, frames, desktop[0])
    }
    sheet('advance', 8, [230, 324], [128, 180])
    for (const side of ['left', 'right']) sheet(side, 4, [244, 324], [128, 172])
    for (const name of ['tumble_l', 'tumble_r', 'scoreboard']) image(name)
    for (const look of ['', '_hl', ...(game_3d && !touchDevice ? ['_pzg'] : [])]) {
      for (const car of ['green', 'yellow']) for (const way of ['l', 'r']) image(`car_${car}${look}_${way}`)
      image(`grass${look}`)
    }
    for (const strip of [0, 1, 2]) image(`road_${strip}`, `road_${strip}_${game_3d ? 'pzg' : 'hl'}`)
    for (const name of ['walk', 'fail']) files.sound(`tsa_gml_${name}`)
  },
} satisfies GameInfo
