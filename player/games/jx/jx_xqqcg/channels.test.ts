import { expect, test } from 'vitest'
import type { Art, Data } from '../../../../art/drawing.ts'
import type { Outlines } from '../../../stage/files.ts'
import { disc, type Figure, touch } from '../../shared/outlines.ts'
import art from './art.ts'
import { START } from './channels.ts'
import { middleOf } from './play.ts'

const file = (art as Art)['jx_xqqcg/map2/jx_xqqcg2.json'] as Data
const walls = file.value() as Outlines
/** In pixels of the map: the ball's radius, and how far an unsteady hand strays. */
const [RADIUS, STRAY] = [13, 10]

test.each([1, 2, 3, 4, 5, 6, 7])('an unsteady hand gets the ball up channel %i', map => {
  const parts = walls[`jx_xqqcg2${map}`].map(({ shape }) =>
    Array.from({ length: shape.length / 2 }, (_, i) => ({ x: shape[2 * i], y: shape[2 * i + 1] })),
  )
  const channel: Figure = { parts }
  let last = { x: START.x, y: START.y }
  for (let y = START.y; y > 0; y -= 6) {
    const ball = { x: middleOf(map, y) + STRAY * Math.sin(y / 50), y }
    expect(touch(disc(ball, RADIUS), channel, { x: ball.x - last.x, y: ball.y - last.y })).toBe(false)
    last = ball
  }
})
