import { expect, test } from 'vitest'
import type { Actor } from '../../stage/actor.ts'
import type { DragRules } from '../../stage/input.ts'
import type { Scope } from '../../stage/scope.ts'
import { dragToPlace } from './drag-to-place.ts'

test.each([
  ['near a place', { x: 109, y: 91 }, 'landed 1', { x: 109, y: 91 }],
  ['just too far across', { x: 110, y: 100 }, 'missed', { x: 5, y: 6 }],
  ['just too far down', { x: 100, y: 90 }, 'missed', { x: 5, y: 6 }],
  ['where it stood', { x: 5, y: 6 }, 'missed', { x: 5, y: 6 }],
])('an actor dropped %s lands or goes home', (_, to, outcome, ends) => {
  const actor = { x: 5, y: 6 } as Actor
  let rules: DragRules = {}
  const scope = { drag: (_: Actor, given: DragRules) => (rules = given) } as unknown as Scope
  const places = [
    { x: 300, y: 100 },
    { x: 100, y: 100 },
  ]
  const happened: string[] = []
  dragToPlace(scope, actor, {
    places: () => places,
    near: 10,
    landed: place => happened.push(`landed ${places.indexOf(place)}`),
    missed: () => happened.push('missed'),
  })
  Object.assign(actor, to)
  rules.drop?.({ ...to, by: 'mouse', button: 0 })
  expect(happened).toEqual([outcome])
  expect(actor).toEqual(ends)
})
