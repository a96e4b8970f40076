import { Button } from 'antd'
import { EmptyList } from './EmptyList.tsx'
import { useTexts } from './texts/index.ts'
import { reopen } from './view.ts'

/** Stands in place of a page that has failed, and of a page or a prescription that can't be fetched. */
export function Failure({ tryAgain = reopen }: { tryAgain?(): void }) {
  const { text, reload } = useTexts().failure
  return (
    <section className="failure">
      <EmptyList text={text} />
      <Button type="primary" size="large" shape="round" onClick={tryAgain}>
        {reload}
      </Button>
    </section>
  )
}
