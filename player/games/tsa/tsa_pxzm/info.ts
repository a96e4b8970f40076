import { sharpness } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { words } from '../../shared/words.ts'

export default {
  name: { cn: '双眼拼单词', tw: '雙眼拼單字', en: 'Spell the word' },
  help: {
    cn: '<p>请戴好眼镜。上方是一个英文单词，<b>放大的字母</b>是现在要找的。第一个字母在第一行，第二个字母在第二行，依此类推。</p><p>请在每一行中点击正确的字母。30 秒内拼完即可升级；点错会失去一颗心，没有心了，本轮结束。</p>',
    tw: '<p>請戴好眼鏡。上方是一個英文單字，<b>放大的字母</b>是現在要找的。第一個字母在第一排，第二個字母在第二排，依此類推。</p><p>請在每一排中點擊正確的字母。30 秒內拼完即可升級；點錯會失去一顆心，沒有心了，本輪結束。</p>',
    en: '<p>Put on the glasses. At the top is a word; <b>its large letter</b> is the one to find now. The first letter hides in the first row, the second in the second row, and so on.</p><p>Click the right letter in each row. Spell the word within 30 seconds to reach the next level. A wrong letter costs a heart, and the last one ends the round.</p>',
  },
  report: { gid: '248', right: 0, wrong: 0, target: 0 },
  assets(files, variant) {
    const { suffix } = sharpness(variant)
    for (const name of ['bg', 'letter_bg', 'box', 'panel']) {
      files.image(`tsa_pxzm_${name}`, `tsa_pxzm/tsa_pxzm_${name}${suffix}.png`)
    }
    files.image('tsa_pxzm_lighten')
    files.image('tsa_pxzm_cover_right')
    files.image('tsa_pxzm_cover_wrong')
    files.image('tsa_pxzm_wrong_icon', 'tsa_pxzm/tsa_pxzm_wrong.png')
    files.sheet('tsa_pxzm_award', 'tsa_pxzm/tsa_pxzm_award.png', 1200, 1200, 16)
    for (const letter of 'abcdefghijklmnopqrstuvwxyz') {
      for (const look of [0, 1, 2, 3, 4]) {
        files.image(`tsa_pxzm_${letter}_0${look}`, `tsa_pxzm/tsa_pxzm_${look}_${letter}0.png`)
      }
      for (const eye of [0, 1]) files.image(`tsa_pxzm_${letter}_1${eye}`, `tsa_pxzm/tsa_pxzm_${eye}_${letter}1.png`)
    }
    for (const [level, list] of words.entries()) {
      for (const word of list.keys()) voice(`${level}_${word}`)
    }
    for (const run of [0, 1, 2, 3, 4, 5, 6]) voice(`right${run}`)
    files.sound('tsa_pxzm_wrong')
    files.check()

    function voice(name: string) {
      files.sound(`tsa_pxzm_voice_${name}`, `tsa_pxzm/voice/tsa_pxzm_voice_${name}.mp3`)
    }
  },
} satisfies GameInfo
