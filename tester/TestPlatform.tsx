import { CloseOutlined } from '@ant-design/icons'
import { Button } from 'antd'
import { useState } from 'react'
import { hasOpened, isReachable } from '../client/core/frame.ts'
import logo from '../client/pictures/logo.svg'
import { touchDevice } from './device.ts'
import { GameTester, type HostConfig, isInWebClient, tellEnd, tellHost } from './host.ts'
import { Login } from './Login.tsx'
import { SettingsForm } from './SettingsForm.tsx'
import { type Ask, asPatient, sayUnreachable } from './service.ts'
import { settings } from './settings.ts'

const chance = () => Math.floor(Math.random() * 10_001)

/** Fills the screen with this page, or with the web client around it. If that fails, the player asks again later. */
function fullScreen() {
  if (isInWebClient()) tellHost('needToFullscreen')
  else document.documentElement.requestFullscreen().catch(() => {})
}

export function TestPlatform({ auth, product_id }: HostConfig) {
  const isStaff = GameTester.test_mode !== 1
  const [service, setService] = useState<{ ask: Ask } | undefined>(isStaff ? undefined : { ask: asPatient(auth) })
  const [result, setResult] = useState('')
  /** The player's address, while the player lies over the form. */
  const [player, setPlayer] = useState<string>()
  /** The report's address, while the report lies over the form. */
  const [report, setReport] = useState<string>()

  function start() {
    GameTester.closePlayer = (score, precision) => {
      setPlayer(undefined)
      setResult(`${precision} / ${score}`)
      tellEnd({ score, precision })
    }
    if (!touchDevice) fullScreen()
    const address = `${touchDevice ? 'mobile' : 'pc'}Player.html?lang=${GameTester.game_lang}&t${chance()}`
    setPlayer(address)
    isReachable(address).then(isThere => isThere || giveUp())
  }

  function giveUp() {
    setPlayer(undefined)
    sayUnreachable()
  }

  return (
    <>
      <div className="page" hidden={!!(player || report)}>
        <header>
          {isStaff ? (
            <>
              <img src={logo} alt="" />
              <h1>{document.title}</h1>
            </>
          ) : (
            <Button className="close" icon={<CloseOutlined />} aria-label="退出" onClick={() => tellHost('exitTest')} />
          )}
        </header>
        <main>
          {/* Patients who come from the client see no `Login`, but Enter still shows them its request for a name. */}
          {!(isStaff && service) && <Login hidden={!isStaff} onLogin={ask => setService({ ask })} />}
          {service && <SettingsForm ask={service.ask} isStaff={isStaff} product_id={product_id} onStart={start} />}
          {isStaff && service && (
            <p className="result">
              <Button
                type="link"
                disabled={!result}
                onClick={() => setReport(`${settings.reportViewer}#/?t=${chance()}`)}
              >
                训练结果：
              </Button>
              {result}
            </p>
          )}
        </main>
        {isStaff && (
          <footer>
            仅供VX-300（V3.0.2）、VX-200（V1.0.21）、VX-100（V2.0.7.428）、VX-110（V2.0.8.428）型号内部测试
          </footer>
        )}
      </div>
      {player && (
        <iframe
          id="player"
          name="player"
          title="训练"
          src={player}
          allow="fullscreen"
          onLoad={({ currentTarget }) => hasOpened(currentTarget, 'LMVPlayerInit') || giveUp()}
        />
      )}
      {report && (
        <>
          <iframe
            title="训练报告"
            src={report}
            onLoad={({ currentTarget }) =>
              currentTarget.contentWindow?.postMessage(
                { action: 'testData', report_data: GameTester.report_data },
                new URL(report, location.href).origin,
              )
            }
          />
          <Button className="close" onClick={() => setReport(undefined)}>
            关闭
          </Button>
        </>
      )}
    </>
  )
}
