import { LockOutlined, UserOutlined, WechatFilled } from '@ant-design/icons'
import { Button, Checkbox, Form, Input } from 'antd'
import { useEffect, useEffectEvent, useState } from 'react'
import { useNavigate } from 'react-router'
import { fullScreen } from '../../core/fullScreen.ts'
import type { LoginRecord } from '../../core/loginRecord.ts'
import { canRemember, forget, rememberedPassword } from '../../core/rememberedPassword.ts'
import { ApiClient, dropLogin } from '../../core/serviceClient.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { isEnter } from '../../core/typing.ts'
import { check } from '../../core/validators.ts'
import { useIsBehind } from '../../core/view.ts'
import { type Agreement, AgreementDialog, useAgreementNames } from '../../layout/AgreementDialog.tsx'
import { Logo } from '../../layout/Logo.tsx'
import { MyModal } from '../../layout/MyModal.tsx'
import { MyBar } from '../../layout/TitleBar.tsx'
import dinosaur from '../../pictures/dinosaur.svg'
import { Glasses, Mirror, redBlue } from '../Mirror.tsx'
import { completeLogin } from './completeLogin.ts'
import { DemoStrip, useWaysIn } from './Demonstration.tsx'
import './login.css'
import { PasswordReset } from './PasswordReset.tsx'
import { ProductInfo } from './ProductInfo.tsx'
import { QrCode } from './QrCode.tsx'
import { AgreementLinks, TermsDialog } from './Terms.tsx'

interface Account {
  username: string
  password: string
}

export default function LoginPage() {
  const texts = useTexts()
  const navigate = useNavigate()
  const isBehind = useIsBehind()
  const [form] = Form.useForm<Account>()
  const account = Form.useWatch([], form)
  const [isSending, setSending] = useState(false)
  const [loginAuto, setLoginAuto] = useState(false)
  const [isAgree, setAgree] = useState(false)
  const [loginType, setLoginType] = useState<'account' | 'code'>('account')
  /** The kind of login that goes on once the patient has agreed to the terms. */
  const [turnTo, setTurnTo] = useState<'login' | 'weixin'>('login')
  const waysIn = useWaysIn()

  /** Someone has logged in on this machine before, or has just read what the product is. */
  const [iknow, setKnow] = useState(() => !!useStore.getState().LMVInfo)
  const [dialog, setDialog] = useState(iknow ? undefined : 'terms')
  const [agreement, setAgreement] = useState<Agreement>()
  const agreementNames = useAgreementNames()

  async function sendLogin() {
    const { username, password } = form.getFieldsValue()
    setSending(true)
    const answer = await ApiClient.verifyCredentials({ username, password }).catch(() => undefined)
    setSending(false)
    if (!answer) return
    enter(answer.data, password)
  }

  function enter(record: LoginRecord, password: string) {
    completeLogin(record, loginAuto ? password : undefined)
    navigate('/index', { replace: true })
  }

  /** Unticking forgets the password at once, so that it doesn't matter who logs in next, or how. */
  function changeLoginAuto(isTicked: boolean) {
    setLoginAuto(isTicked)
    if (!isTicked) forget()
  }

  function askForTerms(next: typeof turnTo) {
    setTurnTo(next)
    setDialog('terms')
  }

  async function handleLogin() {
    const isValid = await form.validateFields().catch(() => false)
    if (!isValid || isSending) return
    if (isAgree) sendLogin()
    else askForTerms('login')
  }

  function showCode() {
    dropLogin()
    form.setFieldsValue({ password: '' })
    setLoginType('code')
  }

  function agree() {
    if (!iknow) return setDialog('product')
    setAgree(true)
    setDialog(undefined)
    if (turnTo === 'login') sendLogin()
    else showCode()
  }

  function closeProductInfo() {
    setKnow(true)
    setDialog(undefined)
  }

  const logInByItself = useEffectEvent((password?: string) => {
    // Keychains are slow: meanwhile somebody else may have begun to log in.
    if (!password || form.isFieldsTouched() || loginType === 'code') return
    form.setFieldsValue({ password })
    setLoginAuto(true)
    sendLogin()
  })

  const onEnter = useEffectEvent((event: KeyboardEvent) => {
    if (
      !isEnter(event) ||
      loginType !== 'account' ||
      dialog ||
      agreement ||
      (event.target as Element).closest('button')
    )
      return
    event.preventDefault()
    fullScreen()
    handleLogin()
  })

  useEffect(() => {
    useStore.getState().setFirstLogin(!useStore.getState().LMVInfo)
    rememberedPassword().then(logInByItself)
    window.addEventListener('keydown', onEnter)
    return () => window.removeEventListener('keydown', onEnter)
  }, [])

  return (
    <div className="login-page">
      <MyBar />
      <main inert={isBehind}>
        <div className="welcome">
          <Mirror>
            <g transform="translate(0 -25)">
              <image href={dinosaur} x="-14" y="16" width="128" />
              <Glasses lenses={redBlue} />
            </g>
          </Mirror>
        </div>
        <Logo />
        <h1>{texts.name}</h1>
        {loginType === 'account' ? (
          <>
            <Form
              form={form}
              initialValues={{ username: useStore.getState().LMVInfo?.username }}
              validateTrigger="onBlur"
              onValuesChange={dropLogin}
            >
              <Form.Item name="username" rules={[check('validateCode')]}>
                <Input size="large" prefix={<UserOutlined aria-hidden />} placeholder={texts.login.loginName} />
              </Form.Item>
              <Form.Item name="password" rules={[check('validatePsdReg')]}>
                <Input.Password
                  size="large"
                  prefix={<LockOutlined aria-hidden />}
                  placeholder={texts.login.loginPass}
                  visibilityToggle={false}
                />
              </Form.Item>
              <p className="password-row">
                {canRemember && (
                  <Checkbox checked={loginAuto} onChange={event => changeLoginAuto(event.target.checked)}>
                    {texts.login.loginAuto}
                  </Checkbox>
                )}
                <button type="button" className="link" onClick={() => setDialog('reset')}>
                  {texts.login.loginForget}
                </button>
              </p>
              <Button
                type="primary"
                size="large"
                shape="round"
                block
                loading={isSending}
                disabled={!account?.username || !account.password}
                onClick={handleLogin}
              >
                {texts.login.loginBtn}
              </Button>
            </Form>
            <p className="terms-row">
              <Checkbox checked={isAgree} onChange={event => setAgree(event.target.checked)}>
                {texts.login.agreement_login}
              </Checkbox>
              <AgreementLinks names={agreementNames} onOpen={setAgreement} />
            </p>
            <p className="or">
              {texts.login.or}
              <Button
                className="wechat"
                type="text"
                shape="circle"
                title={texts.login.loginWechatTip}
                aria-label={texts.login.loginWechatTip}
                icon={<WechatFilled />}
                onClick={() => (isAgree ? showCode() : askForTerms('weixin'))}
              />
            </p>
            <DemoStrip
              facts={[
                [texts.login.loginName, waysIn?.account.username],
                [texts.login.loginPass, waysIn?.account.password],
              ]}
            />
          </>
        ) : (
          <>
            <QrCode onLogin={record => enter(record, '')} />
            <p className="or">{texts.login.or}</p>
            <Button size="large" shape="round" block onClick={() => setLoginType('account')}>
              {texts.login.loginByLMV}
            </Button>
          </>
        )}
      </main>
      <footer inert={isBehind}>
        <button type="button" className="link" onClick={() => setDialog('product')}>
          V 3.0
        </button>
        {texts.login.copyright}
      </footer>

      <TermsDialog
        open={dialog === 'terms'}
        onOpenAgreement={setAgreement}
        onAgree={agree}
        onDisagree={() => {
          setAgree(false)
          setDialog('declined')
        }}
      />
      <MyModal showModal={dialog === 'declined'} title={texts.tip} width={420}>
        {texts.login.agreement_disagree_tips}
        <div className="dialog-buttons">
          <Button size="large" type="primary" autoFocus onClick={() => setDialog('terms')}>
            {texts.ok}
          </Button>
        </div>
      </MyModal>
      <ProductInfo open={dialog === 'product'} onClose={closeProductInfo} />
      <PasswordReset open={dialog === 'reset'} onClose={() => setDialog(undefined)} />
      <AgreementDialog agreement={agreement} onClose={() => setAgreement(undefined)} />
    </div>
  )
}
