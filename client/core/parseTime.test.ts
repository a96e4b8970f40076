import { expect, test } from 'vitest'
import { parseTime } from './parseTime.ts'

const time = new Date(2024, 0, 5, 8, 3, 9)

test.each([
  ['a date', time, undefined, '2024-01-05 08:03:09'],
  ['seconds', time.getTime() / 1000, undefined, '2024-01-05 08:03:09'],
  ['digits from the service', String(time.getTime() / 1000), '{y}年{m}月{d}日', '2024年01月05日'],
  ['an empty text', '', undefined, ''],
  ['a word', 'soon', undefined, ''],
  ['milliseconds', time.getTime(), '{h}:{i} 周{a}', '08:03 周五'],
])('parseTime writes %s as a time, or as nothing if it is none', (_, value, format, text) => {
  expect(parseTime(value, format)).toBe(text)
})
