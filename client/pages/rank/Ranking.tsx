import { UserOutlined } from '@ant-design/icons'
import { Avatar } from 'antd'
import { useEffect, useState } from 'react'
import type { Scope } from '../../core/records.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useAnswer } from '../../core/useAnswer.ts'
import first from './pictures/medal-1.svg'
import second from './pictures/medal-2.svg'
import third from './pictures/medal-3.svg'

const medals: Record<string, string> = { 1: first, 2: second, 3: third }

const rankings = {
  score: { call: ApiClient.getTopWeekScore, value: 'score' },
  time: { call: ApiClient.getTopDiligent, value: 'traintime' },
  sight: { call: ApiClient.getTopSightUp, value: 'sightup' },
} as const

export type RankingName = keyof typeof rankings

/** `round` counts how often this ranking was chosen: each time it's fetched anew. */
export function Ranking({ name, round }: { name: RankingName; round: number }) {
  const { rank: texts, empty } = useTexts()
  const { data, hasFailed } = useAnswer(rankings[name].call, {}, round)
  return (
    <>
      <div className="standings">
        <Panel title={texts.hospital} name={name} scope={data?.hospital} />
        <Panel title={texts.caption} name={name} scope={data?.all} />
      </div>
      <p>{hasFailed ? empty.loadFail : texts[name].rule}</p>
    </>
  )
}

const unknown = { place: '--', realname: '', avatar: '', value: '--' }

function Panel({ title, name, scope }: { title: string; name: RankingName; scope?: Scope }) {
  const texts = useTexts().rank
  const field = rankings[name].value
  /** The patient's own row. It keeps what was known if a new answer doesn't come, or says less. */
  const [own, setOwn] = useState(unknown)
  useEffect(() => {
    if (!scope) return
    const { rank, realname, avatar, [field]: value } = scope.my
    const isGiven = value !== '' && (name === 'sight' || Number(value) !== 0)
    setOwn(before => ({
      realname,
      avatar,
      place: rank > 999 ? '999+' : rank > 0 ? String(rank) : before.place,
      value: isGiven ? value : before.value,
    }))
  }, [scope, field, name])

  return (
    <section className="panel">
      <h2>{title}</h2>
      <header>
        <span>{texts.rank}</span>
        <span>{texts[name].value}</span>
      </header>
      <Row {...own} />
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: so that it can be scrolled with the keyboard */}
      <ol tabIndex={0}>
        {scope?.list.map(({ realname, avatar, [field]: value }, k) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an entry is known by its place alone
          <li key={k}>
            <Row place={String(k + 1)} realname={realname} avatar={avatar} value={value} />
          </li>
        ))}
      </ol>
    </section>
  )
}

const Row = ({ place, realname, avatar, value }: typeof unknown) => (
  <div className="row">
    {medals[place] ? <img src={medals[place]} alt={place} /> : <span>{place}</span>}
    <Avatar src={avatar || undefined} alt="" icon={<UserOutlined aria-hidden />} />
    <span>{realname}</span>
    <b>{value}</b>
  </div>
)
