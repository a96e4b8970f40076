import type { PatternParameters } from './lmv.ts'

/** Hosts may send numbers as texts. */
export const whole = (value: unknown) => Number.parseInt(String(value), 10)

/** Lists stay as they are, records give a list of their values, texts a list of one, '' and all else an empty one. */
export const listOf = (value: unknown): unknown[] =>
  typeof value === 'string' ? [value].filter(Boolean) : Object.values(value ?? {})

/** An entry that is neither text nor number becomes an empty text, so that the others keep their places. */
export const textsOf = (value: unknown) =>
  listOf(value).map(text => (typeof text === 'string' || typeof text === 'number' ? String(text) : ''))

/** Parameters for each pattern in a half of the session, in the order of the patterns. */
export const parameterList = (value: unknown) => recordsOf(value).map(parametersOf)

/** The form that patterns read: texts for values, and sections always in a list. */
function parametersOf(record: unknown): PatternParameters {
  const fields = Object.entries(Object(unpacked(record))).map(([key, value]) => {
    if (key === 'section') return [key, recordsOf(value).filter(Boolean).map(parametersOf)]
    if (key === 'phase' || key === 'color') return [key, parametersOf(value)]
    return [key, typeof value === 'number' ? String(value) : value]
  })
  return Object.fromEntries(fields)
}

/** A single record stands for a list of one. A record whose keys are numbers is itself a list. */
function recordsOf(value: unknown): unknown[] {
  const sent = Object(unpacked(value))
  const hasNames = Object.keys(sent).some(key => Number.isNaN(Number(key)))
  return hasNames ? [sent] : Object.values(sent)
}

/** Hosts may send a record as JSON, even as JSON within JSON. */
function unpacked(value: unknown): unknown {
  if (typeof value !== 'string') return value
  try {
    return unpacked(JSON.parse(value))
  } catch {
    return undefined
  }
}
