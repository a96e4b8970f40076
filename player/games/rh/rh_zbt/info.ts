import type { GameInfo } from '../../../core/game-info.ts'
import { answers } from '../answers.info.ts'

export default {
  name: { cn: '找不同远近', tw: '找不同遠近', en: 'The odd distance' },
  help: {
    cn: '<p>请戴好眼镜，把每对圆盘<b>看成一个</b>。四个圆盘中，三个一样远，<b>一个更近或更远</b>。</p><p>请点击那个<b>远近不同</b>的圆盘。答对三次即可升级；点错会扣分。每次请在三分钟内作答。</p>',
    tw: '<p>請戴好眼鏡，把每對圓盤<b>看成一個</b>。四個圓盤中，三個一樣遠，<b>一個更近或更遠</b>。</p><p>請點擊那個<b>遠近不同</b>的圓盤。答對三次即可升級；點錯會扣分。每次請在三分鐘內作答。</p>',
    en: '<p>Put on the glasses and see each pair of discs <b>as one</b>. Three of the four stand at the same distance, <b>one is nearer or farther</b>.</p><p>Click <b>the odd one</b>. Find three to reach the next level; a wrong click costs points. You have three minutes for each answer.</p>',
  },
  report: { gid: '91', right: 0, wrong: 0, target: 0 },
  assets(files) {
    files.image('rh_common_mask', 'img/rh_common_mask.png')
    answers(files, 'rh_zbt')
  },
} satisfies GameInfo
