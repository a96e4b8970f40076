import { DownOutlined, PhoneFilled } from '@ant-design/icons'
import { Button, Tabs } from 'antd'
import { useState } from 'react'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useAnswer } from '../../core/useAnswer.ts'
import { PageWithDetail, useDetail } from '../../layout/PageWithDetail.tsx'
import dinosaur from '../../pictures/dinosaur.svg'
import { AllQuestions } from './AllQuestions.tsx'
import { AskDialog } from './AskDialog.tsx'
import { ContactDialog } from './ContactDialog.tsx'
import './help.css'
import { AnsweredQuestions, OwnQuestions } from './Questions.tsx'
import { Search } from './Search.tsx'

export default function HelpPage() {
  const { index, bbs } = useTexts()
  const [showsAll, setShowsAll] = useDetail<true>()
  const [dialog, setDialog] = useState<'ask' | 'contact'>()
  /** How many questions were sent from here. Each resets the search and the list of own questions. */
  const [sent, setSent] = useState(0)
  const hot = useAnswer(ApiClient.getHotQuestions, { count: 15 })
  const close = () => setDialog(undefined)

  return (
    <>
      <PageWithDetail
        title={index.sider.bbs}
        tools={
          <Button shape="round" icon={<PhoneFilled aria-hidden />} onClick={() => setDialog('contact')}>
            {bbs.connect}
          </Button>
        }
        detail={showsAll && <AllQuestions />}
        className="help"
      >
        <section className="greeting">
          <img src={dinosaur} alt="" />
          <h2>{bbs.help}</h2>
          <Search key={sent} onAsk={() => setDialog('ask')} />
        </section>
        <Tabs
          destroyOnHidden
          items={[
            {
              key: 'hot',
              label: bbs.hot,
              children: <AnsweredQuestions questions={hot.data?.content} hasFailed={hot.hasFailed} />,
            },
            { key: 'my', label: bbs.my, children: <MyQuestions key={sent} /> },
          ]}
        />
        <Button type="link" size="large" className="more" onClick={() => setShowsAll(true)}>
          {bbs.more} <DownOutlined aria-hidden />
        </Button>
      </PageWithDetail>
      <AskDialog
        open={dialog === 'ask'}
        onCancel={close}
        onSent={() => {
          close()
          setSent(sent + 1)
        }}
      />
      <ContactDialog open={dialog === 'contact'} onClose={close} />
    </>
  )
}

function MyQuestions() {
  const { data, hasFailed } = useAnswer(ApiClient.getMyQuestions)
  return <OwnQuestions questions={data?.content} hasFailed={hasFailed} />
}
