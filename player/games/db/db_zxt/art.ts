import { scoreboard } from '../../../../art/boards.ts'
import type { Art } from '../../../../art/drawing.ts'
import { letterArt } from '../../shared/letters.art.ts'
import { numberEnds } from './measures.ts'

export default {
  ...letterArt('db_zxt', 2),
  'db_zxt/db_zxt_scoreboard.png': scoreboard({ width: 447, height: 63, scale: 2 }, [
    { icon: 'bar-chart', right: numberEnds.level },
    { icon: 'magnifying-glass-tilted-left', right: numberEnds.rest },
    { icon: 'star', right: numberEnds.score },
  ]),
} satisfies Art
