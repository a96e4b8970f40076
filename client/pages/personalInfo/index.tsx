import { Button, Form, Input, message } from 'antd'
import { useState } from 'react'
import type { LoginRecord } from '../../core/loginRecord.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { shape } from '../../core/shape.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { check } from '../../core/validators.ts'
import { backToMenu } from '../../layout/menu.ts'
import { Page } from '../../layout/Page.tsx'
import { PasswordDialog } from './PasswordDialog.tsx'
import './personal-info.css'

type Contact = Pick<LoginRecord, 'mobi' | 'phone' | 'address' | 'email' | 'qq'>

export default function PersonalInfoPage() {
  const { index, info, ok } = useTexts()
  const { label, placeholder } = info
  const { userInfo, setUserInfo } = useStore()
  const { username, realname, gender, birthday } = userInfo
  const [isSaving, setSaving] = useState(false)
  const [showPassword, setShowPassword] = useState(false)

  async function save(contact: Contact) {
    setSaving(true)
    try {
      await ApiClient.updateInfo({ username, realname, gender, birthday, ...contact })
      // Kept at once: if the clinic's record doesn't come now, the next change mustn't send the old values.
      setUserInfo({ ...useStore.getState().userInfo, ...contact })
      setUserInfo((await ApiClient.refreshCredentials()).data)
      message.success(info.success, 1)
    } catch {
      // `ApiClient` has already shown the patient an error, and the form keeps what was typed
    }
    setSaving(false)
  }

  return (
    <Page title={index.sider.personalInfo} onBack={backToMenu} className="personal-info">
      <Form<Contact>
        initialValues={userInfo}
        onFinish={save}
        validateTrigger="onBlur"
        requiredMark={false}
        colon={false}
        labelAlign="start"
        labelCol={{ flex: '10rem' }}
      >
        <Form.Item label={label.username}>{username}</Form.Item>
        <Form.Item label={label.realname}>{realname}</Form.Item>
        <Form.Item label={label.gender}>{info.gender[shape(gender, 0)]}</Form.Item>
        <Form.Item label={label.birthday}>{shape(birthday, '')}</Form.Item>
        <Form.Item label={label.password}>
          <button type="button" className="link" onClick={() => setShowPassword(true)}>
            {info.changePsw}
          </button>
        </Form.Item>
        <Form.Item name="mobi" label={label.mobi} rules={[check('validatePhone')]}>
          <Input placeholder={placeholder.mobi} />
        </Form.Item>
        <Form.Item name="phone" label={label.phone}>
          <Input placeholder={placeholder.phone} />
        </Form.Item>
        <Form.Item name="address" label={label.address}>
          <Input placeholder={placeholder.address} />
        </Form.Item>
        <Form.Item name="email" label="Email" rules={[check('validateEmail')]}>
          <Input placeholder={placeholder.email} />
        </Form.Item>
        <Form.Item name="qq" label="QQ" rules={[check('validateNumber')]}>
          <Input placeholder={placeholder.qq} />
        </Form.Item>
        <Button type="primary" shape="round" htmlType="submit" loading={isSaving}>
          {ok}
        </Button>
      </Form>
      <PasswordDialog open={showPassword} onClose={() => setShowPassword(false)} />
    </Page>
  )
}
