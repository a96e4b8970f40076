import type { List } from './answers.ts'
import type { Envelope } from './serviceClient.ts'

type Fields = Record<string, unknown> & { page?: number; count?: number }

/**
 * Asks for a list whose pages the patient turns. Not every service says how many entries there are. Where that isn't clear,
 * the next page tells: an empty one follows the last. One that's the same again comes from a service that knows no pages, and
 * each is the whole list.
 */
export const paged =
  <Page extends List<unknown>>(call: (fields: Fields, more?: { silent: boolean }) => Promise<Envelope<Page>>) =>
  async (fields: Fields = {}) => {
    const answer = await call(fields)
    const { page = 1, count = 0 } = fields
    const { content, total } = answer.data
    const before = (page - 1) * count
    const seen = before + content.length
    // One more than have been seen: so an uncounted list is read.
    const isClear = content.length <= count && total !== seen + 1
    if (isClear || !content.length) return answer

    const next = await call({ ...fields, page: page + 1 }, { silent: true }).catch(() => undefined)
    if (!next) return answer
    const isSame = JSON.stringify(next.data.content) === JSON.stringify(content)
    const list = isSame
      ? { total: content.length, content: content.slice(before, before + count) }
      : { total: next.data.content.length ? total : seen }
    return { ...answer, data: { ...answer.data, ...list } }
  }
