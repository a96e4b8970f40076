import { expect, test } from 'vitest'
import { openWindow } from './testing.ts'

openWindow()
const { check } = await import('./validators.ts')

const saying = (kind: Parameters<typeof check>[0], value?: string) =>
  check(kind)
    .validator(undefined, value)
    .then(
      () => 'passes',
      error => error.message,
    )

test.each([
  ['validateCode', undefined, '请输入用户名'],
  ['validateCode', 'elevenchars', 'passes'],
  ['validateCode', 'twelve chars', '用户名长度不超过11位'],
  ['validatePsdReg', 'p'.repeat(32), 'passes'],
  ['validatePsdReg', 'p'.repeat(33), '密码长度不超过32位'],
  ['validatePhone', '13012345678', 'passes'],
  ['validatePhone', '12012345678', '请输入正确的手机号'],
  ['validatePhone', '1301234567', '请输入正确的手机号'],
  ['validatePhone', '1,012345678', '请输入正确的手机号'],
  ['validateVerifyCode', '', '请输入验证码'],
  ['validateVerifyCode', '0123', '请输入正确的验证码'],
  ['validateEmail', '', 'passes'],
  ['validateEmail', 'mei.lin@clinic.example.com', 'passes'],
  ['validateEmail', 'mei@clinic', '请输入正确的邮箱帐号'],
  ['validateNumber', '12.5', 'passes'],
  ['validateNumber', 'abc', '请输入正确的QQ号'],
  ['ID', '11010519491231002X', 'passes'],
  ['ID', '', '身份证不能为空'],
] as const)('%s of %j: %s', async (kind, value, answer) => {
  expect(await saying(kind, value)).toBe(answer)
})
