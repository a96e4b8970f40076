import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import type { List } from '../../core/answers.ts'
import { EmptyList } from '../../core/EmptyList.tsx'
import { useTexts } from '../../core/texts/index.ts'
import { useAnswer } from '../../core/useAnswer.ts'
import { Pager } from '../../layout/Pager.tsx'

/** Records per page. */
const count = 6

interface Choice {
  page: number
  score_type?: string
}

/**
 * Fetches the records that were chosen last. If that fails, the records in sight stay and count as chosen, so that the
 * others can be chosen again.
 */
export function useRecords<Page extends List<unknown>>(call: Parameters<typeof useAnswer<Page>>[0], first: Choice) {
  const [{ wanted, had, round }, set] = useState({ wanted: first, had: first, round: 0 })
  const { data, latest, hasFailed } = useAnswer(call, { ...wanted, count }, round)
  const choose = (next: Choice) => set({ wanted: next, had: data ? wanted : had, round: round + 1 })

  // Going back in the browser can lead to a page number that only the longer list of an earlier patient had.
  const isPastEnd = !!data && !data.content.length && wanted.page > 1
  const goToFirst = useEffectEvent(() => choose({ ...wanted, page: 1 }))
  useEffect(() => {
    if (isPastEnd) goToFirst()
  }, [isPastEnd])

  return {
    latest,
    isAwaited: !data && !hasFailed,
    chosen: hasFailed ? had : wanted,
    choose,
  }
}

interface Props<Entry> {
  /** As `useRecords` returns them. */
  records: {
    latest?: List<Entry>
    isAwaited: boolean
    chosen: Choice
    choose(choice: Choice): void
  }
  row(record: Entry): ReactNode
}

/** A page of records, and the pager below it. The records stay in sight until the next ones have come. */
export function RecordList<Entry>({ records, row }: Props<Entry>) {
  const { empty } = useTexts()
  const { latest, isAwaited, chosen, choose } = records
  return (
    <>
      {latest?.content.length ? (
        <ul className="records" aria-busy={isAwaited}>
          {latest.content.map((record, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a record is known by its place alone
            <li key={place}>{row(record)}</li>
          ))}
        </ul>
      ) : (
        !isAwaited && <EmptyList more={latest ? undefined : empty.loadFail} />
      )}
      <Pager
        current={chosen.page}
        pageSize={count}
        total={latest?.total}
        onChange={page => choose({ ...chosen, page })}
      />
    </>
  )
}
