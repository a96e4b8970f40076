import type { Player } from '../../../test/player.ts'
import type { Point } from '../../stage/actor.ts'
import type { Cell } from './honeycomb.ts'

interface Ball {
  kind: number
}

/** The private parts of a game with a `BubbleShooter` that its test looks at. */
interface Game {
  shooter: {
    ball: Ball
    rules: { muzzle: Point; speed: number }
    advance(shot: Point, speed: Point): Cell | undefined
    comb: {
      cells: Map<Ball, Cell>
      connected(from: Ball[], counts: (ball: Ball) => boolean): Set<Ball>
      hang(ball: Ball, cell: Cell): { burst: Ball[]; fallen: Ball[] }
    }
  }
}

/** For angles from -60° to 60°: how many balls the next shot clears, and how many of its kind then hang together. */
export const tryShots = (player: Player) =>
  player.game(({ shooter }: Game) => {
    const { comb, ball, rules } = shooter
    const { cells } = comb
    return Array.from({ length: 121 }, (_, k) => {
      const angle = k - 60
      const turn = (angle * Math.PI) / 180
      const way = rules.speed / 60
      const speed = { x: way * Math.sin(turn), y: -way * Math.cos(turn) }
      const towards = { x: rules.muzzle.x + 20 * speed.x, y: rules.muzzle.y + 20 * speed.y }
      const shot = { ...rules.muzzle }
      let cell: Cell | undefined
      while (!cell) cell = shooter.advance(shot, speed)

      comb.cells = new Map(cells).set(ball, cell)
      const together = comb.connected([ball], ({ kind }) => kind === ball.kind).size
      const { burst, fallen } = comb.hang(ball, cell)
      comb.cells = cells
      return { angle, towards, gone: burst.length + fallen.length, together, row: cell[1] }
    })
  })

type Shot = Awaited<ReturnType<typeof tryShots>>[number]

/** The shot that clears most balls; of equal shots, the one that joins most balls of its kind. */
export const best = (shots: Shot[]) => highest(shots, ({ gone, together }) => gone * 100 + together)

/** The shot that clears least, and ends lowest. */
export const worst = (shots: Shot[]) => highest(shots, ({ gone, row }) => row - gone * 100)

const highest = (shots: Shot[], worth: (shot: Shot) => number) =>
  shots.reduce((found, shot) => (worth(shot) > worth(found) ? shot : found))
