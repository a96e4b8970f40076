import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '孔明棋', tw: '孔明棋', en: 'Jumping pegs' },
  help: {
    cn: '<p>请拖动一颗红棋，<b>跳过相邻的棋子</b>，落到它后面的空格里；被跳过的棋子会消失。直到没有棋子可跳，即可升级。</p><p>放下时，棋子中间的小孔要<b>对准空格里的蓝点</b>，否则扣分。时间是四分钟。</p>',
    tw: '<p>請拖動一顆紅棋，<b>跳過相鄰的棋子</b>，落到它後面的空格裡；被跳過的棋子會消失。直到沒有棋子可跳，即可升級。</p><p>放下時，棋子中間的小孔要<b>對準空格裡的藍點</b>，否則扣分。時間是四分鐘。</p>',
    en: '<p>Drag a red peg <b>over its neighbour</b> into the empty hole right behind it: the neighbour is taken away. When no peg can jump any more, you reach the next level.</p><p>Drop it where you see <b>the blue mark through the hole</b> in the peg, or you lose points. You have four minutes.</p>',
  },
  report: { gid: '7', right: 0, wrong: 0, success: 0 },
  assets(files) {
    files.image('jx_zlq_gb', 'jx_zlq/jx_zlq_ball_bg.png')
    files.image('jx_zlq_blue', 'jx_zlq/jx_zlq_ball_blue.png')
    files.atlas('jx_zlq_redBall', 'jx_zlq/jx_zlq_ball_red.png')
    files.pointer('jx_zlq')
    files.sound('jx_zlq_right')
    files.sound('jx_zlq_wrong')
  },
} satisfies GameInfo
