import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Group, Sprite } from '../../../stage/actor.ts'

interface Game {
  parts: { whole: Group; cover: Sprite }[]
}

/** Places pieces from the top of the heap on, where the last ones lie. */
async function lay(player: Player, count: number) {
  const parts = await player.game(({ parts }: Game) =>
    parts.map(({ whole: { x, y, angle }, cover }) => ({ at: { x, y }, angle, cover: { x: cover.x, y: cover.y } })),
  )
  for (const { at, angle, cover } of parts.reverse().slice(0, count)) {
    for (let turn = angle; turn % 360; turn += 90) await player.press(at)
    await player.drag(at, cover)
  }
}

export default {
  win: player => lay(player, 16),
  async lose(player) {
    await lay(player, 3)
    await player.run(240_000)
  },
  won: { right: 16, target: 16, score: 880 },
  lost: { right: 3, target: 16, score: 165 },
} satisfies Play
