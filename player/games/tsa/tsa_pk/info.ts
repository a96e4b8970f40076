import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '双眼跑酷', tw: '雙眼跑酷', en: 'Ramp run' },
  help: {
    cn: '<p>请戴好眼镜。点一下鼠标左键（触屏：点一下屏幕），小猴子就沿着坡道往下跑，到头会自己转弯。</p><p>再点一下，它就<b>跳起来</b>：快到<b>炸弹</b>时跳过去，<b>苹果</b>碰到就能吃到。</p><p>吃够上方所示数量的苹果即可升级。碰到炸弹会失去一颗心，再点一下继续跑；三颗心都没有了，本轮就结束。</p>',
    tw: '<p>請戴好眼鏡。點一下滑鼠左鍵（觸控：點一下螢幕），小猴子就沿著坡道往下跑，到頭會自己轉彎。</p><p>再點一下，牠就<b>跳起來</b>：快到<b>炸彈</b>時跳過去，<b>蘋果</b>碰到就能吃到。</p><p>吃夠上方所示數量的蘋果即可升級。碰到炸彈會失去一顆心，再點一下繼續跑；三顆心都沒有了，本輪就結束。</p>',
    en: '<p>Put on the glasses. Click anywhere (or tap), and the monkey runs down the ramp. It turns by itself at the ends.</p><p>Click again, and it <b>jumps</b>: jump over the <b>bombs</b>, and take the <b>apples</b> by touching them.</p><p>Collect as many apples as the panel asks for to reach the next level. A bomb costs a heart; click to run on. The round is over when all three hearts are gone.</p>',
  },
  report: { gid: '249', right: 0, wrong: 0, target: 0 },
  assets(files, { game_3d, ratioRoot, touchDevice }) {
    const fileOf = (name: string) => `tsa_pk/tsa_pk_${name}${ratioRoot}.png`
    const image = (name: string, file = name) => files.image(`tsa_pk_${name}`, fileOf(file))
    /** Touch devices have smaller frames. */
    const sheet = (name: string, file: string, frames: number, desktop: [number, number], touch: [number, number]) => {
      const [width, height] = touchDevice ? touch : desktop
      files.sheet(`tsa_pk_${name}`, fileOf(file), width, height, frames, desktop[0])
    }

    image('scoreboard')
    image('board', 'board1')
    image('board1', 'board2')
    for (const thing of ['apple', 'bomb']) {
      image(thing)
      for (const [k, colour] of ['blue', 'green', 'red', 'yellow'].entries()) {
        image(`${thing}${k + 1}`, `${thing}_${colour}`)
      }
    }
    image('wall_left')
    image('wall_right')
    image('road', 'line_right')
    image('road1', 'line_left')
    if (game_3d) {
      image('road2', 'road_right')
      image('road3', 'road_left')
    }
    sheet('boom', 'boom', 15, [450, 450], [320, 320])
    sheet('light', 'light', 5, [120, 140], [86, 100])
    for (const [ending, side] of [
      ['', ''],
      ['1', '_left'],
    ]) {
      sheet(`fall${ending}`, `fall${side}`, 25, [340, 340], [242, 242])
      sheet(`jump${ending}`, `jump${side}`, 20, [280, 340], [199, 242])
      sheet(`walk${ending}`, `walk${side}`, 20, [280, 340], [199, 242])
    }
    files.data('tsa_pk_player', 'tsa_pk/tsa_pk_player.json')
    files.sound('tsa_pk_right', 'tsa_pk/tsa_pk_award.mp3')
    files.sound('tsa_pk_wrong', 'tsa_pk/tsa_pk_boom.mp3')
    files.sound('tsa_pk_jump')
  },
} satisfies GameInfo
