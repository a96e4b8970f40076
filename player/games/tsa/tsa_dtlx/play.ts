import type { Play } from '../../../../test/play.ts'
import { drawing } from '../copy-drawing/copy-drawing.play.ts'

export default {
  ...drawing,
  eyes: game => {
    const [panel, grid, modelGrid] = game.layer.scene.actors
    // The right eye sees the model if each eye has a half of the screen, else the left eye does.
    return game.layer.halves
      ? { left: [], right: [grid, modelGrid, game.model], both: [panel] }
      : { left: [game.model], right: [grid, modelGrid], both: [panel] }
  },
} satisfies Play
