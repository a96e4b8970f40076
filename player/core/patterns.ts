import { readSections } from '../patterns/framework/pattern.ts'
import { patterns } from '../patterns/index.ts'
import { reportCrash } from './crash-reporter.ts'
import type { PatternParameters } from './lmv.ts'

/** What a pattern prepares for its layer takes no time where there are but a few pixels. */
const TINY = { width: 16, height: 9 }

/** A prescription may name patterns that this version doesn't have, or whose parameters the pattern itself can't read. */
export function isReadable(id: string, parameters: PatternParameters) {
  try {
    if (!patterns[id]) throw new Error(`There is no pattern ${id}`)
    readSections(id, patterns[id], parameters, TINY)
    return true
  } catch (error) {
    reportCrash(error)
    return false
  }
}
