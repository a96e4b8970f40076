import { Tag } from 'antd'
import type { ReactNode } from 'react'
import { parseTime } from '../../core/parseTime.ts'
import type { SessionRecord } from '../../core/records.ts'
import { useTexts } from '../../core/texts/index.ts'
import { isTrained } from './sessions.ts'

interface Props {
  session: SessionRecord
  number: number
  /** Only a session that was trained can be pressed. */
  onClick(): void
}

export function SessionRow({ session, number, onClick }: Props) {
  const { trainRec } = useTexts()
  const { type, game, pattern, score, grade, remark, starttime } = session
  const names = game.map(({ name }) => name)
  const [rightPattern, leftPattern] = pattern.split('；')
  return (
    <button type="button" className="panel session" disabled={!isTrained(session)} onClick={onClick}>
      <h3>
        <b>{number}</b> {type}
        {isTrained(session) ? (
          <>
            <Tag color="gold">
              {grade}
              {trainRec.level}
            </Tag>
            <Tag color="green">
              {score}
              {trainRec.score}
            </Tag>
          </>
        ) : (
          <Tag>{trainRec.notrain}</Tag>
        )}
      </h3>
      <EachEye label={trainRec.game} right={names.slice(0, 3).join('，')} left={names.slice(3).join('，')} />
      {pattern.length > 1 && <EachEye label={trainRec.pattern} right={rightPattern} left={leftPattern} />}
      {remark && (
        <Tag color="volcano" className="remark">
          {remark}
        </Tag>
      )}
      {isTrained(session) && <time>{parseTime(starttime)}</time>}
    </button>
  )
}

/** Games or patterns of a session. The eyes are only named if each had its own. */
function EachEye({ label, right, left }: { label: string; right: ReactNode; left?: string }) {
  const { trainRec } = useTexts()
  return (
    <dl>
      <dt>{label}</dt>
      <dd>
        {left && trainRec.right}
        {right}
      </dd>
      {left && (
        <dd>
          {trainRec.left}
          {left}
        </dd>
      )}
    </dl>
  )
}
