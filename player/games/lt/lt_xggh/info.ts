import type { GameInfo } from '../../../core/game-info.ts'

/** The dog's motions, by the names of their files, and how many frames they have. */
const motions = { walk: 5, jump: 7, squat: 1 }

export default {
  name: { cn: '小狗过河', tw: '小狗過河', en: 'River crossing' },
  help: {
    cn: '<p>请戴好眼镜，帮小狗从左下方跳到右上方的<b>骨头</b>那里。河里的木头和荷叶有远有近：小狗只能站在<b>与它一样远</b>的木头上；荷叶都可以站。</p><p><b>方向键</b>让小狗走动和转身。按住<b>空格键</b>蓄力，松开就跳：下方的力量条越满，跳得越远。（触屏：用左右两边的按钮。）</p><p>木头会带着小狗漂走，漂出屏幕后，又从另一边回来。掉进水里要从头再来。四分钟内拿到骨头即可升级。</p>',
    tw: '<p>請戴好眼鏡，幫小狗從左下方跳到右上方的<b>骨頭</b>那裡。河裡的木頭和荷葉有遠有近：小狗只能站在<b>與牠一樣遠</b>的木頭上；荷葉都可以站。</p><p><b>方向鍵</b>讓小狗走動和轉身。按住<b>空白鍵</b>蓄力，鬆開就跳：下方的力量條越滿，跳得越遠。（觸控：用左右兩邊的按鈕。）</p><p>木頭會帶著小狗漂走，漂出螢幕後，又從另一邊回來。掉進水裡要從頭再來。四分鐘內拿到骨頭即可升級。</p>',
    en: '<p>Put on the glasses. Help the dog across the river, from the lower left to the <b>bone</b> at the upper right. Some logs are nearer, some farther: only those <b>at the dog’s own distance</b> carry it. Lotus leaves always do.</p><p>The <b>arrow keys</b> walk and turn the dog. Hold the <b>space bar</b> and let go to jump: the fuller the bar below, the longer the jump. (On touch screens use the buttons on both sides.)</p><p>Logs take the dog along; where one leaves the screen, it comes back on the other side. Who falls into the water starts again. Reach the bone within four minutes to get to the next level.</p>',
  },
  report: { gid: '67', right: 0, wrong: 0, target: 0, c_right: 0 },
  assets(files, { game_3d }) {
    const fileOf = (name: string) => `lt_xggh/lt_xggh_${name}.png`
    const sheet = (key: string, name: string, width: number, height: number, frames: number) =>
      files.sheet(`lt_xggh_${key}`, fileOf(name), width, height, frames)

    const size = game_3d ? 180 : 116
    for (const [motion, frames] of Object.entries(motions)) {
      for (const way of motion === 'walk' ? ['Up', 'Down', 'Left', 'Right'] : ['Left', 'Right']) {
        for (const colour of ['red', 'blue']) {
          const file = `${motion}_${game_3d ? 'regular' : colour}_${way.toLowerCase()}`
          sheet(`${motion}${way}lt_xggh_${colour}`, file, size, size, frames)
        }
      }
    }

    sheet('operaJump', 'opera_jump', 171, 79, 2)
    for (const side of ['Top', 'Left', 'Bottom', 'Right']) {
      sheet(`opera${side}`, `opera_direct_${side.toLowerCase()}`, 32, 32, 2)
    }
    for (const way of ['Down', 'Up']) {
      for (const colour of ['Red', 'Blue', 'Regular']) {
        const [width, height] = colour === 'Regular' ? [150, 315] : [61, 129]
        sheet(`wood${colour}${way}`, `wood_${colour.toLowerCase()}_${way.toLowerCase()}`, width, height, 3)
      }
    }
    sheet('fallWater', 'falling', 170, 170, 10)
    sheet('bankRegularAni', 'bank_regular_r', 273, 356, 16)
    for (const [key, name] of [
      ['progressBg', 'progress_bottom'],
      ['progressDown', 'progress_middle'],
      ['progressUp', 'progress_top'],
      ['opera', 'opera'],
    ]) {
      files.image(`lt_xggh_${key}`, fileOf(name))
    }
    files.image('lt_xggh_bg', 'lt_xggh/lt_xggh_bg.jpg')
    files.packed('lt_xggh_bg')
    for (const colour of ['Red', 'Blue', 'Regular']) {
      files.image(`lt_xggh_bank${colour}`, fileOf(`bank_${colour.toLowerCase()}_l`))
      files.image(`lt_xggh_flower${colour}`, fileOf(`lotus_${colour.toLowerCase()}`))
    }
    files.sound('lt_xggh_right')
    files.sound('lt_xggh_wrong')
  },
} satisfies GameInfo
