import type { Play } from '../../../../test/play.ts'

interface Game {
  knob: { x: number; y: number }
  width: number
}

export default {
  // The slider takes eleven seconds to appear.
  async win(player) {
    await player.run(11_200)
    for (let attempt = 0; attempt < 3; attempt++) {
      const { x, y, width } = await player.game(({ knob: { x, y }, width }: Game) => ({ x, y, width }))
      await player.drag({ x, y }, { x: x + width / 4, y })
      await player.page.keyboard.down('Space')
      await player.run(50)
      await player.page.keyboard.up('Space')
      await player.run(50)
    }
  },
  won: { finish: 3, target: 3, score: 1000 },
  eyes: ({ picture }) => ({ left: [picture.leftEye], right: [picture.rightEye], both: [], inColour: true }),
} satisfies Play
