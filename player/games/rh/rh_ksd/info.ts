import type { GameInfo } from '../../../core/game-info.ts'
import { answers } from '../answers.info.ts'

export default {
  name: { cn: '圆盘由近到远', tw: '圓盤由近到遠', en: 'Discs, near to far' },
  help: {
    cn: '<p>请戴好眼镜，把每对圆盘<b>看成一个</b>：四个圆盘，远近各不相同。</p><p>请<b>从最近的到最远的</b>依次点击。完成三组即可升级，每组有三分钟；点错会扣分。</p>',
    tw: '<p>請戴好眼鏡，把每對圓盤<b>看成一個</b>：四個圓盤，遠近各不相同。</p><p>請<b>從最近的到最遠的</b>依次點擊。完成三組即可升級，每組有三分鐘；點錯會扣分。</p>',
    en: '<p>Put on the glasses and see each pair of discs <b>as one</b>: four discs, each at a distance of its own.</p><p>Click them <b>from the nearest to the farthest</b>. Finish three sets to reach the next level; each has three minutes. A wrong click costs points.</p>',
  },
  report: { gid: '90', right: 0, wrong: 0, target: 0 },
  assets(files) {
    files.image('rh_common_mask', 'img/rh_common_mask.png')
    answers(files, 'rh_ksd')
  },
} satisfies GameInfo
