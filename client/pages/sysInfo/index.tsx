import { Button } from 'antd'
import { useState } from 'react'
import { settings } from '../../core/settings.ts'
import { useTexts } from '../../core/texts/index.ts'
import { type Agreement, AgreementDialog, useAgreementNames } from '../../layout/AgreementDialog.tsx'
import { PageWithDetail, useDetail } from '../../layout/PageWithDetail.tsx'
import { ProductData } from '../../layout/ProductData.tsx'
import { Feedback } from './Feedback.tsx'
import './sys-info.css'
import { TestMode } from './TestMode.tsx'

const { phone, serviceCode, officialCode } = settings.maker

/** What the product is, who makes it, and how to reach them. */
export default function SysInfoPage() {
  const { index, sysInfo } = useTexts()
  const names = useAgreementNames()
  const [showManual, setShowManual] = useDetail<true>()
  const [showFeedback, setShowFeedback] = useState(false)
  const [agreement, setAgreement] = useState<Agreement>()
  /** Goes into the addresses of the QR codes, so that the browser shows no outdated ones. */
  const [now] = useState(Date.now)

  return (
    <PageWithDetail
      title={index.sider.sysInfo}
      className="sys-info"
      detail={showManual && <iframe title={sysInfo.pdf} src={settings.manual} />}
    >
      <div className="columns">
        <section>
          <ProductData />
          <p>
            {sysInfo.pdf}
            <button type="button" className="link" onClick={() => setShowManual(true)}>
              {sysInfo.pdfBtn}
            </button>
          </p>
        </section>
        <aside>
          <p>
            {sysInfo.phone.replace(phone, '')}
            <strong>{phone}</strong>
          </p>
          <div>
            <Code src={`${serviceCode}?r=${now}`} name={sysInfo.qrcodeClientServe} />
            <Code src={`${officialCode}?r=${now}`} name={sysInfo.qrcodeOfficial} />
          </div>
          <Button type="primary" size="large" shape="round" onClick={() => setShowFeedback(true)}>
            {sysInfo.suggest}
          </Button>
        </aside>
      </div>
      <footer>
        {(['user', 'privacy', 'childPrivacy', 'cancellation'] as const).map(document => (
          <button key={document} type="button" className="link" onClick={() => setAgreement(document)}>
            {names[document]}
          </button>
        ))}
        <TestMode />
      </footer>
      <AgreementDialog agreement={agreement} onClose={() => setAgreement(undefined)} />
      <Feedback open={showFeedback} onClose={() => setShowFeedback(false)} />
    </PageWithDetail>
  )
}

const Code = ({ src, name }: { src: string; name: string }) => (
  <figure>
    <img src={src} alt="" />
    <figcaption>{name}</figcaption>
  </figure>
)
