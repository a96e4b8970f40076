import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { edgeAt } from './keys.ts'

interface Game {
  melody: number[]
  width: number
  height: number
}

/** Listens, then repeats the melody, with its last two notes exchanged if it shall be wrong. */
async function play(player: Player, isRight: boolean) {
  await player.run(3700)
  const { melody, width, height } = await player.game(({ melody, width, height }: Game) => ({ melody, width, height }))
  const at = (across: number, down: number) => ({
    x: width / 2 + ((across - 512) * height) / 768,
    y: (down * height) / 768,
  })
  const [first, second, third] = melody
  for (const key of isRight ? melody : [first, third, second]) {
    await player.press(at((edgeAt(key, 620) + edgeAt(key + 1, 620)) / 2, 620))
  }
  return () => player.press(at(512, 560))
}

export default {
  /** Also presses beside the keys, which changes nothing. */
  async win(player) {
    const goOn = await play(player, false)
    await player.run(4000)
    await goOn()
    for (let k = 0; k < 3; k++) {
      await player.press({ x: 100, y: 300 })
      await play(player, true)
      await player.run(3200)
    }
  },
  async lose(player) {
    for (let k = 0; k < 2; k++) {
      const goOn = await play(player, false)
      await player.run(400)
      await goOn()
    }
  },
  async show(player) {
    for (;;) {
      await play(player, true)
      await player.run(3200)
    }
  },
  won: { right: 10, wrong: 2, target: 9, c_right: 9, score: 240 },
  lost: { right: 2, wrong: 4, target: 9, c_right: 1, score: 0 },
} satisfies Play
