import { LMV, type PatternParameters } from '../../core/lmv.ts'
import { type ColourCycle, type ColourSet, type Colours, forThisPatient } from './colours.ts'
import type { Scene } from './motion.ts'

/** Reads the values of a prescription, which come as texts or numbers. */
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
    if (typeof value !== 'string') throw new TypeError(`${key} is not a text`)
    return value
  }

  lowerCase(key: string) {
    return this.text(key).toLowerCase()
  }

  is(key: string, value: string) {
    return this.record[key] === value
  }

  /** Two whole numbers joined by "*". */
  wholes(key: string) {
    return this.text(key)
      .split('*')
      .map(part => Number.parseInt(part, 10))
  }

  /** Two numbers joined by "*". */
  numbers(key: string) {
    return this.text(key).split('*').map(Number.parseFloat)
  }
}

/** One stretch of a pattern's run: how long it lasts and, once it begins, what it shows. */
export interface Section {
  duration: number
  build: () => Scene
}

export class PatternReader extends Reader {
  /** Width and height of a cell. One number stands for both. */
  cell(read: 'wholes' | 'numbers') {
    const [width, height = width] = this[read]('frequency2').map(side => size(side, 'frequency2'))
    return [width, height]
  }

  /** The same prescription, its single section in a list. */
  withList() {
    const { section } = this.record.phase as { section: PatternParameters }
    return new PatternReader({ ...this.record, phase: { section: [section].flat() } })
  }

  /** The sections in their order. What `read` takes from a section is read at once, what it returns runs when the section begins. */
  sections(seconds: 'whole' | 'number', read: (section: SectionReader) => () => Scene): Section[] {
    return sectionList(this.record.phase).map(record => {
      const section = new SectionReader(record, this.record)
      return { duration: section[seconds]('time') * 1000, build: read(section) }
    })
  }
}

class SectionReader extends Reader {
  constructor(
    record: PatternParameters,
    private readonly prescription: PatternParameters,
  ) {
    super(record)
  }

  /** The section's own colours, two or three; in simultaneous-vision training those that part the eyes. */
  colours(set: ColourSet, own = 2): Colours {
    if (LMV.type.pattern !== 'split') return colours(this.record, own)
    return this.pick(forThisPatient(set))
  }

  /** The same for figures whose colours change in turn. */
  cycle(cycle: ColourCycle, own = 2): Colours[] {
    if (LMV.type.pattern !== 'split') return sectionList(this.record.color).map(record => colours(record, own))
    return forThisPatient(cycle).map(set => this.pick(set))
  }

  private pick(set: number[]) {
    const three = colours(this.prescription, 3)
    return set.map(index => three[index])
  }
}

const colours = (record: PatternParameters, count: number) =>
  ['color1', 'color2', 'color3'].slice(0, count).map(key => String(record[key]))

function sectionList(holder: unknown): PatternParameters[] {
  const { section } = holder as { section: PatternParameters[] }
  if (!Array.isArray(section) || !section.length) throw new TypeError('section is not a list')
  return section
}

/** A size that a figure is built from step by step: with 0 it would never be finished. */
export function size(value: number, key: string) {
  if (!(value > 0)) throw new RangeError(`${key} must be above 0`)
  return value
}
