import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  word: string
  found: number
  bubbles: { whole: { x: number; y: number; onStage: boolean }; letter: { text: string } }[]
  round: { live: boolean }
}

/** Where the bubbles with the word's next letter and with its last letter are. */
const look = (player: Player) =>
  player.game(({ word, found, bubbles, round }: Game) => {
    const [next, last] = [word[found], word.at(-1)].map(wanted => {
      const bubble = bubbles.find(({ whole, letter }) => whole.onStage && letter.text === wanted)
      return bubble && { x: bubble.whole.x, y: bubble.whole.y }
    })
    return { live: round.live, next, last }
  })

export default {
  async win(player) {
    for (let now = await look(player); now.live; now = await look(player)) {
      if (now.next) await player.press(now.next)
      await player.run(200)
    }
  },
  async lose(player) {
    const { next, last } = await look(player)
    await player.press(last!)
    await player.press(next!)
    // Clicks again while the bubble with the next letter is still bursting.
    await player.press(last!)
    await player.run(90_000)
  },
  won: { right: 33, wrong: 0, target: 33, score: 660 },
  lost: { right: 1, wrong: 2, target: 33, score: 20 },
  eyes: game => {
    const letters = game.bubbles.map(({ letter }: { letter: unknown }) => letter)
    const seenBy = (eye: string) => letters.filter((letter: { eye: string }) => letter.eye === eye)
    return { left: seenBy('left'), right: seenBy('right'), both: [game.duck] }
  },
} satisfies Play
