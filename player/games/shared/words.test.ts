import { expect, it } from 'vitest'
import { words } from './words.ts'

it('has thirty words of the right length for each precision', () => {
  for (const [k, list] of words.entries()) {
    expect(list).toHaveLength(30)
    expect(list.filter(word => !/^[a-z]+$/.test(word) || word.length !== k + 3)).toEqual([])
  }
})
