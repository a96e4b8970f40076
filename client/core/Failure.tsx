import { Button } from 'antd'
import { EmptyList } from './EmptyList.tsx'
import { useTexts } from './texts/index.ts'

/** Stands in place of a page that has failed or can't be fetched. */
export function Failure() {
  const { text, reload } = useTexts().failure
  return (
    <main className="failure">
      <EmptyList text={text} />
      <Button type="primary" size="large" shape="round" onClick={() => location.reload()}>
        {reload}
      </Button>
    </main>
  )
}
