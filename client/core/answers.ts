import { isNothing, isRecord, shape } from './shape.ts'

/** A part of a longer list. */
export interface List<Entry> {
  /** Of the whole list. */
  total: number
  content: Entry[]
}

/** Which part was asked for; without a page it's the whole list. */
interface Fields {
  page?: number
  count?: number
}

/**
 * Whether all lists and records are there, or nothing in their place: what is broken mustn't look empty. Within an entry of
 * a list anything may be wrong.
 */
function isWhole(value: unknown, form: unknown): boolean {
  if (isNothing(value)) return true
  if (Array.isArray(form)) {
    // Some services write a list as a record whose keys are numbers.
    const entries = Object.entries(Object(value))
    return (
      entries.every(([key]) => /^\d+$/.test(key)) && entries.some(([, entry]) => isNothing(entry) || isRecord(entry))
    )
  }
  if (!isRecord(form)) return true
  return isRecord(value) && Object.entries(form).every(([name, member]) => isWhole(value[name], member))
}

/** Reads an answer that has this form. */
export const read =
  <Form>(form: Form) =>
  (data: unknown) => {
    if (!isWhole(data, form)) throw new SyntaxError('The answer is broken')
    return shape(data, form)
  }

/** Reads a record that is none without this text, though that may be empty. */
export const readWith =
  <Form>(needed: keyof Form, form: Form) =>
  (data: unknown) => {
    if (typeof Object(data)[needed] !== 'string') throw new SyntaxError(`The answer has no ${String(needed)}`)
    return shape(data, form)
  }

/** Reads a part of a longer list, and what comes with it. */
export const readList =
  <Entry, More extends object>(entry: Entry, more = {} as More) =>
  (data: unknown, { page, count }: Fields = {}): List<Entry> & More => {
    const list = read({ ...more, total: 0, content: [entry] })(data)
    const { length } = list.content
    const before = page ? (page - 1) * (count ?? length) : 0
    // A list that came empty is believed: some services count what a filter leaves out, too.
    if (!Object(data).content && list.total > before) throw new SyntaxError('The answer has lost its list')
    if (list.total || !length) return list
    // Who doesn't count them may have more after this page.
    return { ...list, total: page ? before + length + 1 : length }
  }
