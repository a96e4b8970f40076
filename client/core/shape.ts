import { listOf } from '../../player/core/forms.ts'

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Whether this is one of the many ways in which services write an empty list or record. */
export const isNothing = (value: unknown) =>
  !value || (typeof value === 'object' && Object.values(value).every(member => member === null))

/** Whether a record has any of the form's fields. A form without fields stands for a record with any fields. */
const isLike = (value: unknown, form: object): value is Record<string, unknown> => {
  const names = Object.keys(form)
  return isRecord(value) && (!names.length || names.some(name => name in value))
}

/**
 * Whether `value` stands in place of a list or a record, but can't be read as one: `shape` would make an empty one of
 * it. A list counts as sound if any of its entries can be read.
 */
export function isBroken(value: unknown, form: unknown): boolean {
  if (isNothing(value)) return false
  if (Array.isArray(form)) return !shape(value, form).length && ![value].flat().every(isNothing)
  if (!isRecord(form)) return false
  return !isLike(value, form) || Object.entries(form).some(([name, member]) => isBroken(value[name], member))
}

/**
 * Only commas between thousands are understood: any others could mean anything. Dates become seconds since 1970, and so
 * do milliseconds: no other numbers are that large.
 */
function numberIn(text: string) {
  if (/^\d{4}-\d\d-\d\d/.test(text)) return Math.floor(Date.parse(text.replace(' ', 'T')) / 1000)
  const isGrouped = /^-?\d{1,3}(,\d{3})+(\.\d*)?$/.test(text)
  const number = text.trim() ? Number(isGrouped ? text.replaceAll(',', '') : text) : Number.NaN
  return number > 1e11 ? Math.floor(number / 1000) : number
}

/**
 * Gives a value the types of `form`, whose own values stand in for whatever is missing or can't be read. Fields that
 * `form` doesn't name are left out, unless it names none; those that it has as undefined stay as they came.
 */
export function shape<Form>(value: unknown, form: Form): Form
export function shape(value: unknown, form: unknown) {
  if (form === undefined) return value
  if (Array.isArray(form)) {
    const [member] = form
    const isMember = (entry: unknown) => !isRecord(member) || isLike(entry, member)
    return listOf(value)
      .filter(isMember)
      .map(entry => shape(entry, member))
  }
  if (isRecord(form)) {
    const record = isRecord(value) ? value : {}
    const fields = Object.entries(form).map(([name, member]) => [name, shape(record[name], member)])
    return fields.length ? Object.fromEntries(fields) : record
  }
  if (typeof form === 'boolean') return value === 'true' || shape<number>(value, 0) === 1
  // Some services write true and false for 1 and 0. For a time, whose form is NaN, these mean nothing.
  if (typeof value === 'boolean' && typeof form === 'number') return Number.isNaN(form) ? form : Number(value)
  if (typeof value !== 'string' && typeof value !== 'number') return form
  if (typeof form === 'string') return String(value)
  const number = numberIn(String(value))
  return Number.isFinite(number) ? number : form
}
