import { LoadingOutlined, MobileOutlined } from '@ant-design/icons'
import { Button, message } from 'antd'
import { useEffect, useEffectEvent, useState } from 'react'
import { readEnvelope } from '../../core/answers.ts'
import { type LoginRecord, readLoginRecord } from '../../core/loginRecord.ts'
import { PlatformInfo } from '../../core/platform.ts'
import type { LoginCode } from '../../core/records.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { settings } from '../../core/settings.ts'
import { useStore } from '../../core/store.ts'
import { currentTexts, useTexts } from '../../core/texts/index.ts'
import { VersionConfig } from '../../core/version.ts'

/** Values of `ret` that say that the code can't be used any more. */
const OUTDATED = [21, 311]

/** Asks whether the code has been scanned. `ApiClient` would treat "not yet" as a failure. */
async function verify(scene_id: string) {
  const response = await fetch(`${PlatformInfo.api}mobilepatient/verify_qrcode`, {
    method: 'POST',
    body: new URLSearchParams({
      source: PlatformInfo.source,
      login: '1',
      scene_id,
      local_version: VersionConfig.version,
      local_assets_version: useStore.getState().current_assets_version,
    }),
  })
  const { ret, msg, data } = readEnvelope(await response.text())
  return { ret, msg, record: ret === 0 ? readLoginRecord(data) : undefined }
}

/** Logs in a patient who scans the code with a phone. */
export function QrCode({ onLogin }: { onLogin(record: LoginRecord): void }) {
  const { login } = useTexts()
  /** How many codes there have been. Late answers for an earlier one don't count. */
  const [count, setCount] = useState(1)
  const [code, setCode] = useState<LoginCode>()
  const takeLogin = useEffectEvent(onLogin)
  const refresh = () => setCount(count => count + 1)

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new count asks for a new code
  useEffect(() => {
    let isCurrent = true
    let timer: ReturnType<typeof setInterval> | undefined

    async function checkWeChat(scene_id: string) {
      const answer = await verify(scene_id).catch(() => undefined)
      if (!isCurrent) return
      if (!answer) return message.error(currentTexts().netError)
      if (answer.record) {
        stop()
        takeLogin(answer.record)
      } else if (OUTDATED.includes(answer.ret)) {
        message.error(answer.msg)
        refresh()
      }
    }

    function stop() {
      isCurrent = false
      clearInterval(timer)
    }

    setCode(undefined)
    ApiClient.getLoginQrCode({ platform: 'wechat' }).then(
      ({ data }) => {
        if (!isCurrent) return
        setCode(data)
        timer = setInterval(() => checkWeChat(data.scene_id), 3000)
      },
      () => {}, // the patient has been told, and can refresh
    )
    return stop
  }, [count])

  return (
    <div className="qr-code">
      <p>{login.loginWechatTip}</p>
      {code?.url ? <img src={code.url} alt={login.loginWechatTip} /> : <LoadingOutlined />}
      <button type="button" className="link" onClick={refresh}>
        {login.loginRefresh}
      </button>
      {settings.isDemonstration && <DemoPhone scene_id={code?.scene_id} />}
    </div>
  )
}

/** Stands in for a phone, since none understands the demonstration's code. */
function DemoPhone({ scene_id }: { scene_id?: string }) {
  const { login } = useTexts()
  const scan = () => fetch(`${settings.service}netserver/demo/scan/${scene_id}`, { method: 'POST' }).catch(() => {})
  return (
    <p className="demo-strip">
      <Button icon={<MobileOutlined aria-hidden />} disabled={!scene_id} onClick={scan}>
        {login.loginBtn}: demo
      </Button>
    </p>
  )
}
