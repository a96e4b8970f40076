import type { List } from './answers.ts'
import type { Envelope } from './serviceClient.ts'

type Fields = Record<string, unknown> & { page?: number; count?: number }

/**
 * Asks for a page of a list. If the service doesn't count the entries, or sends more than a page has, the page after a
 * full one is fetched as well: if it's empty, or the same page again, the list ends here. If the page before is the
 * same, too, the service always sends the whole list, and this page is cut out of it. Without the service's count,
 * `total` may only say whether another page follows.
 */
export const paged =
  <Page extends List<unknown>>(call: (fields: Fields, more?: { silent: boolean }) => Promise<Envelope<Page>>) =>
  async (fields: Fields = {}) => {
    const answer = await call(fields)
    const { page = 1, count = 0 } = fields
    const { content, total } = answer.data
    const isCounted = total < Number.POSITIVE_INFINITY
    if (isCounted && content.length <= count) return answer

    const changed = (list: Partial<List<unknown>>) => ({ ...answer, data: { ...answer.data, ...list } })
    const end = page * count
    if (content.length < count) return changed({ total: end })

    const isSame = (other?: unknown[]) => JSON.stringify(other) === JSON.stringify(content)
    const contentOf = (page: number) =>
      call({ ...fields, page }, { silent: true }).then(
        ({ data }) => data.content,
        () => undefined,
      )
    const next = await contentOf(page + 1)
    const isWhole = isSame(next) && (page === 1 || isSame(await contentOf(page - 1)))
    if (isWhole) return changed({ total: content.length, content: content.slice(end - count, end) })
    if (isSame(next) || next?.length === 0) return changed({ total: end })
    return changed({ total: isCounted ? total : end + 1 })
  }
