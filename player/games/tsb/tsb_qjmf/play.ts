import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  spiders: { letter: { text: string } }[]
  round: { live: boolean }
}

const look = (player: Player) =>
  player.game(({ spiders, round }: Game) => ({ live: round.live, letter: spiders[0]?.letter.text }))

async function type(player: Player, code: string) {
  await player.page.keyboard.down(code)
  await player.run(50)
  await player.page.keyboard.up(code)
  await player.run(50)
}

export default {
  async win(player) {
    for (let now = await look(player); now.live; now = await look(player)) {
      if (now.letter) {
        await type(player, `Key${now.letter}`)
        await type(player, 'Space')
      }
      await player.run(900)
    }
  },
  async lose(player) {
    // The space bar answers nothing if no letter was typed before.
    await type(player, 'Space')
    while ((await look(player)).live) await player.run(5000)
  },
  won: { right: 15, wrong: 0, miss: 0, target: 11, score: 450 },
  lost: { right: 0, wrong: 0, miss: 5, target: 11, score: 0 },
  eyes: game => {
    const [left, right] = ['left', 'right'].map(eye => game.addSpider(eye))
    left.whole.x = right.whole.x + right.body.width
    return { left: [left.letter], right: [right.letter], both: [left.body] }
  },
} satisfies Play
