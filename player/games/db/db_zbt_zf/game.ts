import { type Look, OddPatch } from '../../shared/odd-patch/odd-patch.ts'

/** By how much the odd disc's stripes are stronger than those of the others, by precision. */
const more = [0.3, 0.25, 0.23, 0.2, 0.15]

export default class BolderStripes extends OddPatch {
  protected readonly points = 420

  protected deal(): [Look, Look] {
    return [{ amplitude: 0.5 + this.byPrecision(more) }, { amplitude: 0.5 }]
  }
}
