import { listOf } from '../../player/core/forms.ts'

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** In how many ways services write a list or a record that has nothing in it. */
export const isNothing = (value: unknown) =>
  !value || (typeof value === 'object' && Object.values(value).every(member => member === null))

/** Whether it has any of the form's fields. A form without fields is for records whose names aren't known. */
const isLike = (value: unknown, form: object): value is Record<string, unknown> => {
  const names = Object.keys(form)
  return isRecord(value) && (!names.length || names.some(name => name in value))
}

/**
 * Something has come in place of a record or a list, and neither can be made of it. That mustn't look as if there were
 * nothing. Within an entry of a list anything may be wrong.
 */
export function isBroken(value: unknown, form: unknown): boolean {
  if (isNothing(value)) return false
  if (Array.isArray(form)) return !shape(value, form).length && ![value].flat().every(isNothing)
  if (!isRecord(form)) return false
  return !isLike(value, form) || Object.entries(form).some(([name, member]) => isBroken(value[name], member))
}

/**
 * Commas between thousands are left out: any others could mean anything. A date is the seconds since 1970, and so are its
 * milliseconds: nothing else comes in such numbers.
 */
function numberIn(text: string) {
  if (/^\d{4}-\d\d-\d\d/.test(text)) return Math.floor(Date.parse(text.replace(' ', 'T')) / 1000)
  const isGrouped = /^-?\d{1,3}(,\d{3})+(\.\d*)?$/.test(text)
  const number = text.trim() ? Number(isGrouped ? text.replaceAll(',', '') : text) : Number.NaN
  return number > 1e11 ? Math.floor(number / 1000) : number
}

/**
 * Gives a value the form of another one, which also stands for whatever is missing or can't be read. Fields that it doesn't
 * name are left out; one that it has as undefined stays as it has come.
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
  // So some write a switch. What has NaN for its form, such as a time, is none.
  if (typeof value === 'boolean' && typeof form === 'number') return Number.isNaN(form) ? form : Number(value)
  if (typeof value !== 'string' && typeof value !== 'number') return form
  if (typeof form === 'string') return String(value)
  const number = numberIn(String(value))
  return Number.isFinite(number) ? number : form
}
