import type { GameInfo } from '../../../core/game-info.ts'
import { answers } from '../answers.info.ts'

export default {
  name: { cn: '找同样远近', tw: '找同樣遠近', en: 'Equally far' },
  help: {
    cn: '<p>请戴好眼镜，把每对图片<b>看成一个</b>。四个图片中，两个近，两个远。</p><p>请先点击一个图片，再点击与它<b>一样远</b>的那个；画的是什么无关紧要。三分钟内完成三组即可升级；配错会扣分。</p>',
    tw: '<p>請戴好眼鏡，把每對圖片<b>看成一個</b>。四個圖片中，兩個近，兩個遠。</p><p>請先點擊一個圖片，再點擊與它<b>一樣遠</b>的那個；畫的是什麼無關緊要。三分鐘內完成三組即可升級；配錯會扣分。</p>',
    en: '<p>Put on the glasses and see each pair of pictures <b>as one</b>. Two of the four are near, two are far.</p><p>Click one, then the other that is <b>equally far away</b>; what they show doesn’t matter. Finish three sets within three minutes to reach the next level; a wrong match costs points.</p>',
  },
  report: { gid: '97', right: 0, wrong: 0, target: 0 },
  assets(files) {
    files.sheet('rh_ztysd_photos', 'rh_ztysd/rh_ztysd.png', 300, 300, 254)
    files.image('rh_common_mask', 'img/rh_common_mask.png')
    answers(files, 'rh_ztysd')
  },
} satisfies GameInfo
