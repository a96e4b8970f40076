import { LMV, type PatternParameters } from '../../core/lmv.ts'
import { type ColourCycle, type ColourSet, type Colours, forThisPatient } from './colours.ts'
import type { Scene } from './motion.ts'

/** Reads numbers, words and colours, which are texts in a prescription. */
class Reader {
  constructor(protected readonly record: PatternParameters) {}

  whole(key: string) {
    return Number.parseInt(String(this.record[key]), 10)
  }

  number(key: string) {
    return Number.parseFloat(String(this.record[key]))
  }

  text(key: string) {
    const value = this.record[key]
    if (typeof value !== 'string') throw new TypeError(`${key} is missing`)
    return value
  }

  lowerCase(key: string) {
    return this.text(key).toLowerCase()
  }

  is(key: string, value: string) {
    return this.record[key] === value
  }

  /** Whole numbers joined by "*". */
  wholes(key: string) {
    return this.text(key)
      .split('*')
      .map(part => Number.parseInt(part, 10))
  }

  /** Numbers joined by "*". */
  numbers(key: string) {
    return this.text(key).split('*').map(Number.parseFloat)
  }

  /** The record's colours with these numbers: 1 is `color1`. */
  ownColours(numbers: number[]): Colours {
    return numbers.map(number => colour(this.record[`color${number}`], `color${number}`))
  }
}

/** One stretch of a pattern's run: how many milliseconds it lasts and, once it begins, what it shows. */
export interface Section {
  duration: number
  build: () => Scene
}

/** `frequency1` is mostly how fast the figure moves or changes, `frequency2` how large its parts are. */
export class PatternReader extends Reader {
  /** Two sizes joined by "*". */
  sizes(read: 'wholes' | 'numbers') {
    const [first, second] = this[read]('frequency2')
    return [size(first, 'frequency2'), size(second, 'frequency2')]
  }

  /** Width and height of a cell, joined by "*". A single number is both. */
  cell(read: 'wholes' | 'numbers') {
    const [width, height = width] = this[read]('frequency2')
    return [size(width, 'frequency2'), size(height, 'frequency2')]
  }

  /** Reads all sections at once, in order. The function that `read` returns is called when its section begins. */
  sections(seconds: 'whole' | 'number', read: (section: SectionReader) => () => Scene): Section[] {
    return sectionList(this.record.phase).map(record => {
      const section = new SectionReader(record, this)
      return { duration: section[seconds]('time') * 1000, build: read(section) }
    })
  }
}

class SectionReader extends Reader {
  constructor(
    record: PatternParameters,
    private readonly prescription: PatternReader,
  ) {
    super(record)
  }

  /** The section's own colours; in simultaneous-vision training those of the prescription that part the eyes. */
  colours(set: ColourSet, own = [1, 2]): Colours {
    if (LMV.type.pattern === 'split') return this.prescription.ownColours(forThisPatient(set))
    return this.ownColours(own)
  }

  /** The sets of colours that a figure shows in turn, chosen as in `colours`. */
  cycle(cycle: ColourCycle, own = [1, 2]): Colours[] {
    if (LMV.type.pattern === 'split') return forThisPatient(cycle).map(set => this.prescription.ownColours(set))
    return sectionList(this.record.color).map(record => new Reader(record).ownColours(own))
  }
}

function sectionList(holder: unknown): PatternParameters[] {
  const { section } = holder as { section?: PatternParameters[] }
  if (!section?.length) throw new TypeError('there is no section')
  return section
}

/**
 * A colour as "#rrggbb", however it's written. If a colour were missing or transparent, figures that swap colours
 * would be a solid field in every second image: a flash over the whole screen.
 */
function colour(value: unknown, key: string) {
  const g = new OffscreenCanvas(1, 1).getContext('2d')!
  g.fillStyle = 'transparent'
  // If `value` isn't a colour, the browser ignores it, and `fillStyle` stays transparent.
  g.fillStyle = String(value)
  if (!g.fillStyle.startsWith('#')) throw new TypeError(`${key} is not a colour`)
  return g.fillStyle
}

/** A size that a figure is built from step by step: with 0 it would never be finished. */
export function size(value: number, key: string) {
  if (!(value > 0)) throw new RangeError(`${key} must be above 0`)
  return value
}
