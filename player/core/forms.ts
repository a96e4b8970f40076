import type { PatternParameters } from './lmv.ts'

/** Numbers may come as texts. */
export const whole = (value: unknown) => Number.parseInt(String(value), 10)

/** A record counts as the list of its values, a text as a list of one, an empty text or anything else as none. */
export const listOf = (value: unknown): unknown[] =>
  typeof value === 'string' ? [value].filter(Boolean) : Object.values(value ?? {})

/** A blank keeps its place: other lists go by it. */
export const textsOf = (value: unknown) =>
  listOf(value).map(text => (typeof text === 'string' || typeof text === 'number' ? String(text) : ''))

/** The parameters of a half's patterns, by their places. */
export const parameterList = (value: unknown) => recordsOf(value).map(parametersOf)

/** As patterns read them: with texts for values, and sections always in a list. */
function parametersOf(record: unknown): PatternParameters {
  const fields = Object.entries(Object(unpacked(record))).map(([key, value]) => {
    if (key === 'section') return [key, recordsOf(value).filter(Boolean).map(parametersOf)]
    if (key === 'phase' || key === 'color') return [key, parametersOf(value)]
    return [key, typeof value === 'number' ? String(value) : value]
  })
  return Object.fromEntries(fields)
}

/** One record may stand for a list of one. Where the keys are numbers, the record is itself a list. */
function recordsOf(value: unknown): unknown[] {
  const sent = Object(unpacked(value))
  const hasNames = Object.keys(sent).some(key => Number.isNaN(Number(key)))
  return hasNames ? [sent] : Object.values(sent)
}

/** A record may come as its JSON text, and that as a text in turn. */
function unpacked(value: unknown): unknown {
  if (typeof value !== 'string') return value
  try {
    return unpacked(JSON.parse(value))
  } catch {
    return undefined
  }
}
