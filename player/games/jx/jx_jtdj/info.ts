import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '舰艇对决', tw: '艦艇對決', en: 'Sink the pirates' },
  help: {
    cn: '<p>海盗船从屏幕上驶过，船身上有一颗闪烁的<b>炸弹</b>。点中炸弹，就能击沉海盗船；级别越高，炸弹越小。</p><p>击沉足够多的海盗船即可升级。每放走一艘海盗船，会失去一颗心；心用完了，本轮结束。</p><p>从第三级起，还有带<b>爱心</b>的白色友船，不要点它们：打中一艘也会失去一颗心。</p>',
    tw: '<p>海盜船從螢幕上駛過，船身上有一顆閃爍的<b>炸彈</b>。點中炸彈，就能擊沉海盜船；級別越高，炸彈越小。</p><p>擊沉足夠多的海盜船即可升級。每放走一艘海盜船，會失去一顆心；心用完了，本輪結束。</p><p>從第三級起，還有帶<b>愛心</b>的白色友船，不要點它們：打中一艘也會失去一顆心。</p>',
    en: '<p>Pirate ships sail by, each with a blinking <b>bomb</b> on its side. Click the bomb to sink the ship. At higher levels it’s smaller.</p><p>Sink enough of them to reach the next level. Each pirate that gets away costs a heart, and the round ends when none is left.</p><p>From level 3 on, white ships with <b>a heart</b> sail among them. They are friends: hitting one costs a heart, too.</p>',
  },
  report: { gid: '238', right: 0, wrong: 0, target: 0 },
  assets(files, { ratioRoot, touchDevice }) {
    const file = (name: string) => `jx_jtdj/jx_jtdj_${name}${ratioRoot}.png`
    const image = (name: string, from = name) => files.image(`jx_jtdj_${name}`, file(from))
    const ship = (name: string, from: string) => {
      const [width, height] = touchDevice ? [341, 284] : [480, 400]
      files.sheet(`jx_jtdj_${name}`, file(from), width, height, 20, 480)
    }
    const square = (name: string, size: number, touchSize: number, frames: number) => {
      const shown = touchDevice ? 2 * touchSize : size
      files.sheet(`jx_jtdj_${name}`, file(name), shown, shown, frames, size)
    }

    ship('ship', 'ship')
    ship('boss', 'boss_ship')
    ship('friend', 'friend_ship')
    ship('ship_wreck', 'shipwrecks')
    ship('boss_wreck', 'boss_shipwrecks')
    ship('friend_wreck', 'friend_shipwrecks')
    square('explosive_1', 160, 60, 20)
    square('explosive_2', 140, 52, 20)
    square('explosive_3', 120, 44, 20)
    square('explosive_4', 100, 36, 20)
    square('explosive_5', 80, 28, 20)
    square('boom', 400, 142, 15)
    image('scoreboard')
    image('aim', 'sight_0')
    image('shoot', 'sight_1')
    for (const points of [20, 40, 60, 80, 120]) image(`score_plus_${points}`)
    image('score_minus_2')
    files.sound('jx_jtdj_boom_music', 'jx_jtdj/jx_jtdj_boom.mp3')
    files.sound('jx_jtdj_boom_music1', 'jx_jtdj/jx_jtdj_mascot_boom.mp3')
  },
} satisfies GameInfo
