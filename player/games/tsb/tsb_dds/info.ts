import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '打地鼠', tw: '打地鼠', en: 'Whack-a-mole' },
  help: {
    cn: '<p>请戴好眼镜。地鼠一个接一个从洞里钻出来，请在它们躲回去之前用<b>锤子</b>打中它们：移动鼠标，点击地鼠（触屏：用手指点一下）。</p><p>每跑掉一只地鼠，就失去一颗心；打空不扣心。地鼠全部出来过以后还有心，即可升级；十颗心都没有了，本轮结束。</p>',
    tw: '<p>請戴好眼鏡。地鼠一個接一個從洞裡鑽出來，請在牠們躲回去之前用<b>鎚子</b>打中牠們：移動滑鼠，點擊地鼠（觸控：用手指點一下）。</p><p>每跑掉一隻地鼠，就失去一顆心；打空不扣心。地鼠全部出來過以後還有心，即可升級；十顆心都沒有了，本輪結束。</p>',
    en: '<p>Put on the glasses. Moles peep out of their holes, one after the other. Hit them with <b>the mallet</b> before they hide again: move the mouse and click, or tap on a touch screen.</p><p>Each mole that gets away costs a heart; hitting the ground costs nothing. If you have a heart left after the last mole, you reach the next level. The round is over when all ten are gone.</p>',
  },
  report: { gid: '121', right: 0, wrong: 0, target: 0 },
  ground: () => '#ff00ff',
  panel: 'green',
  assets(files, { game_3d, game_lang }) {
    for (const look of game_3d ? ['1'] : ['red', 'blue']) {
      files.sheet(`tsb_dds_mole_${look}`, `tsb_dds/tsb_dds_show_${look}.png`, 178, 182, 48)
      files.sheet(`tsb_dds_hit_${look}`, `tsb_dds/tsb_dds_hit_${look}.png`, 178, 182, 24)
    }
    files.sheet('tsb_dds_stick', 'tsb_dds/tsb_dds_stick.png', 320, 260, 6)
    files.image('tsb_dds_hole')
    files.image('tsb_dds_panel')
    files.image('tsb_dds_bg', `tsb_dds/tsb_dds_bg_${game_3d}.png`)
    files.sound('tsb_dds_right')
    files.sound('tsb_dds_wrong')
    files.feedback('tsb_dds', game_lang)
  },
} satisfies GameInfo
