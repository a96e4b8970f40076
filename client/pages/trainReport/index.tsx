import { Tabs } from 'antd'
import { useRef } from 'react'
import { useSearchParams } from 'react-router'
import { EmptyList } from '../../core/EmptyList.tsx'
import { PlatformInfo } from '../../core/platform.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { backToMenu } from '../../layout/menu.ts'
import { Page } from '../../layout/Page.tsx'
import './train-report.css'

/** The clinic's own pages about the patient's training. */
export default function TrainReportPage() {
  const { index, trainReport } = useTexts()
  const address = useStore(state => state.userInfo.report_url)
  const [wanted] = useSearchParams()
  const place = wanted.get('index')
  const session = { date: wanted.get('date') ?? undefined, ...(place ? { index: Number(place) } : {}) }
  return (
    <Page title={index.sider.trainReport} onBack={backToMenu} className="train-report">
      {address ? (
        <Tabs
          size="large"
          items={[
            { key: 'daily', label: trainReport.daily, children: <Report src={address} session={session} /> },
            { key: 'staged', label: trainReport.staged, children: <Report src={`${address}#/staged`} /> },
          ]}
        />
      ) : (
        <EmptyList />
      )}
    </Page>
  )
}

/** The frame learns whose reports to show, and its page alone: the key that it gets opens the patient's records. */
function Report({ src, session }: { src: string; session?: object }) {
  const frame = useRef<HTMLIFrameElement>(null)
  const { username, verifyKey } = useStore(state => state.userInfo)
  const language = useStore(state => state.game_lang)

  function tell() {
    const lang = { cn: 'zh-CN', tw: 'zh-TW', en: 'en' }[language]
    const config = { username, verifyKey, lang, source: PlatformInfo.source, ...session }
    frame.current?.contentWindow?.postMessage({ action: 'showData', config }, new URL(src, location.href).origin)
  }

  return <iframe ref={frame} title={src} src={src} onLoad={tell} />
}
