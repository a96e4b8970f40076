import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '解救蜜蜂', tw: '解救蜜蜂', en: 'Save the bees' },
  help: {
    cn: '<p>请戴好眼镜，并准备好键盘。蜘蛛顺着蛛丝慢慢下来抓蜜蜂，每只蜘蛛身上有一个字母。请在键盘上按下这个<b>字母</b>，再按<b>空格键</b>确认，蜘蛛就会消失。几只蜘蛛的字母相同时，最低的一只先消失。</p><p>每有一只蜜蜂被抓走，就失去一颗心；按错字母只扣分。所有蜘蛛都来过以后还有心，即可升级；五颗心都没有了，本轮结束。</p>',
    tw: '<p>請戴好眼鏡，並準備好鍵盤。蜘蛛順著蛛絲慢慢下來抓蜜蜂，每隻蜘蛛身上有一個字母。請在鍵盤上按下這個<b>字母</b>，再按<b>空白鍵</b>確認，蜘蛛就會消失。幾隻蜘蛛的字母相同時，最低的一隻先消失。</p><p>每有一隻蜜蜂被抓走，就失去一顆心；按錯字母只扣分。所有蜘蛛都來過以後還有心，即可升級；五顆心都沒有了，本輪結束。</p>',
    en: '<p>Put on the glasses. You need a keyboard. Spiders let themselves down to catch the bees, and each has a letter on its back. Type <b>the letter</b> and press <b>the space bar</b>: the spider is gone. Of several with the same letter the lowest one goes first.</p><p>Each bee that is caught costs a heart; a wrong letter costs only points. If you have a heart left after the last spider, you reach the next level. The round is over when all five are gone.</p>',
  },
  report: { gid: '45', right: 0, wrong: 0, target: 0, miss: 0 },
  assets(files, { game_3d }) {
    const sheet = (name: string, width: number, height: number, frames: number, file = name) =>
      files.sheet(`tsb_qjmf_${name}`, `tsb_qjmf/tsb_qjmf_${file}.png`, width, height, frames)

    files.image('tsb_qjmf_bg', 'tsb_qjmf/tsb_qjmf_bg.jpg')
    files.image('tsb_qjmf_panel')
    files.image('tsb_qjmf_catchBee', `tsb_qjmf/tsb_qjmf_catch_${game_3d}.png`)
    sheet('spider', 218, 240, 44, `spider_${game_3d}`)
    sheet('dot', 200, 80, 44)
    sheet('flower', 120, 160, 36)
    sheet('grass', 148, 195, 36)
    sheet('mascot', 240, 240, 54)
    for (const kind of [0, 1, 2, 3]) sheet(`bee${kind}`, 160, 160, 44)
    files.sound('tsb_qjmf_wrong')
    files.sound('tsb_qjmf_correct')
  },
} satisfies GameInfo
