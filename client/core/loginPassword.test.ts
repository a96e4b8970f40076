import { createHash } from 'node:crypto'
import { expect, test } from 'vitest'
import { loginPassword } from './loginPassword.ts'

test('the service can derive the same password', () => {
  const md5 = (text: string) => createHash('md5').update(text).digest('hex')
  const expected = md5(`${md5('密码1')}Mei-salt`).slice(6, 22)
  expect(loginPassword('Mei', '密码1', '-salt')).toBe(expected)
  expect(loginPassword('mei', '密码1', '-salt')).not.toBe(expected)
})
