import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '追上圆环', tw: '追上圓環', en: 'Stay on the ring' },
  help: {
    cn: '<p>请戴好眼镜。按住带星星的<b>小球</b>，顺着箭头把它拖到<b>圆环</b>上。你一动，圆环就开始四处漂移。</p><p>让小球一直待在圆环上，<b>坚持 31 秒</b>就能升级。离开圆环时它会闪烁，请马上追上去，否则本轮就结束。拖得太快，小球会跟不上，请回到球上再拖。</p>',
    tw: '<p>請戴好眼鏡。按住帶星星的<b>小球</b>，順著箭頭把它拖到<b>圓環</b>上。你一動，圓環就開始四處漂移。</p><p>讓小球一直待在圓環上，<b>堅持 31 秒</b>就能升級。離開圓環時它會閃爍，請馬上追上去，否則本輪就結束。拖得太快，小球會跟不上，請回到球上再拖。</p>',
    en: '<p>Put on the glasses. Hold <b>the small ball</b> with the star and follow the arrow: drag it onto <b>the ring</b>, which drifts about as soon as you begin.</p><p>Keep the ball on the ring <b>for 31 seconds</b> to reach the next level. When you have lost it, the ring blinks: catch up at once, or the round ends. If you are too fast, the ball stays behind: go back to it.</p>',
  },
  report: { gid: '250', target: 0, u_time: 0 },
  assets(files, { touchDevice }) {
    /** `widths` are a frame's width on computers, and on touch devices, which have smaller frames. */
    const sheet = (key: string, file: string, frames: number, widths: [number, number], shape = 1) => {
      const width = widths[touchDevice ? 1 : 0]
      files.sheet(`tsa_gdzz_${key}`, `tsa_gdzz/tsa_gdzz_${file}@2x.png`, width, width * shape, frames, widths[0])
    }
    for (const look of ['', '_hl']) {
      sheet(`circle${look}`, `circle_yellow${look}`, 2, [340, 208])
      sheet(`point${look}`, `point_green${look}`, 2, [148, 88])
    }
    sheet('light', 'light', 28, [210, 112])
    sheet('arrow', 'arrow', 28, [320, 224], 1 / 2)
    files.image('tsa_gdzz_cursor', 'tsa_gdzz/tsa_gdzz_cursor@2x.png')
    const scenery = ['bg', 'frame', 'content_hl', ...(touchDevice ? [] : ['content'])]
    for (const name of scenery) files.image(`tsa_gdzz_${name}`, `tsa_gdzz/tsa_gdzz_${name}@2x.png`)
    files.packed(...scenery.map(name => `tsa_gdzz_${name}`))
  },
} satisfies GameInfo
