import { expect, it } from 'vitest'
import type { Recipe } from '../../core/loginRecord.ts'
import { openWindow } from '../../core/testing.ts'

openWindow()
const { preparation } = await import('./prescription.ts')

it.each([
  [1, 'LEFT', 0, 'LEFT'],
  [1, 'RIGHT', 0, 'RIGHT'],
  [9, 'RIGHT_THEN_LEFT', 1, 'RIGHT'],
  [2, 'BOTH', 0, 'NORMAL'],
  [3, 'BOTH', 0, 'REDBLUE'],
  [6, 'LEFT', 1, 'POLAR'],
  [4, 'BOTH', 2, 'NORMAL'],
] as const)(
  'for training type %i of the eye "%s" in 3-D mode %i the patient prepares for %s',
  (type, eye, mode, prepare) => {
    const content = { train_type: type, train_eye: eye } as Recipe['content']
    expect(preparation(content, mode)).toBe(prepare)
  },
)
