import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Sprite } from '../../../stage/actor.ts'
import { buttons } from './measures.ts'

interface Game {
  layer: { scene: { actors: Sprite[] } }
  model: Sprite[]
  answer: Sprite[]
}

/** Where the colour of each square is dragged from, and to. */
const moves = (player: Player) =>
  player.game(({ layer, model, answer }: Game) =>
    model.map((square, k) => {
      const colour = layer.scene.actors.filter(({ frame }) => frame === square.frame).at(-1)!
      return {
        from: { x: colour.centerX, y: colour.centerY },
        to: { x: answer[k].centerX, y: answer[k].centerY },
      }
    }),
  )

async function press(player: Player, button: 'submit' | 'clear') {
  const { width, height } = await player.state(({ game }) => ({ width: game!.width, height: game!.height }))
  const [across, down] = buttons[button]
  await player.press({ x: width / 2 + (across * height) / 768, y: (down * height) / 768 })
}

export default {
  /** Also drops a colour on a wrong square, where the next replaces it, and one beside the squares, in vain. */
  async win(player) {
    const all = await moves(player)
    await player.drag(all[0].from, all[1].to)
    for (const { from, to } of all) await player.drag(from, to)
    await player.drag(all[0].from, { x: all[0].to.x - 60, y: all[0].to.y })
    await press(player, 'submit')
  },
  async lose(player) {
    const all = await moves(player)
    for (const { from, to } of all) await player.drag(from, to)
    await press(player, 'clear')
    for (const { from, to } of all.slice(1)) await player.drag(from, to)
    await press(player, 'submit')
  },
  won: { right: 4, target: 4, score: 220 },
  lost: { right: 3, target: 4, score: 165 },
} satisfies Play
