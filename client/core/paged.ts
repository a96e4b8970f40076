import type { List } from './answers.ts'
import type { Envelope } from './serviceClient.ts'

type Fields = Record<string, unknown> & { page?: number; count?: number }

/**
 * Asks for a list whose pages the patient turns. Where the service doesn't count the entries, or sends more of them than were
 * asked for, the next page tells: an empty one follows the last. One that's the same again comes from a service that knows no
 * pages, and each is the whole list.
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
    const before = (page - 1) * count
    const seen = before + content.length
    const isFull = content.length >= count
    const next = isFull ? await call({ ...fields, page: page + 1 }, { silent: true }).catch(() => undefined) : undefined
    if (next && JSON.stringify(next.data.content) === JSON.stringify(content))
      return changed({ total: content.length, content: content.slice(before, before + count) })
    if (next && !next.data.content.length) return changed({ total: seen })
    return changed({ total: isCounted ? total : seen + 1 })
  }
