import { Tabs } from 'antd'
import { useEffect, useState } from 'react'
import { paged } from '../../core/paged.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useAnswer } from '../../core/useAnswer.ts'
import { Pager } from '../../layout/Pager.tsx'
import { AnsweredQuestions } from './Questions.tsx'

/** The service knows a group by its place in `groups`: 0 stands for all questions. */
export function AllQuestions() {
  const { bbs } = useTexts()
  const groups = [bbs.all, bbs.usage, bbs.redblue, bbs.heterotropia, bbs.amblyopia, bbs.fatigue]
  return (
    <Tabs
      destroyOnHidden
      items={groups.map((label, groupid) => ({
        key: String(groupid),
        label,
        children: <Group groupid={groupid} />,
      }))}
    />
  )
}

const pageSize = 10
const getQuestions = paged(ApiClient.getHotQuestions)

function Group({ groupid }: { groupid: number }) {
  const [page, setPage] = useState(1)
  const { latest, hasFailed } = useAnswer(getQuestions, { groupid, q: '', page, count: pageSize })

  // Each page is read from its top.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs whenever a page has come
  useEffect(() => {
    document.querySelector('main')!.scrollTop = 0
  }, [latest])

  return (
    <>
      <AnsweredQuestions
        key={latest?.content[0]?.question}
        questions={latest?.content}
        hasFailed={hasFailed}
        isFirstOpen
      />
      {latest && !hasFailed && <Pager current={page} pageSize={pageSize} total={latest.total} onChange={setPage} />}
    </>
  )
}
