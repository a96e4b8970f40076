import type { ReactNode } from 'react'
import { EmptyList } from '../../core/EmptyList.tsx'
import { useTexts } from '../../core/texts/index.ts'
import { Pager } from '../../layout/Pager.tsx'

/** So many are asked for at a time. */
export const count = 6

interface Props<Entry> {
  /** What useAnswer gives: a page of records. */
  answer: { latest?: { total: number | string; content: Entry[] }; hasFailed: boolean }
  page: number
  onPage(page: number): void
  row(record: Entry): ReactNode
}

/** A page of records, and the way to the others. They stay until the next ones have come. */
export function RecordList<Entry>({ answer: { latest, hasFailed }, page, onPage, row }: Props<Entry>) {
  const { empty } = useTexts()
  const records = latest?.content ?? []
  return (
    <>
      {!records.length && (latest || hasFailed) && <EmptyList more={hasFailed ? empty.loadFail : undefined} />}
      <ul className="records">
        {records.map((record, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a record is known by its place alone
          <li key={place}>{row(record)}</li>
        ))}
      </ul>
      <Pager current={page} pageSize={count} total={Number(latest?.total ?? 0)} onChange={onPage} />
    </>
  )
}
