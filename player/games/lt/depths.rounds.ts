import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../test/player.ts'
import { prescription } from '../../../test/prescriptions.ts'
import { test } from '../../../test/without-browser/page.ts'

/** Whether a thing's `apart` grows with its `level` (1) or shrinks (-1). Each game has its own way. */
const directions = {
  lt_zyj: { glasses: -1, halves: -1 },
  lt_zpp: { glasses: -1, halves: 1 },
  lt_ejltszpd: { glasses: 1, halves: -1 },
  lt_jsg: { glasses: -1, halves: 1 },
  lt_skgw: { glasses: -1, halves: 1 },
  lt_jsguan: { glasses: -1, halves: -1 },
  lt_llk: { glasses: -1, halves: 1 },
  lt_lq: { glasses: -1, halves: 1 },
  lt_ppl: { glasses: -1, halves: 1 },
  lt_xbk: { glasses: -1, halves: -1 },
  lt_tq: { glasses: -1, halves: -1 },
  lt_xq: { glasses: -1, halves: 1 },
  lt_zjqe: { glasses: -1, halves: -1 },
  lt_xggh: { glasses: -1, halves: 1 },
}

interface Thing {
  level?: number
  /** The thing's level, in games whose things differ only in depth. */
  kind?: number
  apart: number
  actors?: Thing[]
}

interface Game {
  layer: { scene: Thing }
}

test.use(smallScreen)

for (const [game, direction] of Object.entries(directions)) {
  for (const [game_3d, mode] of (['glasses', 'halves'] as const).entries()) {
    test(`${game} with ${mode}: from depth to depth images move in the game's own direction`, async ({ page }) => {
      const player = await Player.start(page, { ...prescription(game), game_3d })
      const [lowest, highest] = await player.game(({ layer }: Game) => {
        const allIn = ({ actors = [] }: Thing): Thing[] => actors.flatMap(actor => [actor, ...allIn(actor)])
        const levelOf = ({ level, kind }: Thing) => level ?? kind
        const things = allIn(layer.scene).filter(thing => levelOf(thing) !== undefined)
        things.sort((a, b) => levelOf(a)! - levelOf(b)!)
        return [things[0].apart, things[things.length - 1].apart]
      })
      expect(Math.sign(highest - lowest)).toBe(direction[mode])
    })
  }
}
