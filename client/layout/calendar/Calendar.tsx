import { LeftOutlined, RightOutlined } from '@ant-design/icons'
import { Button } from 'antd'
import dayjs from 'dayjs'
import { type ReactNode, useEffect, useState } from 'react'
import { calendar, type TrainCalendar } from '../../core/records.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import dinosaur from '../../pictures/dinosaur.svg'
import goldenEgg from '../../pictures/golden-egg.svg'
import { MyModal } from '../MyModal.tsx'
import './calendar.css'
import { monthGrid, recordOf } from './days.ts'
import { Month } from './Month.tsx'

interface Props {
  showCalendar: boolean
  closeCalendar(): void
  /** A link to another page was pressed. */
  turnClick(page: string): void
}

/** The days on which the patient trained, their golden eggs, and the day whose eggs the current streak will double. */
export function Calendar({ showCalendar, closeCalendar, turnClick }: Props) {
  const texts = useTexts().calendar
  const language = useStore(state => state.game_lang)
  const [today, setToday] = useState(dayjs)
  const [month, setMonth] = useState(today)
  /** The calendar that came last. Until a new one has come, its numbers stay in sight, but its days are hidden. */
  const [answer, setAnswer] = useState<TrainCalendar>()
  const [isFresh, setFresh] = useState(false)
  const [limit, setLimit] = useState<string>()

  useEffect(() => {
    if (!showCalendar) return
    setToday(dayjs())
    setMonth(dayjs())
    setFresh(false)
    ApiClient.getTrainCalendar().then(
      ({ data }) => {
        setAnswer(data)
        setFresh(true)
      },
      () => {},
    )
  }, [showCalendar])

  useEffect(() => {
    if (!limit) return
    const timer = setTimeout(() => setLimit(undefined), 1000)
    return () => clearTimeout(timer)
  }, [limit])

  const data = answer ?? calendar

  function turn(months: 1 | -1) {
    const [end, text] = months > 0 ? [data.end_month, texts.last_tip] : [data.begin_month, texts.pre_tip]
    if (month.format('YYYYMM') === end) setLimit(shown => shown ?? text)
    else setMonth(month.add(months, 'month'))
  }

  return (
    <MyModal
      showModal={showCalendar}
      title={texts.calendar}
      width={576}
      className="calendar"
      handleCancel={closeCalendar}
    >
      <header>
        <button type="button" className="eggs" onClick={() => turnClick('pointsDetail')}>
          {texts.my_egg}
          <strong>
            <img src={goldenEgg} alt="" /> {data.score}
          </strong>
        </button>
        <Button type="primary" shape="round" onClick={() => turnClick('mall')}>
          {texts.exchange}
        </Button>
        <Days label={texts.train_total}>{data.train_total_days}</Days>
        <Days label={texts.train_continue}>{data.train_flag_days}</Days>
        <Days label={texts.train_none}>{data.train_no_days}</Days>
      </header>
      <p>{answer && tip(answer)}</p>
      <div className="months">
        <Button type="text" aria-label={texts.previous} icon={<LeftOutlined />} onClick={() => turn(-1)} />
        {month.format(language === 'en' ? 'YYYY-M' : 'YYYY年M月')}
        <Button type="text" aria-label={texts.next} icon={<RightOutlined />} onClick={() => turn(1)} />
      </div>
      <Month weeks={isFresh ? monthGrid(month, data.content, today) : []} />
      {limit && <output>{limit}</output>}
      <img className="mascot" src={dinosaur} alt="" />
    </MyModal>
  )

  function tip({ content, today_score }: TrainCalendar) {
    const { already, remain } = recordOf(content, today)
    if (!already) return texts.tips_no_finish
    return remain ? texts.tips_ready_finish : texts.tips_finish.replace('[&*$]', String(today_score))
  }
}

function Days({ label, children }: { label: string; children: ReactNode }) {
  const { day } = useTexts().calendar
  return (
    <div>
      {label}
      <span>
        <strong>{children}</strong> {day}
      </span>
    </div>
  )
}
