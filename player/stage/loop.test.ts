import { afterEach, expect, test, vi } from 'vitest'
import { Loop, STEP } from './loop.ts'

afterEach(() => vi.unstubAllGlobals())

/** A loop on a display of its own. `played` is the time that its steps add up to. */
function start() {
  let now = 0
  let frame = (_time: number) => {}
  vi.stubGlobal('performance', { now: () => now })
  vi.stubGlobal('requestAnimationFrame', (next: typeof frame) => (frame = next))
  const played = { ms: 0 }
  const loop = new Loop(
    () => (played.ms += STEP),
    () => {},
  )
  const pass = (ms: number) => (now += ms)
  const show = (ms: number) => frame(pass(ms))
  return { loop, played, pass, show }
}

test.each([
  ['on an ordinary display all time counts', 16, 1],
  ['on a slow computer all time counts, too', 200, 1],
  ['on a far slower computer most of the time counts', 300, 250 / 300],
])('%s', (_, gap, share) => {
  const { played, show } = start()
  show(gap)
  const before = played.ms
  for (let i = 0; i < 30; i++) show(gap)
  expect(Math.abs(played.ms - before - 30 * gap * share)).toBeLessThan(STEP)
})

test.each([300, 1900, 60_000])('after a single halt of %i ms the game goes on where it was', halt => {
  const { played, show } = start()
  for (const gap of [STEP, halt, STEP]) show(gap)
  expect(played.ms).toBeCloseTo(2 * STEP)
})

test.each([100, 1000, 60_000])('%i ms with a hidden window or an open menu do not count', away => {
  const { loop, played, pass, show } = start()
  for (const reason of ['hidden', 'menu']) loop.pause(reason)
  pass(away)
  loop.resume('hidden')
  pass(away)
  loop.resume('menu')
  show(16)
  expect(played.ms).toBeCloseTo(STEP)
})
