import { afterEach, expect, test } from 'vitest'
import { LMV } from '../../core/lmv.ts'
import { eyeShareByRound } from './eye-share.ts'

afterEach(() => {
  LMV.bad_eye = 0
})

const deal = (next: () => string, count: number) => Array.from({ length: count }, () => next()[0]).join('')

test.each([
  [1, 'llrll', 'llrll'],
  [2, 'rrlrr', 'rrlrr'],
])('the weaker eye, %i, gets two of three things in each round', (weaker, first, second) => {
  LMV.bad_eye = weaker
  const shareOut = eyeShareByRound()
  expect([deal(shareOut(), 5), deal(shareOut(), 5)]).toEqual([first, second])
})

test('equal eyes take turns from one round to the next', () => {
  const shareOut = eyeShareByRound()
  expect(deal(shareOut(), 5) + deal(shareOut(), 5)).toMatch(/^(lr){5}$|^(rl){5}$/)
})
