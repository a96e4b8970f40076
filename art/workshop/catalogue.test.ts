import { expect, it } from 'vitest'
import { takeStock } from './catalogue.ts'

it('has a drawing for every file that a game or the page can ask for, in one size', async () => {
  const { faults } = await takeStock()
  expect([...faults].map(([file, fault]) => `${file} ${fault}`)).toEqual([])
})
