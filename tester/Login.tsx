import { Button, Input, type InputRef, message } from 'antd'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { loginPassword } from '../client/core/loginPassword.ts'
import { settings as client } from '../client/core/settings.ts'
import { isEnter, typing } from '../client/core/typing.ts'
import { type Ask, asStaff } from './service.ts'
import { settings } from './settings.ts'

export function Login({ hidden, onLogin }: { hidden: boolean; onLogin(ask: Ask): void }) {
  const [username, setUsername] = useState('')
  const [password, setPassword] = useState('')
  const [isSending, setSending] = useState(false)
  const usernameField = useRef<InputRef>(null)
  const passwordField = useRef<InputRef>(null)

  async function login() {
    if (isSending) return
    if (!username) {
      usernameField.current?.focus()
      return message.error('请输入用户名')
    }
    if (!password) {
      passwordField.current?.focus()
      return message.error('请输入密码')
    }
    setSending(true)
    const ask = asStaff(username, loginPassword(username, password, client.salt))
    const answer = await ask('verify_credentials')
    setSending(false)
    if (answer) onLogin(ask)
  }

  const onEnter = useEffectEvent((event: KeyboardEvent) => {
    if (isEnter(event) && !event.defaultPrevented && !(event.target as Element).closest('button')) login()
  })
  useEffect(() => {
    window.addEventListener('keydown', onEnter)
    return () => window.removeEventListener('keydown', onEnter)
  }, [])

  return (
    <div className="login" hidden={hidden}>
      <Input
        ref={usernameField}
        size="large"
        placeholder="用户名"
        autoComplete="username"
        value={username}
        {...typing((text, isWhole) => setUsername(isWhole ? text.toLowerCase() : text))}
      />
      <Input
        ref={passwordField}
        size="large"
        type="password"
        placeholder="密码"
        autoComplete="current-password"
        value={password}
        onChange={event => setPassword(event.target.value)}
      />
      <Button type="primary" size="large" disabled={isSending} onClick={login}>
        {isSending ? '登录中' : '登录'}
      </Button>
      {client.isDemonstration && settings.demoAccount && (
        <p>
          用户名：<b>{settings.demoAccount.username}</b>　密码：<b>{settings.demoAccount.password}</b>
        </p>
      )}
    </div>
  )
}
