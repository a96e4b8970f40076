import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '点球大战', tw: '點球大戰', en: 'Penalty kick' },
  help: {
    cn: '<p>请戴好眼镜。一排足球缓缓地远去又回来，其中一个<b>总比别的离您更近</b>。</p><p>请<b>点击最近的球</b>，把它射进球门，然后会出现新的一排球。点错会失去一颗心，共有三颗。射进上方显示的球数即可升级，不限时间。</p>',
    tw: '<p>請戴好眼鏡。一排足球緩緩地遠去又回來，其中一個<b>總比別的離您更近</b>。</p><p>請<b>點擊最近的球</b>，把它射進球門，然後會出現新的一排球。點錯會失去一顆心，共有三顆。射進上方顯示的球數即可升級，不限時間。</p>',
    en: '<p>Put on the glasses. A row of footballs swings slowly away and back, and one of them is always <b>nearer to you than the others</b>.</p><p><b>Click the nearest ball</b> to kick it into the goal; then a new row comes. A wrong ball costs one of three hearts. Score as many goals as the board above asks for to reach the next level. Take your time: there is no limit.</p>',
  },
  report: { gid: '260', right: 0, wrong: 0, target: 0 },
  assets(files, { game_3d, ratioRoot, touchDevice }) {
    const file = (name: string) => `lt_tq/lt_tq_${name}${ratioRoot}.png`
    const time = game_3d ? 'day' : 'night'
    files.image('lt_tq_bg', file(`bg_${time}`))
    files.image('lt_tq_goal', file(`goal_${time}`))
    files.image('lt_tq_scoreboard', file('scoreboard'))
    files.packed('lt_tq_bg')

    const sheet = (key: string, name: string, desktop: [number, number], touch: [number, number]) => {
      const [width, height] = touchDevice ? touch : desktop
      files.sheet(`lt_tq_${key}`, file(name), width, height, 40, desktop[0])
    }
    if (game_3d) files.sheet('lt_tq_ball', file('ball'), 368, 728, 40)
    else {
      sheet('ball_r', 'ball_red', [368, 728], [256, 512])
      sheet('ball_b', 'ball_blue', [368, 728], [256, 512])
    }
    sheet('firework', 'firework', [400, 600], [284, 428])
    files.sound('lt_tq_shoot')
    files.sound('lt_tq_wrong')
  },
} satisfies GameInfo
