import { expect, test } from 'vitest'
import { words } from './words.ts'

test.each([3, 4, 5, 6, 7])('there are sixty different words of %i letters', letters => {
  const list = words[letters - 3].filter(word => /^[A-Z]+$/.test(word) && word.length === letters)
  expect(new Set(list).size).toBe(60)
})
