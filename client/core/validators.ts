import type { Texts } from './texts/cn.ts'
import { currentTexts } from './texts/index.ts'

const number = /^([1-9]\d*(\.\d+)?|0)$/
const landline = /^(\d{3,4}-)?\d{7,8}$/
const email = /^[A-Za-z\d]+([-_.][A-Za-z\d]+)*@([A-Za-z\d]+[-.])+[A-Za-z\d]{2,4}$/

/** For each kind of field: its pattern, the text for a wrong value and, if the field is required, for an empty one. */
const rules = ({ login, info: { validateMsg } }: Texts) =>
  ({
    validateCode: [/^.{1,11}$/, login.loginNameError, login.loginNameTip],
    validatePsdReg: [/^.{1,32}$/, login.loginPswError, login.loginPassTip],
    validatePhone: [/^1[3-9]\d{9}$/, validateMsg.mobi, validateMsg.mobi],
    validateVerifyCode: [
      number,
      login.findPassword.L_reset_password_tip_right_code,
      login.findPassword.L_reset_password_tip_code,
    ],
    validateEmail: [email, validateMsg.email],
    validateNumber: [number, validateMsg.qq],
    validateQQ: [/[1-9]\d{4,10}/, validateMsg.qq],
    validateTel: [landline, validateMsg.phone],
    validatePostCode: [/^\d{6}$/, validateMsg.postcode],
    validateFax: [landline, '传真格式不正确'],
    ID: [/^(\d{15}|\d{17}[\dXx])$/, '请输入正确的二代身份证号码', '身份证不能为空'],
  }) satisfies Record<string, [pattern: RegExp, wrong: string, empty?: string]>

/** A form's rule: `<Form.Item rules={[check('validateCode')]}>`. */
export const check = (kind: keyof ReturnType<typeof rules>) => ({
  async validator(_rule: unknown, value?: string) {
    const [pattern, wrong, empty] = rules(currentTexts())[kind]
    if (value ? !pattern.test(value) : empty) throw new Error(value ? wrong : empty)
  },
})
