import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '狐狸接鸡蛋', tw: '狐狸接雞蛋', en: 'Fox catches eggs' },
  help: {
    cn: '<p>按<b>向上键</b>（触屏：向上滑动）开始。四只母鸡轮流下蛋，请用<b>方向键</b>（触屏：滑动）把狐狸移到那只母鸡的滑道尽头，接住鸡蛋。</p><p>鸡蛋全部滚完时还有机会即可升级；没接住白色鸡蛋，会失去一次机会，共有五次。</p><p>彩色鸡蛋：<b>黄色</b>加 100 分，<b>蓝色</b>带来一位帮手，<b>红色</b>补一次机会，<b>绿色</b>是坏蛋，不要接！</p>',
    tw: '<p>按<b>向上鍵</b>（觸控：向上滑動）開始。四隻母雞輪流下蛋，請用<b>方向鍵</b>（觸控：滑動）把狐狸移到那隻母雞的滑道盡頭，接住雞蛋。</p><p>雞蛋全部滾完時還有機會即可升級；沒接住白色雞蛋，會失去一次機會，共有五次。</p><p>彩色雞蛋：<b>黃色</b>加 100 分，<b>藍色</b>帶來一位幫手，<b>紅色</b>補一次機會，<b>綠色</b>是壞蛋，不要接！</p>',
    en: '<p>Press <b>the up arrow</b> (or swipe up) to begin. Four hens lay eggs, one at a time: use <b>the arrow keys</b> (or swipe) to bring the fox to the end of that hen’s ramp and catch the egg.</p><p>To reach the next level, have a chance left when the last egg has rolled. A white egg that falls costs one of five chances.</p><p>Coloured eggs: <b>yellow</b> gives 100 points, <b>blue</b> brings a helper, <b>red</b> gives back a chance. <b>Green</b> is rotten: let it fall!</p>',
  },
  report: { gid: '171', right: 0, wrong: 0, target: 0, green: 0 },
  assets(files, { game_lang, game_ratio }) {
    const lang = chineseOf(game_lang)
    const sheet = (name: string, width: number, height: number, frames: number, file = name) =>
      files.sheet(`jq_jjd_${name}`, `jq_jjd/jq_jjd_${file}.png`, width, height, frames)

    for (const name of ['bg', 'player', 'chicken']) files.image(`jq_jjd_${name}`)
    files.image('jq_jjd_stage', `jq_jjd/jq_jjd_stage_${game_ratio}.jpg`)
    files.image('jq_jjd_top', `jq_jjd/jq_jjd_top_${lang}.png`)
    sheet('chickenEye', 23, 23, 10, 'chicken_eye')
    sheet('egg', 181, 108, 39)
    sheet('playerEye', 123, 33, 70, 'eye')
    sheet('follow', 188, 145, 153)
    sheet('mouth', 53, 49, 5)
    sheet('normal', 623, 590, 60)
    sheet('blue', 689, 593, 45)
    sheet('green', 618, 513, 45)
    sheet('red', 689, 593, 45)
    sheet('yellow', 689, 593, 45)
    sheet('star', 128, 64, 7)
    sheet('score', 272, 244, 15)
    sheet('startKeyboard', 571, 116, 20, `start_keyboard_${lang}`)
    sheet('startTouch', 730, 104, 20, `start_touch_${lang}`)
    for (const name of ['born', 'drop', 'get', 'special', 'wrong']) files.sound(`jq_jjd_${name}`)
  },
} satisfies GameInfo
