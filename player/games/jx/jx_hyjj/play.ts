import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  target: number
  layer: {
    scene: { actors: { x: number; y: number; frame?: unknown }[] }
    files: { frame(key: string): unknown }
  }
}

/** Clicks the target whenever it appears, or everything else. */
async function play(player: Player, wanted: boolean) {
  await player.run(3000)
  while (!(await player.state(({ game_paused }) => game_paused))) {
    const picture = await player.game(({ target, layer }: Game) => {
      const { x, y, frame } = layer.scene.actors.at(-1)!
      const index = Array.from({ length: 15 }, (_, k) => k).find(k => frame === layer.files.frame(`jx_hyjj_item${k}`))
      return index === undefined ? undefined : { x, y, isTarget: index === target }
    })
    if (picture?.isTarget === wanted) await player.press(picture)
    await player.run(1000)
  }
}

export default {
  win: player => play(player, true),
  lose: player => play(player, false),
  won: { right: 3, wrong: 0, target: 3, score: 375 },
  lost: { right: 0, wrong: 3, target: 3, score: 0 },
} satisfies Play
