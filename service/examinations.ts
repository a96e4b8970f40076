import type { Patient } from './patients.ts'

/**
 * The patient's eyes over the treatment, oldest first: examined as each course began, and lately. The weak eye has
 * gained two steps from one time to the next, the other half a step.
 */
export function examinations({ period, eyesight, isNew }: Patient) {
  if (isNew) return []
  const courses = [...Array.from({ length: period }, (_, k) => k + 1), period]
  const weakest = Math.min(...eyesight)
  return courses.map((period, k) => {
    const since = courses.length - 1 - k
    const [right, left] = eyesight.map(now => now - Math.floor(now === weakest ? 2 * since : since / 2))
    return { period, right, left }
  })
}
