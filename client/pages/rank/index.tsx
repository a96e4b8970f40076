import { QuestionCircleFilled } from '@ant-design/icons'
import { Button, Tabs } from 'antd'
import { useState } from 'react'
import { RichText } from '../../core/RichText.tsx'
import { useTexts } from '../../core/texts/index.ts'
import { MyModal } from '../../layout/MyModal.tsx'
import { backToMenu } from '../../layout/menu.ts'
import { Page } from '../../layout/Page.tsx'
import './rank.css'
import { Ranking, type RankingName } from './Ranking.tsx'

const names: RankingName[] = ['score', 'time', 'sight']

/** Where the patient stands among others. Each choice of a ranking asks the service anew. */
export default function RankPage() {
  const { index, rank } = useTexts()
  const [choices, setChoices] = useState<RankingName[]>(['score'])
  const [showRules, setShowRules] = useState(false)
  const help = (
    <Button
      type="text"
      shape="circle"
      size="large"
      aria-label={rank.rule}
      icon={<QuestionCircleFilled />}
      onClick={() => setShowRules(true)}
    />
  )
  return (
    <Page title={index.sider.rank} onBack={backToMenu} tools={help} className="rank">
      <Tabs
        size="large"
        onChange={name => setChoices([...choices, name as RankingName])}
        items={names.map(name => ({
          key: name,
          label: rank[name].title,
          children: <Ranking name={name} round={choices.filter(choice => choice === name).length} />,
        }))}
      />
      <Rules open={showRules} onClose={() => setShowRules(false)} />
    </Page>
  )
}

function Rules({ open, onClose }: { open: boolean; onClose(): void }) {
  const { rank, iknow } = useTexts()
  return (
    <MyModal showModal={open} title={rank.rule} width={620} className="rank-rules">
      {names.map(name => (
        <section key={name}>
          <h3>{rank[name].helpTitle}</h3>
          <RichText html={rank[name].helpContent} />
        </section>
      ))}
      <div className="dialog-buttons">
        <Button size="large" type="primary" autoFocus onClick={onClose}>
          {iknow}
        </Button>
      </div>
    </MyModal>
  )
}
