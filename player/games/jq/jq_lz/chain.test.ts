import { expect, test } from 'vitest'
import { type Bead, closeUp, creep, matches, SPACING } from './chain.ts'

const chain = (colours: string, apart = SPACING): Bead[] =>
  [...colours].map((colour, k) => ({ colour: Number(colour), place: 100 + apart * (colours.length - 1 - k) }))

test.each([
  ['31244131', ''],
  ['312444131', '444'],
  ['3331222244', '3332222'],
  ['1111', '1111'],
])('a chain %s loses "%s"', (colours, gone) => {
  expect(
    matches(chain(colours))
      .map(({ colour }) => colour)
      .join(''),
  ).toBe(gone)
})

test('beads end at equal distances, also if another one is put in while the chain closes up', () => {
  const beads = chain('312444131', 10.5)
  const left = beads.filter(({ colour }) => colour !== 4)
  closeUp(left)
  creep(left, 50, 20, 2000)
  left.splice(2, 0, { colour: 2, place: left[2].place })
  closeUp(left)
  creep(left, 60, 20, 2000)
  creep(left, 60, 20, 2000)
  const places = left.map(({ place }) => place)
  for (const [k, place] of places.slice(1).entries()) expect(places[k] - place).toBeCloseTo(SPACING)
})
