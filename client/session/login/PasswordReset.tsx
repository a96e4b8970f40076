import { Button, Form, Input, type InputProps, message } from 'antd'
import { type ComponentProps, cloneElement, type ReactElement, useEffect, useState } from 'react'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { typing } from '../../core/typing.ts'
import { check } from '../../core/validators.ts'
import { MyModal } from '../../layout/MyModal.tsx'
import { DemoStrip, useWaysIn } from './Demonstration.tsx'

/** Gives an account a new password, with a code that is sent to its owner's phone. */
export function PasswordReset({ open, onClose }: { open: boolean; onClose(): void }) {
  const { L_reset_password } = useTexts().login.findPassword
  return (
    <MyModal showModal={open} title={L_reset_password} width={520} className="password-reset" handleCancel={onClose}>
      <ResetForm onClose={onClose} />
    </MyModal>
  )
}

interface Fields {
  username: string
  newpassword: string
  confirmNewpassword: string
  mobile: string
  code: string
}

/** These fields must be filled in before a code can be sent. */
const neededForCode: (keyof Fields)[] = ['username', 'newpassword', 'confirmNewpassword', 'mobile']

const withoutChineseAndSpaces = (value: string) => value.replace(/[\u4E00-\u9FA5\s]/g, '')

function ResetForm({ onClose }: { onClose(): void }) {
  const { login, info } = useTexts()
  const { findPassword } = login
  const { validateMsg } = info
  const waysIn = useWaysIn()
  const [form] = Form.useForm<Fields>()
  const [isSending, setSending] = useState(false)

  async function submit({ username, mobile, newpassword, code }: Fields) {
    setSending(true)
    const answer = await ApiClient.submitPasswordReset({ username, mobile, newpassword, code }).catch(() => undefined)
    setSending(false)
    if (!answer) return
    onClose()
    message.success(findPassword.L_reset_password_success, 1.5)
  }

  const field = (name: keyof Fields, rules: object[], input: ReactElement<InputProps>) => (
    <Form.Item name={name} rules={rules} validateFirst>
      {cloneElement(
        input,
        typing((text, isWhole) => form.setFieldValue(name, isWhole ? withoutChineseAndSpaces(text) : text)),
      )}
    </Form.Item>
  )
  const named = (placeholder: string) => ({ placeholder, 'aria-label': placeholder })

  return (
    <Form form={form} name="reset" onFinish={submit} validateTrigger="onBlur">
      {field('username', [check('validateCode')], <Input {...named(findPassword.L_reset_password_username)} />)}
      {field(
        'newpassword',
        [
          { required: true, message: validateMsg.newPsw },
          { max: 32, message: login.loginPswError },
        ],
        <NewPassword {...named(findPassword.L_reset_password_new_pw)} />,
      )}
      {field(
        'confirmNewpassword',
        [
          { required: true, message: validateMsg.confirmPsw },
          {
            validator: async (_: unknown, value: string) => {
              if (value !== form.getFieldValue('newpassword')) throw new Error(validateMsg.confirmWrong)
            },
          },
        ],
        <NewPassword {...named(findPassword.L_reset_password_confirm_pw)} />,
      )}
      <p>{findPassword.L_reset_password_tip}</p>
      <div className="phone-row">
        {field('mobile', [check('validatePhone')], <Input {...named(findPassword.L_reset_password_phone)} />)}
        <CodeButton />
      </div>
      {field('code', [check('validateVerifyCode')], <Input {...named(findPassword.L_reset_password_code)} />)}
      <Button type="primary" shape="round" block htmlType="submit" loading={isSending}>
        {findPassword.L_reset_password_submit}
      </Button>
      <p>{findPassword.L_reset_password_help}</p>
      <DemoStrip
        facts={[
          [findPassword.L_reset_password_username, waysIn?.reset.username],
          [findPassword.L_reset_password_phone, waysIn?.reset.mobile],
          [findPassword.L_reset_password_code, waysIn?.reset.code],
        ]}
      />
    </Form>
  )
}

/** A field whose password can be read while the patient types it, unless the patient hides it. */
function NewPassword(props: ComponentProps<typeof Input.Password>) {
  const [visible, onVisibleChange] = useState(true)
  return <Input.Password {...props} visibilityToggle={{ visible, onVisibleChange }} />
}

/** Has a code sent to the phone, once a minute at most. */
function CodeButton() {
  const { findPassword } = useTexts().login
  const form = Form.useFormInstance<Fields>()
  const fields = Form.useWatch([], form)
  const [isComplete, setComplete] = useState(false)
  const [isAsking, setAsking] = useState(false)
  const [wasSent, setSent] = useState(false)
  /** Seconds until another code can be sent; none if it can now. */
  const [countDown, setCountDown] = useState<number>()

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked anew whenever something was typed
  useEffect(() => {
    form.validateFields(neededForCode, { validateOnly: true }).then(
      () => setComplete(true),
      () => setComplete(false),
    )
  }, [form, fields])

  useEffect(() => {
    if (countDown === undefined) return
    const tick = setTimeout(() => setCountDown(countDown > 0 ? countDown - 1 : undefined), 1000)
    return () => clearTimeout(tick)
  }, [countDown])

  async function getVerifyCode() {
    const { username, mobile } = form.getFieldsValue()
    setAsking(true)
    const answer = await ApiClient.getResetCode({ username, mobile }).catch(() => undefined)
    setAsking(false)
    if (!answer) return
    setSent(true)
    setCountDown(60)
  }

  const isWaiting = countDown !== undefined
  return (
    <Button disabled={!isComplete || isWaiting} loading={isAsking} onClick={getVerifyCode}>
      {wasSent ? findPassword.L_reset_password_send_again : findPassword.L_reset_password_get_code}
      {isWaiting && `${countDown}s`}
    </Button>
  )
}
