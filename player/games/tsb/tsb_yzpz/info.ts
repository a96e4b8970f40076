import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '鸭子啄泡泡', tw: '鴨子啄泡泡', en: 'Bubble speller' },
  help: {
    cn: '<p>请戴好眼镜。下方是一个英文单词，它的字母藏在泡泡里。请按单词中的<b>先后顺序</b>点击泡泡，小鸭会把它们啄破；等一个泡泡破了，再点下一个。</p><p>点错不扣分。在时间条走完之前拼完所有单词即可升级；时间用完，本轮结束。</p>',
    tw: '<p>請戴好眼鏡。下方是一個英文單字，它的字母藏在泡泡裡。請按單字中的<b>先後順序</b>點擊泡泡，小鴨會把它們啄破；等一個泡泡破了，再點下一個。</p><p>點錯不扣分。在時間條走完之前拼完所有單字即可升級；時間用完，本輪結束。</p>',
    en: '<p>Put on the glasses. At the bottom is a word, and its letters float in bubbles. Click the bubbles <b>in the order of the word</b>: the duck pops them. Wait until one has burst before you click the next.</p><p>A wrong bubble costs nothing. Spell all words before the time bar has run out to reach the next level; otherwise the round is over.</p>',
  },
  report: { gid: '41', right: 0, wrong: 0, target: 0 },
  assets(files, { touchDevice }) {
    files.image('tsb_yzpz_bg')
    files.image('tsb_yzpz_scroll', 'tsb_yzpz/tsb_yzpz_progress.png')
    files.sheet('tsb_yzpz_duck', 'tsb_yzpz/tsb_yzpz_yz.png', 858, 878, 20)
    // At full size the duck would take most of the memory that a game may use on a tablet.
    if (touchDevice) files.halved('tsb_yzpz_duck')
    files.sheet('tsb_yzpz_qq_hl', 'tsb_yzpz/tsb_yzpz_qq_hl.png', 269, 269, 7)
    files.sheet('tsb_yzpz_qq', 'tsb_yzpz/tsb_yzpz_qq_regular.png', 269, 269, 7)
    for (const letter of 'ABCDEFGHIJKLMNOPQRSTUVWXYZ') {
      files.sound(`tsb_yzpz_audio${letter}`, `tsb_yzpz/tsb_yzpz_${letter}.mp3`)
    }
    files.sound('tsb_yzpz_error')
  },
} satisfies GameInfo
