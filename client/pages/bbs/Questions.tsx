import {
  CheckCircleFilled,
  ClockCircleFilled,
  CustomerServiceFilled,
  DownOutlined,
  MessageFilled,
  QuestionCircleFilled,
} from '@ant-design/icons'
import { Collapse } from 'antd'
import { type ReactNode, useState } from 'react'
import { EmptyList } from '../../core/EmptyList.tsx'
import { RichText } from '../../core/RichText.tsx'
import type { Question } from '../../core/records.ts'
import { useTexts } from '../../core/texts/index.ts'

interface Props {
  /** Undefined until the questions have come. */
  questions?: Question[]
  hasFailed: boolean
}

/** Frequent questions. With `isFirstOpen` the first answer can be read at once. */
export const AnsweredQuestions = ({ questions, ...rest }: Props & { isFirstOpen?: boolean }) => (
  <Panels
    {...rest}
    panels={questions?.map(({ question, answer }) => ({
      mark: <QuestionCircleFilled aria-hidden />,
      title: question,
      children: (
        <Reply mark={<MessageFilled aria-hidden />}>
          <RichText html={answer} links="dead" />
        </Reply>
      ),
    }))}
  />
)

export function OwnQuestions({ questions, hasFailed }: Props) {
  const { bbs } = useTexts()
  return (
    <Panels
      hasFailed={hasFailed}
      panels={questions?.map(({ question, content, answer }) => ({
        mark: answer ? (
          <CheckCircleFilled aria-hidden />
        ) : (
          <ClockCircleFilled className="waits" aria-label={bbs.systemAnswer} />
        ),
        title: question || beginning(textOf(content)),
        children: (
          <>
            <div className="own-words">
              <RichText html={content} links="dead" />
            </div>
            <Reply mark={answer ? <MessageFilled aria-hidden /> : <CustomerServiceFilled aria-hidden />}>
              {answer ? <RichText html={answer} links="dead" /> : bbs.systemAnswer}
            </Reply>
          </>
        ),
      }))}
    />
  )
}

/** Serves as a question's title. */
export const beginning = (text: string) => [...text].slice(0, 15).join('')

/** In a document of its own, nothing in the markup is loaded or runs. */
const textOf = (html: string) => new DOMParser().parseFromString(html, 'text/html').body.textContent.trim()

interface Panel {
  mark: ReactNode
  title: string
  children: ReactNode
}

interface PanelsProps {
  panels?: Panel[]
  hasFailed: boolean
  isFirstOpen?: boolean
}

/** One question a line, at most one of them open. */
function Panels({ panels, hasFailed, isFirstOpen }: PanelsProps) {
  const { empty } = useTexts()
  const [open, setOpen] = useState(isFirstOpen ? ['0'] : [])
  if (hasFailed) return <EmptyList more={empty.loadFail} />
  if (!panels) return null
  if (!panels.length) return <EmptyList />
  return (
    <Collapse
      className="questions"
      activeKey={open}
      onChange={keys => setOpen(keys.slice(-1))}
      expandIcon={({ isActive }) => <DownOutlined aria-hidden rotate={isActive ? 180 : 0} />}
      expandIconPlacement="end"
      items={panels.map(({ mark, title, children }, key) => ({
        key,
        label: (
          <>
            {mark} {title}
          </>
        ),
        children,
      }))}
    />
  )
}

const Reply = ({ mark, children }: { mark: ReactNode; children: ReactNode }) => (
  <div className="reply">
    {mark}
    <div>{children}</div>
  </div>
)
