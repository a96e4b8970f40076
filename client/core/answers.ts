import { isBroken, shape } from './shape.ts'

/** A whole list, or a page of a longer one. */
export interface List<Entry> {
  /** Entries of the whole list; infinite if the service doesn't count them and may have more. */
  total: number
  content: Entry[]
}

/**
 * Whole numbers of 16 digits and more become text: they may be ids, which a number can't hold. The pattern doesn't
 * insist on the quote that ends a text: in an answer that isn't JSON, it could look for that quote for ever.
 */
const parse = (json: string) =>
  JSON.parse(json.replace(/"(?:[^"\\]+|\\.)*"?|[-+.\deE]+/g, part => (/^-?\d{16,}$/.test(part) ? `"${part}"` : part)))

export const readEnvelope = (text: string) =>
  shape(parse(text), { ret: Number.NaN, msg: '', data: undefined as unknown })

/** Reads an answer of this form. Services have many ways to write an empty one. */
export const read =
  <Form>(form: Form) =>
  (data: unknown) => {
    if (isBroken(data, form)) throw new SyntaxError('The answer is broken')
    return shape(data, form)
  }

/** The part of a list that was asked for; without `page` it's the whole list. */
interface Part {
  page?: number
  count?: number
}

/** Reads a list, or a single page of a list, and the fields of `more` that come with it. */
export const readList =
  <Entry, More extends object>(entry: Entry, more = {} as More) =>
  (data: unknown, { page, count }: Part = {}): List<Entry> & More => {
    const list = read({ ...more, total: 0, content: [entry] })(data)
    const { length } = list.content
    const before = page ? (page - 1) * (count ?? length) : 0
    // An empty list is right, whatever `total` says: some services count what a filter leaves out, too.
    const isThere = length > 0 || Array.isArray(Object(data).content)
    if (!isThere && list.total > before) throw new SyntaxError('The answer has lost its list')
    const seen = before + length
    if (list.total || !seen) return list
    // A service that doesn't count its entries may have more after this page.
    return { ...list, total: page ? Number.POSITIVE_INFINITY : seen }
  }
