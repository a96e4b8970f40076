import { sharpness } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { sheetsOfTwoSizes } from '../sheets.info.ts'

export default {
  name: { cn: '小狗过桥', tw: '小狗過橋', en: 'Stepping stones' },
  help: {
    cn: '<p>请戴好眼镜。小狗要踩着五块石头去拿骨头，但石头<b>远近不一</b>。</p><p><b>点击石头</b>可以改变它的远近，请让五块石头一样远，然后按下方的<b>爪印按钮</b>，让小狗出发。只要有一块石头与前一块远近不同，小狗就会掉进水里。一分钟内拿到骨头即可升级。</p>',
    tw: '<p>請戴好眼鏡。小狗要踩著五塊石頭去拿骨頭，但石頭<b>遠近不一</b>。</p><p><b>點擊石頭</b>可以改變它的遠近，請讓五塊石頭一樣遠，然後按下方的<b>爪印按鈕</b>，讓小狗出發。只要有一塊石頭與前一塊遠近不同，小狗就會掉進水裡。一分鐘內拿到骨頭即可升級。</p>',
    en: '<p>Put on the glasses. Five stones lead the dog to its bone, but they are <b>not all at the same distance</b>.</p><p><b>Click a stone</b> to move it nearer or farther. When all five are equally far away, press the <b>button with the paw</b> below to send the dog across. Where a stone is nearer or farther than the one before, the dog falls into the water. Reach the bone within a minute to get to the next level.</p>',
  },
  report: { gid: '255', right: 0, target: 0 },
  assets(files, variant) {
    const { suffix } = sharpness(variant)
    const image = (key: string, folder = '') => files.image(key, `lt_xq/${folder}${key}${suffix}.png`)
    const sheet = sheetsOfTwoSizes(files, variant, 'lt_xq')

    image('lt_xq_bg')
    image('lt_xq_panel')
    files.packed('lt_xq_bg')
    if (variant.game_3d) image('lt_xq_step', '3d/')
    else for (const eye of [0, 1]) image(`lt_xq_step${eye}`)
    sheet('lt_xq_bone', [142, 142], [200, 200], 20)
    sheet('lt_xq_jump', [154, 137], [216, 192], 20)
    sheet('lt_xq_shark', [145, 80], [200, 110], 20)
    sheet('lt_xq_stand', [154, 137], [216, 192], 40)
    sheet('lt_xq_water_flower', [238, 92], [336, 130], 10)
    sheet('lt_xq_go', [148, 100], [148, 100], 2)
    for (const name of ['click', 'jump', 'success', 'fall']) files.sound(`lt_xq_${name}`)
  },
} satisfies GameInfo
