import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import type { List } from '../core/answers.ts'
import { EmptyList } from '../core/EmptyList.tsx'
import type { Envelope } from '../core/serviceClient.ts'
import { useTexts } from '../core/texts/index.ts'
import './endless-list.css'

interface Props<Entry> {
  /** Asks for a page; the first is 1. */
  loadPage(page: number): Promise<Envelope<List<Entry>>>
  /** Shown if no entries have come. */
  emptyText?: string
  children(entry: Entry): ReactNode
}

/** A list that grows whenever its end comes into sight, until it has all there is. */
export function EndlessList<Entry>({ loadPage, emptyText, children }: Props<Entry>) {
  const { baike, empty } = useTexts()
  const [pages, setPages] = useState<List<Entry>[]>([])
  const [hasFailed, setFailed] = useState(false)
  const isLoading = useRef(false)
  const end = useRef<HTMLParagraphElement>(null)

  const entries = pages.flatMap(({ content }) => content)
  const last = pages.at(-1)
  // A page without entries ends the list, however many the service counts.
  const isWhole = !!last && (!last.content.length || entries.length >= last.total)

  const grow = useEffectEvent(async () => {
    if (isLoading.current || isWhole) return
    isLoading.current = true
    const answer = await loadPage(pages.length + 1).catch(() => undefined)
    isLoading.current = false
    setFailed(!answer)
    if (!answer) return
    const { data } = answer
    // A service without paging sends the same entries again: then there are no more.
    const isAgain = JSON.stringify(data.content) === JSON.stringify(last?.content)
    setPages([...pages, isAgain ? { ...data, content: [] } : data])
  })

  // Fetches the first page at once. The others wait until the end of the list is in sight.
  useEffect(() => void grow(), [])

  // Watches anew after each page, which may not fill the screen. After a failure the list tries again once its end has
  // left the screen and returns.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page is a reason to look again
  useEffect(() => {
    const root = end.current!.closest('main')
    const watch = new IntersectionObserver(changes => changes.at(-1)!.isIntersecting && grow(), {
      root,
      rootMargin: '50px',
    })
    watch.observe(end.current!)
    return () => watch.disconnect()
  }, [pages])

  return (
    <>
      {entries.length > 0 && (
        <ul className="endless-list">
          {entries.map((entry, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the list only grows
            <li key={place}>{children(entry)}</li>
          ))}
        </ul>
      )}
      {!entries.length && (isWhole || hasFailed) && (
        <EmptyList text={emptyText} more={hasFailed ? empty.loadFail : undefined} />
      )}
      <p ref={end} className="list-end">
        {entries.length > 0 && isWhole && baike.bottom}
      </p>
    </>
  )
}
