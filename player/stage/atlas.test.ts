import { expect, test } from 'vitest'
import { framesOf, type PackedFrame } from './atlas.ts'

test.each([
  [
    ['cats/cat10.png', 'cats/cat2.png', 'cats/cat1.png'],
    ['cat1', 'cat2', 'cat10'],
  ],
  [
    ['10.PNG', '11.PNG', '08.PNG', '09.PNG'],
    ['08', '09', '10', '11'],
  ],
  [
    ['red/1.png', 'blue/1.png'],
    ['blue/1', 'red/1'],
  ],
  [
    ['Shape10 instance 10000', 'Shape2 instance 10000', 'Mr. Shape'],
    ['Mr. Shape', 'Shape2 instance 10000', 'Shape10 instance 10000'],
  ],
])('frames that a packer calls %j are named and sorted as %j', (names, short) => {
  const frames = Object.fromEntries(names.map(name => [name, {} as PackedFrame]))
  expect(framesOf({ frames }).map(({ name }) => name)).toEqual(short)
})
