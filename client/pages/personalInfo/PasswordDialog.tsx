import { Button, Form, Input, message } from 'antd'
import { useState } from 'react'
import { loginPassword } from '../../core/loginPassword.ts'
import { forget } from '../../core/rememberedPassword.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { settings } from '../../core/settings.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { logout } from '../../layout/leave.ts'
import { MyModal } from '../../layout/MyModal.tsx'

interface Passwords {
  oldPsw: string
  newPsw: string
  confirmPsw: string
}

export function PasswordDialog({ open, onClose }: { open: boolean; onClose(): void }) {
  const { changePsw } = useTexts().info
  return (
    <MyModal showModal={open} title={changePsw} width={420} handleCancel={onClose}>
      <PasswordForm />
    </MyModal>
  )
}

function PasswordForm() {
  const { info, login, ok } = useTexts()
  const { label, validateMsg } = info
  const [form] = Form.useForm<Passwords>()
  const [isSending, setSending] = useState(false)

  async function change({ oldPsw, newPsw }: Passwords) {
    setSending(true)
    const answer = await ApiClient.updatePassword({ oldpassword: oldPsw, newpassword: newPsw }).catch(() => undefined)
    if (answer) {
      form.resetFields()
      await leaveWith(newPsw, info.pswSuccess)
    }
    setSending(false)
  }

  return (
    <Form form={form} onFinish={change} validateTrigger="onBlur" requiredMark={false} layout="vertical" size="large">
      <Form.Item
        name="oldPsw"
        label={label.oldPsw}
        validateFirst
        rules={[
          { required: true, message: validateMsg.oldPsw },
          { max: 32, message: login.loginPswError },
        ]}
      >
        <Input.Password placeholder={validateMsg.oldPsw} visibilityToggle={false} />
      </Form.Item>
      <Form.Item
        name="newPsw"
        label={label.newPsw}
        validateFirst
        rules={[
          { required: true, message: validateMsg.newPsw },
          differs(validateMsg.newPswWrong, value => value === form.getFieldValue('oldPsw')),
          { max: 32, message: login.loginPswError },
        ]}
      >
        <Input.Password placeholder={validateMsg.newPsw} visibilityToggle={false} />
      </Form.Item>
      <Form.Item
        name="confirmPsw"
        label={label.confirmPsw}
        validateFirst
        rules={[
          { required: true, message: validateMsg.confirmPsw },
          differs(validateMsg.confirmWrong, value => value !== form.getFieldValue('newPsw')),
        ]}
      >
        <Input.Password placeholder={validateMsg.confirmPsw} visibilityToggle={false} />
      </Form.Item>
      <div className="dialog-buttons">
        <Button type="primary" htmlType="submit" loading={isSending}>
          {ok}
        </Button>
      </div>
    </Form>
  )
}

const differs = (text: string, isWrong: (value: string) => boolean) => ({
  validator: async (_rule: unknown, value: string) => {
    if (isWrong(value)) throw new Error(text)
  },
})

/** Logs out as soon as the patient has had time to read `text`. Until then, requests use the new password. */
async function leaveWith(password: string, text: string) {
  const { userInfo, setAuth } = useStore.getState()
  const { username } = userInfo
  const auth = { username, password: loginPassword(username, password, settings.salt) }
  setAuth(auth)
  forget()
  message.success(text, 2)
  await new Promise(resolve => setTimeout(resolve, 2000))
  const isStillIn = useStore.getState().auth === auth
  if (isStillIn) await logout()
}
