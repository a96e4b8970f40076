import { listOf } from '../../player/session/forms.ts'

/** In how many ways services write a list or a record that has nothing in it. */
export const isNothing = (value: unknown) => !value || (typeof value === 'object' && !Object.keys(value).length)

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Also with commas between the thousands. */
const numberIn = (text: string) => (text === '' ? Number.NaN : Number(text.replace(/,(?=\d{3})/g, '')))

/** Gives a value the form of another one, which also stands for whatever is missing or can't be read. */
export function shape<Form>(value: unknown, form: Form): Form
export function shape(value: unknown, form: unknown) {
  if (Array.isArray(form)) {
    const members = listOf(value)
    return (isRecord(form[0]) ? members.filter(isRecord) : members).map(member => shape(member, form[0]))
  }
  if (isRecord(form)) {
    const record = isRecord(value) ? value : {}
    const fields = Object.entries(form).map(([name, member]) => [name, shape(record[name], member)])
    return { ...record, ...Object.fromEntries(fields) }
  }
  if (typeof form === 'boolean') return [true, 1, 'true', '1'].includes(value as string)
  if (typeof form === 'number' && typeof value === 'boolean') return Number(value)
  if (typeof value !== 'string' && typeof value !== 'number') return form
  if (typeof form === 'string') return String(value)
  const number = numberIn(String(value))
  return Number.isFinite(number) ? number : form
}
