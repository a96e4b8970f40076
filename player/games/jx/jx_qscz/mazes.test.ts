import { expect, test } from 'vitest'
import type { Point } from '../../../stage/actor.ts'
import { mazes, plan } from './mazes.ts'
import { pull } from './rope.ts'

/** Ways through each maze, one to each of its ends, in units of the mazes. */
const ways: Record<string, [x: number, y: number][][]> = {
  'Free Play': [[[520, 270]]],
  Pipelines: [
    [
      [40, 260],
      [40, 190],
      [510, 190],
      [510, 115],
      [40, 115],
      [40, 40],
      [520, 40],
    ],
  ],
  'Flat Out': [
    [
      [15, 20],
      [15, 280],
      [520, 270],
    ],
  ],
  'Straighten Up': [
    [
      [20, 270],
      [20, 285],
      [240, 285],
      [240, 15],
      [500, 15],
      [430, 270],
    ],
  ],
  Egypt: [
    [
      [60, 265],
      [50, 200],
      [230, 40],
      [250, 30],
    ],
    [
      [490, 265],
      [500, 200],
      [310, 40],
      [300, 30],
    ],
  ],
  Coaster: [
    [
      [40, 115],
      [120, 115],
      [120, 255],
      [190, 255],
      [190, 115],
      [260, 115],
      [260, 255],
      [330, 255],
      [330, 115],
      [400, 115],
      [400, 255],
      [505, 255],
      [505, 40],
      [30, 30],
    ],
  ],
  'Zig Zag': [
    [
      [135, 45],
      [245, 75],
      [355, 45],
      [500, 60],
      [500, 160],
      [435, 165],
      [335, 135],
      [235, 165],
      [135, 135],
      [50, 140],
      [50, 240],
      [185, 255],
      [295, 225],
      [405, 255],
      [500, 260],
    ],
  ],
  Tower: [
    [
      [35, 265],
      [35, 205],
      [140, 205],
      [140, 145],
      [35, 145],
      [35, 85],
      [140, 85],
      [140, 30],
      [30, 30],
    ],
    [
      [345, 265],
      [345, 205],
      [210, 205],
      [210, 145],
      [345, 145],
      [345, 85],
      [210, 85],
      [210, 30],
      [280, 30],
    ],
    [
      [515, 265],
      [515, 205],
      [410, 205],
      [410, 145],
      [515, 145],
      [515, 85],
      [410, 85],
      [410, 30],
      [520, 30],
    ],
  ],
  // Not along the middle of the passages: the rope cuts the corners, and would touch the walls there.
  Equator: [
    [
      [470, 264],
      [534, 264],
      [534, 186],
      [470, 186],
      [80, 214],
      [16, 214],
      [16, 136],
      [80, 136],
      [470, 164],
      [534, 164],
      [534, 86],
      [470, 86],
      [80, 114],
      [16, 114],
      [16, 35],
      [520, 50],
    ],
  ],
  'Two in One': [
    [
      [515, 45],
      [450, 45],
      [450, 255],
      [380, 255],
      [380, 45],
      [35, 35],
      [35, 265],
      [225, 265],
      [225, 100],
      [160, 100],
      [160, 150],
      [140, 150],
    ],
  ],
  'Find an Opening': [
    [
      [35, 270],
      [515, 270],
      [515, 155],
      [455, 155],
      [455, 220],
      [95, 220],
      [95, 165],
      [280, 160],
      [280, 170],
    ],
  ],
  'Cross Hatch': [
    [
      [45, 55],
      [125, 55],
      [125, 250],
      [200, 250],
      [200, 55],
      [275, 55],
      [275, 250],
      [350, 250],
      [350, 55],
      [425, 55],
      [425, 250],
      [505, 250],
      [520, 150],
    ],
  ],
  Boomerangle: [
    [
      [40, 40],
      [450, 110],
      [490, 110],
      [490, 190],
      [450, 190],
      [40, 260],
      [30, 270],
    ],
  ],
}

/** A unit of the mazes in design pixels. */
const UNIT = 1.5
/** How far an unsteady hand strays from its way, in design pixels. */
const STRAY = 5
/** How far the hand goes in a step, in design pixels. */
const STEP = 4

test.each(mazes)('an unsteady hand gets the rope through "$name" to every end', maze => {
  const { walls, start, ends } = plan(maze, units => Math.round(UNIT * units))
  const isWall = ({ x, y }: Point) =>
    walls.some(({ left, right, top, bottom }) => x >= left && x <= right && y >= top && y <= bottom)
  for (const [k, way] of ways[maze.name].entries()) {
    const rope = Array.from({ length: 75 }, () => ({ ...start }))
    let steps = 0
    let from = start
    for (const to of way.map(([x, y]) => ({ x: UNIT * x, y: UNIT * y }))) {
      const length = Math.hypot(to.x - from.x, to.y - from.y)
      for (let gone = 0; gone < length; gone += STEP) {
        steps++
        const head = {
          x: from.x + ((to.x - from.x) * gone) / length + STRAY * Math.sin(steps / 9),
          y: from.y + ((to.y - from.y) * gone) / length + STRAY * Math.sin(steps / 7),
        }
        expect(pull(rope, head, 5, isWall)).toBeUndefined()
      }
      from = to
    }
    expect(Math.hypot(from.x - ends[k].x, from.y - ends[k].y)).toBeLessThan(10 * UNIT)
  }
})
