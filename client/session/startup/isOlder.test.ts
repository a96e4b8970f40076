import { expect, test } from 'vitest'
import { isOlder } from './isOlder.ts'

test.each([
  ['3.0.2', '3.0.3', true],
  ['3.0.9', '3.0.10', true],
  ['3.0.10', '3.0.9', false],
  ['3.1.0', '3.0.9', false],
  ['3.0.3', '3.0.3', false],
  ['3.0', '3.0.1', false],
  ['1.0.240105', '1.0.240301', true],
])('%s is older than %s: %s', (a, b, older) => expect(isOlder(a, b)).toBe(older))
