import type { GameInfo } from '../../../core/game-info.ts'
import { answerFiles } from '../../shared/answers.info.ts'

export default {
  name: { cn: '一起闪烁的圆斑', tw: '一起閃爍的圓斑', en: 'Blinking spots' },
  help: {
    cn: '<p>所有条纹圆斑一起时隐时现。请在它们<b>出现时逐个点击</b>，点到的圆斑会消失。</p><p>全部点完即可升级。不限时间，也不会点错。</p>',
    tw: '<p>所有條紋圓斑一起時隱時現。請在它們<b>出現時逐個點擊</b>，點到的圓斑會消失。</p><p>全部點完即可升級。不限時間，也不會點錯。</p>',
    en: '<p>All the striped spots come and go together. Click them one by one <b>while you see them</b>: each one disappears for good.</p><p>Click them all to reach the next level. Take your time, there are no mistakes.</p>',
  },
  report: { gid: '187', right: 0, remain: 0 },
  assets: (files, { game_lang }) => answerFiles(files, 'gabor_wxjd', game_lang),
} satisfies GameInfo
