import type { Play } from '../../../../test/play.ts'
import { drawing } from '../copy-drawing/copy-drawing.play.ts'

export default {
  ...drawing,
  eyes: game => {
    const [panel, grid, modelGrid] = game.layer.scene.actors
    return { left: [grid, modelGrid], right: [game.model], both: [panel, game.layer.scene.actors.at(-1)] }
  },
} satisfies Play
