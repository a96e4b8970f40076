import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '双眼舒尔特方格', tw: '雙眼舒爾特方格', en: 'Number table for two eyes' },
  help: {
    cn: '<p>请戴好眼镜。数字排得乱七八糟。请从 1 开始，<b>由小到大</b>依次点击所有数字，越快越好。</p><p>在时间用完之前全部点完即可升级。时间用完时会换一张新表，每轮有三次机会，最大的表只有一次。</p><p>级别高时，有些数字会倒过来：6 和 9 的脚边有一个点。</p>',
    tw: '<p>請戴好眼鏡。數字排得亂七八糟。請從 1 開始，<b>由小到大</b>依次點擊所有數字，越快越好。</p><p>在時間用完之前全部點完即可升級。時間用完時會換一張新表，每輪有三次機會，最大的表只有一次。</p><p>級別高時，有些數字會倒過來：6 和 9 的腳邊有一個點。</p>',
    en: '<p>Put on the glasses. The numbers are all mixed up. Click them <b>in order, starting with 1</b>, as fast as you can.</p><p>Get them all before time runs out to reach the next level. When it has run out, a new table follows; you have three attempts, but only one at the largest table.</p><p>Later some numbers stand on their heads: 6 and 9 have a dot at their foot.</p>',
  },
  report: { gid: '35', right: 0, wrong: 0, target: 0, chance: 0 },
  assets(files) {
    files.sheet('tsa_setb_circle', 'tsa_zcy/tsa_zcy_circle.png', 90, 90, 10)
    files.image('tsa_setb_tip', 'tsa_setb/tsa_setb_board.png')
    files.sound('tsa_setb_right')
    files.sound('tsa_setb_wrong')
  },
} satisfies GameInfo
