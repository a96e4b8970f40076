import { Tabs } from 'antd'
import { useTexts } from '../../core/texts/index.ts'
import { Page } from '../../layout/Page.tsx'
import { EyesightCurve } from './EyesightCurve.tsx'
import './improve.css'
import { ScoreCurve } from './ScoreCurve.tsx'

/** How far the patient has come. Each opening of a tab asks the service anew. */
export default function ImprovePage() {
  const { improve, index } = useTexts()
  return (
    <Page title={index.sider.improve} className="improve">
      <Tabs
        size="large"
        destroyOnHidden
        items={[
          { key: 'eyesight', label: improve.eyeSight.tab, children: <EyesightCurve /> },
          { key: 'score', label: improve.score.tab, children: <ScoreCurve /> },
        ]}
      />
    </Page>
  )
}
