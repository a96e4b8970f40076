import { expect, it } from 'vitest'
import { speak, speechRate } from './speak.ts'

it('reads words out', async () => {
  const samples = await speak('elephant.')
  expect(samples.length / speechRate).toBeCloseTo(1, 0)
  expect(Math.max(...samples)).toBeGreaterThan(0.1)
  expect(await speak('elephant.')).toEqual(samples)
})
