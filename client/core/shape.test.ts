import { expect, test } from 'vitest'
import { shape } from './shape.ts'

const none = Number.NaN

test.each([
  ['1,980.50', 1980.5],
  ['-1,234,567', -1234567],
  ['0', 0],
  [true, 1],
  [false, 0],
  ['1.0', 1],
  ['2024-01-09 14:00:00.500', new Date(2024, 0, 9, 14).getTime() / 1000],
  [1704787200500, 1704787200],
  // Values that could mean several numbers, or none.
  ['1,2', 7],
  ['12,34', 7],
  ['1,2345', 7],
  ['12 eggs', 7],
  ['2024-01-99', 7],
  [' ', 7],
  [null, 7],
])('%o is read as the number %d, where 7 stands for none', (value, number) => {
  expect(shape(value, 7)).toBe(number)
})

test.each([true, 1, 'true', '1', '1.0'])('%o is yes', value => expect(shape(value, false)).toBe(true))
test.each([false, 0, 'false', '0', '', null, 2])('%o is no', value => expect(shape(value, true)).toBe(false))

test.each([false, true, '', null])('%o is no time', value => {
  expect(shape(value, none)).toBe(none)
})

test('only fields that the form names are taken over; one without a type stays as it came', () => {
  const form = { name: '', days: {} as Record<string, unknown>, rest: undefined as unknown }
  const sent = { name: 7, days: { 20240307: [1] }, rest: ['a', null], more: 'b' }
  expect(shape(sent, form)).toEqual({ name: '7', days: { 20240307: [1] }, rest: ['a', null] })
})
