import { Tabs } from 'antd'
import { useRef } from 'react'
import { useLocation } from 'react-router'
import { languages } from '../../../player/core/languages.ts'
import { EmptyList } from '../../core/EmptyList.tsx'
import { PlatformInfo } from '../../core/platform.ts'
import { settings } from '../../core/settings.ts'
import { shell } from '../../core/shell.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { backToMenu } from '../../layout/menu.ts'
import { Page } from '../../layout/Page.tsx'
import './train-report.css'

/** A page of the service opens at the service's own address: at ours it could do all that the client can. */
function addressOf(page: string) {
  try {
    return new URL(page, new URL(shell?.service ?? settings.service, location.href)).href
  } catch {
    return undefined // `page` is no address
  }
}

/** The clinic's own pages about the patient's training. */
export default function TrainReportPage() {
  const { index, trainReport } = useTexts()
  const page = useStore(state => state.userInfo.report_url)
  const address = page && addressOf(page)
  /** The session that the patient has pressed, as `reportOf` describes it. */
  const session: object | undefined = useLocation().state
  return (
    <Page title={index.sider.trainReport} onBack={backToMenu} className="train-report">
      {address ? (
        <Tabs
          size="large"
          items={[
            {
              key: 'daily',
              label: trainReport.daily,
              children: <Report title={trainReport.daily} src={address} session={session} />,
            },
            {
              key: 'staged',
              label: trainReport.staged,
              children: <Report title={trainReport.staged} src={`${address}#/staged`} />,
            },
          ]}
        />
      ) : (
        <EmptyList />
      )}
    </Page>
  )
}

interface ReportProps {
  title: string
  src: string
  session?: object
}

/** Shows the clinic's page, and tells no other page whose report to show: `verifyKey` opens all of a patient's data. */
function Report({ title, src, session }: ReportProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const { username, verifyKey } = useStore(state => state.userInfo)
  const language = useStore(state => state.game_lang)

  function tell() {
    const config = { username, verifyKey, lang: languages[language], source: PlatformInfo.source, ...session }
    frame.current?.contentWindow?.postMessage({ action: 'showData', config }, new URL(src).origin)
  }

  return <iframe ref={frame} title={title} src={src} onLoad={tell} />
}
