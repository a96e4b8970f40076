import { sharpness } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { sheetsOfTwoSizes } from '../sheets.info.ts'

export default {
  name: { cn: '传送带', tw: '傳送帶', en: 'Conveyor' },
  help: {
    cn: '<p>请戴好眼镜。箱子在传送带上前进，其中有的箱子<b>远近与其他箱子不同</b>（戴红蓝眼镜时，上方的样品就是正确的远近）。</p><p>请在它掉进大箱子之前<b>点击它</b>，把它放回原位。点错或漏掉，会失去一颗心，共有两颗。箱子全部送完时还有心即可升级。</p>',
    tw: '<p>請戴好眼鏡。箱子在傳送帶上前進，其中有的箱子<b>遠近與其他箱子不同</b>（戴紅藍眼鏡時，上方的樣品就是正確的遠近）。</p><p>請在它掉進大箱子之前<b>點擊它</b>，把它放回原位。點錯或漏掉，會失去一顆心，共有兩顆。箱子全部送完時還有心即可升級。</p>',
    en: '<p>Put on the glasses. Boxes ride on the belt, and now and then one is <b>nearer or farther than the others</b> (through red/blue glasses the sample above shows how they should be).</p><p><b>Click it</b> before it falls into the crate, to put it back in line. A wrong click or a missed box costs one of two hearts. Have one left when all boxes are in the crate to reach the next level.</p>',
  },
  report: { gid: '259', right: 0, wrong: 0, target: 0 },
  assets(files, variant) {
    const { suffix } = sharpness(variant)
    const sheet = sheetsOfTwoSizes(files, variant, 'lt_csd')
    const image = (key: string, folder = '') => files.image(key, `lt_csd/${folder}${key}${suffix}.png`)

    for (const name of ['bg', '-10', '+50', 'machine', 'panel', 'small_bg', 'green_light']) image(`lt_csd_${name}`)
    if (variant.game_3d) image('lt_csd_small_box', '3d/')
    else for (const eye of [0, 1]) image(`lt_csd_small_box${eye}`)
    sheet('lt_csd_big_box', [200, 157], [280, 220], 5)
    sheet('lt_csd_machine_belt', [24, 132], [32, 180], 20)
    sheet('lt_csd_wheel', [36, 36], [50, 50], 10)
    sheet('lt_csd_success', [228, 256], [320, 360], 20)
    sheet('lt_csd_fail', [228, 256], [320, 360], 30)
    for (const name of ['click', 'wrong', 'right']) files.sound(`lt_csd_${name}`)
  },
} satisfies GameInfo
