import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { people } from './people.ts'

export default {
  name: { cn: '头像识别', tw: '頭像識別', en: 'Faces and names' },
  help: {
    cn: '<p>先认识几位名人：请记住每个人的<b>长相和名字</b>，然后点箭头看下一位。</p><p>接着头像和名字都盖在牌下。每次翻开<b>一张头像牌（蓝色）和一张名字牌（橙色）</b>，把它们配成一对。全部配对即可升级；配错 8 次，本轮结束。</p><p>认识过的人以后还会出现，请继续记住他们。</p>',
    tw: '<p>先認識幾位名人：請記住每個人的<b>長相和名字</b>，然後點箭頭看下一位。</p><p>接著頭像和名字都蓋在牌下。每次翻開<b>一張頭像牌（藍色）和一張名字牌（橙色）</b>，把它們配成一對。全部配對即可升級；配錯 8 次，本輪結束。</p><p>認識過的人以後還會出現，請繼續記住他們。</p>',
    en: '<p>First you meet some famous people. Remember each <b>face and its Chinese name</b>, then click the arrow for the next one.</p><p>Then faces and names lie face down. Turn over <b>one card with a head (blue) and one with a name tag (orange)</b> at a time, to find those that belong together. Find all pairs to reach the next level. Eight wrong pairs end the round.</p><p>Those whom you have met come back in later rounds, so keep them in mind.</p>',
  },
  report: { gid: '229', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang }) {
    const language = chineseOf(game_lang)
    for (const name of ['bg', 'board']) files.image(`jq_txsb_${name}`)
    files.image('jq_txsb_font', `jq_txsb/jq_txsb_font_${language}.png`)
    files.sheet('jq_txsb_btn', `jq_txsb/jq_txsb_btn_${language}.png`, 318, 118, 4)
    files.series('jq_txsb_back', `jq_txsb/jq_txsb_back_${language}.png`)
    files.sheet('jq_txsb_head', 'jq_txsb/jq_txsb_head.png', 180, 180, people.length)
    for (const name of ['turn', 'right', 'wrong']) files.sound(`jq_txsb_${name}`)
  },
} satisfies GameInfo
