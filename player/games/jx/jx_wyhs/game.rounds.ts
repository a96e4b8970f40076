import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import type { Actor } from '../../../stage/actor.ts'
import type { Outlines } from '../../../stage/files.ts'
import type { Frame } from '../../../stage/frame.ts'
import type { Figure } from '../../shared/outlines.ts'

interface Files {
  sheets: Map<string, Frame[]>
  values: Map<string, Outlines>
}

/** Makes pictures as small as clinics have them for touch devices. */
function useSmallerArt(hasOutline: boolean) {
  const { sheets, values } = (globalThis as unknown as { LMV: { game: { files: Files } } }).LMV.game.files
  const share = 304 / 427
  for (const [key, [frame, ...others]] of sheets) {
    if (others.length || !key.startsWith('jx_wyhs')) continue
    const { scale, width, height } = frame
    sheets.set(key, [{ ...frame, scale: share * scale, width: share * width, height: share * height }])
  }
  if (!hasOutline) return
  for (const parts of Object.values(values.get('jx_wyhs_bottle')!)) {
    for (const part of parts) part.shape = part.shape.map(length => share * length)
  }
}

interface Game {
  bottle: Actor
  glass: Figure
}

test.use(smallScreen)

for (const hasOutline of [true, false])
  test(`jx_wyhs: a smaller picture of the bottle catches stones where it’s seen, with ${hasOutline ? 'its own' : 'our'} outline`, async ({
    page,
  }) => {
    const player = await Player.start(page, prescription('jx_wyhs', 'jx_wyhs'), { fps: 1 })
    await player.frame.evaluate(`(${useSmallerArt})(${hasOutline})`)
    await player.choose(1)
    const { lowest, bottom } = await player.game(({ bottle, glass }: Game) => ({
      lowest: Math.max(...glass.parts.flat().map(({ y }) => y)),
      bottom: bottle.bottom,
    }))
    expect(Math.abs(lowest - bottom)).toBeLessThan(5)
  })
