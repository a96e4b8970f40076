import type { GameInfo } from '../../../core/game-info.ts'
import { answers } from '../answers.info.ts'

export default {
  name: { cn: '喂小狗', tw: '餵小狗', en: 'Feed the dog' },
  help: {
    cn: '<p>请戴好眼镜，把每对食物<b>看成一个</b>。小狗想要一份食物，就在它的头顶上方。</p><p>请在其他四份中点击与它<b>一样远</b>的那一份。连续喂对三次即可升级；一共喂错五次，本轮结束。不限时间。</p>',
    tw: '<p>請戴好眼鏡，把每對食物<b>看成一個</b>。小狗想要一份食物，就在牠的頭頂上方。</p><p>請在其他四份中點擊與它<b>一樣遠</b>的那一份。連續餵對三次即可升級；一共餵錯五次，本輪結束。不限時間。</p>',
    en: '<p>Put on the glasses and see each pair of treats <b>as one</b>. The dog wants a treat like the one above its head.</p><p>Of the other four, click the one that is <b>equally far away</b>. Three right ones in a row lead to the next level; five wrong ones end the round. Take your time.</p>',
  },
  report: { gid: '167', right: 0, wrong: 0 },
  assets(files, { game_3d }) {
    files.image('rh_wxg_bg', game_3d ? 'rh_wxg/rh_wxg_bg_regular.png' : 'rh_wxg/rh_wxg_panel.png')
    files.image('rh_wxg_bg1')
    files.packed('rh_wxg_bg1')
    files.image('rh_common_mask', 'img/rh_common_mask.png')
    files.sheet('rh_wxg_dog', 'rh_wxg/rh_wxg_xg.png', 206, 182, 5)
    files.sheet('rh_wxg_food', 'rh_wxg/rh_wxg_food_regular.png', 262, 262, 6)
    files.sheet('rh_wxg_food_hl', 'rh_wxg/rh_wxg_food_hl.png', 262, 262, 12)
    answers(files, 'rh_wxg')
  },
} satisfies GameInfo
