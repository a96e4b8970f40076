export const acuitySteps =
  '0.01 0.02 0.03 0.04 0.05 0.06 0.07 0.08 0.09 0.1 0.12 0.15 0.2 0.25 0.3 0.4 0.5 0.6 0.7 0.8 0.9 1.0 1.2 1.5 2.0'.split(
    ' ',
  )

/** The place of an eyesight code in `acuitySteps`: code -8 is the first. Undefined for anything that isn't a code. */
export function placeOf(code: number | string) {
  const place = Number.parseInt(String(code), 10) + 8
  return place in acuitySteps ? place : undefined
}

export const acuityOf = (code: number | string) => acuitySteps[placeOf(code) ?? -1] ?? ''
