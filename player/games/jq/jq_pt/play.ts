import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'

interface Game {
  parts: { sprite: Point; home: Point }[]
  at(across: number, down: number): Point
}

/** Chooses the first photo, and gives its pieces: those on top of the heap first. */
async function parts(player: Player) {
  await player.press(await player.game((game: Game) => game.at(-300, 300)))
  const all = await player.game(({ parts }: Game) =>
    parts.map(({ sprite, home }) => ({ sprite: { x: sprite.x, y: sprite.y }, home })),
  )
  return all.reverse()
}

/** Drags pieces so that the photo's left upper corner lies at `corner`. */
async function lay(player: Player, all: Awaited<ReturnType<typeof parts>>, corner: Point) {
  for (const { sprite, home } of all) await player.drag(sprite, { x: corner.x + home.x, y: corner.y + home.y })
}

export default {
  /** Drops the bottom right piece first, into the left upper corner: the game moves it, to make room for the others. */
  async win(player) {
    const [first, ...others] = await parts(player)
    await player.drag(first.sprite, await player.game((game: Game) => game.at(-440, 164)))
    const laid = await player.game(({ parts }: Game) => ({ x: parts.at(-1)!.sprite.x, y: parts.at(-1)!.sprite.y }))
    await lay(player, others, { x: laid.x - first.home.x, y: laid.y - first.home.y })
  },
  /** Drops the third piece beside its place, where it doesn't join the others, and lets time run out. */
  async lose(player) {
    const [first, second, third] = await parts(player)
    const { x, y } = await player.game((game: Game) => game.at(-470, 180))
    await lay(player, [first, second], { x, y })
    await lay(player, [third], { x: x + 60, y })
    await player.run(30_000)
  },
  won: { right: 4, target: 4, score: 171 },
  lost: { right: 2, target: 4, score: 57 },
} satisfies Play
