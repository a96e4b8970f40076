import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '框套动物', tw: '框套動物', en: 'Frame the animal' },
  help: {
    cn: '<p>请戴好眼镜。屏幕中间有一只小动物，角落里有一个方框。按住 <b>←</b> <b>↑</b> <b>→</b> <b>↓</b> 键（触屏：按住下方的十字按钮），把方框移到小动物上。</p><p>方框正好套住小动物时，它就被框住了。78 秒内框住三只即可升级。</p>',
    tw: '<p>請戴好眼鏡。螢幕中間有一隻小動物，角落裡有一個方框。按住 <b>←</b> <b>↑</b> <b>→</b> <b>↓</b> 鍵（觸控：按住下方的十字按鈕），把方框移到小動物上。</p><p>方框正好套住小動物時，牠就被框住了。78 秒內框住三隻即可升級。</p>',
    en: '<p>Put on the glasses. In the middle is an animal, in a corner a square frame. Hold <b>←</b> <b>↑</b> <b>→</b> <b>↓</b> (or the pad at the bottom of a touch screen) to take the frame to the animal.</p><p>As soon as the animal is right in the middle of the frame, it’s caught. Frame three within 78 seconds to reach the next level.</p>',
  },
  report: { gid: '31', right: 0, target: 0 },
  assets(files, { game_lang }) {
    for (let animal = 1; animal <= 10; animal++) {
      files.sheet(`tsa_ktdw_animation${animal}`, `tsa_ktdw/tsa_tkdw_animal${animal}_gy.png`, 117, 117)
      files.sheet(`tsa_ktdw_animation_2_${animal}`, `tsa_ktdw/tsa_tkdw_animal${animal}_br.png`, 117, 117)
    }
    files.sheet('tsa_ktdw_box', 'tsa_ktdw/tsa_ktdw_box.png', 216, 216)
    files.sheet('tsa_ktdw_box_2', 'tsa_ktdw/tsa_ktdw_box_2.png', 216, 216)
    files.image('tsa_ktdw_opera')
    files.image('tsa_ktdw_alpha')
    files.sound('tsa_ktdw_right')
    files.feedback('tsa_ktdw', game_lang, { wrong: false })
  },
} satisfies GameInfo
