import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { walls } from './boards.ts'

export default {
  name: { cn: '镜中双虫', tw: '鏡中雙蟲', en: 'Mirror twins' },
  help: {
    cn: '<p>按住<b>红色瓢虫</b>，把它从一个圆圈拖到有星星的圆圈里，再松开。绿色甲虫会像镜子里一样，朝相反的方向走。</p><p><b>两只虫都不能碰到墙</b>，瓢虫也不能碰到边，否则本轮结束。送到即可升级，不限时间，可以中途松手休息。</p>',
    tw: '<p>按住<b>紅色瓢蟲</b>，把牠從一個圓圈拖到有星星的圓圈裡，再鬆開。綠色甲蟲會像鏡子裡一樣，朝相反的方向走。</p><p><b>兩隻蟲都不能碰到牆</b>，瓢蟲也不能碰到邊，否則本輪結束。送到即可升級，不限時間，可以中途鬆手休息。</p>',
    en: '<p>Hold the <b>red ladybird</b>, drag it from its ring to the one with the star, and let go there. The green beetle walks the other way, as in a mirror.</p><p><b>Neither of them may touch a wall</b>, nor the ladybird the edge: that ends the round. Arrive to reach the next level. Take your time; you may let go on the way.</p>',
  },
  report: { gid: '110', u_time: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_qyfk_bg', `jq_qyfk/jq_qyfk_bg_${game_ratio}.jpg`)
    files.image('jq_qyfk_score')
    files.image('jq_qyfk_top', `jq_qyfk/jq_qyfk_top_${chineseOf(game_lang)}.png`)
    files.sheet('jq_qyfk_player', 'jq_qyfk/jq_qyfk_player.png', 88, 75, 20)
    files.image('jq_qyfk_follow')
    files.sheet('jq_qyfk_circle1', 'jq_qyfk/jq_qyfk_circle1.png', 112, 112, 5)
    files.sheet('jq_qyfk_circle2', 'jq_qyfk/jq_qyfk_circle2.png', 113, 113, 5)
    files.image('jq_qyfk_creat1_line')
    for (const wall of Object.keys(walls)) files.image(`jq_qyfk_${wall}`)
  },
} satisfies GameInfo
