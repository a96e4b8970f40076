import { expect, test } from 'vitest'
import { type Direction, Keys, swipe } from './directions.ts'

const codes = { left: 'ArrowLeft', right: 'ArrowRight', up: 'ArrowUp', down: 'ArrowDown' }

/** Which key acts on each step. `steps` name the keys that are down. */
function play(keys: Set<string>, arrows: Keys<Direction>, steps: string[]) {
  const acts = steps.map(down => {
    keys.clear()
    for (const key of down.split(' ')) keys.add(`Arrow${key}`)
    return arrows.next().acts ?? '-'
  })
  return acts.join(' ')
}

test('a key acts once a press, and two keys one after the other', () => {
  const keys = new Set<string>()
  const steps = ['Up', 'Up', '', 'Up', 'Up Right Left', 'Up Right Left', 'Up Right Left']
  expect(play(keys, new Keys(keys, codes), steps)).toBe('up - - up left right -')
})

test('a key that went down too early must be let go before it acts', () => {
  const keys = new Set(['ArrowUp'])
  const arrows = new Keys(keys, codes)
  arrows.spend()
  expect(play(keys, arrows, ['Up', 'Up', '', 'Up'])).toBe('- - - up')
})

test('a key that went down while the game was busy acts afterwards, if it is still held', () => {
  const keys = new Set(['ArrowUp'])
  const arrows = new Keys(keys, codes)
  arrows.next()
  for (const down of [[], ['ArrowUp']]) {
    keys.clear()
    for (const key of down) keys.add(key)
    expect(arrows.next(true).acts).toBeUndefined()
  }
  expect(arrows.next().acts).toBe('up')
})

test('keys that steer act for as long as they are held', () => {
  const keys = new Set<string>()
  const arrows = new Keys(keys, codes, { order: ['up', 'left', 'down', 'right'], held: ['left', 'right'] })
  expect(play(keys, arrows, ['Left', 'Left', 'Left Up', 'Left Up', ''])).toBe('left left up left -')
})

test.each([
  [59, 59, undefined],
  [-60, 0, 'left'],
  [0, 60, 'down'],
  [100, -100, 'up'],
  [100, 100, 'right'],
  [-100, -100, 'left'],
  [-100, 100, 'down'],
])('a finger that goes %i to the right and %i down: %s', (right, down, direction) => {
  expect(swipe(right, down, 60)).toBe(direction)
})

test('if only steep swipes count as up, a finger that goes up askew makes none', () => {
  expect([0, 20, 40, 120].map(right => swipe(right, -100, 60, 30))).toEqual(['up', 'up', undefined, 'right'])
})
