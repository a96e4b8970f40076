import type { GameInfo } from '../../../core/game-info.ts'
import { answers } from '../answers.info.ts'

export default {
  name: { cn: '由近到远', tw: '由近到遠', en: 'Near to far' },
  help: {
    cn: '<p>请戴好眼镜，把每对图片<b>看成一个</b>：四个相同的图片，远近各不相同。</p><p>请<b>从最近的到最远的</b>依次点击。两分钟内完成三组即可升级，点错会扣分。</p>',
    tw: '<p>請戴好眼鏡，把每對圖片<b>看成一個</b>：四個相同的圖片，遠近各不相同。</p><p>請<b>從最近的到最遠的</b>依次點擊。兩分鐘內完成三組即可升級，點錯會扣分。</p>',
    en: '<p>Put on the glasses and see each pair of pictures <b>as one</b>: four pictures alike, each at a distance of its own.</p><p>Click them <b>from the nearest to the farthest</b>. Finish three sets within two minutes to reach the next level; a wrong click costs points.</p>',
  },
  report: { gid: '166', right: 0, wrong: 0, target: 0 },
  assets(files) {
    files.atlas('rh_cjdy_photos', 'rh_cjdy/rh_cjdy.png')
    files.image('rh_common_mask', 'img/rh_common_mask.png')
    answers(files, 'rh_cjdy')
  },
} satisfies GameInfo
