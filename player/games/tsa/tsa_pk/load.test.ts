import { expect, it } from 'vitest'
import { loader } from './load.ts'
import { way } from './measures.ts'

const load = (bombEvery: number[], stretches: number) => {
  const next = loader({ bombEvery, mostApples: 5 })
  return Array.from({ length: stretches }, next)
}

it('the runner has room to land between two bombs', () => {
  const bombs = load([1], 3000).map(({ bomb }, stretch) => stretch * way.length + bomb!)
  const gaps = bombs.slice(1).map((bomb, k) => bomb - bombs[k])
  expect(Math.min(...gaps)).toBeGreaterThanOrEqual(700)
})

it('the runner has time to jump the first bomb after the start', () => {
  const first = Array.from({ length: 300 }, () => load([1], 1)[0].bomb!)
  expect(Math.min(...first)).toBeGreaterThan(500)
})

it('one of every two stretches has a bomb', () => {
  const stretches = load([2], 100)
  for (let k = 0; k < 100; k += 2) expect(stretches.slice(k, k + 2).filter(({ bomb }) => bomb)).toHaveLength(1)
})
