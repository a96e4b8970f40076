import { FileTextOutlined } from '@ant-design/icons'
import { Button } from 'antd'
import { useNavigate } from 'react-router'
import { EmptyList } from '../../core/EmptyList.tsx'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useAnswer } from '../../core/useAnswer.ts'
import { CourseSelect, useCourse } from '../../layout/CourseSelect.tsx'
import { Page } from '../../layout/Page.tsx'
import { SessionRow } from './SessionRow.tsx'
import { isTrained, reportOf } from './sessions.ts'
import './train-record.css'

export default function TrainRecordPage() {
  const { sider } = useTexts().index
  const navigate = useNavigate()
  const [period, setPeriod] = useCourse()
  const tools = (
    <>
      <CourseSelect period={period} onChange={setPeriod} />
      <Button shape="round" icon={<FileTextOutlined aria-hidden />} onClick={() => navigate('/trainReport')}>
        {sider.trainReport}
      </Button>
    </>
  )
  return (
    <Page title={sider.trainRec} tools={tools} className="train-record">
      {period > 0 && <Sessions period={period} />}
    </Page>
  )
}

/** A course's sessions, those to come included. */
function Sessions({ period }: { period: number }) {
  const { trainRec, empty } = useTexts()
  const navigate = useNavigate()
  const { data, hasFailed } = useAnswer(ApiClient.getTrainRecord, { period })
  if (hasFailed) return <EmptyList more={empty.loadFail} />
  if (!data) return null
  const sessions = data.content
  if (!sessions.length) return <EmptyList more={empty.noTrain} />

  const next = sessions.map(isTrained).lastIndexOf(true) + 1
  return (
    <>
      <h2>
        {trainRec.total1}
        {sessions.length}
        {trainRec.total2}
      </h2>
      <ol>
        {sessions.map((session, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a session is known by its place alone
          <li key={place}>
            {place === next && (
              <p className="marker" ref={marker => marker?.scrollIntoView({ block: 'center' })}>
                {next === 0 ? trainRec.begin : trainRec.last}
              </p>
            )}
            <SessionRow
              session={session}
              number={place + 1}
              onClick={() => navigate('/trainReport', { state: reportOf(sessions, place) })}
            />
          </li>
        ))}
      </ol>
    </>
  )
}
