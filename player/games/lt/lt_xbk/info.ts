import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '消冰块', tw: '消冰塊', en: 'Melting ice' },
  help: {
    cn: '<p>请戴好眼镜。冰块<b>远近各不相同</b>。</p><p>按住一块冰，向左、右、上或下<b>拖动一格多一点再松手</b>，整行或整列就会移动一格，从一端移出的冰块会从另一端回来。<b>整行或整列的冰块一样远</b>时，就会融化。</p><p>请在规定的步数和三分钟内融化所有的冰块。</p>',
    tw: '<p>請戴好眼鏡。冰塊<b>遠近各不相同</b>。</p><p>按住一塊冰，向左、右、上或下<b>拖動一格多一點再鬆手</b>，整行或整列就會移動一格，從一端移出的冰塊會從另一端回來。<b>整行或整列的冰塊一樣遠</b>時，就會融化。</p><p>請在規定的步數和三分鐘內融化所有的冰塊。</p>',
    en: '<p>Put on the glasses. The blocks of ice are <b>near or far</b>.</p><p><b>Drag a block</b> left, right, up or down, a little further than it is wide, and let go: its whole row or column moves by one place, and what leaves at one end comes back at the other. A <b>full row or column of blocks that are equally far away</b> melts.</p><p>Melt all the ice within three minutes, and before your moves are used up.</p>',
  },
  report: { gid: '257', right: 0, target: 0, step: 0 },
  assets(files, { game_3d, ratioRoot, touchDevice }) {
    const image = (key: string, name = key) => files.image(`lt_xbk_${key}`, `lt_xbk/lt_xbk_${name}${ratioRoot}.png`)
    image('bg')
    image('scoreboard')
    if (game_3d) image('ice0', 'ice')
    image('ice1', 'ice_red')
    image('ice2', 'ice_blue')
    image('light')
    const boards = [3, 4, 5, 6].map(size => `board_${size}`)
    for (const board of boards) image(board)
    files.packed('lt_xbk_bg', ...boards.map(board => `lt_xbk_${board}`))
    const size = touchDevice ? 284 : 400
    files.sheet('lt_xbk_disappear', `lt_xbk/lt_xbk_disappear${ratioRoot}.png`, size, size, 20, 400)
    files.sound('lt_xbk_disappear_music', 'lt_xbk/lt_xbk_disappear.mp3')
    files.sound('lt_xbk_move')
  },
} satisfies GameInfo
